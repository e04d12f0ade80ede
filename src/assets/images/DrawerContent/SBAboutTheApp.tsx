/*
 * Outlines an upright page with an i, dotted by the tiny h.01 segment.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBAboutTheApp = (props: DrawingProps) => (
  <Glyph tint={tints.anxiety} d="M14 5H34V43H14zM24 21V32M24 14.5h.01" {...props} />
);
