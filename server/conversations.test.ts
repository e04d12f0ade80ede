/*
 * Plays members and therapists against a running backend to pin down the rules of conversations:
 * who may read or write one, whose turn it is, when it closes, which slots it takes, and how
 * recordings are taken in and served. Each test begins with a new data folder and a clock that
 * stands still until `pass` moves it. The backend runs in the same process, so it lives by that
 * clock too. `asha` and `meera` hold sessions that `pass` replaces; other people sign in where a
 * test needs them.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import { MESSAGE_KEY, paths, type Conversation, type StudyConversation } from '../src/backend/protocol';
import { Caller } from './Caller';
import { people, TestBackend, type Person } from './TestBackend';

/**
 * A real recording, since the backend looks at the bytes and turns away what is not sound.
 */
const SOUND = new Uint8Array(readFileSync('src/assets/audio/SelfCriticality/humanity.m4a'));

let folder: string;
let backend: TestBackend;
let asha: Caller;
let meera: Caller;

const as = (person: Person) => Caller.signIn(backend, person);

/** Sessions end meanwhile, so both sign in again. */
async function pass(hours: number) {
  vi.setSystemTime(Date.now() + hours * 60 * 60 * 1000);
  [asha, meera] = [await as('asha'), await as('meera')];
}

const own = async () => (await asha.ask<Record<string, unknown>>(paths.me)).response;

beforeEach(async () => {
  // Only the date is faked. With faked timers as well, whatever waits on one in the server or in
  // fetch would hang.
  vi.useFakeTimers({ toFake: ['Date'] });
  folder = mkdtempSync(path.join(tmpdir(), 'pelorin-conversations-'));
  backend = await TestBackend.start(folder);
  // Moves no time, but signs both in for the first time.
  await pass(0);
});

afterEach(async () => {
  vi.useRealTimers();
  await backend.stop();
  rmSync(folder, { recursive: true });
});

describe.each(['imran', 'vikram'] as const)('%s, whose conversations they are not', (person) => {
  it('gets nothing from any call, is not signed out for asking, and changes nothing', async () => {
    const kavya = await as('kavya');
    const note = (await kavya.begin('A note')).response;
    const voice = (await kavya.begin(SOUND)).response;
    const stranger = await as(person);
    // The stranger even names the rightful therapist, to show that a field of the request does not
    // decide who is writing.
    const asTherapist = { therapistId: people.meera.id };

    const answers = {
      list: await stranger.ask(paths.conversations),
      'list of a kind': await stranger.ask(`${paths.conversations}?type=audio`),
      'study list': await stranger.ask(paths.studyConversations),
      'read a note': await stranger.read(note.id),
      'read a voice message': await stranger.read(voice.id),
      'answer a note': await stranger.say(note.id, 'Hello', asTherapist),
      'answer by voice': await stranger.say(voice.id, SOUND, asTherapist),
    };
    for (const [call, answer] of Object.entries(answers)) {
      // Lists succeed but are empty; everything else looks as if the conversation did not exist.
      // `toEqual` passes over the undefined `response` of a refusal.
      expect(answer, call).toEqual(call.includes('list') ? { status: 200, response: [] } : { status: 404 });
    }
    // One message in each means that neither attempt to answer left a trace.
    for (const { id } of [note, voice]) expect((await meera.read(id)).response.messages).toHaveLength(1);
  });

  it('hears no recording with any signature that they can come by', async () => {
    const address = new URL((await asha.begin(SOUND)).response.messages[0]!.url!);
    const theirOwn = new URL((await (await as('imran')).begin(SOUND)).response.messages[0]!.url!);
    const [header, claims] = address.searchParams.get('signature')!.split('.');
    // The forged one joins the first two parts of this recording's signature to the third part of
    // another's: each part is genuine, but they do not belong together.
    const signatures = {
      none: '',
      'their session': (await as(person)).token,
      'their identity': await backend.identityToken(person),
      'another recording': theirOwn.searchParams.get('signature'),
      forged: `${header}.${claims}.${theirOwn.search.split('.')[2]}`,
    };
    for (const [name, signature] of Object.entries(signatures)) {
      expect((await fetch(`${address.origin}${address.pathname}?signature=${signature}`)).status, name).toBe(404);
    }
  });
});

