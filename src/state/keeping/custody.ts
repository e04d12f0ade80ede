import { createQueue } from '@/platform/queue';

import { forgetTokens, isLeaving, NOBODY, nobodysTree, ownerOf, setTokenOwner, tokenOwner } from './owner';
import { setStoredTreeAside, setTreeAside } from './setAside';
import { treeFrom, type RootState } from '../tree';

/**
 * The tokens know whose they are and so does the tree. A tree is shown, kept as "root" or sent anywhere only while
 * the two agree; otherwise it is set aside for its owner.
 */
async function agreesWithTokens(tree: RootState): Promise<boolean> {
  const owner = await tokenOwner();
  return owner === undefined ? ownerOf(tree) !== NOBODY : owner === ownerOf(tree);
}

/** Holds the store to that rule. Its steps run in turn, so that none meets a change of hands half done. */
export function createCustody(current: () => RootState, replace: (tree: RootState) => Promise<void>) {
  const inTurn = createQueue();

  return {
    /** At the start: shows the stored tree if it may be shown, and says whether it was. */
    admit: (stored: unknown): Promise<boolean> =>
      inTurn(async () => {
        const tree = treeFrom(stored);
        if (!tree) return false;
        const isNobodys = ownerOf(tree) === NOBODY;
        const { loginStatus } = tree.currentUserState.loginState;
        const isAdmitted = isNobodys
          ? !loginStatus
          : loginStatus && !(await isLeaving()) && (await agreesWithTokens(tree));
        await replace(isAdmitted ? tree : nobodysTree(tree));
        // Any that are there are left from a sign-in or a sign-out that the app did not live to end.
        if (ownerOf(current()) === NOBODY) await forgetTokens().catch(() => setTokenOwner(NOBODY));
        return isAdmitted;
      }),

    /** Before "root" is written over while it holds something else than the store's tree. */
    makeWay: (text: string | null): Promise<void> =>
      inTurn(async () => {
        if (text) await setStoredTreeAside(text);
      }),

    /** The store's tree, if it agrees with the tokens. If not, it leaves the screen and there is none. */
    confirm: (): Promise<RootState | undefined> =>
      inTurn(async () => {
        if (await agreesWithTokens(current())) return current();
        const tree = current();
        if (ownerOf(tree) === NOBODY) return undefined;
        await replace(nobodysTree(tree));
        await setTreeAside(tree);
        return undefined;
      }),

    /** At a sign-in or sign-out: the tokens and the store pass to this tree's owner together. */
    handOver: (tree: RootState): Promise<void> =>
      inTurn(async () => {
        await setTokenOwner(ownerOf(tree));
        await replace(tree);
      }),
  };
}
