/*
 * Draws a white Question inside a plum Bubble, on a tile in the worry tint.
 */
import { Bubble, cloth, Question, Tile, tints, type DrawingProps } from '../kit';

export const FAQIcon = (props: DrawingProps) => (
  <Tile tint={tints.worry} {...props}>
    <Bubble x={44} y={84} width={70} height={54} colour={cloth.plum}>
      <Question colour="#FFFFFF" y={-3} />
    </Bubble>
  </Tile>
);
