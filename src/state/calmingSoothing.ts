import { bothOnClash } from './joins';
import { selfHelpJoins, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';
import { bothKits, textsInKit } from './storedKit';

const initialCalmingSoothingState = selfHelpState({}, { reminder: '' });

export const calmingSoothing = sliceFromRows(initialCalmingSoothingState, selfHelpRows('CS'), [
  ...selfHelpJoins,
  bothOnClash('level2.responses', bothKits, textsInKit),
  bothOnClash('level3.responses', bothKits, textsInKit),
]);
