import type { UpdateCheck } from './updateCheck.types';

/** A browser always has the newest version. */
export const InAppUpdate: UpdateCheck = { checkUpdate() {} };
