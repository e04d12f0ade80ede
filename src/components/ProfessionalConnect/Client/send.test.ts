/*
 * Sends messages through sendMessage and settle against a backend that lives in module variables:
 * messages holds what it has kept, next how it answers the coming notes, isOffline whether it
 * answers at all. A test lays these down, lets send put a message in the box and pass it on, and
 * then compares the outcome with what still waits and what was kept. The box and its watcher are
 * shared by the tests, so each has to leave the box empty for the one after it.
 */
import { beforeEach, expect, it, vi } from 'vitest';

import type { ConversationMessage } from '@/backend/protocol';
import { setUserInfo, store, type UserInfo } from '@/state';

import { getConversationById, getConversationsListFromServer, postNote } from './calls';
import { Outbox, type Address } from './outbox';
import { sendMessage, settle } from './send';

/**
 * vi.mock is lifted above the imports, so the mocks that its factories name have to be lifted with
 * it.
 */
const APICaller = vi.hoisted(() => vi.fn<(call: unknown, input: never) => Promise<object>>());
const askToNotify = vi.hoisted(() => vi.fn(async () => true));
vi.mock('@/backend', () => ({ APICaller }));
vi.mock('@/platform/push', () => ({ askToNotify }));

/**
 * The line break is there because a reply is formatted before it goes: the words must still match
 * once bareWords has dropped all whitespace.
 */
const TEXT = 'Are you there?\nPlease answer';
const offline = { ok: false, reason: 'offline' };
const overtaken = { ok: false, reason: 'overtaken' };
const done = { ok: true, value: null };

/**
 * A backend that gives no keys back, and has one open conversation at most. What it does with the next notes is laid down;
 * then it keeps them all. Beside the conversation there is an older one with the same words.
 */
let messages: Partial<ConversationMessage>[] = [];
let next: ((keep: () => void) => object)[] = [];
let isOffline = false;

/** It arrives, and then the line breaks before anybody says so. */
const answerLost = (keep: () => void) => {
  // The note is kept first, so the look that follows the post fails too, and the message stays in
  // the box though it has arrived.
  keep();
  isOffline = true;
  return offline;
};

beforeEach(() => {
  const stored = new Map<string, string>();
  vi.stubGlobal('window', {
    localStorage: {
      getItem: (key: string) => stored.get(key) ?? null,
      setItem: (key: string, value: string) => stored.set(key, value),
    },
  });
  messages = [];
  next = [];
  isOffline = false;
  APICaller.mockImplementation(async (call, input: { text: string; conversationId?: string } & string) => {
    if (isOffline) return offline;
    // Neither active nor with a therapist, so it is never taken for the open conversation. It
    // still counts among those of its kind, which gives a first note an after of 1.
    const older = { id: '0', type: 'text', createdDate: '2026-01-05T08:00:00Z', messages: [{ text: TEXT }] };
    const conversation = {
      id: '1',
      type: 'text',
      isActive: true,
      therapist: {},
      createdDate: '2026-03-01T08:00:00Z',
      messages: [...messages],
    };
    if (call === getConversationsListFromServer)
      return { ok: true, value: messages.length ? [conversation, older] : [older] };
    if (call === getConversationById) return { ok: true, value: input === older.id ? older : conversation };
    if (call !== postNote) return { ok: true, value: [{ id: 'meera', isAvailable: true }] };
    // A note that would begin a second conversation is refused and not kept.
    if (!input.conversationId && messages.length > 0) return overtaken;
    // The side comes from by, which send sets before it posts; isOwn tells the two sides apart by
    // this therapistId.
    const keep = () => void messages.push({ text: input.text, therapistId: by.isTherapistMode ? 'meera' : null });
    const answer = next.shift();
    if (answer) return answer(keep);
    keep();
    return done;
  });
});

let by: Address = { type: 'text' };
/**
 * It is never opened, so it has no owner and keep returns before anything is written.
 */
const box = new Outbox();
const told = vi.fn();
box.arrivals.watch(told);

