import { z } from 'zod';

import { paths } from '../../src/backend/protocol';
import { parseJson } from '../../src/state/layOver';
import { firstRow } from '../database';
import { Refusal, type Feature } from '../http/calls';

const schema = `
  CREATE TABLE IF NOT EXISTS states (
    personId TEXT PRIMARY KEY REFERENCES people (id),
    version INTEGER NOT NULL,
    data TEXT NOT NULL
  );
`;

const stateShape = z.object({ version: z.int().positive(), data: z.string() });

const lineageShape = z.object({ currentApplicationState: z.object({ lineage: z.object({ version: z.int() }) }) });

/** The version of the copy that a tree grew from, if it says so. */
const grewFrom = (data: string) =>
  lineageShape.safeParse(parseJson(data)).data?.currentApplicationState.lineage.version;

/**
 * One copy of each person's state tree. The app alone counts its versions. Of two phones that read the same copy only
 * the first may replace it; the other has to read again.
 */
export const states: Feature = {
  schema,
  routes: [
    {
      method: 'GET',
      path: paths.myState,
      answer({ services, person }) {
        const copy = firstRow(services.database, 'SELECT version, data FROM states WHERE personId = ?', person.id);
        return { body: { response: copy ?? { version: 0 } } };
      },
    },
    {
      method: 'PUT',
      path: paths.myState,
      bodyLimit: 10 * 1024 * 1024,
      async answer({ services, person, json }) {
        const { version, data } = await json(stateShape);
        const kept = firstRow<{ version: number }>(
          services.database,
          'SELECT version FROM states WHERE personId = ?',
          person.id,
        );
        if (kept && kept.version !== (grewFrom(data) ?? kept.version)) throw new Refusal(409, 'There is a newer copy');
        services.database
          .prepare('INSERT OR REPLACE INTO states (personId, version, data) VALUES (?, ?, ?)')
          .run(person.id, version, data);
        return { body: { response: { version } } };
      },
    },
  ],
};
