/** What the app and its backend agree on. The local backend in `server` reads the same names. */

export const API_VERSION = '2.0';

export const headerNames = { token: 'X-ZUMO-AUTH', apiVersion: 'X-API-VERSION' } as const;

export const paths = {
  signIn: '/pelorin/.auth/login/google',
  signOut: '/pelorin/.auth/logout',
  me: '/pelorin/api/users/me',
  appVersion: '/pelorin/api/app/version',
  myState: '/pelorin/api/states/mine',
  helplines: '/pelorin/api/helplines',
  letters: '/pelorin/api/letters/v2',
  /** Spelt as the backend spells it. The month follows, as in "/2026-02". */
  littleActs: '/pelorin/api/littleActs/get/activites',
  therapists: '/pelorin/api/therapists',
  conversations: '/pelorin/api/conversations',
  studyConversations: '/pelorin/api/conversations/car',
} as const;

export const ConversationTypes = { TEXT_ONLY: 'text', AUDIO_ONLY: 'audio' } as const;
export type ConversationType = (typeof ConversationTypes)[keyof typeof ConversationTypes];

/** Two turns for each side. */
export const MESSAGE_LIMIT = 4;

/** The role of somebody who takes part in a study, whose notes wait for no turn. */
export const STUDY_ROLE = 'trial';

export const SD_REPORT_TYPE = 'SDReportV1';

/** The part of an upload that holds the recording. Its other parts are named as the fields of a note. */
export const RECORDING_PART = 'file';

/** In the query of a message: what was sent again under the same key, as its answer got lost, is kept once. */
export const MESSAGE_KEY = 'messageKey';

/**
 * In the query of an upload: the version and length of the backup that was read before. It stands beside the tree, where no
 * other client hands it back.
 */
export const GREW_FROM = 'grewFrom';

export interface Therapist {
  id: string;
  therapistName: string;
  photo: string | null;
  designation: string;
  isAvailable: boolean;
}

export interface TherapistDetails extends Therapist {
  message: string;
  qualification: string;
  affiliation: string;
  expertise: string;
  languages: string;
  experience: string;
}

export interface ConversationMessage {
  id: string;
  /** Set when the therapist wrote it. */
  therapistId?: string | null;
  /** A member's note as it was typed, a therapist's reply as markup. */
  text?: string | null;
  /** Where a recording can be heard, for a while. */
  url?: string | null;
  date: string;
  /** The two pages of a Self Discovery report, as JSON. */
  report?: string | null;
  reportType?: string | null;
  /** The key under which it was sent. */
  [MESSAGE_KEY]?: string | null;
}

/** A conversation as the lists give it. */
export interface Conversation {
  id: string;
  type: ConversationType;
  isActive: boolean;
  /** It is the therapist's turn. */
  isPending: boolean;
  therapist: Therapist | null;
  userId: string;
  userName: string | null;
  createdDate: string;
  updatedDate: string;
  /** When the reply is due, or when an answered conversation closes. */
  expiringOn: string | null;
}

export interface ConversationWithMessages extends Conversation {
  /** Its member takes part in a study. */
  isCarConversation: boolean;
  messageCapReached: boolean;
  messages: ConversationMessage[];
}

export interface StudyConversation extends Conversation {
  redCapId: string;
  enrollmentDate: string;
  messagesCount: number;
}

export { localPaths, type AccountMessage } from '../platform/localBackend';
