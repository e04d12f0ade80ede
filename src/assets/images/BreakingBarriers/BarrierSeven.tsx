import { Circle, Path } from 'react-native-svg';
import { At, cloth, Cloud, ink, paper, Person, Picture, Plant, Sun, Thought, tints, type DrawingProps } from '../kit';
import { Hospital, Steps } from '../kit/film/Places';
import { RainCloud } from '../kit/film/Sets';
import { Plus } from '../kit/film/Things';
import { Scene, standing } from './cast';

const young = standing({ hair: 'curly', colour: cloth.plum, trim: cloth.cream });
const uncle = standing({ outfit: 'shirt', build: 'broad', hair: 'bald', moustache: true, colour: cloth.moss });
const aunt = standing({ outfit: 'sari', hair: 'bun', bindi: true, colour: cloth.terracotta });
const salim = standing({ outfit: 'shirt', hair: 'short', beard: true, skin: 'brown', colour: '#B59A6A' });

/** An autorickshaw that faces right, with its driver pushing from behind. */
const pushing = (
  <At x={180} y={244} scale={1.15}>
    <Person
      {...salim}
      pose="walk"
      x={-104}
      y={0}
      scale={0.52}
      lean={20}
      right={[46, 24, 70, 6]}
      left={[-14, 34, -58, 26]}
    />
    <Path d="M-62 -50V-84Q-62 -104 -40 -104H30Q44 -104 47 -92H-30V-50z" fill={cloth.marigold} />
    <Path d="M44 -92L58 -52H40V-92z" fill="#CDE9F3" stroke={ink} strokeWidth={2.5} strokeLinejoin="round" />
    <Path d="M4 -92V-22M40 -56L28 -62" stroke={ink} strokeWidth={3} strokeLinecap="round" />
    <Path d="M-30 -48H-10V-26H-30zM6 -42H24V-26H6z" fill={ink} />
    <Path d="M-64 -54H-28V-28H36V-54H60Q72 -40 68 -16H-64z" fill={cloth.leaf} />
    <Circle cx={66} cy={-42} r={5} fill={paper} />
    {[-38, 54].map((x) => (
      <Circle key={x} cx={x} cy={-13} r={9} fill={cloth.sand} stroke={ink} strokeWidth={8} />
    ))}
  </At>
);

const street = (
  <>
    <Sun x={226} y={62} />
    <Cloud x={104} y={70} />
  </>
);

/** They wave it off, and do not see the cloud above him. */
export const BB7first = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Person {...uncle} x={58} scale={0.76} mood="speaking" right="wave" />
    <Person {...aunt} x={244} scale={0.74} flip mood="smile" right="offer" />
    <Person {...young} x={152} scale={0.72} look={0} mood="sad" />
    <RainCloud x={152} y={24} scale={0.75} />
  </Scene>
);

/** He knows how he is inside, and sets out. */
export const BB7second = (props: DrawingProps) => (
  <Scene {...props}>
    <Hospital x={212} y={238} scale={0.8} />
    <Person {...young} x={72} pose="walk" right="heart" />
    <Thought x={124} y={100} scale={0.9} colour={tints.barriers.soft}>
      <Plus />
    </Thought>
  </Scene>
);

/** One step after the other, towards the sun. */
export const BB7Motivating = (props: DrawingProps) => (
  <Scene kind={2} {...props}>
    <Sun x={236} y={84} scale={1.4} />
    <Steps x={70} y={240} />
    <Person {...young} pose="walk" x={102} y={221} scale={0.8} mood="smile" right="offer" />
    <Plant x={42} y={242} kind="flower" />
  </Scene>
);

/** Salim pushes his auto down the street. */
export const PushVehicle = (props: DrawingProps) => (
  <Scene {...props}>
    {street}
    {pushing}
  </Scene>
);

/** The two layers of the same as a moving picture: the street, */
export const PushStartRoad = (props: DrawingProps) => <Scene {...props}>{street}</Scene>;

/** and what comes along it. */
export const PushedAuto = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    {pushing}
  </Picture>
);
