/*
 * Outlines a shield with a tick in the middle, as one path.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBPrivacy = (props: DrawingProps) => (
  <Glyph
    tint={tints.home}
    d="M24 5L40 11V23C40 33 33 39 24 43C15 39 8 33 8 23V11zM17 24L22.5 29.5L31.5 19.5"
    {...props}
  />
);
