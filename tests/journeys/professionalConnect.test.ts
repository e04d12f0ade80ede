import { readFileSync } from 'node:fs';

import { Caller } from '../../server/Caller';
import { calls, people, type Person, type TestBackend } from '../../server/TestBackend';
import { paths, type Conversation } from '../../src/backend/protocol';
import { expect, journey } from './journey';
import type { Phone, Tree } from './Phone';

const LANDING = 'professionalConnectLandingPage';
const NOTES = 'professionalConnectUserSideExpertChat';
const VOICE = 'professionalConnectUserSideAudioChatScreen';
const DASHBOARD = 'professionalConnectExpertSideDashboard';

const UNSENT = `unsent.${people.asha.id}`;
const NOTE = 'I have not slept well since March';
const SOUND = new Uint8Array(readFileSync('src/assets/audio/SelfCriticality/humanity.m4a'));

const withReport: Tree = {
  selfDiscoveryState: {
    firstPageReport: '<p>Your answers point to low mood.</p>',
    secondPageReport: '<p>Read about <a href=NavigationScenes.BREAKINGBARRIERS>barriers</a>.</p>',
  },
};

/** Somebody whose profile is filled in, so that nothing asks for it. */
async function known(backend: TestBackend, person: Person): Promise<Caller> {
  const caller = await Caller.signIn(backend, person);
  await caller.ask(paths.me, { method: 'PUT', body: JSON.stringify({ age: '18-25', gender: 'female' }) });
  return caller;
}

async function openSessions(phone: Phone, tree?: Tree) {
  await phone.openAs('asha', { scene: LANDING, tree });
  await phone.goOn(2);
}

async function messagesOf(caller: Caller) {
  const { response } = await caller.ask<Conversation[]>(paths.conversations);
  const conversations = await Promise.all(response.map(({ id }) => caller.read(id)));
  return conversations.flatMap((one) => one.response.messages);
}

