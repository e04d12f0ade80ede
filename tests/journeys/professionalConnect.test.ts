/*
 * Journeys through Professional Connect, mostly with two phones at once: one belongs to a person
 * who writes or speaks, the other, called `desk`, to the therapist who replies. A message goes
 * from one phone to the backend, and the other shows it after a refresh or a new visit, so the
 * order of the steps on the two phones matters. Where the screens are not the point, `Caller`
 * prepares or reads conversations directly over the protocol. The remaining journeys cover failed
 * loading, the microphone, text that looks like markup, and pages opened by their scene.
 */
import { Caller } from '../../server/Caller';
import { calls, people } from '../../server/TestBackend';
import { paths, type Conversation } from '../../src/backend/protocol';
import { expect, journey } from './journey';
import type { Phone } from './Phone';
import {
  DASHBOARD,
  LANDING,
  NOTE,
  NOTES,
  SOUND,
  VOICE,
  hear,
  isMicrophoneOn,
  known,
  lastRecorded,
  messagesOf,
  openSessions,
  record,
  watchMicrophone,
  withReport,
} from './professionalConnect';

journey('two notes get two replies, and the conversation is kept', async ({ phone, otherPhone: desk, backend }) => {
  await openSessions(phone, withReport);
  await phone.press(/^Write a note You can start 2/);
  await phone.sees(/few days.*112.*14416.*under 18.*1098/);
  // Three words, which is below the five that a note needs.
  await phone.type('Message', 'I cannot sleep');
  await phone.press('Send');
  await phone.sees('at least five words');
  await phone.press('Okay');
  await phone.type('Message', NOTE);
  await phone.press('Attach my Self Discovery report');
  await phone.press('Read it first');
  await phone.goOn(2);
  // Reading the report leads away from the form, and the words typed before must still be there on
  // return.
  expect(await phone.typedIn('Message')).toBe(NOTE);
  await phone.press('Send');

  // The first note is held back until these details are given, and "sent" appears only after them.
  await phone.type('Name', 'Sparrow');
  await phone.press('Female');
  await phone.press('18-25');
  await phone.press('Save');
  await phone.press('Okay');
  await phone.sees('Your note is sent');
  await phone.press('Back');
  await phone.sees('Your conversation is open');
  // The person's own note must not be announced as something new.
  expect(await phone.canRead('New reply')).toBe(false);

  await desk.openAs('meera');
  await desk.press(/^Sparrow Text Message.*23h/);
  await desk.sees(NOTE);
  await desk.press('See the report');
  await desk.sees('Your answers point to low mood.');
  await desk.goOn();
  await desk.sees('Read about barriers.');
  // At the desk the report is for reading, so the ways that it offers its owner are absent.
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
  // The reply has two lines. The innermost element holds the first alone, and its parent holds
  // both with the break between them.
  expect(await phone.page.getByText('Try this for').innerText()).toBe('Try this for 2 weeks.');
  expect(await phone.page.getByText('Try this for').locator('..').innerText()).toBe(
    'Try this for 2 weeks.\nOr call 14416.',
  );
  // The "2" of "2 weeks" must not become something to press, as a number to call would.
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
  // Two notes and two replies fill a conversation. The second reply closes it for both sides.
  await desk.sees('This was the last reply');

  await phone.press(/^Reload/);
  await phone.sees('This conversation is closed');
  await phone.press('Back');
  await phone.sees('You can start 1 more conversation');
  await phone.press('Past conversations 1 conversation');
  await phone.press(/^With a therapist/);
  await phone.sees('Then come and see one of us.');
  // Read over the protocol, the conversation has four messages, and the report hangs on the first
  // alone. It is the stored Self Discovery slice as one JSON string.
  const reports = (await messagesOf(await Caller.signIn(backend, 'asha'))).map(({ report }) => report);
  expect(reports).toEqual([JSON.stringify(withReport['selfDiscoveryState']), null, null, null]);
});

