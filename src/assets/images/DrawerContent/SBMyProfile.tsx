/*
 * Outlines a round head above an open curve for the shoulders.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBMyProfile = (props: DrawingProps) => (
  <Glyph tint={tints.home} d="M16 16a8 8 0 1 0 16 0a8 8 0 1 0-16 0M8 41C8 25 40 25 40 41" {...props} />
);
