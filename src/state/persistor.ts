import type { Store } from '@reduxjs/toolkit';

import { createQueue } from '@/platform/queue';
import type { TextStorage } from '@/platform/storage.types';

const TREE_KEY = 'root';
/** Keeps a tree that could not be read back: a later version may, and nothing that a person wrote is thrown away. */
const UNREAD_KEY = 'root.unread';
const TRIES = 3;
const SAVE_AFTER_MS = 300;
const SAVE_AGAIN_AFTER_MS = 5000;

export interface Persistor {
  /** Settles when the store holds the tree of last time, or its own start when there is none to be had. */
  restored: Promise<void>;
  /** Resolves once the latest tree is on the phone; fails when the phone's storage keeps refusing it. */
  flush(): Promise<void>;
}

/** Tries a task a few times, with a short pause in between. */
async function insist<T>(task: () => Promise<T>, pauseMs = 100): Promise<T> {
  for (let tries = 1; ; tries += 1) {
    try {
      return await task();
    } catch (error) {
      if (tries === TRIES) throw error;
      await new Promise((resolve) => setTimeout(resolve, pauseMs * tries));
    }
  }
}

/** Keeps the store's tree on the phone. Nothing is written before the restore is done. */
export function createPersistor<S>(
  store: Pick<Store<S>, 'getState' | 'subscribe'>,
  storage: TextStorage,
  restore: (stored: unknown) => void,
): Persistor {
  let saved: S | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isUnread = false;

  const setUnreadAside = async () => {
    const text = await storage.get(TREE_KEY);
    if (text) await storage.set(UNREAD_KEY, text);
    isUnread = false;
  };

  const inTurn = createQueue();
  const save = () =>
    inTurn(async () => {
      const tree = store.getState();
      if (tree === saved) return;
      if (isUnread) await setUnreadAside();
      await storage.set(TREE_KEY, JSON.stringify(tree));
      saved = tree;
    });

  const saveSoon = (delay = SAVE_AFTER_MS) => {
    timer ??= setTimeout(() => {
      timer = undefined;
      save().catch(() => saveSoon(SAVE_AGAIN_AFTER_MS));
    }, delay);
  };

  const load = async () => {
    try {
      const text = await insist(() => storage.get(TREE_KEY));
      if (text) restore(JSON.parse(text));
    } catch {
      // Neither a broken phone storage nor a damaged tree may keep anybody out of the app.
      isUnread = true;
    }
    store.subscribe(() => saveSoon());
  };

  const restored = load();
  return {
    restored,
    flush: async () => {
      await restored;
      while (store.getState() !== saved) await insist(save);
    },
  };
}
