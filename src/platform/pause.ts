let isAway = false;
const waiting = new Set<() => void>();

/**
 * Android stops all timers while the app is away, and may end it there. So a pause that only spares the screen or the
 * phone is over as soon as nobody looks.
 */
export const pause = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => {
    if (isAway) return resolve();
    const goOn = () => {
      clearTimeout(timer);
      waiting.delete(goOn);
      resolve();
    };
    const timer = setTimeout(goOn, milliseconds);
    waiting.add(goOn);
  });

export function noteAway(away: boolean): void {
  isAway = away;
  if (away) for (const goOn of waiting) goOn();
}

/** Gives up whatever is not done by the end of one common time. A limit that Android stops ends when the app is back. */
export function inTime(milliseconds: number): <T>(work: Promise<T>) => Promise<T | undefined> {
  const limit = new Promise<undefined>((end) => setTimeout(end, milliseconds));
  return (work) => Promise.race([work, limit]);
}