/** A first message arrives, but word of that gets lost. */
const loseNextAnswer = (phone: Phone) =>
  phone.page.route(
    /conversations\?/,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

async function record(phone: Phone, until = '00:03') {
  await phone.press('Start recording');
  await phone.sees(until);
  await phone.press('Stop recording');
}

/** Notes down every sound that the browser records and every microphone that it opens. */
const watchMicrophone = (phone: Phone) =>
  phone.page.addInitScript(`
    window.recorded = [];
    window.microphones = [];
    const start = MediaRecorder.prototype.start;
    MediaRecorder.prototype.start = function (...given) {
      microphones.push(this.stream);
      this.addEventListener('dataavailable', ({ data }) => recorded.push(data));
      return start.apply(this, given);
    };
    const play = Audio.prototype.play;
    HTMLMediaElement.prototype.play = function () { window.player = this; return play.call(this); };
  `);

const lastRecorded = async (phone: Phone) =>
  Buffer.from(await phone.page.evaluate<number[]>('recorded.at(-1).arrayBuffer().then((b) => [...new Uint8Array(b)])'));

const isMicrophoneOn = (phone: Phone) => phone.page.evaluate<boolean>('microphones.some((stream) => stream.active)');

/** Plays the last voice message in sight, and gives the bytes that the player was handed. */
async function hear(phone: Phone): Promise<Buffer> {
  await phone.control('Play the voice message').last().click();
  await phone.until(() =>
    phone.page.evaluate<boolean>('window.player?.src.startsWith("http") && player.currentTime > 0'),
  );
  const reply = await fetch(await phone.page.evaluate<string>('player.src'));
  expect(reply.headers.get('Content-Type')).toBe('audio/webm');
  return Buffer.from(await reply.arrayBuffer());
}

journey('two notes get two replies, and the conversation is kept', async ({ phone, otherPhone: desk, backend }) => {
  await openSessions(phone, withReport);
  await phone.press(/^Write a note You can start 2/);
  await phone.sees(/not for emergencies.*112.*14416/);
  await phone.type('Message', 'I cannot sleep');
  await phone.press('Send');
  await phone.sees('at least five words');
  await phone.press('Okay');
  await phone.type('Message', NOTE);
  await phone.press('Attach my Self Discovery report');
  await phone.press('Read it first');
  await phone.goOn(2);
  expect(await phone.typedIn('Message')).toBe(NOTE);
  await phone.press('Send');

  await phone.type('Name', 'Sparrow');
  await phone.press('Female');
  await phone.press('18-25');
  await phone.press('Save');
  await phone.press('Okay');
  await phone.sees('Your note is sent');
  await phone.press('Back');
  await phone.sees('Your conversation is open');
  expect(await phone.canRead('New reply')).toBe(false);

  await desk.openAs('meera');
  await desk.press(/^Sparrow Text Message.*23h/);
  await desk.sees(NOTE);
  await desk.press('See the report');
  await desk.sees('Your answers point to low mood.');
  await desk.goOn();
  await desk.sees('Read about barriers.');
  expect(await desk.control(/barriers|Home/).count()).toBe(0);
  await desk.goOn();
  await desk.type('Write a reply...', 'Try this for 2 weeks.\nOr call 14416.');
  await desk.press('Send Note');
  await desk.sees('You have 0 new notes');
  await desk.press('HISTORY');
  await desk.press(/^Sparrow/);
  await desk.sees('entitled to share one more note');

  await phone.press('Refresh');
  await phone.press(/^Write a note New reply/);
  expect(await phone.page.getByText('Try this for').innerText()).toBe('Try this for 2 weeks.');
  expect(await phone.page.getByText('Try this for').locator('..').innerText()).toBe(
    'Try this for 2 weeks.\nOr call 14416.',
  );
  expect(await phone.control(/^2/).count()).toBe(0);
  expect(await phone.typedIn('Message')).toBe('');
  await phone.type('Message', 'Thank you, and what then?');
  await phone.press('Send');
  await phone.sees('Your note is sent');

  await desk.press('Refresh');
  await desk.type('Write a reply...', 'Then come and see one of us.');
  await desk.press('Send Note');
  await desk.arrivesAt(DASHBOARD);
  await desk.press(/^Sparrow/);
  await desk.sees('This was the last reply');

  await phone.press(/^Reload/);
  await phone.sees('This conversation is closed');
  await phone.press('Back');
  await phone.sees('You can start 1 more conversation');
  await phone.press('Past conversations 1 conversation');
  await phone.press(/^With a therapist/);
  await phone.sees('Then come and see one of us.');
  const reports = (await messagesOf(await Caller.signIn(backend, 'asha'))).map(({ report }) => report);
  expect(reports).toEqual([JSON.stringify(withReport['selfDiscoveryState']), null, null, null]);
});

journey('two voice messages get two replies, each heard as it was recorded', async ({ phone, otherPhone: desk }) => {
  await Promise.all([watchMicrophone(phone), watchMicrophone(desk)]);
  await openSessions(phone, withReport);
  await desk.openAs('meera');
  await phone.press(/^Send a voice message/);
  await phone.press('Get started');

  for (const turn of [1, 2]) {
    if (turn === 1) await record(phone, '00:05');
    else {
      await phone.press('Start recording');
      await phone.sees('00:02');
      await phone.wait(1.5);
    }
    await phone.press('Send');
    await phone.sees(turn === 1 ? /00:0[5-9]/ : '01:30');
    expect(await isMicrophoneOn(phone)).toBe(false);
    if (turn === 1) await phone.press('Attach my Self Discovery report');
    await phone.press('Send now');
    await phone.sees('Your voice message is sent');

    await desk.press('Refresh');
    await desk.press(/^Friend Voice Message/);
    await desk.sees('The Self Discovery report is attached.');
    expect((await hear(desk)).equals(await lastRecorded(phone))).toBe(true);
    if (turn === 1) {
      await desk.press('Pause');
      await desk.slideTo(4, 5);
      await desk.until(() =>
        desk.page.evaluate<boolean>('Math.abs(player.currentTime / player.duration - 0.75) < 0.06'),
      );
    }
    await desk.press('Close');
    await desk.press('Record Audio');
    await record(desk);
    await desk.press('Send');
    await desk.press('Send now');
    await desk.sees(turn === 1 ? 'one more note' : 'the last reply');
    await desk.press('Back');

    await phone.press('Back');
    await phone.arrivesAt(LANDING);
    await phone.press(/^Send a voice message New reply/);
    await phone.sees(turn === 1 ? 'Tap to start' : 'This conversation is closed');
    expect((await hear(phone)).equals(await lastRecorded(desk))).toBe(true);
    await phone.press('Close');
  }
  expect(await phone.control('Start recording').count()).toBe(0);
  await phone.press('Back');
  await phone.press('Past conversations 1 conversation');
  await phone.press(/^With a therapist/);
  await phone.arrivesAt(VOICE);
});

journey('a note that cannot be sent stays, and arrives once in the end', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  await phone.page.addInitScript('window.asked = 0; Notification.requestPermission = async () => (asked += 1)');
  await openSessions(phone);
  await phone.press(/^Write a note/);
  await phone.type('Message', NOTE);

  await backend.fail(calls.listTherapists, { status: 200, body: { response: [] }, times: 1 });
  await backend.fail(calls.openConversation, { status: 500, times: 1 });
  for (const told of ['No therapist can take a message', 'try again in a little while']) {
    await phone.press('Send');
    await phone.sees(told);
    await phone.press('Okay');
    expect(await phone.typedIn('Message')).toBe(NOTE);
  }
  await phone.press('Back');
  await phone.press(/^Write a note You can start 2/);
  expect(await phone.typedIn('Message')).toBe(NOTE);

  await loseNextAnswer(phone);
  await phone.press('Send');
  await phone.sees('Check your internet');
  await phone.press('Okay');
  expect(await phone.page.evaluate('asked')).toBe(0);
  await backend.delay(calls.openConversation, 1);
  await phone.control('Send').dblclick();
  await phone.sees('Your note is sent');
  expect((await backend.received(calls.openConversation)).map(({ status }) => status)).toEqual([500, 200, 200]);
  expect(await messagesOf(asha)).toMatchObject([{ text: NOTE }]);
  expect(await phone.page.evaluate('asked')).toBe(1);
});

