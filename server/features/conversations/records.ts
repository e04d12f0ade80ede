/*
 * Turns stored threads into the shapes that the protocol sends. `listed` gives the common part,
 * and the study list and the full view each spread it and add their own fields. State and dates
 * come from the rules at the moment of the call, so the same thread can look different later.
 */
import {
  ConversationTypes,
  MESSAGE_KEY,
  type Conversation,
  type ConversationWithMessages,
  type StudyConversation,
} from '../../../src/backend/protocol';
import { firstRow } from '../../database';
import type { SignedInCall } from '../../http/calls';
import { findPerson } from '../people';
import { findTherapist } from '../therapists';
import { recordingAddress } from './recordings';
import { expiresAt, isActive, isCapReached, isPending, lastSentAt } from './rules';
import type { Thread } from './tables';

const dateOf = (time: number) => new Date(time).toISOString();

/**
 * Needs a thread with at least one message, and a therapist and member who can still be found.
 * `expiringOn` is null once the thread is closed.
 */
export const listed = ({ services }: SignedInCall, thread: Thread): Conversation => ({
  id: thread.id,
  type: thread.type,
  isActive: isActive(thread),
  isPending: isPending(thread),
  therapist: findTherapist(services, thread.therapistId)!,
  userId: thread.memberId,
  userName: findPerson(services, thread.memberId)!.userName,
  createdDate: dateOf(thread.messages[0]!.sentAt),
  updatedDate: dateOf(lastSentAt(thread)),
  expiringOn: isActive(thread) ? dateOf(expiresAt(thread)) : null,
});

/**
 * Needs an enrolment row for the member: without one the spread adds nothing, and both fields are
 * left out.
 */
export const listedForStudy = (call: SignedInCall, thread: Thread): StudyConversation => ({
  ...listed(call, thread),
  ...firstRow<Pick<StudyConversation, 'redCapId' | 'enrollmentDate'>>(
    call.services.database,
    'SELECT redCapId, enrollmentDate FROM enrolments WHERE personId = ?',
    thread.memberId,
  )!,
  messagesCount: thread.messages.length,
});

/**
 * A null `therapistId` marks a message as the member's. Recording addresses are signed anew on
 * each call, for the session that asks.
 */
export const whole = (call: SignedInCall, thread: Thread): ConversationWithMessages => ({
  ...listed(call, thread),
  isCarConversation: thread.isStudy === 1,
  messageCapReached: isCapReached(thread),
  messages: thread.messages.map(({ id, authorId, key, sentAt, text, report, reportType }) => ({
    id,
    therapistId: authorId === thread.therapistId ? authorId : null,
    text,
    url: thread.type === ConversationTypes.AUDIO_ONLY ? recordingAddress(call, id) : null,
    date: dateOf(sentAt),
    report,
    reportType,
    [MESSAGE_KEY]: key,
  })),
});
