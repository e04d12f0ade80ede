/*
 * Checks that a note or a recording that could not be sent is kept for its author and reaches the
 * backend once. The page plays the person on the phone, while a Caller acts for the same member
 * elsewhere or for the therapist, which lets a turn pass or a reply arrive behind the app's back.
 * Failures are queued on the backend before the press that should meet them. The outcome is then
 * read from the screen, from storage and from the messages the backend holds.
 */
import { Caller } from '../../server/Caller';
import { calls } from '../../server/TestBackend';
import { paths, type Conversation } from '../../src/backend/protocol';
import { expect, journey } from './journey';
import type { Phone } from './Phone';
import {
  LANDING,
  NOTE,
  NOTES,
  SOUND,
  UNSENT,
  VOICE,
  isMicrophoneOn,
  known,
  lastRecorded,
  breakOffNextSend,
  messagesOf,
  openSessions,
  record,
  recordedFor,
  watchMicrophone,
} from './professionalConnect';

journey('a note that cannot be sent stays, and arrives once in the end', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  // Puts a counter in place of the browser's question about notifications, before the app's own
  // scripts run. It must stand at 0 after the failed sends and at 1 once a note has gone.
  await phone.page.addInitScript('window.asked = 0; Notification.requestPermission = async () => (asked += 1)');
  await openSessions(phone);
  await phone.press(/^Write a note/);
  await phone.type('Message', NOTE);

  // The three failures are used up in the order of the messages below. With no therapist in the
  // list the first send must not reach openConversation, so the 500 is left for the second send
  // and the 413 for the third.
  await backend.fail(calls.listTherapists, { status: 200, body: { response: [] }, times: 1 });
  await backend.fail(calls.openConversation, { status: 500, times: 1 });
  await backend.fail(calls.openConversation, { status: 413, times: 1 });
  for (const told of ['No therapist can take a message', 'try again in a little while', 'too long']) {
    await phone.press('Send');
    await phone.sees(told);
    await phone.press('Okay');
    expect(await phone.typedIn('Message')).toBe(NOTE);
  }
  await phone.press('Back');
  await phone.press(/^Write a note Message not sent You can start 2/);
  expect(await phone.typedIn('Message')).toBe(NOTE);

  await breakOffNextSend(phone);
  await phone.press('Send');
  await phone.sees('Check your internet');
  await phone.press('Okay');
  expect(await phone.page.evaluate('asked')).toBe(0);
  await phone.regainNetwork();
  // Keeps the first click busy, so that the second click of the double click lands while the note
  // is still on its way.
  await backend.delay(calls.listConversations, 1);
  await phone.control('Send').dblclick();
  await phone.sees('Your note is sent');
  // Sending was tried five times. The try without a therapist and the one that was broken off
  // leave no status here, and the double click leaves a single 200.
  expect((await backend.received(calls.openConversation)).map(({ status }) => status)).toEqual([500, 413, 200]);
  // An array in toMatchObject must also agree in length, so a second copy of the note would fail
  // here.
  expect(await messagesOf(asha)).toMatchObject([{ text: NOTE }]);
  expect(await phone.page.evaluate('asked')).toBe(1);
});

journey('a full phone does not promise to keep a note', async ({ phone }) => {
  await phone.openAs('asha', { scene: NOTES });
  // Storage is made to throw only after the app has opened, so it starts as usual and finds the
  // phone full when it comes to keep the note.
  await phone.page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('The quota has been exceeded', 'QuotaExceededError');
    };
  });
  await phone.type('Message', NOTE);
  await phone.loseNetwork();
  await phone.press('Send');
  await phone.sees('It will be lost when the app closes');
});

