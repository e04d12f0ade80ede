import { createQueue } from '@/platform/queue';
import { storage } from '@/platform/storage';

import { fingerprint } from './fingerprint';
import { joinTrees, lineageOf, withLineage } from './joinTrees';
import { isRecord, parseJson } from './layOver';
import { NOBODY, ownerOf } from './owner';
import { treeFrom, type RootState } from './tree';

/** Keeps a text that is no tree: a later version may read it, and nothing that a person wrote is thrown away. */
const UNREAD_KEY = 'root.unread';

const keyOf = (owner: string) => `setAside.${owner}`;

/** A tree that waits on the phone for its owner, because the backend may not have all of it. */
interface SetAside {
  tree: RootState;
  mark: string;
}

const inTurn = createQueue();

/** Fails when the storage does: what cannot be read must not be taken for absent, and written over. */
async function read(owner: string): Promise<SetAside | undefined> {
  const text = await storage.get(keyOf(owner));
  const stored = parseJson(text);
  const tree = isRecord(stored) ? treeFrom(stored.tree) : undefined;
  return tree && { tree, mark: fingerprint(text) };
}

const holds = (tree: RootState, { mark }: SetAside) => lineageOf(tree).takenIn === mark;

/** A tree set aside is joined in once: a second time it would undo what was changed since. */
export const takeIn = (tree: RootState, aside: SetAside): RootState =>
  holds(tree, aside) ? tree : withLineage(joinTrees(tree, aside.tree), { takenIn: aside.mark });

/** Keeps a member's tree for them, together with what already waits there. A tree left lying about gives way to that. */
export const setTreeAside = (tree: RootState, { isLatest = false } = {}): Promise<void> =>
  inTurn(async () => {
    const owner = ownerOf(tree);
    if (owner === NOBODY || tree.currentApplicationState.isExpert) return;
    const waiting = await read(owner);
    let kept = tree;
    if (waiting && !holds(tree, waiting))
      kept = isLatest ? joinTrees(tree, waiting.tree) : joinTrees(waiting.tree, tree);
    await storage.set(keyOf(owner), JSON.stringify({ version: lineageOf(kept).version, tree: kept }));
  });

/** The same for a tree as it was stored. */
export async function setStoredTreeAside(text: string): Promise<void> {
  const tree = treeFrom(parseJson(text));
  await (tree ? setTreeAside(tree) : storage.set(UNREAD_KEY, text));
}

/** Earlier versions left sound trees among the unread, after one failed read. */
export async function setUnreadTreeAside(): Promise<void> {
  const tree = treeFrom(parseJson(await storage.get(UNREAD_KEY)));
  if (!tree) return;
  await setTreeAside(tree);
  await storage.remove(UNREAD_KEY);
}

export const findSetAside = (owner: string): Promise<SetAside | undefined> => inTurn(() => read(owner));

/** Forgets this very tree; one that was set aside since stays. */
export const forgetSetAside = (owner: string, { mark }: SetAside): Promise<void> =>
  inTurn(async () => {
    if ((await read(owner))?.mark === mark) await storage.remove(keyOf(owner));
  });
