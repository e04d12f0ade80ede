/*
 * Builds the slice for managing anger from the shared self-help state, rows and parts, with dated
 * journals in levels one and three.
 */
import { datedEntries } from './merging/journal';
import { selfHelpParts, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

const initialManagingAngerState = selfHelpState({}, {});

export const managingAnger = sliceFromRows(initialManagingAngerState, selfHelpRows('MA'), [
  ...selfHelpParts,
  datedEntries('level1.responses'),
  datedEntries('level3.responses'),
]);
