/** Longer than the gap between two words. */
const PAUSE_MS = 2000;

let timer: ReturnType<typeof setTimeout> | undefined;
let isAtKey = false;
const waiting: (() => void)[] = [];

/** Every key goes through here, with what follows from it. */
export function takeKey(follows: () => void): void {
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

/** For work that would hold up the letters on their way to the screen. Settles at once while nobody types. */
export const untilTypingPauses = (): Promise<void> =>
  new Promise((goOn) => (timer === undefined ? goOn() : waiting.push(goOn)));