describe('a recording', () => {
  // Reads as the therapist each time, so the address is a fresh one made for her session.
  const heard = async (id: string) => (await meera.read(id)).response.messages[0]!.url!;

  it('comes back byte for byte, whole or in parts', async () => {
    const address = await heard((await asha.begin(SOUND)).response.id);
    const whole = await fetch(address);
    expect(whole.headers.get('Content-Type')).toBe('audio/mp4');
    expect(Buffer.from(await whole.arrayBuffer()).equals(SOUND)).toBe(true);

    const part = await fetch(address, { headers: { Range: 'bytes=1000-1099' } });
    expect([part.status, part.headers.get('Content-Range')]).toEqual([206, `bytes 1000-1099/${SOUND.length}`]);
    // A range includes its last byte and `slice` does not, so bytes 1000-1099 are `slice(1000,
    // 1100)`, 100 bytes in both.
    expect(new Uint8Array(await part.arrayBuffer())).toEqual(SOUND.slice(1000, 1100));
    // The last byte has the offset length - 1, so a range from the length on is the first that
    // holds nothing.
    expect((await fetch(address, { headers: { Range: `bytes=${SOUND.length}-` } })).status).toBe(416);
  });

  it('has an address that ends after an hour, and with its listener’s sign-out', async () => {
    const { id } = (await asha.begin(SOUND)).response;
    const early = await heard(id);
    // 1.01 hours are 36 seconds more than one. Sessions last a day by default, so it is the
    // address that has run out, not the session it was made in.
    await pass(1.01);
    expect((await fetch(early)).status).toBe(404);

    const late = await heard(id);
    // This address is new and has nearly its whole hour left, so only the sign-out can have shut
    // it.
    await meera.ask(paths.signOut, { method: 'POST' });
    expect((await fetch(late)).status).toBe(404);
  });

  it('is taken as a phone writes it, with small letters in its headers', async () => {
    // The form is written by hand because FormData would choose its own spelling. The boundary
    // holds a slash and a dot, and one part states its length: `therapist-meera` has 15
    // characters.
    const part = (head: string) => `--b/x.y\r\ncontent-disposition: form-data; ${head}\r\n`;
    const body = Buffer.concat([
      Buffer.from(`${part('name="file"; filename="sound.mp4"')}content-type: audio/x-m4a\r\n\r\n`),
      SOUND,
      Buffer.from(`\r\n${part('name="therapistId"')}Content-Length: 15\r\n\r\n${people.meera.id}\r\n`),
      Buffer.from(`${part('name="type"')}\r\naudio\r\n--b/x.y--\r\n`),
    ]);
    const headers = { 'Content-Type': 'multipart/form-data; boundary=b/x.y' };
    expect((await asha.ask(paths.conversations, { method: 'POST', headers, body })).status).toBe(200);
  });

  // The film is the sound with the mark of a video track added, so a look at the beginning alone
  // would let it through. The last case has 25 MB of zeros after the sound, so it passes the limit
  // by the length of the sound.
  it.each([
    ['a web page', Buffer.from('<script>alert(1)</script>'), 415],
    ['nothing', Buffer.alloc(0), 415],
    ['a film', Buffer.concat([SOUND, Buffer.from('hdlr00000000vide')]), 415],
    ['more than 25 MB', Buffer.concat([SOUND, Buffer.alloc(25 * 1024 * 1024)]), 413],
  ])('is refused, and takes no slot, when it is %s', async (_, bytes, status) => {
    expect((await asha.begin(new Uint8Array(bytes))).status).toBe(status);
    // Two is the full number, so a refused upload has cost nothing.
    expect(await own()).toMatchObject({ audioSlots: 2 });
  });
});

