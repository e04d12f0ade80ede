/*
 * Drives the running app through a `NativePhone` and asserts on what its native side holds:
 * players that sound, the microphone, stored items, secrets and opened addresses. Scenes are
 * reached through the router from `takeHandle`, and buttons by their accessible names. A letter
 * saying "Dear me" runs through the visits about backup and sign-out: `writing` saves it,
 * `isInBackup` looks for it at the backend, and `expectNothingOfHers` requires that it no longer
 * lies in the open store. Much hangs on timing, so how long an `act` or a `wait` lasts is part of
 * what is checked.
 */
import assert from 'node:assert/strict';

import { people } from '../../server/TestBackend';
import { NavigationScenes as Scenes } from '../../src/navigation/NavigationScenes';
import { holdsItsChildren } from './flattening';
import { RECORDING } from './networking';
import { nameOf, type NativePhone } from './NativePhone';
import type { Visit } from './Tester';

/** Opens a letter that can be heard, and gives its button. */
async function findVoiceOfLetter(phone: NativePhone) {
  const { router } = await phone.takeHandle();
  // Looks through the controls anew at each call, because the page has changed between the two
  // uses.
  const control = (name: RegExp) => phone.controls().find((view) => name.test(nameOf(view)))!;
  await phone.act(() => void router.push(Scenes.MY_LETTERS_LIST));
  await phone.tap(control(/At two in the morning/));
  return control(/^Listen/);
}

/** The deed by which a letter is saved. */
async function writing(phone: NativePhone) {
  const { selfCriticality, store } = (await phone.takeHandle()).state;
  const letter = { answer: ['Sat Dec 26 2026', 'Dear me'], prev: null, next: null };
  // Hands back the deed without doing it, so that the caller runs it inside `act`, with the time
  // that the visit needs.
  return () => selfCriticality.creators.setResponse('level3', { 0: letter })(store.dispatch);
}

/**
 * Searches the whole backup as one text, so it does not matter where in it the letter lies. The
 * words must stay those that `writing` uses.
 */
const isInBackup = (phone: NativePhone) => JSON.stringify(phone.backend.backupOf('asha')).includes('Dear me');

/** Leaves the phone in the middle of the sign-out. */
async function pressSignOut(phone: NativePhone) {
  // Written just before the sign-out, so that there is a fresh letter which may not be lost on the
  // way.
  await phone.act(await writing(phone));
  await phone.press('Menu');
  const control = phone.controls().find((view) => nameOf(view) === 'Sign out')!;
  // The 0 keeps the sign-out from running to its end inside `act`. The assertion after it makes
  // sure that the visit really stands in the middle.
  await phone.act(() => phone.screen.tap(control, phone.clock.now), 0);
  assert.ok(phone.screen.words().includes('Logging Out'), 'The sign-out was over too soon to be looked at');
}

async function expectNothingOfHers(phone: NativePhone) {
  const { store } = (await phone.takeHandle()).state;
  assert.equal(store.getState().currentUserState.loginState.loginStatus, false, 'She is still signed in');
  // The `root` item itself must still be there after a sign-out; only her words must be gone from
  // it.
  assert.ok(!phone.kept.items.get('root')!.includes('Dear me'), 'Her letter lies open');
  // Any secret with "token" in its key counts, in capitals or not. Other secrets may stay.
  const left = [...phone.kept.secrets.keys()].filter((key) => /token/i.test(key));
  assert.deepEqual(left, [], 'Her tokens are still there');
}

