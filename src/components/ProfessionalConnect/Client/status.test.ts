/*
 * Checks the functions of status on conversations that talk builds from a few facts, mostly as
 * tables of facts and expected answers. No backend or clock is needed, as the only function that
 * reads the time is given it.
 */
import { expect, test } from 'vitest';

import type { ConversationWithMessages } from '@/backend/protocol';

import { completedSessions, hasNewReply, memberTurn, sessionStatus, therapistTurn, timeLeft } from './status';

type Facts = Partial<ConversationWithMessages> & { count?: number };

/**
 * An odd count means that the member wrote last, so the conversation is pending unless the facts
 * say otherwise. The messages are empty places, since only their number is read.
 */
const talk = ({ count = 1, ...facts }: Facts = {}) =>
  ({
    type: 'text',
    isActive: true,
    isPending: count % 2 === 1,
    therapist: {},
    messages: Array.from({ length: count }),
    ...facts,
  }) as ConversationWithMessages;

/**
 * The two kinds have different numbers of slots, so a card that read the wrong one would show.
 */
const user = { textSlots: 2, audioSlots: 1, totalPC: 4 };

// Several rows fix the order of the checks: a lock wins over an open conversation, and an open
// conversation over having no slots left.
test.each([
  ['no list', 'text', user, undefined, { is: 'unknown' }],
  ['a record without slots', 'text', {}, [], { is: 'unknown' }],
  ['an open one of the other kind', 'audio', user, [talk()], { is: 'free', slots: 1 }],
  ['an open one without a therapist', 'text', user, [talk({ therapist: null })], { is: 'free', slots: 2 }],
  ['no slot', 'text', { ...user, textSlots: 0 }, [talk({ isActive: false })], { is: 'usedUp' }],
  ['the last slot in use', 'text', { ...user, textSlots: 0 }, [talk()], { is: 'inProgress' }],
  ['a lock', 'audio', { ...user, totalPC: 0 }, [talk({ type: 'audio' })], { is: 'locked' }],
  ['a lock that is not its own', 'text', { ...user, totalPC: 0 }, [], { is: 'free' }],
] as const)('a card with %s', (_, type, record, conversations, status) => {
  // Only the named fields are compared, so a row may leave out the slots.
  expect(sessionStatus(type, record, conversations)).toMatchObject(status);
});

// The rows hold for a limit of four messages: at 3 the member still waits, at 4 it is closed for
// her and the therapist has had the last reply.
test.each<[Facts, string, string]>([
  [{ count: 1 }, 'wait', 'reply'],
  [{ count: 2 }, 'write', 'oneMore'],
  [{ count: 3 }, 'wait', 'reply'],
  [{ count: 4 }, 'closed', 'lastReply'],
  [{ count: 2, isActive: false, type: 'audio' }, 'closed', 'closed'],
  [{ count: 7, isCarConversation: true }, 'write', 'reply'],
  [{ count: 2, isCarConversation: true, isActive: false }, 'write', 'reply'],
  [{ count: 22, isCarConversation: true, messageCapReached: true }, 'capReached', 'reply'],
  [{ count: 1, isCarConversation: true, type: 'audio' }, 'wait', 'reply'],
  [{ count: 2, isCarConversation: true, type: 'audio' }, 'write', 'oneMore'],
])('in %j the member is to %s, and for the therapist it is %s', (facts, member, therapist) => {
  const conversation = talk(facts);
  expect([memberTurn(conversation, facts.isCarConversation ?? false), therapistTurn(conversation)]).toEqual([
    member,
    therapist,
  ]);
});

test('past conversations are the closed ones with a therapist, newest first', () => {
  const closed = (id: string, day: number, facts?: Facts) =>
    talk({ id, isActive: false, updatedDate: `2026-03-0${day}T10:00:00Z`, ...facts });
  // The open one has the latest date and must still be left out. The two of day 3 are equal and
  // keep the order they came in.
  const all = [closed('old', 1), closed('open', 5, { isActive: true }), closed('new', 3), closed('as new', 3)];
  expect(completedSessions([...all, closed('none', 4, { therapist: null })]).map(({ id }) => id)).toEqual([
    'new',
    'as new',
    'old',
  ]);
});

test('a reply is new until it has been on the screen, however old it is', () => {
  // The time begins with the last digit of the day, so 4T10:00:00 is ten o'clock on 4 March.
  const at = (time: string, facts?: Facts) => talk({ id: 'a', count: 2, updatedDate: `2026-03-0${time}Z`, ...facts });
  const seen = [{ id: 'a', timeofUpdate: '2026-03-01T10:00:00Z' }];
  expect(hasNewReply(at('4T10:00:00', { isActive: false }), seen)).toBe(true);
  expect(hasNewReply(at('4T10:00:00', { isPending: true }), seen)).toBe(false);
  // Seen at the very moment of the update counts as seen.
  expect(hasNewReply(at('1T10:00:00'), seen)).toBe(false);
  expect(hasNewReply(at('1T10:00:00'), [])).toBe(true);
});

test.each([
  [7199, '1h 59m'],
  [7200, '2h'],
  [30, '0h 0m'],
  [0, undefined],
  [undefined, undefined],
])('%s seconds are left as %s', (seconds, words) => {
  // With now at 0 the seconds are themselves the time of expiry: 7199 is 119.98 minutes, cut down
  // to 1h 59m.
  expect(timeLeft(seconds === undefined ? null : new Date(seconds * 1000).toISOString(), 0)).toBe(words);
});
