/*
 * Exchanges an identity token for a session token, recognises later calls by that token, and ends
 * sessions. A session lives in two places, the signed token and a row in the sessions table, and
 * identify asks for both. Deleting the row therefore shuts out a token whose own time has not run
 * out.
 */
import { randomUUID } from 'node:crypto';

import { z } from 'zod';

import { headerNames, paths } from '../../src/backend/protocol';
import { firstRow } from '../database';
import { Refusal, type Call, type Feature } from '../http/calls';
import { findPerson, type Person } from './people';

const schema = `
  CREATE TABLE IF NOT EXISTS sessions (
    id TEXT PRIMARY KEY,
    personId TEXT NOT NULL REFERENCES people (id),
    pushToken TEXT,
    expiresAt INTEGER NOT NULL
  );
`;

const loginShape = z.object({ id_token: z.string(), fcmToken: z.string().nullable().optional() });

/** The person and session behind a call's token. A session that was signed out opens nothing. */
export function identify({ services, request }: Call): { person: Person; session: string } {
  // Node gives header names in lower case, so the name has to be lowered before the lookup.
  const token = request.headers[headerNames.token.toLowerCase()];
  const claims = typeof token === 'string' ? services.tokens.verify('session', token) : undefined;
  const session = firstRow<{ personId: string }>(
    services.database,
    'SELECT personId FROM sessions WHERE id = ?',
    claims?.sid ?? '',
  );
  // The row must also belong to the person the token names; a session id alone is not enough. A
  // missing token, row or person all end in the same 401.
  const person = session && session.personId === claims?.sub && findPerson(services, session.personId);
  if (!person) throw new Refusal(401, 'The token is missing, expired or not valid');
  return { person, session: claims!.sid! };
}

export const signIn: Feature = {
  schema,
  routes: [
    {
      method: 'POST',
      path: paths.signIn,
      open: true,
      async answer({ services, json }) {
        const { id_token: idToken, fcmToken = null } = await json(loginShape);
        const claims = services.tokens.verify('identity', idToken);
        const person = claims && findPerson(services, claims.sub);
        if (!person) throw new Refusal(401, 'The account was not recognised');
        const { sessionSeconds } = services.settings;
        // One id goes into the row and into the token, which is how identify finds the row again.
        const session = randomUUID();
        // Rows past their time are cleared whenever anyone signs in.
        services.database.prepare('DELETE FROM sessions WHERE expiresAt < ?').run(Date.now());
        // Whoever had the phone before may have left without a network, and their replies are not for the next person.
        services.database.prepare('UPDATE sessions SET pushToken = NULL WHERE pushToken = ?').run(fcmToken ?? '');
        // This comes after the push token was taken from older sessions; the other way round, the
        // new row would lose its own. Date.now() counts milliseconds, so 3600 seconds are added as
        // 3600000.
        services.database
          .prepare('INSERT INTO sessions (id, personId, pushToken, expiresAt) VALUES (?, ?, ?, ?)')
          .run(session, person.id, fcmToken, Date.now() + sessionSeconds * 1000);
        const authenticationToken = services.tokens.sign('session', person.id, sessionSeconds, session);
        return { body: { authenticationToken, user: { userId: person.id } } };
      },
    },
    {
      method: 'POST',
      path: paths.signOut,
      answer({ services, session }) {
        // Ends this session alone. Other sessions of the same person stay signed in.
        services.database.prepare('DELETE FROM sessions WHERE id = ?').run(session);
        return { body: { response: {} } };
      },
    },
  ],
};