journey('a conversation opens at its reply, and a note whose turn has gone is kept', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  // Sixty lines make the note long enough to push the reply down the page, so the check of its
  // position means something.
  const { id } = (await asha.begin(`${NOTE}.\n`.repeat(60))).response;
  await (await Caller.signIn(backend, 'meera')).say(id, '<p>Tell me more.</p>');
  await openSessions(phone);
  await phone.press(/^Write a note New reply/);
  // The box is measured from the top of the visible page, so the reply passes only once the page
  // has moved to it. The scrolling may take a moment, hence the polling.
  await phone.until(async () => (await phone.page.getByText('Tell me more.').boundingBox())!.y < 700);

  await phone.type('Message', 'This one was written here');
  // Uses up the member's turn from elsewhere while the text still stands in the field here, so the
  // send that follows has to be refused.
  await asha.say(id, 'This one came from another phone');
  await phone.press('Send');
  await phone.sees('No new message can be sent just now');
  await phone.press('Okay');
  await phone.sees('This one came from another phone');
  await phone.sees('Message not sent');
  await phone.sees('This one was written here');

  // Only this one conversation fails to load. The unsent text must show all the same, so it cannot
  // depend on that answer.
  await backend.fail(`GET ${paths.conversations}/${id}`, { status: 500 });
  await phone.press('Back');
  await phone.press(/^Write a note Message not sent/);
  await phone.sees('We could not load this conversation');
  await phone.sees('This one was written here');
});

journey(
  'a first note that was changed after it seemed to fail waits in what it has begun',
  async ({ phone, backend }) => {
    const asha = await known(backend, 'asha');
    await openSessions(phone);
    await phone.press(/^Write a note/);
    await breakOffNextSend(phone);
    // The first note does arrive, though the phone is told of a lost connection. The second text
    // therefore meets a conversation that already exists, and must wait there instead of opening
    // another.
    for (const [note, told] of [
      [NOTE, 'Check your internet'],
      ['And I eat very little too', 'what is new in your conversation'],
    ] as const) {
      await phone.type('Message', note);
      await phone.press('Send');
      await phone.sees(told);
      await phone.press('Okay');
      await phone.regainNetwork();
    }
    await phone.sees(NOTE);
    await phone.sees('Message not sent');
    // The phone opened this conversation, so its id is not known here and has to be asked for.
    const [{ id }] = (await asha.ask<[Conversation]>(paths.conversations)).response;
    await (await Caller.signIn(backend, 'meera')).say(id, '<p>Tell me more.</p>');
    await phone.press('Back');
    await phone.press(/^Write a note New reply Message not sent/);
    await phone.sees('Tell me more.');
    expect(await phone.typedIn('Message')).toBe('And I eat very little too');
    await phone.press('Send');
    await phone.sees('Your note is sent');
    // The first note, the therapist's reply and the changed note make three. A repeat of the first
    // would make four.
    expect(await messagesOf(asha)).toHaveLength(3);
    await phone.press('Back');
    await phone.sees('Your conversation is open');
    expect(await phone.control(/^Write a note/).count()).toBe(1);
  },
);

journey('a first note is sent once it shows in a conversation that has begun since', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  const meera = await Caller.signIn(backend, 'meera');
  // Replies as the therapist to the conversation at this place in the member's list, then lets
  // three days pass, after which the journey expects to find it among the past ones. The
  // conversation must already exist, or there is no id to read.
  const answer = async (at: number) => {
    const { response } = await asha.ask<Conversation[]>(paths.conversations);
    await meera.say(response[at]!.id, '<p>Tell me more.</p>');
    backend.passDays(3);
  };
  // This older conversation holds the very same text as the note that fails later. Finding it
  // there must not count as proof that the new note arrived, so the button still has to say that a
  // message is not sent.
  await asha.begin(NOTE);
  await answer(0);
  await openSessions(phone);
  await phone.press(/^Write a note/);
  await phone.type('Message', NOTE);
  await backend.fail(calls.openConversation, { status: 500, times: 1 });
  await phone.press('Send');
  await phone.press('Okay');
  await phone.press('Back');
  await phone.press(/^Past conversations/);
  await phone.press(/^With a therapist/);
  await phone.sees(NOTE);
  await phone.press('Back');
  await phone.press('Back');

  await phone.press(/^Write a note Message not sent/);
  // Unlike the 500 before it, this failure comes after the backend has taken the note. The reply
  // to conversation 1 below relies on that, since conversation 0 is the old one.
  await breakOffNextSend(phone);
  await phone.press('Send');
  await phone.press('Okay');
  await answer(1);
  await phone.regainNetwork();
  await phone.press('Back');
  await phone.control(/^Write a note You have no/).waitFor();
  await phone.control('Past conversations New reply 2 conversations').waitFor();
  // Now the text stands in a conversation that began after the note was written, so the phone may
  // let its own copy go.
  await phone.untilStored(UNSENT, null);
});

