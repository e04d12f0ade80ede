import { Translation } from '@/locales';
import { replaceVariableWithWords } from '@/locales/placeholders';

const hasWords = (label = '') => /[^\d\s]/.test(label);

/** What a scale is to somebody who can't see it: its question, and the answer on which it stands. */
export const spokenScale = (question: string, labels: readonly string[], stop: number) => {
  const spoken = labels.map((label) => label.replace('\n', ' '));
  // A question may name the figures of its scale, which may begin at 0.
  const place = [stop, spoken.length].map((at) => spoken[at - 1]!.match(/^\d+$/)?.[0] ?? String(at));
  // A number alone says little, so the question tells what the scale leads from and to.
  const ends = spoken.every(hasWords)
    ? []
    : [1, spoken.length].flatMap((at) => (hasWords(spoken[at - 1]) ? `${at}: ${spoken[at - 1]}.` : []));
  return {
    label: [question, ...ends].join(' '),
    says: hasWords(spoken[stop - 1])
      ? spoken[stop - 1]!
      : replaceVariableWithWords(Translation('components_Common_Slider_place'), '<some number>', place),
  };
};
