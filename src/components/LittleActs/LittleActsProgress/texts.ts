import { inReadersLanguage } from '@/locales/inReadersLanguage';
import { numberedTexts } from '@/locales/numberedTexts';
import { maxWord } from '@/locales/placeholders';
import type { LittleActsGroup } from '@/state';

export const says = numberedTexts('components_LittleActs_LittleActsProgress_LittleActsProgress_');

export const levelName = (level: number): string => maxWord(says(21), level);

export const wordsOf = ({ littleActsDROList }: LittleActsGroup): string =>
  inReadersLanguage(littleActsDROList.filter(({ description }) => description))?.description ?? '';

const MOST_WORDS = 15;

/** The beginning of a text that is too long for a card; nothing for one that fits. */
export function beginningOf(text: string): string | undefined {
  const words = text.split(' ');
  return words.length > MOST_WORDS ? `${words.slice(0, MOST_WORDS).join(' ')}...` : undefined;
}