journey('a conversation opens at its reply, and a note whose turn has gone is kept', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  const { id } = (await asha.begin(`${NOTE}.\n`.repeat(60))).response;
  await (await Caller.signIn(backend, 'meera')).say(id, '<p>Tell me more.</p>');
  await openSessions(phone);
  await phone.press(/^Write a note New reply/);
  await phone.until(async () => (await phone.page.getByText('Tell me more.').boundingBox())!.y < 700);

  await phone.type('Message', 'This one was written here');
  await asha.say(id, 'This one came from another phone');
  await phone.press('Send');
  await phone.sees('We could not send your note');
  await phone.press('Okay');
  await phone.sees('This one came from another phone');
  await phone.sees('Not sent');
  await phone.sees('This one was written here');
});

journey(
  'a first note that was changed after it seemed to fail leads to the one that arrived',
  async ({ phone, backend }) => {
    await known(backend, 'asha');
    await phone.openAs('asha', { scene: NOTES });
    await loseNextAnswer(phone);
    for (const [note, told] of [
      [NOTE, 'Check your internet'],
      ['And I eat very little too', 'cannot take a new message'],
    ] as const) {
      await phone.type('Message', note);
      await phone.press('Send');
      await phone.sees(told);
      await phone.press('Okay');
    }
    for (const words of [NOTE, 'Not sent', 'And I eat very little too']) await phone.sees(words);
    await phone.press('Delete this message');
    await phone.untilStored(UNSENT, null);
  },
);

