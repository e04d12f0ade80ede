import { Path } from 'react-native-svg';
import { cloth, Cloud, elementColours, Person, Pot, Stage, Sun, tints, type DrawingProps } from '../kit';

/** Feelings pass like clouds over a roof terrace, and somebody lets them. */
export const Mindfullness = (props: DrawingProps) => (
  <Stage tint={tints.calming} {...props}>
    <Sun x={226} y={60} />
    <Cloud x={76} y={70} scale={1.1} />
    <Cloud x={238} y={116} scale={0.9} colour={cloth.lilac} />
    <Cloud x={128} y={44} scale={0.7} colour={cloth.slate} />
    <Path d="M22 176H278V190H22z" fill={cloth.sand} />
    <Path
      d="M40 190V236M74 190V236M108 190V236M192 190V236M226 190V236M260 190V236"
      stroke={cloth.sand}
      strokeWidth={9}
    />
    <Person
      x={150}
      y={242}
      pose="floor"
      outfit="kurta"
      hair="turban"
      wrap={cloth.marigold}
      beard
      skin="brown"
      mood="calm"
      colour={elementColours.mindfulness}
      trim={cloth.cream}
      left="knee"
      right="knee"
    />
    <Pot x={38} y={242} kind="flower" scale={0.8} />
  </Stage>
);
