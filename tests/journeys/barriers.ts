import type { BreakingBarrierState } from '../../src/state/breakingBarriers';
import { atTheDoor, type Phone } from './Phone';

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

/** Through both circles of "Difficult to get support". */
export const nameCircles = async (phone: Phone): Promise<void> => {
  for (const name of ['Akka', 'Our teacher']) {
    await phone.type('Write here', name);
    await phone.goOn();
  }
};

/** Through its six cards, with the last option of each and some words of one's own. */
export const answerSupportCards = async (phone: Phone, ownWords: string): Promise<void> => {
  for (let card = 1; card <= 6; card += 1) {
    await (card === 5 ? phone.page.getByRole('textbox').fill(ownWords) : phone.page.getByRole('radio').last().click());
    await phone.goOn();
  }
};

/** The backup of somebody who will use the same phone afterwards. */
export const nextPerson = {
  currentApplicationState: { ...atTheDoor.tree.currentApplicationState, isUserDemographicSaved: true },
  currentUserState: { loginState: { showLoginFre: false } },
  breakingBarrierState: filmsSeen,
};