journey('an unsent note outlasts the app, and a backend that turns its author away', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  await phone.openAs('asha', { scene: NOTES });
  await phone.type('Message', NOTE);
  await phone.restart();
  await phone.sees('Write what is on your mind');
  await phone.until(async () => (await phone.typedIn('Message')) === NOTE);

  await backend.fail(calls.openConversation, { status: 401, times: 2 });
  await phone.press('Send');
  await phone.untilStored('googleToken', null);
  await phone.openAs('imran', { scene: NOTES });
  await phone.until(async () => (await phone.stored('authToken')) !== null);
  expect(await phone.typedIn('Message')).toBe('');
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
  await asha.say(id, SOUND);
  await phone.press(/^Reload/);
  await phone.sees('Not sent');
  expect(await isMicrophoneOn(phone)).toBe(false);
});

journey('a recording outlasts a failed send and a way out of its page', async ({ phone, backend }) => {
  await watchMicrophone(phone);
  await openSessions(phone);
  await phone.press(/^Send a voice message/);
  await phone.press('Get started');
  await record(phone);
  await phone.press('Play');
  await phone.press('Delete the recording');
  expect(await phone.page.evaluate('player.paused')).toBe(true);

  await phone.press('Start recording');
  await phone.sees('00:03');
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
  await phone.sees('Sending: 100%');
  await phone.wait(1);
  await phone.press('Close');
  await phone.press('Back');
  await phone.press('Back');
  await phone.sees('Your conversation is open');
  expect(phone.scene()).toBe(LANDING);
  const [sent, ...more] = await messagesOf(await Caller.signIn(backend, 'asha'));
  expect(Buffer.from(await (await fetch(sent!.url!)).arrayBuffer()).equals(await lastRecorded(phone))).toBe(true);
  expect(more).toEqual([]);
});

journey('whoever refuses the microphone learns how to allow it', async ({ phone }) => {
  await phone.page.addInitScript('navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException())');
  await phone.openAs('asha', { scene: VOICE });
  await phone.press('Start recording');
  await phone.sees('allow the microphone');
  await phone.press('Okay');
  await phone.press('Start recording');
  await phone.sees('allow the microphone');
});

journey('what could not be loaded says so, offers nothing, and loads at the next try', async ({ phone, backend }) => {
  const { id } = (await (await known(backend, 'asha')).begin(SOUND)).response;
  await (await Caller.signIn(backend, 'meera')).say(id, SOUND);
  await backend.fail(calls.listConversations, { status: 500 });
  await openSessions(phone);
  await phone.sees('We could not load your conversations');
  for (const card of [/^Write a note/, /^Send a voice/, /^Past conversations/]) {
    expect(await phone.control(card).isDisabled()).toBe(true);
  }
  await backend.recover();
  await phone.press('Try again');

  await backend.fail(`GET ${paths.conversations}/${id}`, { status: 500, times: 1 });
  await phone.press(/^Send a voice message New reply/);
  await phone.sees('We could not load this conversation');
  expect(await phone.control('Start recording').count()).toBe(0);
  expect(await phone.canRead('closed')).toBe(false);
  await phone.press('Try again');
  await phone.sees('Tap to start');
});

journey('somebody in a study writes on without waiting', async ({ phone, otherPhone: desk, backend }) => {
  await known(backend, 'kavya');
  await phone.openAs('kavya', { scene: LANDING });
  await phone.goOn(2);
  await phone.sees('Thank you for joining the study');
  await phone.goOn();
  await phone.press(/^Write a note/);
  for (const note of ['one', 'two', 'three']) {
    await phone.type('Message', `${NOTE}, ${note}`);
    await phone.press('Send');
    await phone.until(async () => (await phone.typedIn('Message')) === '');
  }
  await phone.restart();
  await phone.goOn(2);
  await phone.sees('Your conversation is open');

  await desk.openAs('meera');
  await desk.press('STUDY USERS');
  for (const count of [3, 4]) {
    await desk.press(new RegExp(`^STUDY-0142.*Message Count ${count}`));
    await desk.type('Write a reply...', 'I have read all three.');
    await desk.press('Send Note');
  }
  await desk.sees('Message Count 5');
  await desk.press('Sign out');
  await desk.untilStored('googleToken', null);
});

