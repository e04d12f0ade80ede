import { isRecord, parseJson } from '@/state/layOver';
import type { UserInfo } from '@/state/user';

import { defineCall, jsonHeaders, UPLOAD_PATIENCE_MS } from './defineCall';
import { GREW_FROM, headerNames, paths } from './protocol';

/** The name of whoever has not given one. */
export const PC_CONSTANTS = { DUMMY_USERNAME: 'Friend' } as const;

/** Google's tokens as stored at sign-in, and where to send push messages. */
type LoginRecord = Record<string, unknown> & { fcmToken: string | null };

/** Not every backend leaves alone what is left out. */
export type Profile = Partial<{ username: string | null } & Pick<UserInfo, 'age' | 'gender' | 'location'>>;

/** A person's tree, written as JSON. Version 0 means that there is none yet. */
export interface Backup {
  version: number;
  data: string;
}

/** Gives the backend token. */
export const postToGetTokenUserServices = defineCall({
  method: 'POST',
  path: paths.signIn,
  headers: () => jsonHeaders,
  body: (login: LoginRecord) => login,
  take: ({ authenticationToken }) => (typeof authenticationToken === 'string' ? authenticationToken : undefined),
  // Not every backend says with a 401 that Google's tokens have run out.
  refuses: ({ status, text }) => (status === 200 || status === 400) && parseJson(text) !== undefined,
});

export const Logout = defineCall({
  method: 'POST',
  path: paths.signOut,
  headers: (token) => ({ ...jsonHeaders, [headerNames.token]: token }),
});

/** A record without an id belongs to nobody, so it counts as a failure. */
function readUserInfo(record: unknown): UserInfo | undefined {
  if (!isRecord(record) || !record.id) return undefined;
  const userName = record.userName === null ? PC_CONSTANTS.DUMMY_USERNAME : record.userName;
  return { ...record, userName, isTherapist: record.isTherapist === true } as UserInfo;
}

export const getUserInfo = defineCall({
  method: 'GET',
  path: paths.me,
  take: ({ response }) => readUserInfo(response),
  alert: 'components_ProfessionalConnect_UserSide_TherapistServerUtilities_TherapistServerUtilities_13',
});

/** The forms say themselves whether it was saved. */
export const PUTUserProfile = defineCall({
  method: 'PUT',
  path: paths.me,
  body: (profile: Profile) => profile,
});

export const checkAppVersion = defineCall({
  method: 'POST',
  path: paths.appVersion,
  body: (version: string) => version,
  take: ({ response }) => (isRecord(response) ? { isValidappVersion: response.isValidappVersion === true } : undefined),
  alert: 'components_Login_LoginUtilities_2',
});

export const GETReduxFromServer = defineCall({
  method: 'GET',
  path: paths.myState,
  take: ({ response }): Backup | undefined =>
    isRecord(response) ? { version: Number(response.version) || 0, data: String(response.data ?? '') } : undefined,
});

/**
 * Tells which backup was read before. Gives the version that was kept, if the answer names it: not every backend does, and
 * a gateway that answers in its place can't.
 */
export const PUTReduxtoServer = defineCall({
  method: 'PUT',
  path: ({ before }: { before: Backup; backup: Backup }) =>
    `${paths.myState}?${GREW_FROM}=${before.version}.${before.data.length}`,
  body: ({ backup }) => backup,
  takeBare: (reply) => (isRecord(reply) && isRecord(reply.response) ? reply.response.version : null),
  patienceMs: UPLOAD_PATIENCE_MS,
});
