import { selfHelpJoins, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

export const initialCalmingSoothingState = selfHelpState({}, { reminder: '' });

export const calmingSoothing = sliceFromRows(initialCalmingSoothingState, selfHelpRows('CS'), selfHelpJoins);
