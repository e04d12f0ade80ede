import { z } from 'zod';

import { GREW_FROM, paths } from '../../src/backend/protocol';
import { firstRow } from '../database';
import { Refusal, type Feature, type SignedInCall } from '../http/calls';

const schema = `
  CREATE TABLE IF NOT EXISTS states (
    personId TEXT PRIMARY KEY REFERENCES people (id),
    version INTEGER NOT NULL,
    data TEXT NOT NULL
  );
`;

const stateShape = z.object({
  version: z.int().positive(),
  data: z.string(),
});

const backupOf = ({ services, person }: SignedInCall) =>
  firstRow<{ version: number; data: string }>(
    services.database,
    'SELECT version, data FROM states WHERE personId = ?',
    person.id,
  );

/**
 * One backup of each person's tree. The clients alone count its versions. Of two phones that read the same backup only the
 * first may replace it; the other has to read again. A client that names no backup replaces whatever is there.
 */
export const states: Feature = {
  schema,
  routes: [
    {
      method: 'GET',
      path: paths.myState,
      answer: (call) => ({ body: { response: backupOf(call) ?? { version: 0 } } }),
    },
    {
      method: 'PUT',
      path: paths.myState,
      bodyLimit: 10 * 1024 * 1024,
      async answer(call) {
        const { version, data } = await call.json(stateShape);
        const kept = backupOf(call);
        // Two clients may count to the same version, so its length tells more.
        const isStale = kept && call.url.searchParams.get(GREW_FROM) !== `${kept.version}.${kept.data.length}`;
        if (isStale && call.url.searchParams.has(GREW_FROM)) throw new Refusal(409, 'There is a newer backup');
        call.services.database
          .prepare('INSERT OR REPLACE INTO states (personId, version, data) VALUES (?, ?, ?)')
          .run(call.person.id, version, data);
        return { body: { response: { version } } };
      },
    },
  ],
};
