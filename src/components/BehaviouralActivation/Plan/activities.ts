import { isSameChoice } from '@/locales/storedChoices';
import { storedLabel } from '@/locales/storedLabels';
import type { SelfHelpResponse } from '@/state';

/** Types, difficulties and statuses go by their English labels, so that a plan outlives a change of language. */
export const TYPES = ['Mastery Oriented', 'Pleasurable', 'Meaningful'] as const;
export const DIFFICULTIES = ['Easy', 'Medium', 'Hard', 'Quite Hard'] as const;
export const STATUSES = ['A little done', 'Mostly done', 'All done'] as const;

export const MOST_OFTEN = 5;

export interface Activity {
  type: string;
  text: string;
  /** Its place in `DIFFICULTIES`, counted from 1. */
  difficulty: number;
  /** Times a week. */
  frequency: number;
  /** There is none until the person has looked back on it. */
  status?: string;
}

type StoredPlan = Record<string, SelfHelpResponse>;

/** An older plan holds the words that its writer saw, in any language. What fits no label stays as it is. */
const inEnglish = (labels: readonly string[], stored: string) =>
  labels.find((label) => isSameChoice(storedLabel(label), stored)) ?? stored;

export const activitiesOf = (plan: StoredPlan): Activity[] =>
  Object.values(plan).flatMap(({ answer }) => {
    const [type = '', text, difficulty, frequency, status] = Array.isArray(answer) ? answer : [];
    if (text === undefined) return [];
    return {
      type: inEnglish(TYPES, type),
      text,
      difficulty: Number(difficulty) || 0,
      frequency: Number(frequency) || 1,
      status: status && inEnglish(STATUSES, status),
    };
  });

export const asStored = (activities: readonly Activity[]): StoredPlan =>
  Object.fromEntries(
    activities.map(({ type, text, difficulty, frequency, status }, at) => {
      const answer = [type, text, String(difficulty), String(frequency), ...(status === undefined ? [] : [status])];
      return [at, { answer, prev: null, next: null }];
    }),
  );

export const withChange = (activities: readonly Activity[], which: Activity, change: Partial<Activity>): Activity[] =>
  activities.map((activity) => (activity === which ? { ...activity, ...change } : activity));
