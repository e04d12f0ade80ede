import { datedEntries } from './merging/journal';
import { selfHelpParts, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

/** How often the journal asks to be reminded; the empty text is no reminder. */
export const JournalValues = { YES: 'Yes', NO: 'No', YES_ONCE: 'Yes, once', YES_TWICE: 'Yes, twice' } as const;

const initialSelfCriticalityState = selfHelpState({}, { reminder: '' });

export const selfCriticality = sliceFromRows(
  initialSelfCriticalityState,
  [
    ...selfHelpRows('SC'),
    { type: 'SC_SET_REMINDER', creator: 'setReminder', field: 'reminder', path: 'level3.reminder' },
  ],
  [...selfHelpParts, datedEntries('level2.responses'), datedEntries('level3.responses')],
);
