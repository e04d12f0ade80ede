/**
 * A phone runs the app's code one piece at a time. While it packs or stores the tree of years, no letter appears and no
 * tap is answered, so such work waits here until the person stops typing.
 */

/** Longer than the gap between two words. */
const PAUSE_MS = 2000;

let timer: ReturnType<typeof setTimeout> | undefined;
let isAtKey = false;
const waiting: (() => void)[] = [];

/** For every letter that is typed, with all that it changes. */
export function handleKeystroke(follows: () => void): void {
  clearTimeout(timer);
  timer = setTimeout(endTyping, PAUSE_MS);
  isAtKey = true;
  try {
    follows();
  } finally {
    isAtKey = false;
  }
}

export const isCausedByKey = (): boolean => isAtKey;

export function endTyping(): void {
  clearTimeout(timer);
  timer = undefined;
  for (const goOn of waiting.splice(0)) goOn();
}

/** Lets the screen answer a tap between two pieces of long work. */
export const nextTurn = (): Promise<void> => new Promise((goOn) => setTimeout(goOn, 0));

/** Settles at once while nobody types. */
export const untilTypingPauses = (): Promise<void> =>
  new Promise((goOn) => (timer === undefined ? goOn() : waiting.push(goOn)));
