import { getUserInfo, PC_CONSTANTS, PUTUserProfile } from '@/backend';
import type { BackendCall } from '@/backend/defineCall';
import type { UserInfo } from '@/state';

export type Profile = Partial<Pick<UserInfo, 'userName' | 'gender' | 'age' | 'location'>>;

/** Whoever has no name yet is asked for one, not shown the word that stands for it. */
export const profileOf = ({ userName, gender, age, location }: UserInfo): Profile => ({
  userName: userName === PC_CONSTANTS.DUMMY_USERNAME ? null : userName,
  gender,
  age,
  location,
});

/** What could not be read before must not be saved as blank, so the changes go into the record as it is now. */
export const saveProfile: BackendCall<Profile, Profile> = async (token, changes) => {
  const record = await getUserInfo(token, undefined);
  if (!record.ok) return record;
  const profile = { ...profileOf(record.value), ...changes };
  const { userName: username, ...others } = profile;
  const reply = await PUTUserProfile(token, { username, ...others });
  return reply.ok ? { ok: true, value: profile } : reply;
};
