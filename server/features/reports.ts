import { localPaths } from '../../src/backend/protocol';
import { Refusal, type Feature, type Route } from '../http/calls';
import type { Services } from '../services';

type ReportKind = 'telemetry' | 'crash';

const KEPT = 5000;
/** The app sends fifty at a time. */
const MOST_AT_ONCE = 200;

const schema = `
  CREATE TABLE IF NOT EXISTS reports (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    kind TEXT NOT NULL,
    content TEXT NOT NULL
  );
`;

/** A batch comes as a JSON list, a single record, or lines of text. */
function splitBatch(text: string): string[] {
  try {
    const value: unknown = JSON.parse(text);
    return (Array.isArray(value) ? value : [value]).map((item) => JSON.stringify(item));
  } catch {
    return text
      .split('\n')
      .filter(Boolean)
      .map((line) => JSON.stringify(line));
  }
}

const intake = (kind: ReportKind, path: string): Route => ({
  method: 'POST',
  path,
  open: true,
  bodyLimit: 1024 * 1024,
  async answer({ services: { database }, text }) {
    const items = splitBatch(await text());
    if (items.length > MOST_AT_ONCE) throw new Refusal(413, `At most ${MOST_AT_ONCE} items at once`);
    const insert = database.prepare('INSERT INTO reports (kind, content) VALUES (?, ?)');
    for (const item of items) insert.run(kind, item);
    database.prepare('DELETE FROM reports WHERE id <= (SELECT MAX(id) FROM reports) - ?').run(KEPT);
    return { body: { itemsReceived: items.length, itemsAccepted: items.length, errors: [] } };
  },
});

export function readTelemetry({ database }: Services): unknown[] {
  const rows = database.prepare("SELECT content FROM reports WHERE kind = 'telemetry' ORDER BY id").all();
  return (rows as { content: string }[]).map(({ content }) => JSON.parse(content));
}

/** Stands in for the usage and crash services, so that what the app sends can be read here. */
export const reports: Feature = {
  schema,
  routes: [intake('telemetry', localPaths.telemetry), intake('crash', localPaths.crash)],
};