journey('two voice messages get two replies, each heard as it was recorded', async ({ phone, otherPhone: desk }) => {
  // Watching starts on both phones before either opens a page, since the later checks need to know
  // what was recorded and whether the microphone is still on.
  await Promise.all([watchMicrophone(phone), watchMicrophone(desk)]);
  await openSessions(phone, withReport);
  await desk.openAs('meera');
  await phone.press(/^Send a voice message/);
  await phone.press('Get started');

  for (const turn of [1, 2]) {
    // The first turn records through the helper. The second begins by hand and presses Send while
    // the recording still runs, so sending itself has to end it.
    if (turn === 1) await record(phone, 5);
    else {
      await phone.press('Start recording');
      await phone.sees('00:02');
      await phone.wait(1.5);
    }
    await phone.press('Send');
    await phone.sees(turn === 1 ? /00:0[5-9]/ : '01:30');
    // Holds for both turns: once the recording is over the microphone must be released, even
    // before the message is sent.
    expect(await isMicrophoneOn(phone)).toBe(false);
    if (turn === 1) await phone.press('Attach my Self Discovery report');
    await phone.press('Send now');
    await phone.sees('Your voice message is sent');

    await desk.press('Refresh');
    await desk.press(/^Friend Voice Message/);
    // The report is attached in the first turn only, but the desk must be told of it in the second
    // as well.
    await desk.sees('The Self Discovery report is attached.');
    // Compares the bytes that are played with those recorded on the other phone, so a cut or
    // altered recording fails.
    expect((await hear(desk)).equals(await lastRecorded(phone))).toBe(true);
    if (turn === 1) {
      await desk.press('Pause');
      await desk.slideTo(4, 5);
      // The slider should land at three quarters of the length, anywhere between 0.69 and 0.81. A
      // recording of unknown length cannot meet this, as dividing by NaN or Infinity gives NaN or
      // 0.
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
    // After the first reply there is room for one more message; after the second there is none.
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

journey('whoever refuses the microphone learns how to allow it', async ({ phone }) => {
  // The script has to be added before the app is opened, because it runs ahead of the page's own
  // scripts at each load.
  await phone.page.addInitScript('navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException())');
  await phone.openAs('asha', { scene: VOICE });
  await phone.press('Start recording');
  await phone.sees('allow the microphone');
  await phone.press('Okay');
  // A second refusal must be explained again and not pass in silence.
  await phone.press('Start recording');
  await phone.sees('allow the microphone');
});

journey('what could not be loaded says so, offers nothing, and loads at the next try', async ({ phone, backend }) => {
  // A conversation with a reply is prepared first, so that there is something to load once the
  // backend has recovered.
  const { id } = (await (await known(backend, 'asha')).begin(SOUND)).response;
  await (await Caller.signIn(backend, 'meera')).say(id, SOUND);
  await backend.fail(calls.listConversations, { status: 500 });
  await openSessions(phone);
  await phone.sees('We could not load your conversations');
  // A failed load must not look like an empty account, so no card may offer a new conversation.
  for (const card of [/^Write a note/, /^Send a voice/, /^Past conversations/]) {
    expect(await phone.control(card).isDisabled()).toBe(true);
  }
  await backend.recover();
  await phone.press('Try again');

  // This failure is spent after one call, so the next try succeeds without `recover`. The one
  // above lasts until it is lifted.
  await backend.fail(`GET ${paths.conversations}/${id}`, { status: 500, times: 1 });
  await phone.press(/^Send a voice message New reply/);
  await phone.sees('We could not load this conversation');
  expect(await phone.control('Start recording').count()).toBe(0);
  // Not knowing the state of a conversation is different from its being closed, and the screen
  // must not mix them up.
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
    // The field is emptied when the note has gone out, so waiting for that keeps the next note
    // from being typed over this one.
    await phone.until(async () => (await phone.typedIn('Message')) === '');
  }
  await phone.restart();
  await phone.goOn(2);
  await phone.sees('Your conversation is open');

  await desk.openAs('meera');
  await desk.press('STUDY USERS');
  // Three notes came in without a reply between them. The first reply raises the count from 3 to
  // 4, and the second is written to the row that now says 4 and makes it 5.
  for (const count of [3, 4]) {
    await desk.press(new RegExp(`^STUDY-0142.*Message Count ${count}`));
    await desk.type('Write a reply...', 'I have read all three.');
    await desk.press('Send Note');
  }
  await desk.sees('Message Count 5');
  await desk.press('Sign out');
  // Signing out has to remove the stored token as well as leave the screen.
  await desk.untilStored('googleToken', null);
});

journey('a note is shown to both as it was typed, whatever it holds', async ({ phone, otherPhone: desk, backend }) => {
  // Holds an unclosed bracket, a complete tag, a link to a scene, an entity and an empty line.
  // Reading it as markup anywhere on the way would lose or change some of it.
  const typed = 'sleep<food & <b>work</b>\n\n<a href=NavigationScenes.SELF_DISCOVERY>here</a> &amp; there';
  const shown = (on: Phone) => on.page.getByText('sleep<food').innerText();
  await known(backend, 'asha');
  await phone.openAs('asha', { scene: NOTES });
  await phone.type('Message', typed);
  await phone.press('Send');
  await phone.sees('Your note is sent');
  // The sender's own view is compared too, since both phones have to show the same characters.
  expect(await shown(phone)).toBe(typed);

  const imran = await Caller.signIn(backend, 'imran');
  await imran.ask(paths.me, { method: 'PUT', body: JSON.stringify({ username: 'Imran' }) });
  // The report is JSON that breaks off after its first key. Sent through `Caller`, it reaches the
  // desk in that state, where it must give a message and not a broken screen.
  await imran.begin(NOTE, { report: '{"firstPageReport":', reportType: 'SDReportV1' });
  await desk.openAs('meera');
  await desk.press(/^Friend/);
  expect(await shown(desk)).toBe(typed);
  await desk.press('Back');
  await desk.press(/^Imran/);
  await desk.press('See the report');
  await desk.sees('This report cannot be opened.');
});

journey('a link in a reply opens, and one that leads nowhere is plain words', async ({ phone, backend }) => {
  const { response } = await (await known(backend, 'asha')).begin(NOTE);
  // `constructor` is a name that plain JavaScript objects inherit, so looking up a link's target
  // in an ordinary object would find something although no such place exists.
  const reply = 'Try <a href="http://sleep.test/tips">the tips</a>, not <a href="constructor">this</a>.<constructor>';
  await (await Caller.signIn(backend, 'meera')).say(response.id, reply);
  await openSessions(phone);
  await phone.press(/^Write a note New reply/);
  await phone.sees('Try the tips, not this.');
  expect(await phone.control('this').count()).toBe(0);
  // The wait is set up before the press, because a request that had already gone by would never be
  // noticed.
  const asked = phone.page.context().waitForEvent('request', (one) => one.url() === 'http://sleep.test/tips');
  await phone.press('the tips');
  await asked;
});

journey('the page that reports link to leads on to the sessions, and those to the scope', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'professionalConnect' });
  await phone.press('Professional Connect');
  await phone.goOn(2);
  await phone.press('What this can and can’t do');
  const asked = phone.page.context().waitForEvent('response', (reply) => reply.url().endsWith('Scope.pdf'));
  await phone.press('What Professional Connect is for');
  // The type is checked because a web page sent in answer to the same address would also arrive as
  // a response.
  expect((await asked).headers()['content-type']).toBe('application/pdf');
});

