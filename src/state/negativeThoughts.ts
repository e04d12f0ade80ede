import { datedEntries } from './joins';
import { selfHelpJoins, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

const initialNegativeThoughtsState = selfHelpState({}, {});

export const negativeThoughts = sliceFromRows(initialNegativeThoughtsState, selfHelpRows('NT'), [
  ...selfHelpJoins,
  datedEntries('level2.responses'),
]);
