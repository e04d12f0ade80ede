import { heldStorage } from '@/platform/heldStorage';
import { createQueue } from '@/platform/queue';

export const STATE_VERSION_KEY = 'currentReduxStateVersion';

const inTurn = createQueue();

/** Changes the counter and gives its new value. One change at a time: two that read the same number would count as one. */
export const changeStateVersion = (change: (version: number) => number): Promise<number> =>
  inTurn(async () => {
    const version = change(Number.parseInt((await heldStorage.get(STATE_VERSION_KEY)) ?? '', 10) || 0);
    await heldStorage.set(STATE_VERSION_KEY, String(version));
    return version;
  });

/** Raises the counter by which the timer sees that the backup is out of date. */
export async function updateStateVersion(): Promise<void> {
  // When it fails, the change itself is safe in the tree; it goes up with the next one that counts.
  await changeStateVersion((version) => version + 1).catch(() => undefined);
}