journey('an unsent note outlasts the app, and a backend that turns its author away', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  await phone.openAs('asha', { scene: NOTES });
  await phone.type('Message', NOTE);
  // Nothing was sent yet, so what comes back after the restart can only have been kept while it
  // was typed.
  await phone.restart();
  await phone.sees('Write what is on your mind');
  await phone.until(async () => (await phone.typedIn('Message')) === NOTE);

  // Set for two calls, so that a second attempt right after the first refusal would be refused as
  // well.
  await backend.fail(calls.openConversation, { status: 401, times: 2 });
  await phone.press('Send');
  await phone.untilStored('googleToken', null);
  await phone.openAs('imran', { scene: NOTES });
  // An empty field proves something only once the next person's own sign-in has gone through.
  await phone.until(async () => (await phone.stored('authToken')) !== null);
  expect(await phone.typedIn('Message')).toBe('');
  // No sign-out takes place here that would clear the token of imran, so it is removed by hand
  // before asha opens the app.
  await phone.page.evaluate('localStorage.removeItem("authToken")');
  await phone.openAs('asha', { scene: NOTES });
  await phone.until(async () => (await phone.typedIn('Message')) === NOTE);
  await phone.press('Send');
  await phone.sees('Your note is sent');
  expect(await messagesOf(asha)).toMatchObject([{ text: NOTE }]);
  await phone.untilStored(UNSENT, null);
});

journey('the microphone goes off when the turn has gone, and what was said is kept', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  const { id } = (await asha.begin(SOUND)).response;
  await (await Caller.signIn(backend, 'meera')).say(id, SOUND);
  await watchMicrophone(phone);
  await openSessions(phone);
  await phone.press(/^Send a voice message New reply/);
  await phone.press('Start recording');
  await phone.sees('00:02');
  // The turn is used up elsewhere in the middle of a recording. The app hears of it only through
  // the reload that follows.
  await asha.say(id, SOUND);
  await phone.press(/^Reload/);
  await phone.sees('Message not sent');
  expect(await isMicrophoneOn(phone)).toBe(false);
});

journey('a recording that would begin while the app is away gives the microphone back', async ({ phone }) => {
  await watchMicrophone(phone);
  await phone.openAs('asha', { scene: VOICE });
  // Changes what the page reads without sending a visibilitychange event, so the app has to look
  // at the state itself when the recording is about to begin.
  await phone.page.evaluate('Object.defineProperty(document, "visibilityState", { value: "hidden" })');
  await phone.press('Start recording');
  // The first is opened only to ask for leave.
  await phone.until(() => phone.page.evaluate<boolean>('microphones.length > 1'));
  await phone.until(async () => !(await isMicrophoneOn(phone)));
});

journey('a recording outlasts a failed send and a way out of its page', async ({ phone, backend }) => {
  await watchMicrophone(phone);
  await openSessions(phone);
  await phone.press(/^Send a voice message/);
  await phone.press('Get started');
  await record(phone);
  await phone.press('Play');
  // Deleting is tried twice while the recording plays: Cancel must leave it there to be deleted
  // again, and Yes must stop the sound too.
  await phone.press('Delete the recording');
  await phone.press('Cancel');
  await phone.press('Delete the recording');
  await phone.press('Yes');
  expect(await phone.page.evaluate('player.paused')).toBe(true);

  await phone.press('Start recording');
  await phone.sees(recordedFor(3));
  // Leaves while the recording is still running. The microphone must go off, yet what was recorded
  // so far is what gets sent further down.
  await phone.press('Back');
  await phone.until(async () => !(await isMicrophoneOn(phone)));
  await phone.press('Get started');

  await backend.fail(calls.openConversation, { status: 500, times: 1 });
  await phone.press('Send');
  await phone.press('Send now');
  await phone.sees('We could not send your voice message');
  await phone.press('Okay');

  // Slower than any other call may be, and the member does not stay to watch.
  await backend.delay(calls.openConversation, 5);
  await phone.press('Send now');
  // The sound has been handed over in full but the answer is held back, so the page is closed
  // between the two.
  await phone.sees('Sending: 100%');
  await phone.wait(1);
  await phone.press('Close');
  await phone.press('Back');
  await phone.press('Back');
  await phone.sees('Your conversation is open');
  // The late answer must not pull the member away from the page they have gone to.
  expect(phone.scene()).toBe(LANDING);
  const [sent, ...more] = await messagesOf(await Caller.signIn(backend, 'asha'));
  // Compared byte for byte with the last recording, so sending the one that was deleted would
  // fail.
  expect(Buffer.from(await (await fetch(sent!.url!)).arrayBuffer()).equals(await lastRecorded(phone))).toBe(true);
  expect(more).toEqual([]);
});

