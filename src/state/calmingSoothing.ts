/*
 * Builds a slice from the shared self-help state, rows and parts, adding kits for the responses of
 * levels two and three.
 */
import { selfHelpParts, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';
import { kitAt } from './storedKit';

const initialCalmingSoothingState = selfHelpState({}, { reminder: '' });

export const calmingSoothing = sliceFromRows(initialCalmingSoothingState, selfHelpRows('CS'), [
  ...selfHelpParts,
  kitAt('level2.responses'),
  kitAt('level3.responses'),
]);
