/*
 * Paints wall, person and plant in that order, so a later figure covers an earlier one where they
 * meet.
 */
import { cloth, Person, Plant, Stage, tints, Wall, type DrawingProps } from '../kit';

/**
 * A tint or kind in props replaces the one set here.
 */
export const AboutBarriers = (props: DrawingProps) => (
  <Stage tint={tints.barriers} kind={1} {...props}>
    <Wall x={172} y={146} scale={2.16} />
    <Person
      x={64}
      y={242}
      scale={0.84}
      outfit="kurta"
      hair="short"
      moustache
      skin="brown"
      look={0.9}
      colour={cloth.indigo}
      trim={cloth.marigold}
      right="offer"
    />
    <Plant x={284} y={240} kind="flower" scale={0.8} />
  </Stage>
);
