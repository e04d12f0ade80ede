/*
 * Journeys in which both sides of a conversation act. The phone shows one person, while callers
 * write and read straight at the backend for the others; where the phone is called desk, it is the
 * therapist's. What a caller says after the phone has opened a conversation is news to that
 * screen, so the order of these calls is what makes each situation. The checks are about replies
 * held back for newer messages, marks for new replies, and drafts that outlast leaving the page.
 */
import { Caller } from '../../server/Caller';
import { paths } from '../../src/backend/protocol';
import { expect, journey } from './journey';
import type { Phone } from './Phone';
import {
  LANDING,
  NOTE,
  SOUND,
  UNSENT,
  known,
  messagesOf,
  openSessions,
  record,
  withReport,
} from './professionalConnect';

const HOSPITAL = 'Please go to the hospital today.';
const URGENT = 'I think of ending my life every night';

journey('a reply waits until its therapist has seen the newest note', async ({ phone: desk, backend }) => {
  const asha = await known(backend, 'asha');
  // The same therapist signed in a second time, so that her conversation can move on without the
  // desk.
  const elsewhere = await Caller.signIn(backend, 'meera');
  const { id } = (await asha.begin(NOTE)).response;
  await desk.openAs('meera');
  await desk.press(/^Friend Text Message/);
  await desk.type('Write a reply...', 'Carry on just like that!');
  await elsewhere.say(id, '<p>Tell me more.</p>');
  await asha.say(id, URGENT);

  await desk.press('Send Note');
  await desk.sees('There is a new message');
  await desk.press('Okay');
  await desk.sees(URGENT);
  // These are the first note, the reply from elsewhere and the urgent note. The reply from the
  // desk must not be among them, and the steps below find it again as a draft.
  expect(await messagesOf(asha)).toHaveLength(3);
  await desk.press('Back');
  await desk.press(/^Friend Text Message Reply not sent/);
  expect(await desk.typedIn('Write a reply...')).toBe('Carry on just like that!');
  await desk.type('Write a reply...', 'Please call 112 now.');
  await desk.press('Send Note');
  await desk.sees('You have 0 new notes');
  expect((await messagesOf(asha))[3]!.text).toContain('Please call');
});

journey('of notes that come while a reply is on its way, the first is in sight', async ({ phone: desk, backend }) => {
  const kavya = await known(backend, 'kavya');
  const { id } = (await kavya.begin(NOTE)).response;
  await desk.openAs('meera');
  await desk.press(/^Friend Text Message/);
  await desk.type('Write a reply...', 'Carry on just like that!');
  await backend.delay(`POST ${paths.conversations}/${id}`, 2);
  // The wait begins before the press, because a request that left earlier would go unnoticed.
  const asked = desk.page.waitForRequest(/messageKey/);
  await desk.press('Send Note');
  await asked;
  // The reply has already left the desk when these notes are written, and the delay keeps it from
  // being dealt with before them. So the desk could not have warned of them before sending.
  await kavya.say(id, URGENT);
  // Sixty lines are taller than the screen. A page that simply scrolled to its end would push the
  // urgent note out of sight.
  await kavya.say(id, 'Are you there?\n'.repeat(60));
  await desk.sees('There is a new message');
  await desk.press('Okay');
  await desk.sees('Carry on just like that!');
  const isInSight = async () => {
    // The box is measured from the top of the visible page, so a note that was scrolled away
    // upwards has a negative y. The check is repeated because the scrolling may take a moment.
    const { y } = (await desk.page.getByText(URGENT).boundingBox())!;
    return y > 0 && y < 700;
  };
  await desk.until(isInSight);
});

journey('so does a spoken one, and leads back to what came', async ({ phone: desk, backend }) => {
  const asha = await known(backend, 'asha');
  const elsewhere = await Caller.signIn(backend, 'meera');
  const { id } = (await asha.begin(SOUND)).response;
  await desk.openAs('meera');
  await desk.press(/^Friend Voice Message/);
  await desk.press('Record Audio');
  await record(desk);
  await elsewhere.say(id, SOUND);
  await asha.say(id, SOUND);
  await desk.press('Send');
  await desk.press('Send now');
  await desk.sees('There is a new message');
  await desk.press('Okay');
  // The first message, the one from elsewhere and asha's new one make three. The recording that
  // was held back is not counted.
  await desk.until(async () => (await desk.control('Play the voice message').count()) === 3);
  // Nothing is recorded anew here: the held-back recording has to be still there to be sent.
  await desk.press('Send Audio');
  await desk.press('Send');
  await desk.press('Send now');
  await desk.sees('the last reply');
});

