/*
 * Reads the message a signed-in person sends and stores it. readSubmission accepts either JSON
 * text or a multipart form with a sound, and brings both to one Submission, so that keepMessage
 * need not know how it came. keepMessage checks nothing again, so input has to go through
 * readSubmission first.
 */
import { randomUUID } from 'node:crypto';

import { z } from 'zod';

import { ConversationTypes, MESSAGE_KEY, RECORDING_PART, type ConversationType } from '../../../src/backend/protocol';
import { Refusal, type SignedInCall } from '../../http/calls';
import { soundTypeOf } from './recordings';

export const UPLOAD_LIMIT = 25 * 1024 * 1024;

/** The database would end a text at its first zero byte. */
const longText = z
  .string()
  .max(200_000)
  .overwrite((text) => text.replaceAll('\0', ''));
const addressed = {
  therapistId: z.string().nullish(),
  report: longText.nullish(),
  reportType: z.string().max(40).nullish(),
};
/**
 * The checks run in order, so zero bytes are gone before the pattern looks: a text of nothing but
 * zero bytes and blanks is refused.
 */
const noteShape = z.object({ ...addressed, type: z.literal(ConversationTypes.TEXT_ONLY), text: longText.regex(/\S/) });
const uploadShape = z.object({
  ...addressed,
  type: z.literal(ConversationTypes.AUDIO_ONLY),
  [RECORDING_PART]: z.instanceof(Blob),
});

export interface Submission {
  type: ConversationType;
  key: string | null;
  /** To whom a first message goes. It never says who wrote one. */
  therapistId?: string | null;
  text?: string;
  recording?: { type: string; bytes: Buffer };
  report?: string | null;
  reportType?: string | null;
}

export async function readSubmission({ request, url, json, form }: SignedInCall): Promise<Submission> {
  // An absent and an empty key both become null, and null keys do not clash under the UNIQUE
  // (authorId, key) rule of the messages table.
  const key = url.searchParams.get(MESSAGE_KEY) || null;
  if (!request.headers['content-type']?.startsWith('multipart/form-data')) return { ...(await json(noteShape)), key };

  const { [RECORDING_PART]: file, ...fields } = await form(uploadShape);
  const bytes = Buffer.from(await file.arrayBuffer());
  // The type comes from the bytes themselves, whatever type the form gave for the file.
  const type = soundTypeOf(bytes);
  if (!type) throw new Refusal(415, 'This is not a sound recording');
  return { ...fields, key, recording: { type, bytes } };
}

export function keepMessage({ services, person }: SignedInCall, conversationId: string, submission: Submission): void {
  const { key, text = null, recording, report = null, reportType = null } = submission;
  const id = randomUUID();
  services.database
    .prepare(
      `INSERT INTO messages (id, conversationId, authorId, key, sentAt, text, report, reportType)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
    )
    .run(id, conversationId, person.id, key, Date.now(), text, report, reportType);
  // The message row has to be there first, because messageId refers to it.
  if (recording) {
    services.database
      .prepare('INSERT INTO recordings (messageId, type, bytes) VALUES (?, ?, ?)')
      .run(id, recording.type, recording.bytes);
  }
}
