import type { Store } from 'redux';

import { heldStorage } from '@/platform/heldStorage';
import { pause } from '@/platform/pause';
import { createQueue } from '@/platform/queue';
import type { TextStorage } from '@/platform/storage.types';
import { isCausedByKey, untilTypingPauses } from '@/platform/typing';
import { createWatchers } from '@/platform/watchers';

import { saveDrafts, watchDrafts } from './drafts';

const TREE_KEY = 'root';
const TRIES = 3;
const SAVE_AFTER_MS = 300;
const SAVE_AGAIN_AFTER_MS = 5000;
/** One failed save may be a hiccup. */
const FAILURES_TO_TELL = 2;

interface Persistor {
  /** Settles when the store holds the tree of last time, or its own start when there is none to be had. */
  restored: Promise<void>;
  /** Resolves once the latest tree and drafts are on the phone; fails when its storage keeps refusing them. */
  flush(): Promise<void>;
  /** Tells once of each spell in which saving keeps failing. */
  watchFailures(watcher: () => void): () => void;
  /** What is stored may be somebody else's: way is made before the next write. */
  doubtStored(): void;
}

/** Decides what may pass between the store and the phone. */
interface Keeper<S> {
  admit(stored: unknown): Promise<boolean>;
  makeWay(text: string | null): Promise<void>;
  confirm(): Promise<S | undefined>;
}

/** Tries a task a few times, with a short pause in between. */
async function insist<T>(task: () => Promise<T>, pauseMs = 100): Promise<T> {
  for (let tries = 1; ; tries += 1) {
    try {
      return await task();
    } catch (error) {
      if (tries === TRIES) throw error;
      await pause(pauseMs * tries);
    }
  }
}

/** Keeps the store's tree on the phone. Nothing is written before the restore is done. */
export function createPersistor<S>(
  store: Pick<Store<S>, 'getState' | 'subscribe'>,
  storage: TextStorage,
  keeper: Keeper<S>,
): Persistor {
  let saved: S | undefined;
  let isPlanned = false;
  let isStoredOurs = false;
  let failures = 0;
  const { watch, tell } = createWatchers();

  const inTurn = createQueue();

  async function saveTree() {
    const asked = store.getState();
    if (asked === saved) return;
    if (!isStoredOurs) await keeper.makeWay(await storage.get(TREE_KEY));
    isStoredOurs = true;
    const tree = await keeper.confirm();
    if (tree !== undefined) await storage.set(TREE_KEY, JSON.stringify(tree));
    saved = tree ?? asked;
  }

  const save = () =>
    inTurn(async () => {
      // What the phone had no room for until now would go with the app.
      await heldStorage.writeHeld();
      await saveTree();
      // If the app ends in between, what went from a draft into the tree is there twice, but never lost.
      await saveDrafts();
      failures = 0;
    });

  const saveSoon = async (isRetry = false) => {
    if (isPlanned) return;
    isPlanned = true;
    // A full phone must not be asked without a pause, even while nobody looks.
    await (isRetry ? new Promise((goOn) => setTimeout(goOn, SAVE_AGAIN_AFTER_MS)) : pause(SAVE_AFTER_MS));
    isPlanned = false;
    save().catch(() => {
      failures += 1;
      if (failures === FAILURES_TO_TELL) tell();
      void saveSoon(true);
    });
  };

  const load = async () => {
    try {
      const text = await insist(() => storage.get(TREE_KEY));
      const stored: unknown = text && JSON.parse(text);
      if (text) isStoredOurs = await insist(() => keeper.admit(stored));
      if (isStoredOurs) saved = store.getState();
      // What may not be shown does not stay lying about either.
      else if (text) await insist(save);
    } catch {
      // Neither a broken phone storage nor a damaged tree may keep anybody out of the app.
    }
    // What is stored as it is typed must not be written between its letters.
    const saveWhatIsTyped = () => void untilTypingPauses().then(() => saveSoon());
    store.subscribe(() => (isCausedByKey() ? saveWhatIsTyped() : void saveSoon()));
    watchDrafts(saveWhatIsTyped);
  };

  const restored = load();
  return {
    restored,
    watchFailures: watch,
    flush: async () => {
      await restored;
      do await insist(save);
      while (store.getState() !== saved);
    },
    doubtStored: () =>
      void inTurn(async () => {
        isStoredOurs = false;
        // Whoever comes next has not been warned.
        failures = 0;
      }),
  };
}
