/*
 * Lists the seven thought traps with key, label, picture and the two texts looked up from the key.
 * The picking tiles, the quiz and the summary all draw on this one list.
 */
import {
  MNTAbsolutely,
  MNTBadLabels,
  MNTGuessWork,
  MNTMax,
  MNTMeMyI,
  MNTShould,
  MNTTwoBoxes,
} from '@/assets/images/NegativeThoughts/traps';
import { LocaleLookup } from '@/locales';

/** A thought keeps its trap by the key, the quiz keeps a pick by the label. */
const rows = [
  { key: 'twoBoxes', label: 'Two Boxes', picture: MNTTwoBoxes },
  { key: 'meMyI', label: 'Me My I', picture: MNTMeMyI },
  { key: 'guessWork', label: 'Guess Work', picture: MNTGuessWork },
  { key: 'max', label: 'Max', picture: MNTMax },
  { key: 'should', label: 'Should', picture: MNTShould },
  { key: 'absolutely', label: 'Absolutely', picture: MNTAbsolutely },
  { key: 'badLabels', label: 'Bad Labels', picture: MNTBadLabels },
] as const;

export type ThoughtTrapKey = (typeof rows)[number]['key'];

/**
 * The key is part of the text's name, as in traps_twoBoxes_1, so renaming one also needs new
 * locale entries, besides orphaning stored thoughts.
 */
export const traps = rows.map((row) => ({
  ...row,
  text: LocaleLookup(`components_NegativeThoughts_traps_${row.key}_1`),
  means: LocaleLookup(`components_NegativeThoughts_traps_${row.key}_2`),
}));