async function send(address: Address, seen = address.conversationId ? messages.length : 0, text = TEXT) {
  by = address;
  const thread = address.conversationId ?? 'text';
  // What already waits is left alone, so a second send tries the same message again, with its key
  // and its after.
  if (!box.waiting[thread]) box.put(thread, { key: text, text });
  const sent = await sendMessage(box, { ...address, seen }, box.waiting[thread]!);
  // The second value speaks of the first thread only: a message that was moved to its conversation
  // gives false as well.
  return [sent.ok || sent.reason, Boolean(box.waiting[thread])];
}

const first: Address = { type: 'text' };
const further: Address = { type: 'text', conversationId: '1' };
const reply: Address = { ...further, isTherapistMode: true };

it.each([
  ['first note', first, 0],
  ['further note', further, 1],
  ['reply', reply, 1],
])('a %s has arrived when it shows, whatever was answered, and then only once', async (_, address, before) => {
  // The same words, sent long ago, say nothing of the new ones.
  messages = Array.from({ length: before }, () => ({ text: TEXT }));
  // The first post is answered well but not kept, the second is kept but its answer is lost. The
  // third send finds the note and posts nothing, so the count stays at before + 1.
  next = [() => done, answerLost];
  expect(await send(address)).toEqual(['failed', true]);
  expect(await send(address)).toEqual(['offline', true]);
  isOffline = false;
  expect(await send(address, before)).toEqual([true, false]);
  expect(messages).toHaveLength(before + 1);
});

it.each([first, further, reply])(
  'what arrived after all is no longer unsent when its list comes: %j',
  async (address) => {
    messages = address.conversationId ? [{ text: TEXT }] : [];
    next = [answerLost];
    expect(await send(address)).toEqual(['offline', true]);
    isOffline = false;
    // Typed on and taken back: the same words under another key.
    const thread = address.conversationId ?? 'text';
    // The after is carried over, and settle does nothing without it. As the key differs, only the
    // words from that place on can match.
    box.put(thread, { ...box.waiting[thread]!, key: 'another', percent: undefined });
    await settle(box, address);
    expect(box.waiting).toEqual({});
  },
);

it('what another tab has sent under the same key is not sent again', async () => {
  // It stands at 0, before the after of 1, so its words are not compared and only the key can make
  // it known.
  messages = [{ text: TEXT, messageKey: TEXT }];
  expect(await send(further)).toEqual([true, false]);
  expect(messages).toHaveLength(1);
});

it('what was written while a first note was found to have arrived waits beside it, and its writer is asked', async () => {
  setUserInfo({ id: 'kavya' } as UserInfo)(store.dispatch);
  askToNotify.mockClear();
  next = [answerLost];
  await send(first);
  isOffline = false;
  const settled = settle(box, first);
  // settle already holds the old message and is waiting for the list. Marking the old key as
  // arrived then finds nothing to clear, and move takes the new text to thread 1.
  box.put('text', { key: 'another', text: 'And I eat very little' });
  await settled;
  expect(box.waiting).toMatchObject({ 1: { key: 'another' } });
  box.put('1', undefined);
  // hasArrived does not wait for the asking, so it may come after settle has ended.
  await vi.waitFor(() => expect(askToNotify).toHaveBeenCalledOnce());
});

it('nobody is told that a note has arrived which its writer took back while it was looked for', async () => {
  messages = [{ text: TEXT }];
  // This one is not kept, so nothing stands at 1 or later, and without an arrival or a move nobody
  // is told.
  next = [() => offline];
  await send(further);
  told.mockClear();
  const settled = settle(box, further);
  box.put('1', undefined);
  await settled;
  expect(told).not.toHaveBeenCalled();
});

