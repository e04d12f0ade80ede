/*
 * Builds the slice from the shared self-help state, rows and parts, merging level-two responses as
 * dated entries.
 */
import { datedEntries } from './merging/journal';
import { selfHelpParts, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

const initialNegativeThoughtsState = selfHelpState({}, {});

export const negativeThoughts = sliceFromRows(initialNegativeThoughtsState, selfHelpRows('NT'), [
  ...selfHelpParts,
  datedEntries('level2.responses'),
]);
