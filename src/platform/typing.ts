import { pause } from './pause';

/**
 * A phone runs the app's code one piece at a time. While it packs or stores the tree of years, no letter appears and no
 * tap is answered, so such work waits here until the person stops typing.
 */

/** Longer than the gap between two words. */
const PAUSE_MS = 2000;

let sinceLastKey: Promise<void> | undefined;
let isAtKey = false;

/** For every letter that is typed, with all that it changes. */
export function handleKeystroke(follows: () => void): void {
  const sinceThisKey = pause(PAUSE_MS).then(() => {
    if (sinceLastKey === sinceThisKey) sinceLastKey = undefined;
  });
  sinceLastKey = sinceThisKey;
  isAtKey = true;
  try {
    follows();
  } finally {
    isAtKey = false;
  }
}

export const isCausedByKey = (): boolean => isAtKey;

/** Lets the screen answer a tap between two pieces of long work. */
export const nextTurn = (): Promise<void> => pause(0);

/** Settles at once while nobody types. */
export async function untilTypingPauses(): Promise<void> {
  while (sinceLastKey) await sinceLastKey;
}
