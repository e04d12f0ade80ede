import type { Database } from './database';
import type { Tokens } from './tokens';

export type Settings = {
  /** How long a session token holds; the app then renews it with the identity token. */
  sessionSeconds: number;
  /** Older apps are asked to update. */
  oldestAppVersion: string;
  /** The calendar by which a new month of Little Acts begins. */
  today: () => Date;
};

/** What every call works with. */
export type Services = { database: Database.Database; tokens: Tokens; settings: Settings };
