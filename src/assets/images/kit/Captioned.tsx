import type { ReactNode } from 'react';
import { LocaleLookup, type LocaleKey } from '@/locales';
import { Picture, type DrawingProps } from './Picture';
import { Words, wrap } from './Signs';

/** A drawing of 300 by 260 with a sentence of the person's language under it. */
export const Captioned = ({ text, children, ...size }: DrawingProps & { text: LocaleKey; children: ReactNode }) => {
  const caption = LocaleLookup(text);
  return (
    <Picture box={[300, 316]} {...size}>
      {children}
      <Words lines={wrap(caption, 26)} x={150} y={290} size={18} />
    </Picture>
  );
};
