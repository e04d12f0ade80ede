import type { Entry } from '@/components/Common/Journal';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';

const words = numberedTexts('components_NegativeThoughts_NTLevel2_NTUnit5_ThoughtJar_');

/** How a thought may begin. The jar keeps the English key in front of what was typed, in every language. */
export const starters = [
  { key: 'I am', text: words(2) },
  { key: 'It is extremely', text: words(3) },
  { key: 'I must', text: words(4) },
  { key: 'What if', text: words(5) },
  { key: 'He/ she is always', text: words(6) },
  { key: 'I will never', text: words(7) },
  { key: "I shouldn't", text: words(8) },
  { key: 'I never', text: words(9) },
  { key: 'No one', text: words(10) },
];

export const unwritten = { starter: 'I am', thought: '' };

const draft = createDraft(() => unwritten, 'jarThought');

/** A thought that is typed but not yet in the jar. A beginning alone would slip in front of the next day's. */
export const jarDraft: typeof draft = {
  ...draft,
  set: (written) => draft.set(written.thought === '' ? unwritten : written),
};

/** The thought as the person wrote it, with its beginning in their language. */
export const thoughtOf = (entry?: Entry): string => {
  const kept = entry?.texts[0] ?? '';
  const starter = starters.find(({ key }) => kept.startsWith(`${key} `));
  return starter ? starter.text + kept.slice(starter.key.length) : kept;
};
