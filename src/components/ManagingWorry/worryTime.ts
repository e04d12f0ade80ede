import { dateText, dayOf, readDay } from '@/components/Common/Journal/entries';

/** Worry time as the tree keeps it, in English whatever the language. An empty text is a choice still to make. */
export type WorryTime = Record<'startDate' | 'endDate' | 'time' | 'duration', string>;

export const timeValues = ['15 min', '20 min', '25 min', '30 min'] as const;

/** "Thu Dec 17 2026". */
export const dayText = (moment: Date): string => dayOf(dateText(moment), 'en-in');

/** "16:38:00 GMT+0530". */
export const timeText = (moment: Date): string => dateText(moment).split(' ').slice(4).join(' ');

/** That time on the clock today, wherever the person is by now. */
export const readTime = (text: string): Date | undefined => {
  const [, hours, minutes] = /^(\d\d):(\d\d):/.exec(text) ?? [];
  return hours ? new Date(new Date().setHours(Number(hours), Number(minutes))) : undefined;
};

/** The last day, unless the first has been moved past it. */
export const endOf = ({ startDate, endDate }: WorryTime): Date | undefined => {
  const [start, end] = [readDay(startDate), readDay(endDate)];
  return start && end && end < start ? undefined : end;
};

/** A few days are needed to feel a difference. */
const SHORTEST = 3;

/** The first day on which worry time may end. Only a start that was just picked asks for the full few days. */
export const earliestEnd = (startDate: string, isJustPicked: boolean, now = new Date()): Date => {
  const start = readDay(startDate) ?? now;
  const earliest = new Date(start.getFullYear(), start.getMonth(), start.getDate() + (isJustPicked ? SHORTEST : 0));
  return earliest > now ? earliest : now;
};

export const isComplete = (chosen: WorryTime): boolean =>
  readDay(chosen.startDate) !== undefined && endOf(chosen) !== undefined && chosen.duration !== '';
