import { randomBytes } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import path from 'node:path';

import Database from 'libsql';

export type { Database };

/** The driver adds its own timing to a row fetched alone, so a list is asked for. */
export function firstRow<Row>(database: Database.Database, query: string, ...values: unknown[]): Row | undefined {
  return (database.prepare(query).all(...values) as Row[])[0];
}

/** Opens the one file that holds all that the backend keeps, and brings its tables up to date. */
export function openDatabase(folder: string, schemas: string[]): Database.Database {
  mkdirSync(folder, { recursive: true });
  const database = new Database(path.join(folder, 'pelorin.sqlite'));
  database.exec('PRAGMA journal_mode = WAL; PRAGMA foreign_keys = ON;');
  database.exec('CREATE TABLE IF NOT EXISTS secrets (name TEXT PRIMARY KEY, value TEXT NOT NULL);');
  // First, for a schema also brings rows along, which name its new columns.
  addColumns(database, schemas);
  for (const schema of schemas) database.exec(schema);
  return database;
}

interface Column {
  name: string;
  type: string;
  notnull: number;
  dflt_value: string | null;
}

const columnsOf = (database: Database.Database, table: string) =>
  database.prepare('SELECT * FROM pragma_table_info(?)').all(table) as Column[];

/** A table that was made before the code came to need another column gets it now; its rows have it empty or by default. */
function addColumns(database: Database.Database, schemas: string[]): void {
  const wanted = new Database(':memory:');
  for (const schema of schemas) wanted.exec(schema);
  const tables = wanted.prepare("SELECT name FROM sqlite_schema WHERE type = 'table'").all() as { name: string }[];
  for (const { name: table } of tables) {
    const known = new Set(columnsOf(database, table).map(({ name }) => name));
    if (known.size === 0) continue;
    for (const { name, type, notnull, dflt_value: start } of columnsOf(wanted, table)) {
      if (known.has(name)) continue;
      if (notnull && start === null) {
        throw new Error(`${table}.${name} needs a DEFAULT for the rows from before. Or delete the folder server/data`);
      }
      const rules = `${notnull ? ' NOT NULL' : ''}${start === null ? '' : ` DEFAULT ${start}`}`;
      database.exec(`ALTER TABLE "${table}" ADD COLUMN "${name}" ${type}${rules}`);
    }
  }
  wanted.close();
}

/** The key that signs tokens. It lives with the data, so that a restart signs nobody out. */
export function signingSecret(database: Database.Database): string {
  database
    .prepare('INSERT OR IGNORE INTO secrets (name, value) VALUES (?, ?)')
    .run('tokens', randomBytes(32).toString('hex'));
  return firstRow<{ value: string }>(database, 'SELECT value FROM secrets WHERE name = ?', 'tokens')!.value;
}
