/*
 * Lists, shows, begins and continues the conversations of the signed-in person. Threads are looked
 * up by that person's id, so nobody reaches a conversation they have no part in. Both ways of
 * writing share `takeMessage`, which reads the submission, then finds or makes the conversation
 * and keeps the message in one transaction. Replies are built from a thread read afresh after any
 * change.
 */
import { randomUUID } from 'node:crypto';

import { paths, STUDY_ROLE } from '../../../src/backend/protocol';
import { Refusal, type Feature, type Route, type SignedInCall } from '../../http/calls';
import { findTherapist } from '../therapists';
import { playRecording } from './recordings';
import { listed, listedForStudy, whole } from './records';
import { isActive, isFull, isPending, lastSentAt, mayWrite, waitsSince } from './rules';
import { keepMessage, readSubmission, UPLOAD_LIMIT, type Submission } from './submissions';
import { schema, threadsOf, type Thread } from './tables';

/**
 * Columns of `people` that count the conversations a member has left. They are pasted into SQL as
 * they stand, so only fixed names belong here.
 */
const SLOTS = { text: 'textSlots', audio: 'audioSlots' } as const;

/** Somebody else's conversation is one that does not exist. A 401 would sign the person out. */
function ownThread({ services, person, params }: SignedInCall, id = params.id): Thread {
  const thread = threadsOf(services, person.id).find((one) => one.id === id);
  if (!thread) throw new Refusal(404, 'There is no such conversation');
  return thread;
}

/** A member's newest comes last. For a therapist the longest wait comes first, and of the rest the newest. */
function ownList({ services, person, url }: SignedInCall): Thread[] {
  const type = url.searchParams.get('type');
  const all = threadsOf(services, person.id)
    .filter((thread) => !type || thread.type === type)
    .sort((one, other) => lastSentAt(one) - lastSentAt(other));
  if (!person.isTherapist) return all;
  // Among waiting threads the earliest start wins: one waiting since 8:00 precedes one waiting
  // since 9:00, even if its member wrote again at 10:00.
  const waiting = all.filter(isPending).sort((one, other) => waitsSince(one) - waitsSince(other));
  // `all` runs from oldest to newest, so the rest is reversed. `filter` has made a copy, which
  // leaves `all` untouched.
  return [...waiting, ...all.filter((one) => !isPending(one)).reverse()];
}

/**
 * Runs inside the transaction of `takeMessage`, so a refusal or a later failure also gives the
 * slot back.
 */
function open({ services, person }: SignedInCall, { type, therapistId }: Submission): string {
  if (person.isTherapist) throw new Refusal(409, 'Only a member begins a conversation');
  const therapist = findTherapist(services, therapistId ?? '');
  if (!therapist) throw new Refusal(404, 'There is no such therapist');
  if (!therapist.isAvailable) throw new Refusal(409, 'This therapist is not available');
  if (threadsOf(services, person.id).some((thread) => thread.type === type && isActive(thread))) {
    throw new Refusal(409, 'A conversation of this kind is still open');
  }
  const slots = SLOTS[type];
  // Check and decrement are one statement, so the count cannot fall below zero. With 1 left it
  // becomes 0; the next try matches no row and `changes` is 0.
  const taken = services.database
    .prepare(`UPDATE people SET ${slots} = ${slots} - 1 WHERE id = ? AND ${slots} > 0`)
    .run(person.id);
  if (taken.changes === 0) throw new Refusal(409, 'No conversation of this kind is left');

  const id = randomUUID();
  // The conversation has no message yet, while the rules count on a last one, so `keepMessage`
  // must follow before the transaction ends. Whether it belongs to the study is stored now, as 0
  // or 1, and not worked out again from the member's role.
  services.database
    .prepare('INSERT INTO conversations (id, type, memberId, therapistId, isStudy) VALUES (?, ?, ?, ?, ?)')
    .run(id, type, person.id, therapist.id, Number(person.userRole === STUDY_ROLE));
  return id;
}

function carryOn(call: SignedInCall, { type }: Submission): string {
  const thread = ownThread(call);
  if (type !== thread.type) throw new Refusal(409, 'This conversation is of the other kind');
  if (!mayWrite(thread, call.person.id)) throw new Refusal(409, 'It is not your turn');
  return thread.id;
}

/** `place` gives the conversation for a message, or refuses. Slot, message and recording are kept all or none. */
const takeMessage = (path: string, place: (call: SignedInCall, submission: Submission) => string): Route => ({
  method: 'POST',
  path,
  bodyLimit: UPLOAD_LIMIT,
  async answer(call: SignedInCall) {
    // The upload is awaited first because a transaction callback is synchronous and cannot wait
    // for it.
    const submission = await readSubmission(call);
    const { services, person } = call;
    const keepOnce = services.database.transaction(() => {
      // A message sent again with the same key, say after a lost reply, leads to the conversation
      // that already holds it. It takes no second slot and meets no turn check. Messages without a
      // key never match.
      const known = threadsOf(services, person.id).find(({ messages }) =>
        messages.some(({ authorId, key }) => key !== null && key === submission.key && authorId === person.id),
      );
      if (known) return known.id;
      const id = place(call, submission);
      keepMessage(call, id, submission);
      return id;
    });
    return { body: { response: whole(call, ownThread(call, keepOnce())) } };
  },
});

/** Notes and voice messages between a member and a therapist. */
export const conversations: Feature = {
  schema,
  routes: [
    {
      method: 'GET',
      path: paths.conversations,
      answer: (call: SignedInCall) => ({ body: { response: ownList(call).map((thread) => listed(call, thread)) } }),
    },
    {
      method: 'GET',
      path: paths.studyConversations,
      answer(call: SignedInCall) {
        // A member gets an empty list here, not a refusal.
        const threads = ownList(call).filter(({ isStudy }) => isStudy && call.person.isTherapist);
        return { body: { response: threads.map((thread) => listedForStudy(call, thread)) } };
      },
    },
    {
      method: 'GET',
      path: `${paths.conversations}/:id`,
      answer(call: SignedInCall) {
        const thread = ownThread(call);
        // Once the member has opened a full thread, it no longer counts as active unless a reply
        // is still due. A therapist's visit changes nothing. The thread is read again below so
        // that the answer already shows the new state.
        if (call.person.id === thread.memberId && isFull(thread)) {
          call.services.database.prepare('UPDATE conversations SET isReadToEnd = 1 WHERE id = ?').run(thread.id);
        }
        return { body: { response: whole(call, ownThread(call)) } };
      },
    },
    takeMessage(paths.conversations, open),
    takeMessage(`${paths.conversations}/:id`, carryOn),
    playRecording,
  ],
};
