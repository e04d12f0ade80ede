import { paths } from '../src/backend/protocol';
import { type Backend, startBackend } from './backend';
import { type Database, firstRow, openDatabase } from './database';
import type { CallRecord } from './features/testControls';

/** A test may cut off the app from the network, but never itself. */
const ownFetch = fetch;

/** The people whom the account page offers. */
export const people = {
  asha: { id: 'member-asha', account: 'Asha Rao' },
  imran: { id: 'member-imran', account: 'Imran Khan' },
  kavya: { id: 'member-kavya', account: 'Kavya Gowda' },
  meera: { id: 'therapist-meera', account: 'Dr Meera Nair' },
  vikram: { id: 'therapist-vikram', account: 'Dr Vikram Joshi' },
} as const;

export type Person = keyof typeof people;

/** Calls as the tests name them. */
export const calls = {
  signIn: `POST ${paths.signIn}`,
  signOut: `POST ${paths.signOut}`,
  readProfile: `GET ${paths.me}`,
  saveProfile: `PUT ${paths.me}`,
  readBackup: `GET ${paths.myState}`,
  saveBackup: `PUT ${paths.myState}`,
  checkVersion: `POST ${paths.appVersion}`,
  listHelplines: `GET ${paths.helplines}`,
  listLetters: `GET ${paths.letters}`,
  listTherapists: `GET ${paths.therapists}`,
  listConversations: `GET ${paths.conversations}`,
  openConversation: `POST ${paths.conversations}`,
} as const;

interface Failure {
  /** 0 drops the connection. */
  status: number;
  times?: number;
  body?: unknown;
}

/** The real local backend with a data folder of its own, and what a test may ask of it. */
export class TestBackend {
  private constructor(
    private readonly backend: Backend,
    private readonly database: Database.Database,
    /** A test may set the day on which the backend believes itself to be. */
    readonly calendar: { today?: Date },
  ) {}

  static async start(dataFolder: string, webFolder?: string): Promise<TestBackend> {
    const calendar: TestBackend['calendar'] = {};
    const backend = await startBackend({
      port: 0,
      dataFolder,
      webFolder,
      contentFolder: 'content/built',
      forTests: true,
      today: () => calendar.today ?? new Date(),
    });
    return new TestBackend(backend, openDatabase(dataFolder, []), calendar);
  }

  get address(): string {
    return this.backend.address;
  }

  async stop(): Promise<void> {
    this.database.close();
    await this.backend.stop();
  }

  private async ask<Answer>(place: string, request?: { method: string; body?: unknown }): Promise<Answer> {
    const reply = await ownFetch(this.address + place, {
      method: request?.method,
      headers: { Origin: this.address },
      body: request?.body === undefined ? undefined : JSON.stringify(request.body),
    });
    const text = await reply.text();
    return (text ? JSON.parse(text) : undefined) as Answer;
  }

  /** From now on the call fails, so many times or until `recover`. */
  async fail(call: string, { status, times = 1_000_000, body }: Failure): Promise<void> {
    await this.ask('/test/answers', { method: 'POST', body: { call, status, times, body } });
  }

  /** The next such call is answered as usual, but late. */
  async delay(call: string, seconds: number): Promise<void> {
    await this.ask('/test/answers', { method: 'POST', body: { call, delayMs: seconds * 1000 } });
  }

  async recover(): Promise<void> {
    await this.ask('/test/answers', { method: 'DELETE' });
  }

  /** What the app has asked so far: every call, or those of one name. */
  async received(call?: string): Promise<CallRecord[]> {
    const all = await this.ask<CallRecord[]>('/test/calls');
    return call ? all.filter((one) => one.call === call) : all;
  }

  telemetry = (): Promise<unknown[]> => this.ask('/test/telemetry');

  /** What the account page would hand to the app. */
  async identityToken(person: Person): Promise<string> {
    const body = { person: people[person].id };
    return (await this.ask<{ idToken: string }>('/account/token', { method: 'POST', body })).idToken;
  }

  /** The people whose replies are announced at this address for push messages. */
  announcedAt(pushToken: string): string[] {
    const query = 'SELECT personId FROM sessions WHERE pushToken = ?';
    return (this.database.prepare(query).all(pushToken) as { personId: string }[]).map(({ personId }) => personId);
  }

  /** From now on all that was said so far is so many days older. */
  passDays(days: number): void {
    this.database.prepare('UPDATE messages SET sentAt = sentAt - ?').run(days * 24 * 60 * 60 * 1000);
  }

  /** A person's backup. */
  backupOf(person: Person): { version: number; tree: unknown } | undefined {
    const row = firstRow<{ version: number; data: string }>(
      this.database,
      'SELECT version, data FROM states WHERE personId = ?',
      people[person].id,
    );
    return row && { version: row.version, tree: JSON.parse(row.data) };
  }

  keepBackup(person: Person, version: number, tree: unknown): void {
    this.database
      .prepare('INSERT OR REPLACE INTO states (personId, version, data) VALUES (?, ?, ?)')
      .run(people[person].id, version, JSON.stringify(tree));
  }
}
