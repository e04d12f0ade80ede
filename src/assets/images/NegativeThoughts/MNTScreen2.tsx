import { Cloud, Person, Pot, Stage, Sun, tints, type DrawingProps } from '../kit';
import { brooder } from './cast';

/** The cloud is real, and so is the sky behind it. */
export const MNTScreen2 = (props: DrawingProps) => (
  <Stage tint={tints.negativeThoughts} {...props}>
    <Sun x={236} y={66} scale={1.4} />
    <Cloud x={216} y={100} scale={1.2} colour="#9AA3C7" />
    <Pot x={232} y={240} kind="flower" />
    <Person
      {...brooder}
      x={80}
      y={240}
      scale={0.92}

      mood="smile"
      look={0.7}
      tilt={-6}

      left="down"
      right="point"
    />
  </Stage>
);
