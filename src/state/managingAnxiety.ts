import { bothTexts, datedEntries } from './joins';
import { ownTexts, placeByPlace, selfHelpJoins, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

const initialManagingAnxietyState = selfHelpState({}, { reminder: '' });

export const managingAnxiety = sliceFromRows(initialManagingAnxietyState, selfHelpRows('MX'), [
  ...selfHelpJoins,
  // Key 0 holds the list of anxious thoughts, which each sitting writes anew.
  datedEntries('level1.responses', { firstKey: 1 }),
  ownTexts('level1.responses.0', (leading, other) => [...leading, ...other.filter((text) => !leading.includes(text))]),
  datedEntries('level2.responses'),
  // The ladder of fears, rung by rung.
  ownTexts('level3.responses.0', (leading, other) =>
    placeByPlace(leading, other, (rung = '', theirs = '') => bothTexts(rung, theirs)),
  ),
]);
