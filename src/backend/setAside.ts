import { storage } from '@/platform/storage';
import { isRecord } from '@/state/layOver';

/** A tree that could not go to the backend before its owner signed out. */
type SetAside = {
  /** Version of the backend's copy that the tree goes beyond; 0 when that copy was never read. */
  version: number;
  tree: unknown;
};

const keyOf = (owner: string) => `setAside.${owner}`;

export async function setTreeAside(owner: string, aside: SetAside): Promise<void> {
  await storage.set(keyOf(owner), JSON.stringify(aside));
}

export async function findSetAside(owner: string): Promise<SetAside | undefined> {
  try {
    const aside: unknown = JSON.parse((await storage.get(keyOf(owner))) ?? 'null');
    return isRecord(aside) ? { version: Number(aside.version) || 0, tree: aside.tree } : undefined;
  } catch {
    return undefined;
  }
}

export async function forgetSetAside(owner: string): Promise<void> {
  await storage.remove(keyOf(owner));
}
