/*
 * Defines the requests for therapists, conversations and messages, and checks replies before
 * handing them on. Most reads go through one helper that pairs a path with a shape and yields
 * undefined when the reply does not fit. Sending has two forms, a written note and a recording,
 * which share the path and the report fields. Whether they continue a conversation or begin one
 * depends on the conversation id alone.
 */
import { getUserInfo, PC_CONSTANTS } from '@/backend';
import { defineCall, type BackendCall } from '@/backend/defineCall';
import { defineUpload } from '@/backend/defineUpload';
import {
  ConversationTypes,
  MESSAGE_KEY,
  paths,
  RECORDING_PART,
  SD_REPORT_TYPE,
  type Conversation,
  type ConversationWithMessages,
  type StudyConversation,
  type Therapist,
  type TherapistDetails,
} from '@/backend/protocol';
import { isText, listOf, maybe, recordOf, type Shape } from '@/backend/shapes';
import { attachRecording } from '@/platform/recordedFile';
import type { UserInfo } from '@/state';
import { isRecord } from '@/state/layOver';

type Reply = Record<string, unknown>;

/** What kind of thing an id is, is the backend's own affair. */
const hasId = (value: unknown): value is Reply => isRecord(value) && value.id !== undefined && value.id !== null;

const isMessage = recordOf({ text: maybe(isText), url: maybe(isText), report: maybe(isText) });
/**
 * One message that does not fit makes the whole conversation fail the check.
 */
const hasMessages = (value: unknown): value is Reply => hasId(value) && listOf(isMessage)(value.messages);

/**
 * The shape is checked at run time, but Value is only asserted. Nothing ties the two together, so
 * a changed type needs its shape looked at as well.
 */
const taken =
  <Value>(fits: Shape<unknown>) =>
  ({ response }: Reply) =>
    fits(response) ? (response as Value) : undefined;

/** None of these has an alert: a screen says in its own place what it could not load. */
const read = <Value, Input = void>(path: string | ((input: Input) => string), fits: Shape<unknown>) =>
  defineCall<Input, Value>({ method: 'GET', path, take: taken<Value>(fits) });

/**
 * Encoding keeps an id within one segment of the path: "a/b" becomes "a%2Fb".
 */
const under = (path: string, id: string) => `${path}/${encodeURIComponent(id)}`;

export const getOwnRecord: BackendCall<void, UserInfo> = (token) => getUserInfo(token, undefined);
/** Only a clear no keeps anybody from writing to a therapist. */
export const getAllTherapistData = defineCall({
  method: 'GET',
  path: paths.therapists,
  // A missing or null isAvailable becomes true, and only false stays false. A single therapist
  // without an id makes the whole result undefined.
  take: ({ response }: Reply) =>
    listOf(hasId)(response)
      ? response.map((therapist) => ({ ...therapist, isAvailable: therapist.isAvailable !== false }) as Therapist)
      : undefined,
});
/**
 * Only the id is checked here; the other details are taken as they come.
 */
export const getDetailedDataForTherapist = read<TherapistDetails, string>((id) => under(paths.therapists, id), hasId);
export const getConversationsListFromServer = read<Conversation[]>(paths.conversations, listOf(hasId));
export const getCarConversationsListFromServer = read<StudyConversation[]>(paths.studyConversations, listOf(hasId));
export const getConversationById = read<ConversationWithMessages, string>(
  (id) => `${under(paths.conversations, id)}?platform=mobile`,
  hasMessages,
);

/**
 * An empty name falls back too, not just a missing one.
 */
export const memberName = ({ userName }: Conversation): string => userName || PC_CONSTANTS.DUMMY_USERNAME;

/** Without a conversation it begins one, with that therapist. */
export interface Submission {
  key: string;
  conversationId?: string;
  therapistId?: string;
  /** As JSON. */
  report?: string;
}

/**
 * With a conversation the path ends in its id, without one it is the bare collection. The key goes
 * along in the query both times.
 */
const placeOf = ({ key, conversationId }: Submission) =>
  `${conversationId ? under(paths.conversations, conversationId) : paths.conversations}?${MESSAGE_KEY}=${key}`;

/**
 * Without a report both fields are null, so a type never travels alone.
 */
const reportOf = ({ report }: Submission) => ({ report: report ?? null, reportType: report ? SD_REPORT_TYPE : null });

export const postNote = defineCall({
  method: 'POST',
  path: placeOf,
  // The therapist matters only for a new conversation and is left undefined when there is an id.
  body: (note: Submission & { text: string }) => ({
    therapistId: note.conversationId ? undefined : note.therapistId,
    text: note.text,
    type: ConversationTypes.TEXT_ONLY,
    ...reportOf(note),
  }),
});

export const postRecording = defineUpload({
  path: placeOf,
  async form(voice: Submission & { address: string; onProgress: (percent: number) => void }) {
    const form = new FormData();
    await attachRecording(form, RECORDING_PART, voice.address);
    const parts = { therapistId: voice.therapistId, type: ConversationTypes.AUDIO_ONLY, ...reportOf(voice) };
    // Empty values are skipped, since a form would carry null or undefined as words. A recording
    // without a report thus has neither report field, where a note sends both as null.
    for (const [name, value] of Object.entries(parts)) if (value) form.append(name, value);
    return form;
  },
});
