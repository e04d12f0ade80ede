/*
 * Outlines a house with a heart inside, the same heart subpath as in SBSelfHelp.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBMySpace = (props: DrawingProps) => (
  <Glyph
    tint={tints.letters}
    d="M6 23L24 7L42 23M11 20V41H37V20M24 35C16 30 17 23 21 23.5C23 24 24 26 24 26S25 24 27 23.5C31 23 32 30 24 35z"
    {...props}
  />
);