describe('a conversation', () => {
  it('goes turn by turn, and closes when its member has fetched the fourth message', async () => {
    const { id } = (await asha.begin('One')).response;
    // Message one is already there. A second note from asha is refused, meera's reply is the
    // second, her next is refused, then asha writes the third and meera the fourth, after which
    // asha may not go on.
    const turns = [
      [asha, 409],
      [meera, 200],
      [meera, 409],
      [asha, 200],
      [meera, 200],
      [asha, 409],
    ] as const;
    for (const [who, status] of turns) {
      expect((await who.say(id, 'More', { therapistId: people.meera.id })).status).toBe(status);
    }
    // The order of the two reads matters: the therapist's leaves the conversation open, and the
    // member's, which comes after it, closes it.
    expect((await meera.read(id)).response).toMatchObject({ isActive: true, isPending: false });
    const { isActive, messages } = (await asha.read(id)).response;
    expect(isActive).toBe(false);
    expect(messages.map(({ therapistId }) => therapistId)).toEqual([null, people.meera.id, null, people.meera.id]);
  });

  it('stays open while its reply is overdue, and closes two days after it', async () => {
    const { id, expiringOn } = (await asha.begin('One')).response;
    // The difference is exact to the millisecond because the clock stands still between the two
    // calls.
    expect(Date.parse(expiringOn!) - Date.now()).toBe(24 * 60 * 60 * 1000);
    await pass(100);
    expect((await meera.say(id, 'Late')).status).toBe(200);
    // 47.9 and 0.2 hours make 48.1, so the two looks fall just before and just after the end of
    // the two days, counted from the late reply and not from the first note.
    await pass(47.9);
    expect((await asha.read(id)).response.isActive).toBe(true);
    await pass(0.2);
    expect((await asha.read(id)).response.isActive).toBe(false);
    expect((await asha.say(id, 'Too late')).status).toBe(409);
  });

  it('takes one slot of its kind, and begins neither beside an open one nor without a slot', async () => {
    for (let slot = 0; slot < 2; slot += 1) {
      // Both are sent at once, so the check for an open conversation and the beginning of one must
      // not come apart. Either may win, hence the sorting.
      const both = await Promise.all([asha.begin('One'), asha.begin('And one')]);
      expect(both.map(({ status }) => status).sort((a, b) => a - b)).toEqual([200, 409]);
      await meera.say(both.find(({ response }) => response)!.response.id, 'Reply');
      // 49 hours after the reply the conversation is closed, so the next round is held up by
      // nothing but the slots.
      await pass(49);
    }
    // No conversation is open any more, so this refusal comes from the used-up slots.
    expect((await asha.begin('A third')).status).toBe(409);
    expect(await own()).toMatchObject({ textSlots: 0, audioSlots: 2, totalPC: 4 });
  });

  it('begins only from a member to a therapist who is there, and keeps to its kind', async () => {
    expect((await asha.begin('One', { therapistId: people.vikram.id })).status).toBe(409);
    expect((await asha.begin('One', { therapistId: people.imran.id })).status).toBe(404);
    expect((await meera.begin('One')).status).toBe(409);
    // The refusals above opened nothing, so this note can begin a conversation, which then does
    // not take a recording.
    expect((await meera.say((await asha.begin('One')).response.id, SOUND)).status).toBe(409);
  });

  it('keeps once what is sent again under its key, and keeps the keys of two people apart', async () => {
    // The same key goes with each sender: asha's second try gets her first answer back, imran gets
    // a conversation of his own, and vikram, a therapist, gets none, not even one of theirs.
    const send = async (who: Caller) => (await who.begin('One', {}, `?${MESSAGE_KEY}=k`)).response;
    const first = await send(asha);
    expect(await send(asha)).toEqual(first);
    expect((await send(await as('imran'))).userId).toBe(people.imran.id);
    expect(await send(await as('vikram'))).toBeUndefined();
  });

  it('loses no words of a note to a zero byte that was pasted in', async () => {
    expect((await asha.begin('Before\0 and after')).response.messages[0]!.text).toBe('Before and after');
  });

  it('shows the therapist the chosen name and never the account’s', async () => {
    const { id } = (await asha.begin('One')).response;
    // Looks at the list and the single conversation as whole texts, so the name would be found in
    // whichever field it stood.
    const shown = async () => JSON.stringify([await meera.ask(paths.conversations), await meera.read(id)]);
    expect(await shown()).not.toContain(people.asha.account);
    await asha.ask(paths.me, { method: 'PUT', body: JSON.stringify({ username: 'Sparrow' }) });
    expect(await shown()).toContain('Sparrow');
  });

  it('that has waited longest comes first for the therapist', async () => {
    const answered = (await asha.begin('One')).response.id;
    await meera.say(answered, 'Reply');
    const { id: early, expiringOn } = (await (await as('kavya')).begin('One')).response;
    await pass(1);
    const late = (await asha.begin(SOUND)).response.id;
    await pass(1);
    // Kavya has waited since hour 0 and asha's recording since hour 1. Writing again at hour 2
    // must neither move kavya back nor put off her deadline; the answered one comes last although
    // it is as old as hers.
    await (await as('kavya')).say(early, 'Are you there?');
    const { response } = await meera.ask<Conversation[]>(paths.conversations);
    expect(response.map(({ id }) => id)).toEqual([early, late, answered]);
    expect(response[0]!.expiringOn).toBe(expiringOn);
  });
});

it('lets somebody in a study write twenty notes without waiting, and lists them apart', async () => {
  // Is there to be absent from the study's list below.
  await asha.begin('Not in the study');
  const { id } = (await (await as('kavya')).begin('One')).response;
  await meera.say(id, 'Reply');
  // 49 hours after a reply would close an ordinary conversation; here the notes must still be
  // taken.
  await pass(49);
  const kavya = await as('kavya');
  // The opening note counts as the first, so 19 more reach the cap, and only the answer to the
  // twentieth reports it.
  for (let note = 2; note <= 20; note += 1) {
    expect((await kavya.say(id, 'More')).response.messageCapReached).toBe(note === 20);
  }
  expect((await kavya.say(id, 'Too many')).status).toBe(409);
  expect((await meera.say(id, 'Reply')).status).toBe(200);
  // Twenty notes and two replies make 22, so the therapist may still answer after the cap, and her
  // replies are counted here.
  expect((await meera.ask<StudyConversation[]>(paths.studyConversations)).response).toMatchObject([
    { id, isActive: true, redCapId: 'STUDY-0142', messagesCount: 22 },
  ]);
});