it('a member need not read first what has come, and every open page is told that theirs has arrived', async () => {
  messages = [{ text: 'Hello' }, { text: 'Tell me more', therapistId: 'meera' }];
  // Having seen 1 of 2, the member has the therapist's message unread. The note is posted all the
  // same, and unread is only reported once it has arrived.
  expect(await send(further, 1)).toEqual(['unread', false]);
  expect(messages).toHaveLength(3);
  expect(told).toHaveBeenLastCalledWith('1', expect.objectContaining({ id: '1' }), true);
});

it.each([further, reply])('what its writer has sent is not new to them: %j', async (address) => {
  messages = [{ text: 'Hello' }];
  next = [answerLost];
  expect(await send(address)).toEqual(['offline', true]);
  isOffline = false;
  box.put('1', { ...box.waiting['1']!, key: 'another', text: 'Are you there? I need you' });
  // The lost message stands at 1, just past what was seen. Were it not known as the writer's own,
  // a reply would stop here as unread.
  expect(await send(address, 1)).toEqual([true, false]);
  expect(messages).toHaveLength(3);
});

// With an after of 1 the new conversation is found by its place in the sorted list; without one,
// as the open one that has a therapist.
it.each([
  ['changed', 1, 'sent there', done, [true, false]],
  ['changed', 1, 'waits there if it is not her turn', overtaken, ['overtaken', false]],
  ['typed anew', undefined, 'sent there', done, [true, false]],
])('once a first note has begun a conversation, what is %s (%s) is %s', async (_, after, __, answer, outcome) => {
  setUserInfo({ id: 'imran' } as UserInfo)(store.dispatch);
  askToNotify.mockClear();
  next = [answerLost];
  expect(await send(first)).toEqual(['offline', true]);
  isOffline = false;
  box.put('text', { key: 'another', text: 'I have taken all my tablets', after });
  next = [(keep) => (answer === done && keep(), answer)];
  expect(await send(first)).toEqual(outcome);
  expect(told).toHaveBeenCalledWith('text', expect.objectContaining({ id: '1' }), false);
  expect(messages).toHaveLength(answer === done ? 2 : 1);
  // The outcome only says that thread text is empty; here it shows that a refused message went on
  // to wait in thread 1.
  expect(box.waiting).toEqual(answer === done ? {} : { 1: expect.objectContaining({ key: 'another' }) });
  await vi.waitFor(() => expect(askToNotify).toHaveBeenCalledOnce());
  box.put('1', undefined);
});

it('a reply waits for its writer to see what has come meanwhile', async () => {
  messages = [{ text: 'Hello' }, { text: 'I have taken all my tablets' }];
  // The look before the post already ends it, so nothing new is kept.
  expect(await send(reply, 1)).toEqual(['unread', true]);
  expect(messages).toHaveLength(2);
  expect(await send(reply, 2)).toEqual([true, false]);
});

it('and if one comes while the reply is on its way, its writer is told of it', async () => {
  messages = [{ text: 'Hello' }];
  next = [
    (keep) => {
      // It lands at 1 and the reply at 2, so the look after the post finds the reply there and an
      // unread message before it.
      messages.push({ text: 'I have taken all my tablets' });
      keep();
      return done;
    },
  ];
  expect(await send(reply)).toEqual(['unread', false]);
  expect(told).toHaveBeenLastCalledWith('1', expect.objectContaining({ id: '1' }), true);
});

it('everybody is asked to allow notifications at their first message on a phone', async () => {
  const asked = async (id: string, address: Address) => {
    setUserInfo({ id } as UserInfo)(store.dispatch);
    await send(address);
    // The asking runs on after send, and that it did not happen can only be seen after a pause.
    await new Promise((resolve) => setTimeout(resolve, 5));
    return askToNotify.mock.calls.length;
  };
  askToNotify.mockClear();
  next = [() => offline];
  // The note was not kept, so nothing has arrived and nobody is asked yet. The counts add up from
  // here: once for asha, once more for meera.
  expect(await asked('asha', first)).toBe(0);
  expect(await asked('asha', first)).toBe(1);
  expect(await asked('asha', further)).toBe(1);
  expect(await asked('meera', reply)).toBe(2);
});
