/*
 * Builds the slice for managing worry from the shared self-help pieces and adds a daily worry time
 * to level two. Four setters each write one field of that time, while merging takes the four as
 * one part, beside the dated journal of the same level.
 */
import { datedEntries } from './merging/journal';
import { whole } from './merging/parts';
import { selfHelpParts, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

/** The daily time set aside for worrying. */
const worryTime = { startDate: '', endDate: '', time: '', duration: '' };

const initialManagingWorryState = selfHelpState(worryTime, {});

export const managingWorry = sliceFromRows(
  initialManagingWorryState,
  [
    ...selfHelpRows('MW'),
    { type: 'MW_SET_STARTDATE', creator: 'setStartDateValue', field: 'startDate', path: 'level2.startDate' },
    { type: 'MW_SET_ENDDATE', creator: 'setEndDateValue', field: 'endDate', path: 'level2.endDate' },
    { type: 'MW_SET_TIME', creator: 'setTimeValue', field: 'time', path: 'level2.time' },
    { type: 'MW_SET_DURATION', creator: 'setDurationValue', field: 'duration', path: 'level2.duration' },
  ],
  [
    ...selfHelpParts,
    datedEntries('level2.responses'),
    whole('level2.startDate', 'level2.endDate', 'level2.time', 'level2.duration'),
  ],
);