journey('the pages that nothing leads to yet do what they show', async ({ phone, backend }) => {
  const asha = await known(backend, 'asha');
  await phone.openAs('asha', { scene: 'professionalConnectNoteSharingExpertProfile' });
  await phone.press('Send a note');
  await phone.type('Start typing here', 'Hello');
  await phone.press('Send');
  await phone.sees('Your note is sent');

  // Opening the address loads the app anew at the given scene, as no other page leads there.
  await phone.page.goto('/?scene=professionalConnectDirectory');
  // The last therapist in the list cannot take a recording, while the first can, as the
  // conversations below confirm.
  await phone.control('Record a message').last().click();
  await phone.sees('Please choose another therapist');
  await phone.press('Okay');
  await phone.control('Record a message').first().click();
  await record(phone);
  await phone.press('Send');
  await phone.press('Send now');
  await phone.sees('Your voice message is sent');
  const { response } = await asha.ask<Conversation[]>(paths.conversations);
  // A note and a voice message to the same therapist make two conversations, one of each type.
  expect(response.map(({ type, therapist }) => [type, therapist?.id])).toEqual([
    ['text', people.meera.id],
    ['audio', people.meera.id],
  ]);

  await phone.page.goto('/?scene=professionalConnectUserSideVideoRecordScreen');
  // The first round closes the camera without a film, the second hands one over. Because Next is
  // looked for at the start of each round, the second also proves that an empty choice opened no
  // way on.
  for (const files of [[], [{ name: 'film.mp4', mimeType: 'video/mp4', buffer: Buffer.from(SOUND) }]]) {
    expect(await phone.control('Next').count()).toBe(0);
    // The chooser may open as soon as the button is pressed, so the waiting has to begin together
    // with the press.
    const [camera] = await Promise.all([phone.page.waitForEvent('filechooser'), phone.press('Open the camera')]);
    await camera.setFiles(files);
    await phone.until(async () => (await phone.page.locator('[aria-busy]').count()) === 0);
  }
  await phone.press('Next');
  await phone.press('Okay');
  await phone.press('Your video');
  await phone.press('Pause');
});
