/*
 * Outlines two speech bubbles, the rear one left open where they overlap.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBProfessionalConnect = (props: DrawingProps) => (
  <Glyph tint={tints.professional} d="M6 8H30V25H17L10 31V25H6zM35 17H42V34H38V40L31 34H19" {...props} />
);
