/*
 * Tells in four scenes how a working mother weighs her worries and ends at ease with her child.
 * The clerk stands in each scene; position, mood and arms are set after her spread, so they
 * replace what the constant holds. In the second scene two paper circles, with radius 4 and then
 * 7, grow from her head towards the inset and so mark its content as a thought.
 */
import { Circle } from 'react-native-svg';
import { cloth, Cloud, Heart, paper, Person, Pot, Question, Signpost, Sun, type DrawingProps } from '../kit';
import { House } from '../kit/film/Places';
import { Inset, Says } from '../kit/film/Sets';
import { Briefcase } from '../kit/film/Things';
import { Scene, standing } from './cast';

const clerk = standing({ outfit: 'sari', hair: 'bun', bindi: true, colour: cloth.indigo });
/**
 * He appears inside the inset, where x, y, scale and pose follow the spread; a scale added here
 * would therefore have no effect.
 */
const neighbour = standing({ hair: 'bald', moustache: true, colour: cloth.slate });
/**
 * Unlike the neighbour, the child gets no scale where it is drawn, so the 0.54 given here is the
 * one to change for its size.
 */
const child = standing({ outfit: 'tee', build: 'child', hair: 'bob', colour: cloth.rose, scale: 0.54 });

/** Between her work and her home. */
export const BB4Intro = (props: DrawingProps) => (
  <Scene {...props}>
    <Person {...clerk} x={150} look={0} mood="worried" right="chin" />
    <Inset x={62} y={106} scale={0.8}>
      <Briefcase y={2} scale={1.3} />
    </Inset>
    <Inset x={238} y={106} scale={0.8}>
      <House y={36} scale={0.72} />
    </Inset>
    <Question x={66} y={184} />
    <Question x={234} y={184} />
  </Scene>
);

/** She imagines the talk behind her back. */
export const BB4_5 = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Person {...clerk} x={72} mood="worried" right="cheek" />
    <Circle cx={110} cy={52} r={4} fill={paper} />
    <Circle cx={126} cy={62} r={7} fill={paper} />
    <Inset x={204} y={112} scale={1.3}>
      <Person {...neighbour} x={-18} y={40} scale={0.5} pose="half" mood="angry" left="belly" right="chin" />
      <Says x={14} y={-2} scale={0.55} colour={cloth.sand} />
    </Inset>
  </Scene>
);

/** One road leads into the rain, the other into the sun. */
export const BB4_6 = (props: DrawingProps) => (
  <Scene kind={2} {...props}>
    <Person {...clerk} x={66} right="chin" />
    <Signpost
      x={192}
      y={240}
      scale={1.4}
      colour={cloth.sand}
      left={<Cloud scale={0.4} colour={cloth.slate} />}
      right={<Sun scale={0.55} />}
    />
  </Scene>
);

/** At ease again with her child. */
export const BB4_7 = (props: DrawingProps) => (
  <Scene {...props}>
    <Person {...clerk} x={112} mood="smile" right={[36, 48, 50, 84]} />
    <Person {...child} x={190} flip mood="smile" right={[38, 36, 56, 22]} />
    <Heart x={184} y={62} scale={1.4} />
    <Pot x={254} y={240} kind="flower" scale={0.9} />
  </Scene>
);
