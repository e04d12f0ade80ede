import { heldStorage } from '@/platform/heldStorage';
import { createQueue } from '@/platform/queue';

export const STATE_VERSION_KEY = 'currentReduxStateVersion';

const inTurn = createQueue();

/**
 * Raises the counter by which the mirror sees that the backend's copy is out of date. One raise at a time:
 * two that read the same number would count as one.
 */
export const updateStateVersion = (): Promise<void> =>
  inTurn(async () => {
    try {
      const version = Number.parseInt((await heldStorage.get(STATE_VERSION_KEY)) ?? '', 10) || 0;
      await heldStorage.set(STATE_VERSION_KEY, String(version + 1));
    } catch {
      // The change itself is safe in the tree; it goes up with the next one that counts.
    }
  });
