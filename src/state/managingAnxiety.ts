import { datedEntries, whole } from './joins';
import { selfHelpJoins, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

export const initialManagingAnxietyState = selfHelpState({}, { reminder: '' });

export const managingAnxiety = sliceFromRows(initialManagingAnxietyState, selfHelpRows('MX'), [
  ...selfHelpJoins,
  // Key 0 holds the list of anxious thoughts, which each sitting writes anew.
  datedEntries('level1.responses', { firstKey: 1 }),
  whole('level1.responses.0'),
  datedEntries('level2.responses'),
]);