journey(
  'a therapist learns wherever they are in the list that it could not be loaded',
  async ({ phone: desk, backend }) => {
    // Three people with two conversations each make six cards, more than the small screen below
    // can show at once.
    for (const person of ['asha', 'imran', 'kavya'] as const) {
      const member = await known(backend, person);
      for (const message of [NOTE, SOUND]) await member.begin(message);
    }
    await desk.page.setViewportSize({ width: 320, height: 480 });
    await desk.openAs('meera');
    // Going to the last text card moves the head of the list out of view, and the alert has to be
    // seen even from there.
    await desk
      .control(/^Friend Text Message/)
      .last()
      .scrollIntoViewIfNeeded();
    await desk.loseNetwork();
    await desk.press('Refresh');
    await desk.sees('We could not load your conversations');
    const { y } = (await desk.page.getByRole('alert').boundingBox())!;
    expect(y).toBeGreaterThan(0);
  },
);

journey('a reply is new until it was on the screen, also after days', async ({ phone, backend }) => {
  const { id } = (await (await known(backend, 'asha')).begin(NOTE)).response;
  await (await Caller.signIn(backend, 'meera')).say(id, `<p>${HOSPITAL}</p>`);
  backend.passDays(3);
  await openSessions(phone);
  await phone.press('Past conversations New reply 1 conversation');
  await phone.press(/^With a therapist New reply/);
  await phone.sees(HOSPITAL);
  await phone.press('Back');
  // The name now runs from the therapist straight to the next words, without the mark for a new
  // reply in between. The mark has to go from the outer card as well.
  await phone.control(/^With a therapist Tap/).waitFor();
  await phone.press('Back');
  await phone.control('Past conversations 1 conversation').waitFor();
});

const isTicked = (phone: Phone) => phone.control('Attach my Self Discovery report').isChecked();

journey('each open conversation has its own card, draft and tick', async ({ phone, backend }) => {
  const kavya = await known(backend, 'kavya');
  const meera = await Caller.signIn(backend, 'meera');
  const { id } = (await kavya.begin(NOTE)).response;
  await meera.say(id, '<p>Tell me more.</p>');
  backend.passDays(3);
  await kavya.begin('Another one, as nobody answered');
  // The id still belongs to the first conversation, so the urgent note and its answer go there,
  // and the second one stays unanswered.
  await kavya.say(id, URGENT);
  await meera.say(id, `<p>${HOSPITAL}</p>`);

  await phone.openAs('kavya', { scene: LANDING, tree: withReport });
  await phone.goOn(3);
  await phone.press(/^Write a note New reply/);
  await phone.sees(HOSPITAL);
  await phone.type('Message', 'I am on my way there now');
  await phone.press('Attach my Self Discovery report');
  await phone.press('Back');
  await phone.press(/^Write a note Your conversation is open/);
  await phone.sees('Another one');
  // The other conversation must show neither the words nor the tick that were just left in the
  // first.
  expect([await phone.typedIn('Message'), await isTicked(phone)]).toEqual(['', false]);
  await phone.press('Back');
  // The reply has been read by now, so the card of the first conversation is known by its unsent
  // message instead.
  await phone.press(/^Write a note Message not sent/);
  expect([await phone.typedIn('Message'), await isTicked(phone)]).toEqual(['I am on my way there now', true]);
  await phone.press('Send');
  // The box empties once the message is sent, and only after that is it worth asking the backend
  // for it.
  await phone.until(async () => (await phone.typedIn('Message')) === '');
  expect(await isTicked(phone)).toBe(false);
  const sent = (await kavya.read(id)).response.messages.at(-1);
  expect(sent).toMatchObject({ text: 'I am on my way there now', reportType: 'SDReportV1' });
});

journey('a note on its way shows so, and is told of on its card if the app ends', async ({ phone, backend }) => {
  await known(backend, 'asha');
  await openSessions(phone);
  await phone.press(/^Write a note/);
  await phone.type('Message', NOTE);
  const asked = phone.page.waitForRequest(/conversations\?messageKey/);
  // A handler that does nothing leaves the request hanging, neither answered nor failed, for as
  // long as the page lives.
  await phone.page.route(/conversations\?messageKey/, () => {});
  await phone.press('Send');
  await asked;
  await phone.press('Back');
  await phone.press(/^Write a note You can start 2/);
  // The page was left and opened again, so the sending has to be remembered outside of it.
  expect(await phone.control('Send').getAttribute('aria-busy')).toBe('true');
  await phone.restart();
  await phone.goOn(2);
  // The restart ended the hanging request, and what was on its way now counts as not sent.
  await phone.press(/^Write a note Message not sent You can start 2/);
  await phone.until(async () => (await phone.typedIn('Message')) === NOTE);
  await phone.page.unroute(/conversations\?messageKey/);
  await phone.press('Send');
  await phone.sees('Your note is sent');
  // The stored draft has to go once the note has arrived, or the next start would offer the same
  // words again.
  await phone.untilStored(UNSENT, null);
});