journey('a note is shown to both as it was typed, whatever it holds', async ({ phone, otherPhone: desk, backend }) => {
  const typed = 'sleep<food & <b>work</b>\n\n<a href=NavigationScenes.SELF_DISCOVERY>here</a> &amp; there';
  const shown = (on: Phone) => on.page.getByText('sleep<food').innerText();
  await known(backend, 'asha');
  await phone.openAs('asha', { scene: NOTES });
  await phone.type('Message', typed);
  await phone.press('Send');
  await phone.sees('Your note is sent');
  expect(await shown(phone)).toBe(typed);

  const imran = await Caller.signIn(backend, 'imran');
  await imran.ask(paths.me, { method: 'PUT', body: JSON.stringify({ username: 'Imran' }) });
  await imran.begin(NOTE, { report: '{"firstPageReport":', reportType: 'SDReportV1' });
  await desk.openAs('meera');
  await desk.press(/^Friend/);
  expect(await shown(desk)).toBe(typed);
  await desk.press('Back');
  await desk.press(/^Imran/);
  await desk.press('See the report');
  await desk.sees('This report cannot be opened.');
});

journey('the page that reports link to leads on to the sessions, and those to the scope', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'professionalConnect' });
  await phone.press('Professional Connect');
  await phone.goOn(2);
  await phone.press('What this can and can’t do');
  const asked = phone.page.context().waitForEvent('response', (reply) => reply.url().endsWith('Scope.pdf'));
  await phone.press('What Professional Connect is for');
  expect((await asked).headers()['content-type']).toBe('application/pdf');
});

journey('an unsent note is not there for the next person', async ({ phone, backend }) => {
  const openNotes = async () => {
    await phone.press('Menu');
    await phone.page.getByRole('button', { name: 'Professional Connect' }).last().click();
    await phone.goOn(2);
    await phone.press(/^Write a note/);
  };
  await phone.openAs('asha');
  await openNotes();
  await phone.type('Message', NOTE);
  backend.keepCopy('imran', 1, {
    currentApplicationState: { shouldShowSelectLanguage: false, shouldShowFre: false, isUserDemographicSaved: true },
    currentUserState: { loginState: { showLoginFre: false } },
  });
  await phone.handTo('imran');
  await openNotes();
  expect(await phone.typedIn('Message')).toBe('');
  expect(await phone.stored(UNSENT)).toBeNull();
});

journey('the pages that nothing leads to yet do what they show', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  await phone.openAs('asha', { scene: 'professionalConnectNoteSharingExpertProfile' });
  await phone.press('Send a note');
  await phone.type('Start typing here', 'Hello');
  await phone.press('Send');
  await phone.sees('Your note is sent');

  await phone.page.goto('/?scene=professionalConnectDirectory');
  await phone.control('Record a message').last().click();
  await phone.sees('Please choose another therapist');
  await phone.press('Okay');
  await phone.control('Record a message').first().click();
  await record(phone);
  await phone.press('Send');
  await phone.press('Send now');
  await phone.sees('Your voice message is sent');
  const { response } = await asha.ask<Conversation[]>(paths.conversations);
  expect(response.map(({ type, therapist }) => [type, therapist?.id])).toEqual([
    ['text', people.meera.id],
    ['audio', people.meera.id],
  ]);

  await phone.page.goto('/?scene=professionalConnectUserSideVideoRecordScreen');
  for (const files of [[], [{ name: 'film.mp4', mimeType: 'video/mp4', buffer: Buffer.from(SOUND) }]]) {
    expect(await phone.control('Next').count()).toBe(0);
    const [camera] = await Promise.all([phone.page.waitForEvent('filechooser'), phone.press('Open the camera')]);
    await camera.setFiles(files);
    await phone.until(async () => (await phone.page.locator('[aria-busy]').count()) === 0);
  }
  await phone.press('Next');
  await phone.press('Okay');
  await phone.press('Your video');
  await phone.press('Pause');
});
