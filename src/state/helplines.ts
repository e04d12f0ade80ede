import { sliceFromRows } from './slice';

export interface HelplineService {
  hospitalName: string;
  timings: string;
  timingsExtraInfo: string;
  phoneNumber: string[];
}

export interface HelplineCity {
  /** Locale that the entry is written in. */
  lang: string;
  city: string;
  numberList: HelplineService[];
}

/** One entry of the list, once for each language. */
export type HelplineGroup = HelplineCity[];

interface HelplinesState {
  /** The list as last fetched, so that it is at hand without a network. */
  response: HelplineGroup[];
  /** For other apps. */
  success: boolean;
}

export const initialHelplineNumbersState: HelplinesState = { response: [], success: true };

export const helplines = sliceFromRows(initialHelplineNumbersState, [
  {
    type: 'SET_HELPLINE_NUMBERS',
    creator: 'setHelplineNumbers',
    fields: ['data'],
    // Whatever a broken backend sends, the numbers that the phone already has stay.
    change: (slice: HelplinesState, groups: HelplineGroup[]) =>
      Array.isArray(groups) ? { ...slice, response: groups } : slice,
  },
]);

export const { setHelplineNumbers } = helplines.creators;
