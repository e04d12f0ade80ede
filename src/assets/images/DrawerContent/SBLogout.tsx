/*
 * Outlines a doorway open to the right, with an arrow leaving it.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBLogout = (props: DrawingProps) => (
  <Glyph tint={tints.anger} d="M25 7H9V41H25M19 24H42M34 16L42 24L34 32" {...props} />
);
