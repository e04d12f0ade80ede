import { datedEntries } from './joins';
import { selfHelpJoins, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

const initialManagingAngerState = selfHelpState({}, {});

export const managingAnger = sliceFromRows(initialManagingAngerState, selfHelpRows('MA'), [
  ...selfHelpJoins,
  datedEntries('level1.responses'),
  datedEntries('level3.responses'),
]);
