/*
 * Outlines a closed envelope, its flap meeting at the centre.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBMyLetter = (props: DrawingProps) => (
  <Glyph tint={tints.letters} d="M6 11H42V38H6zM7 13L24 27L41 13" {...props} />
);
