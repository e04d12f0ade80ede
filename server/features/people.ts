/*
 * Keeps the people table and answers the calls by which a person reads and changes their own
 * profile. Rows pass through personOf on their way out of the database, and through userRecord on
 * their way to the app. allPeople and findPerson offer the same records to other features, with
 * accountName still in them.
 */
import { z } from 'zod';

import { paths, STUDY_ROLE } from '../../src/backend/protocol';
import type { UserInfo } from '../../src/state/user';
import { firstRow } from '../database';
import type { Feature } from '../http/calls';
import type { Services } from '../services';

export type Person = UserInfo & { accountName: string };

/**
 * SQLite has no boolean type, so the flag is stored as 0 or 1 and turned into a boolean by
 * personOf.
 */
type PersonRow = Omit<Person, 'isTherapist'> & { isTherapist: number };

/** The people whose accounts the account page offers. */
const schema = `
  CREATE TABLE IF NOT EXISTS people (
    id TEXT PRIMARY KEY,
    accountName TEXT NOT NULL,
    userName TEXT,
    isTherapist INTEGER NOT NULL DEFAULT 0,
    userRole TEXT NOT NULL DEFAULT 'user',
    age TEXT,
    gender TEXT,
    location TEXT,
    textSlots INTEGER NOT NULL DEFAULT 2,
    audioSlots INTEGER NOT NULL DEFAULT 2,
    totalPC INTEGER NOT NULL DEFAULT 4
  );
  INSERT OR IGNORE INTO people (id, accountName, userName, isTherapist) VALUES
    ('member-asha', 'Asha Rao', NULL, 0),
    ('member-imran', 'Imran Khan', NULL, 0),
    ('therapist-meera', 'Dr Meera Nair', 'Dr Meera Nair', 1),
    ('therapist-vikram', 'Dr Vikram Joshi', 'Dr Vikram Joshi', 1);
  INSERT OR IGNORE INTO people (id, accountName, userRole) VALUES ('member-kavya', 'Kavya Gowda', '${STUDY_ROLE}');
`;

const personOf = (row: PersonRow): Person => ({ ...row, isTherapist: row.isTherapist === 1 });

/**
 * Members come before therapists, since 0 sorts before 1, and within each group the id decides.
 */
export function allPeople({ database }: Services): Person[] {
  return (database.prepare('SELECT * FROM people ORDER BY isTherapist, id').all() as PersonRow[]).map(personOf);
}

export function findPerson({ database }: Services, id: string): Person | undefined {
  const row = firstRow<PersonRow>(database, 'SELECT * FROM people WHERE id = ?', id);
  return row && personOf(row);
}

/** The account's real name stays with the account page; the app knows people by the name they choose. */
const userRecord = (person: Person) => ({ ...person, accountName: undefined });

/**
 * Null and absent are both allowed but mean different things: null empties a field, absence leaves
 * it as it was.
 */
const field = z.string().max(200).nullable().optional();
const profileShape = z.object({ username: field, age: field, gender: field, location: field });

export const people: Feature = {
  schema,
  routes: [
    { method: 'GET', path: paths.me, answer: ({ person }) => ({ body: { response: userRecord(person) } }) },
    {
      method: 'PUT',
      path: paths.me,
      async answer({ services, person, json }) {
        const profile = await json(profileShape);
        // These defaults step in for undefined only. With { age: null } the age is stored as NULL,
        // while userName, gender and location keep their values, although the UPDATE writes all
        // four columns.
        const { username = person.userName, age = person.age } = profile;
        const { gender = person.gender, location = person.location } = profile;
        services.database
          .prepare('UPDATE people SET userName = ?, age = ?, gender = ?, location = ? WHERE id = ?')
          .run(username, age, gender, location, person.id);
        // Read again, because person still holds the values from before the update.
        return { body: { response: userRecord(findPerson(services, person.id)!) } };
      },
    },
  ],
};
