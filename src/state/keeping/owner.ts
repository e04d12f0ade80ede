import { heldStorage, holdUnwritten } from '@/platform/heldStorage';
import { secureStorage } from '@/platform/secureStorage';

import { initialState, type RootState } from '../tree';

/** The owner of a fresh tree, and of tokens whose sign-in has not come to an end. */
export const NOBODY = '';

export const TOKEN_KEYS = { GOOGLE_TOKENS: 'googleToken', AUTH_TOKEN: 'authToken' } as const;
/** Lies beside the tokens, so that it stays true when the store of the tree fails. */
const OWNER_KEY = 'tokenOwner';
/**
 * Lies on the phone from the press on Sign out until the tokens are gone. Not beside them: a full phone's secure store drops
 * what it is given, and says nothing.
 */
const LEAVING_KEY = 'leaving';

export const credentials = holdUnwritten(secureStorage);

export const ownerOf = (tree: RootState): string => String(tree.currentUserState.loginState.userInfo.id ?? NOBODY);

/** Whose the tokens are; unknown for those from before the app wrote it down. */
export async function tokenOwner(): Promise<string | undefined> {
  const owner = await credentials.get(OWNER_KEY);
  if (owner !== null) return owner;
  for (const key of Object.values(TOKEN_KEYS)) if (await credentials.get(key)) return undefined;
  return NOBODY;
}

export const setTokenOwner = (owner: string): Promise<void> => credentials.set(OWNER_KEY, owner);

export const isLeaving = async (): Promise<boolean> => !!(await heldStorage.get(LEAVING_KEY));

export const noteLeaving = (leaving: boolean): Promise<void> => heldStorage.set(LEAVING_KEY, leaving ? 'yes' : '');

/** Whether the next start will know what was noted last. */
export const isLeavingKept = (): boolean => !heldStorage.isOnlyHeld(LEAVING_KEY);

/** The name goes after them: tokens that could not be removed must not pass for anybody's. */
export async function forgetTokens(): Promise<void> {
  for (const key of [...Object.values(TOKEN_KEYS), OWNER_KEY]) await credentials.remove(key);
  await heldStorage.remove(LEAVING_KEY);
}

/** A fresh tree that does not send anybody through the language choice and the slides again. */
export function nobodysTree({ currentApplicationState }: RootState): RootState {
  const { shouldShowSelectLanguage, shouldShowFre } = currentApplicationState;
  return {
    ...initialState,
    currentApplicationState: { ...initialState.currentApplicationState, shouldShowSelectLanguage, shouldShowFre },
  };
}
