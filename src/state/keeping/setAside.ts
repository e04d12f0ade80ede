import { createQueue } from '@/platform/queue';
import { storage } from '@/platform/storage';

import { parseJson } from '../layOver';
import { mergeKept } from '../merging/merge';
import { NOBODY, ownerOf } from './owner';
import { initialState, treeFrom, type RootState } from '../tree';

/** Keeps a text that is no tree: a later version may read it, and nothing that a person wrote is thrown away. */
const UNREAD_KEY = 'root.unread';

const keyOf = (owner: string) => `setAside.${owner}`;

/** A tree that waits on the phone for its owner, because the backend may not have all of it. */
interface SetAside {
  tree: RootState;
  text: string;
}

const inTurn = createQueue();

/** Fails when the storage does: what cannot be read must not be taken for absent, and written over. */
async function read(owner: string): Promise<SetAside | undefined> {
  const text = await storage.get(keyOf(owner));
  const tree = treeFrom(parseJson(text));
  return text !== null && tree ? { tree, text } : undefined;
}

/** Keeps a member's tree for them, together with what already waits there. */
export const setTreeAside = (tree: RootState): Promise<void> =>
  inTurn(async () => {
    const owner = ownerOf(tree);
    if (owner === NOBODY || tree.currentApplicationState.isExpert) return;
    const waiting = await read(owner);
    await storage.set(keyOf(owner), JSON.stringify(mergeKept(tree, waiting?.tree ?? initialState)));
  });

/** The same for a tree as it was stored. */
export async function setStoredTreeAside(text: string): Promise<void> {
  const tree = treeFrom(parseJson(text));
  await (tree ? setTreeAside(tree) : storage.set(UNREAD_KEY, text));
}

export const findSetAside = (owner: string): Promise<SetAside | undefined> => inTurn(() => read(owner));

/** Forgets this very tree; one that was set aside since stays. */
export const forgetSetAside = (owner: string, { text }: SetAside): Promise<void> =>
  inTurn(async () => {
    if ((await storage.get(keyOf(owner))) === text) await storage.remove(keyOf(owner));
  });