/** What a browser cannot show, as it is the native side that does it. */
export const onlyOnPhones: Record<string, Visit> = {
  async voiceEndsWithItsPage(phone) {
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.SC_UNIT7));
    await phone.press('Play');
    assert.equal(phone.sounding.size, 1, 'The recording is not heard');
    await phone.act(router.pop);
    assert.equal(phone.sounding.size, 0, 'The recording plays on');
  },

  async voiceIsRefusedDuringACall(phone) {
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.SC_UNIT7));
    // Makes the player's `play` throw. It is lifted again before "Try again", so that the same
    // page has to recover without being reopened.
    phone.isInCall = true;
    await phone.press('Play');
    assert.match(phone.screen.words().join(), /can’t be played just now. If you are in a call/);
    phone.isInCall = false;
    await phone.press('Try again');
    assert.equal(phone.sounding.size, 1, 'The recording is not heard after the call');
  },

  async coveredVoiceWaitsWhereItWas(phone) {
    await phone.tap(await findVoiceOfLetter(phone));
    assert.equal(phone.sounding.size, 1, 'A press on Play plays nothing');
    await phone.press('Pause');
    const { router } = await phone.takeHandle();
    await phone.act(() => void router.push(Scenes.ABOUT));
    await phone.act(router.pop);
    // Gives a player that would resume by itself the time to do so; a look right after the return
    // could come too early.
    await phone.wait(2);
    assert.equal(phone.sounding.size, 0, 'What was paused begins again');
    await phone.press('Play');
    assert.equal(phone.sounding.size, 1, 'It can no longer be heard');
  },

  async voiceThatStillLoadsStaysSilentInAPocket(phone) {
    const listen = await findVoiceOfLetter(phone);
    await phone.act(() => phone.screen.tap(listen, phone.clock.now), 0);
    // Again 0, so that the app goes away while the player still loads. The three seconds after it
    // give a late start its chance to be heard.
    await phone.act(() => phone.turnTo('background'), 0);
    await phone.wait(3);
    assert.equal(phone.sounding.size, 0, 'It begins aloud while the app is away');
  },

  async microphoneStaysOffInAPocket(phone) {
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_CHAT_SCREEN));
    const start = phone.controls().find((view) => nameOf(view) === 'Start recording')!;
    // Tap and departure share one `act`, so the app is already in the background before the start
    // of the recording has run its course.
    await phone.act(() => {
      phone.screen.tap(start, phone.clock.now);
      phone.emit('appStateDidChange', { app_state: 'background' });
    });
    assert.equal(phone.listening.size, 0, 'It begins to listen while the app is away');
  },

  async recordingThatThePhoneEndsIsKept(phone) {
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_CHAT_SCREEN));
    await phone.press('Start recording');
    await phone.wait(5);
    // Ends the recording from beneath the app, which never called `stop`. From here `getStatus`
    // gives a length of 0, so the 00:05 below must come from what the app noted earlier.
    phone.listening.clear();
    await phone.wait(1);
    await phone.press('Send');
    assert.match(phone.screen.words().join(), /00:05/);
  },

  async voiceMessageIsUploadedAndLeavesNoFile(phone) {
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_CHAT_SCREEN));
    await phone.press('Start recording');
    await phone.wait(5);
    assert.equal(phone.listening.size, 1, 'The microphone is off');
    assert.equal(phone.keptAwake.size, 1, 'The screen may go dark in the middle of a sentence');
    // Leaving must end the recording but not discard it: after the return, "Send" is still
    // expected.
    await phone.act(() => phone.turnTo('background'));
    assert.equal(phone.listening.size, 0, 'The microphone listens on behind another app');
    await phone.act(() => phone.turnTo('active'));
    await phone.press('Send');
    await phone.press('Send now');
    // Has to be looked at before the reply, which `networking` holds back for a second.
    assert.ok(phone.screen.words().includes('Sending: 25%'), 'The upload does not tell how far it is');
    // Longer than that second, so the reply and what follows from it have arrived.
    await phone.wait(3);
    assert.match(phone.screen.words().join(), /Your voice message is sent/);
    // One deletion and no other: the recording is removed once, and nothing else with it.
    assert.deepEqual([...phone.deleted], [RECORDING.uri]);
  },

  async voiceMessageWaitsOnThePhone(phone) {
    const { router } = await phone.takeHandle();
    const key = `unsent.${people.asha.id}`;
    const recording = { address: RECORDING.uri, milliseconds: 5000 };
    // Must be in place before the scene opens, as no recorder runs in this visit. The address is
    // the recorder's own, because `networking` has bytes for no other.
    phone.kept.items.set(key, JSON.stringify({ audio: { key: 'from-yesterday', recording } }));
    await phone.act(() => router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_CHAT_SCREEN));
    await phone.press('Send');
    await phone.press('Send now');
    await phone.wait(3);
    assert.match(phone.screen.words().join(), /Your voice message is sent/);
    assert.equal(phone.kept.items.get(key), undefined);
  },

  async letterIsBackedUpAsThePhoneIsPutAway(phone) {
    // With 0 here, the background follows at once, so the backup must come from leaving the app
    // and not from time passing. `newWindowHasTheWholeApp` waits a minute for the other case.
    await phone.act(await writing(phone), 0);
    await phone.act(() => phone.turnTo('background'));
    assert.ok(isInBackup(phone), 'The letter has not left the phone');
    assert.ok(phone.kept.items.get('root')!.includes('Dear me'), 'The letter goes with the app');
  },

  async newWindowHasTheWholeApp(phone) {
    await phone.act(() => phone.replaceWindow());
    await phone.press('Menu');
    await phone.press('About the App');
    assert.equal((await phone.takeHandle()).router.current()?.key, Scenes.ABOUT, 'No button leads anywhere');
    await phone.act(await writing(phone));
    await phone.wait(60);
    // Shows that saving still leads to a backup after the window was replaced, not only that the
    // pages are drawn.
    assert.ok(isInBackup(phone), 'Nothing is backed up any more');
    await phone.act(() => phone.closeWindow());
    await phone.act(() => phone.openWindow());
    // Takes the place of an assertion: after closing and opening there must be a menu to press.
    await phone.press('Menu');
  },

  async signOutGoesOnInAPocket(phone) {
    await pressSignOut(phone);
    await phone.act(() => phone.turnTo('background'));
    // Both must hold at once: the letter has reached the backend, and the phone no longer shows
    // it.
    assert.ok(isInBackup(phone), 'The letter has not left the phone');
    await expectNothingOfHers(phone);
  },

  async signOutOnASilentLineIsOverWhenThePhoneIsPickedUp(phone) {
    // Set before the sign-out, so none of its requests gets the usual answer. The letter is not
    // looked for at the backend here, only that she is signed out after twenty seconds away.
    phone.network = 'silent';
    await pressSignOut(phone);
    await phone.act(() => phone.turnTo('background'));
    await phone.wait(20);
    await phone.act(() => phone.turnTo('active'));
    await expectNothingOfHers(phone);
  },

  async signOutThatThePhoneEndsIsFinishedByTheNextStart(phone) {
    await pressSignOut(phone);
    // Cut off only once the sign-out is under way, so the next start has to finish it without the
    // backend.
    phone.network = 'none';
    const next = await phone.restart();
    await expectNothingOfHers(next);
    // What could not be backed up is kept under her own id, apart from the open `root` item. All
    // questions go to `next`, the phone that the restart gives.
    assert.ok(next.kept.items.get(`setAside.${people.asha.id}`)?.includes('Dear me'), 'Her letter is lost');
  },

  async applesTokenIsNotTakenForThePushServices(phone) {
    // On an iPhone the device's token is "apple-token" and the messaging module gives
    // "push-token"; on Android the device's token is "push-token" already. So one expectation fits
    // both.
    assert.equal(phone.kept.items.get('FCM_Token'), 'push-token');
  },

  async newPushAddressIsToldAtOnce(phone) {
    // An iPhone's own address is none to the backend.
    if (phone.platform === 'ios') return;
    await phone.act(() =>
      phone.emitFrom('ExpoPushTokenManager', 'onDevicePushToken', { devicePushToken: 'new address' }),
    );
    // The whole list is compared, so the address must be announced for her exactly once.
    assert.deepEqual(phone.backend.announcedAt('new address'), [people.asha.id]);
  },

  async worryTimeIsPicked(phone) {
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.MW_WORRY_BY_THE_CLOCK));
    // A function, not a list, because the name of a box contains its value and changes with each
    // pick.
    const boxes = () => phone.controls().filter((view) => /^(First day|Last day|Time of day): /.test(nameOf(view)));
    for (const at of [0, 1, 2]) {
      const before = nameOf(boxes()[at]!);
      await phone.tap(boxes()[at]!);
      // Android's dialog in `pickerDialog` answers as soon as it opens, whereas the iPhone's
      // picker waits for a press.
      if (phone.platform === 'ios') await phone.press('Okay');
      // The time that is picked is now, which may happen to be the time that was there.
      if (at < 2) assert.notEqual(nameOf(boxes()[at]!), before, 'The box does not show what was picked');
    }
  },

  async popsOverlapOnAScreenThatStaysAwake(phone) {
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.MA_BUBBLEPOP));
    await phone.press('Start');
    await phone.press('Bubble 1');
    await phone.press('Bubble 2');
    assert.equal(phone.sounding.size, 2, 'One pop takes the player of the other');
    assert.equal(phone.keptAwake.size, 1, 'The screen may go dark');
    // Outlasts the game, after which both players and the hold on the screen must have been let
    // go.
    await phone.wait(62);
    assert.equal(phone.sounding.size, 0, 'The players are kept');
    assert.equal(phone.keptAwake.size, 0, 'The screen stays awake after the game');
  },

  async updateIsOnlyOffered(phone) {
    // An iPhone never asks the store, so no `answerFromStore` was left behind.
    if (phone.platform === 'ios') return assert.equal(phone.answerFromStore, undefined);
    // Settles the promise that `checkForUpdate` left open. The update must then lead to the
    // store's page, as `startUpdate` would record a fault.
    await phone.act(() => phone.answerFromStore!({ updateAvailable: true, flexibleAllowed: true }));
    await phone.press('Update');
    assert.match(phone.opened.join(), /^https:\/\/play\.google\.com\//);
  },

  async refusedPageKeepsItsKeyboardAndTakesNoSecondTap(phone) {
    const { router, steps } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.MX_LEVEL3));
    await phone.act(() => steps()!.show('build'));
    for (const field of phone.screen.inSight().filter(({ kind }) => /TextInput/.test(kind))) {
      // Focus comes first, as with a finger, and then the text is emptied, so that "Next Button"
      // meets a page it has to refuse.
      await phone.act(() => phone.screen.send(field, 'topFocus'));
      await phone.act(() => phone.screen.send(field, 'topChange', { text: '', eventCount: 1 }));
    }
    await phone.press('Next Button');
    const okay = phone.controls().find((view) => nameOf(view) === 'Okay')!;
    // Only 100 here, so that the screen is looked at shortly after the tap, when a hasty second
    // one would land.
    await phone.act(() => phone.screen.tap(okay, phone.clock.now), 100);
    // The last view in sight is taken for the topmost; it has to lie over the page and hold its
    // children.
    const top = phone.screen.inSight().at(-1)!;
    assert.ok(holdsItsChildren(top) && top.props['position'] === 'absolute', 'A second tap presses the page beneath');
  },

  async crashLeavesNumbersToCall(phone) {
    const { rowOf, router } = await phone.takeHandle();
    // A bar stands outside what catches the crash of a scene.
    rowOf(Scenes.ABOUT)!.bar!.title = () => {
      // Planted in the bar's title, so it is thrown while the scene is being drawn.
      throw phone.error('planted');
    };
    await phone.act(() => router.push(Scenes.ABOUT));
    // `splice(0)` takes the faults out as it reads them, so the planted one does not stay on the
    // phone's list.
    assert.match(phone.faults.splice(0).join(), /planted/);
    await phone.press('In danger, call 112.');
    await phone.press('To talk, call Tele-MANAS on 14416.');
    assert.deepEqual([...phone.opened], ['tel:112', 'tel:14416']);
  },
};
