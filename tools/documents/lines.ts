import { readFileSync } from 'node:fs';

import { HELPLINE, callAddress } from '../../src/components/Common/Text/callNumbers';

/** A stretch of a line that one font draws. */
export interface Run {
  text: string;
  font: string;
  isIndian?: boolean;
  /** What a tap on it does: it calls a helpline. */
  link?: string;
}

const family = (name: string, file: string) => (cut: string) =>
  readFileSync(`node_modules/@expo-google-fonts/${name}/${cut}/${file}_${cut}.ttf`);
const poppins = family('poppins', 'Poppins');
const notoKannada = family('noto-sans-kannada', 'NotoSansKannada');

/** Poppins has the Latin and Devanagari letters, but no Kannada ones. */
export const fonts: Record<string, Buffer> = {
  plain: poppins('400Regular'),
  bold: poppins('600SemiBold'),
  plainKannada: notoKannada('400Regular'),
  boldKannada: notoKannada('600SemiBold'),
};

/** Signs join with the letters before them only where the whole script is shaped together, and nothing else with it. */
const SCRIPTS = /[\u0c80-\u0cff\u200c\u200d]+ ?|[\u0900-\u097f\u200c\u200d]+ ?|[^\u0900-\u097f\u0c80-\u0cff]+/g;

const isKannada = /[\u0c80-\u0cff]/;
const isIndian = /[\u0900-\u0cff]/;

export function runsOf(line: string, bold = false): Run[] {
  // Splitting by a group keeps what it matches, at every second place.
  return line.split(HELPLINE).flatMap((part, at): Run[] => {
    if (at % 2) return [{ text: part, font: 'bold', link: callAddress(part) }];
    return (part.match(SCRIPTS) ?? []).map((text) => ({
      text,
      font: (bold ? 'bold' : 'plain') + (isKannada.test(text) ? 'Kannada' : ''),
      isIndian: isIndian.test(text),
    }));
  });
}

/** No break within a number or a name such as Tele-MANAS, nor before a short last word, which would stand alone. */
const BREAKS = / (?!\S{1,6}$)/;

export function wrap(text: string, width: number, widthOf: (line: string) => number): string[] {
  return text.split('\n').flatMap((verse) => {
    const lines: string[] = [];
    let line = '';
    for (const word of verse.split(BREAKS)) {
      const longer = line ? `${line} ${word}` : word;
      if (line && widthOf(longer) > width) {
        lines.push(line);
        line = word;
      } else line = longer;
    }
    return [...lines, line];
  });
}
