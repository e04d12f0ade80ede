/*
 * Opens one database folder four times with different columns for a single `notes` table, to check
 * that a table made by an earlier opening gains the later ones. Each opening finds the rows of
 * those before it, so the order matters.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { afterEach, expect, it } from 'vitest';

import { firstRow, openDatabase } from './database';

const folder = mkdtempSync(join(tmpdir(), 'pelorin-database-'));
afterEach(() => rmSync(folder, { recursive: true, force: true }));

it('gives a table from before the columns that the code has come to need', () => {
  const before = openDatabase(folder, ['CREATE TABLE IF NOT EXISTS notes (id TEXT PRIMARY KEY)']);
  before.exec("INSERT INTO notes VALUES ('old')");
  before.close();

  // `CREATE TABLE IF NOT EXISTS` leaves an existing table as it is, so these columns can only come
  // from the upgrade.
  const notes = (more: string) => [`CREATE TABLE IF NOT EXISTS notes (id TEXT PRIMARY KEY, ${more})`];
  const now = openDatabase(folder, notes("mood TEXT, length INTEGER NOT NULL DEFAULT 0, kind TEXT DEFAULT 'own'"));
  expect(firstRow(now, 'SELECT * FROM notes')).toEqual({ id: 'old', mood: null, length: 0, kind: 'own' });
  now.close();

  // The rows that a schema brings along already name the new column.
  const seeded = openDatabase(folder, [
    ...notes('city TEXT'),
    "INSERT OR IGNORE INTO notes (id, city) VALUES ('new', 'Pune')",
  ]);
  expect(firstRow(seeded, "SELECT city FROM notes WHERE id = 'new'")).toEqual({ city: 'Pune' });
  seeded.close();
  // A `NOT NULL` column without a default has no value for the rows already there.
  expect(() => openDatabase(folder, notes('author TEXT NOT NULL'))).toThrow(/delete the folder/);
});
