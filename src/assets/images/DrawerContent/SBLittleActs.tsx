/*
 * Outlines a seedling whose two leaves branch off the stem at different heights.
 */
import { Glyph, tints, type DrawingProps } from '../kit';

export const SBLittleActs = (props: DrawingProps) => (
  <Glyph
    tint={tints.activation}
    d="M24 42V22M24 26C11 27 8 19 8 12C18 11 24 16 24 26M24 22C24 12 31 7 40 7C41 16 35 22 24 22M14 42H34"
    {...props}
  />
);
