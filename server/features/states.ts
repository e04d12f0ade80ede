import { z } from 'zod';

import { paths } from '../../src/backend/protocol';
import { firstRow } from '../database';
import type { Feature } from '../http/calls';

const schema = `
  CREATE TABLE IF NOT EXISTS states (
    personId TEXT PRIMARY KEY REFERENCES people (id),
    version INTEGER NOT NULL,
    data TEXT NOT NULL
  );
`;

const stateShape = z.object({ version: z.int().positive(), data: z.string() });

/** One copy of each person's state tree. The app alone counts its versions, and the last upload wins. */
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
        services.database
          .prepare('INSERT OR REPLACE INTO states (personId, version, data) VALUES (?, ?, ?)')
          .run(person.id, version, data);
        return { body: { response: { version } } };
      },
    },
  ],
};
