/*
 * Defines the tables for conversations, their messages, recordings and study enrolments, and reads
 * conversations back as threads. threadsOf finds the conversations a person takes part in, then
 * runs one more query for each to attach its messages. Recordings are not loaded with them.
 */
import type { ConversationType } from '../../../src/backend/protocol';
import type { Services } from '../../services';

/**
 * Each statement can run again on a filled database without changing it. The people and therapists
 * tables are referred to here. One author cannot store the same key twice, while rows with a null
 * key may be many, as SQLite counts nulls as distinct.
 */
export const schema = `
  CREATE TABLE IF NOT EXISTS conversations (
    id TEXT PRIMARY KEY,
    type TEXT NOT NULL,
    memberId TEXT NOT NULL REFERENCES people (id),
    therapistId TEXT NOT NULL REFERENCES therapists (id),
    isStudy INTEGER NOT NULL,
    isReadToEnd INTEGER NOT NULL DEFAULT 0
  );
  CREATE TABLE IF NOT EXISTS messages (
    id TEXT PRIMARY KEY,
    conversationId TEXT NOT NULL REFERENCES conversations (id),
    authorId TEXT NOT NULL REFERENCES people (id),
    key TEXT,
    sentAt INTEGER NOT NULL,
    text TEXT,
    report TEXT,
    reportType TEXT,
    UNIQUE (authorId, key)
  );
  CREATE TABLE IF NOT EXISTS recordings (
    messageId TEXT PRIMARY KEY REFERENCES messages (id),
    type TEXT NOT NULL,
    bytes BLOB NOT NULL
  );
  CREATE TABLE IF NOT EXISTS enrolments (
    personId TEXT PRIMARY KEY REFERENCES people (id),
    redCapId TEXT NOT NULL,
    enrollmentDate TEXT NOT NULL
  );
  INSERT OR IGNORE INTO enrolments VALUES ('member-kavya', 'STUDY-0142', strftime('%Y-%m-%dT%H:%M:%fZ'));
`;

interface MessageRow {
  id: string;
  authorId: string;
  key: string | null;
  sentAt: number;
  text: string | null;
  report: string | null;
  reportType: string | null;
}

/** A conversation with all that was said in it, oldest first. It begins with a message, so there always is one. */
export interface Thread {
  id: string;
  type: ConversationType;
  memberId: string;
  therapistId: string;
  isStudy: number;
  isReadToEnd: number;
  messages: MessageRow[];
}

/** The only way to a conversation, so that no call can forget to ask whose it is. */
export function threadsOf({ database }: Services, personId: string): Thread[] {
  // Either side of a conversation matches. Sorting by rowid keeps the order of insertion, even for
  // two messages with the same sentAt.
  const own = database.prepare('SELECT * FROM conversations WHERE ? IN (memberId, therapistId) ORDER BY rowid');
  const messages = database.prepare('SELECT * FROM messages WHERE conversationId = ? ORDER BY rowid');
  return (own.all(personId) as Thread[]).map((row) => ({ ...row, messages: messages.all(row.id) as MessageRow[] }));
}
