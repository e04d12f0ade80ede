/*
 * Arranges a person seated on the floor among a pot, a toolbox and a lamp.
 */
import { cloth, Diya, Person, Pot, Stage, tints, Toolbox, type DrawingProps } from '../kit';

/**
 * The lamp comes last, so it stays in front of whatever it overlaps.
 */
export const AboutSelfHelp = (props: DrawingProps) => (
  <Stage tint={tints.negativeThoughts} kind={2} {...props}>
    <Pot x={30} y={240} kind="fern" />
    <Person
      x={116}
      y={242}
      scale={1.12}
      pose="floor"
      outfit="kurta"
      hair="side"
      mood="calm"
      left="knee"
      right="knee"
      colour={cloth.leaf}
      trim={cloth.cream}
    />
    <Toolbox x={240} y={206} scale={0.92} />
    <Diya x={204} y={246} scale={0.7} />
  </Stage>
);
