/*
 * Outlines a case with a handle and a heart on its front, all in one path.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBSelfHelp = (props: DrawingProps) => (
  <Glyph
    tint={tints.negativeThoughts}
    d="M7 17H41V40H7zM17 17V10H31V17M24 35C16 30 17 23 21 23.5C23 24 24 26 24 26S25 24 27 23.5C31 23 32 30 24 35z"
    {...props}
  />
);