/**
 * Goes by way of the menu in an app that is already open. Several buttons may carry this name, and
 * the last one is taken.
 */
const openFromHome = async (phone: Phone, session: RegExp) => {
  await phone.press('Menu');
  await phone.page.getByRole('button', { name: 'Professional Connect' }).last().click();
  await phone.goOn(2);
  await phone.press(session);
};

journey('an unsent note waits out a sign-out, and the next person sees nothing of it', async ({ phone, backend }) => {
  await phone.openAs('asha');
  await openFromHome(phone, /^Write a note/);
  await phone.type('Message', NOTE);
  // Gives the next person a backup in which the first steps are already behind them, so that
  // signing in leads to a page with the menu.
  backend.keepBackup('imran', 1, {
    currentApplicationState: { shouldShowSelectLanguage: false, shouldShowFre: false, isUserDemographicSaved: true },
    currentUserState: { loginState: { showLoginFre: false } },
  });
  for (const button of ['Home', 'Menu', 'Sign out']) await phone.press(button);
  await phone.sees(/^Some of what you wrote or did here is not sent/);
  await phone.press('Okay');
  await phone.enterAs('imran');
  await openFromHome(phone, /^Write a note/);
  expect(await phone.typedIn('Message')).toBe('');

  await phone.handTo('asha');
  await openFromHome(phone, /^Write a note/);
  await phone.until(async () => (await phone.typedIn('Message')) === NOTE);
  await phone.press('Send');
  await phone.sees('Your note is sent');
  expect(await messagesOf(await Caller.signIn(backend, 'asha'))).toMatchObject([{ text: NOTE }]);
});

journey('a reply still arrives when its therapist signs out at once', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  const { id } = (await asha.begin(NOTE)).response;
  await phone.openAs('meera');
  await phone.press(/^Friend/);
  await phone.type('Write a reply...', 'Please go to a doctor today');
  // With this answer held back, Back and Sign out are pressed while the app may still be busy with
  // the reply.
  await backend.delay(`GET ${paths.conversations}/${id}`, 2);
  for (const button of ['Send Note', 'Back', 'Sign out']) await phone.press(button);
  await phone.untilStored('googleToken', null);
  // Read once, without polling: by the time the token is gone the reply must have reached the
  // backend. Only part of the text is compared, since a therapist's message can carry markup
  // around it.
  expect((await messagesOf(asha)).at(-1)?.text).toContain('Please go to a doctor today');
});

journey('what somebody was saying when the backend turned them away is there again', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  const { id } = (await asha.begin(SOUND)).response;
  await (await Caller.signIn(backend, 'meera')).say(id, SOUND);
  await watchMicrophone(phone);
  await phone.openAs('asha');
  await openFromHome(phone, /^Send a voice message New reply/);
  await phone.press('Start recording');
  await phone.sees(recordedFor(2));
  // The refusal meets a reload in the middle of a recording, so the app has to stop the microphone
  // and keep the sound before the person is sent out.
  await backend.fail(`GET ${paths.conversations}/${id}`, { status: 401, times: 2 });
  await phone.press(/^Reload/);
  await phone.press('Okay');
  expect(await isMicrophoneOn(phone)).toBe(false);

  await phone.enterAs('asha');
  await openFromHome(phone, /^Send a voice message Message not sent/);
  await phone.press('Send');
  await phone.press('Send now');
  // One sound from each side was there before, so the rescued recording is the third message.
  await phone.until(async () => (await messagesOf(asha)).length === 3);
});
