/*
 * Outlines a magnifying glass with a smiling face in its lens, the eyes being h.01 segments.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBSelfDiscovery = (props: DrawingProps) => (
  <Glyph
    tint={tints.selfDiscovery}
    d="M7 20a13 13 0 1 0 26 0a13 13 0 1 0-26 0M30 30L41 41M14.5 21.5C17 26 23 26 25.5 21.5M16 16.5h.01M24 16.5h.01"
    {...props}
  />
);
