import { clockText } from '@/components/Common/clockText';

/** The whole minutes of what was typed, if it is a number from 1 to 60. */
export const minutesIn = (typed: string): number | undefined => {
  const minutes = /^\d+(\.\d*)?$/.test(typed.trim()) ? Number(typed) : 0;
  return minutes >= 1 && minutes <= 60 ? Math.floor(minutes) : undefined;
};

/** What the countdown shows: "02:00" at the start, then "1:59". */
export const timeLeft = (minutes: number, second: number): string => {
  const shown = clockText(minutes * 60 - second);
  return second === 0 ? shown.padStart(5, '0') : shown;
};

/** One breath. Breathing out is the longest part, since that is when the heart slows. */
const PARTS = [
  { name: 'in', seconds: 5 },
  { name: 'hold', seconds: 4 },
  { name: 'out', seconds: 6 },
] as const;

/** A frame for each second of a breath: which part it belongs to, its count in that, and how many that part has. */
export const FRAMES = PARTS.flatMap(({ name, seconds }) =>
  Array.from({ length: seconds }, (_, at) => ({ part: name, count: at + 1, of: seconds })),
);

export type BreathPart = (typeof PARTS)[number]['name'];

/** The place in `FRAMES`. The first frame also has second 0, to get ready; so the last second ends a breath. */
export const frameAt = (second: number): number => Math.max(second - 1, 0) % FRAMES.length;
