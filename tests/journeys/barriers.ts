import type { BreakingBarrierState } from '../../src/state/breakingBarriers';
import type { Phone } from './Phone';

/** Somebody who is past the welcome, and whom the two films no longer follow. */
export const filmsSeen = { showIntro: false, expertVideoWatched: true, clientVideoWatched: true };

/** What the phone keeps of Breaking Barriers. */
export const sliceOf = async (phone: Phone): Promise<BreakingBarrierState> =>
  JSON.parse((await phone.stored('root')) ?? '{}').breakingBarrierState;

/** From the first page of "No time to consult" to its list. */
export const addActivities = async (phone: Phone, activities: readonly string[]): Promise<void> => {
  await phone.goOn();
  for (const [at, activity] of activities.entries()) {
    await phone.goOn();
    await phone.type(`Activity ${at + 1}/5`, activity);
    await phone.press('Add');
  }
  await phone.goOn();
};
