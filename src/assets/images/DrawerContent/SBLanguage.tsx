/*
 * Outlines a speech bubble and sets a Kannada and a Latin letter inside as text.
 */
import { Glyph, tints, Words, type DrawingProps } from '../kit';

export const SBLanguage = (props: DrawingProps) => (
  <Glyph tint={tints.worry} d="M5 7H43V34H24L14 42V34H5z" {...props}>
    <Words lines={['ಅ a']} x={24} y={20} size={18} colour={tints.worry.deep} />
  </Glyph>
);
