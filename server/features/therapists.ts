/*
 * Keeps the panel of therapists and serves it as a list of short entries or, by id, as one full
 * entry. Both replies take their short part from summary, which also turns the stored availability
 * into a boolean. findTherapist gives other features that same short form.
 */
import { paths, type Therapist, type TherapistDetails } from '../../src/backend/protocol';
import { firstRow } from '../database';
import { Refusal, type Feature } from '../http/calls';
import type { Services } from '../services';

/**
 * A row as SQLite returns it, with availability as 0 or 1.
 */
type Row = Omit<TherapistDetails, 'isAvailable'> & { isAvailable: number };

/** The panel, as made up as the people behind it. */
const schema = `
  CREATE TABLE IF NOT EXISTS therapists (
    id TEXT PRIMARY KEY REFERENCES people (id),
    therapistName TEXT NOT NULL,
    designation TEXT NOT NULL,
    isAvailable INTEGER NOT NULL,
    message TEXT NOT NULL,
    qualification TEXT NOT NULL,
    affiliation TEXT NOT NULL,
    expertise TEXT NOT NULL,
    languages TEXT NOT NULL,
    experience TEXT NOT NULL,
    photo TEXT
  );
  INSERT OR IGNORE INTO therapists VALUES
    ('therapist-meera', 'Dr Meera Nair', 'Clinical psychologist', 1,
     'You do not need the right words. Begin anywhere, and we will find them together.',
     'PhD in Clinical Psychology', 'A district hospital', 'Low mood, worry, exam stress',
     'English, Kannada, Hindi', '14 years', NULL),
    ('therapist-vikram', 'Dr Vikram Joshi', 'Psychiatrist', 0,
     'No question about treatment is too small to ask.',
     'MD in Psychiatry', 'A medical college', 'Sleep, anxiety, drink and drugs',
     'English, Hindi, Marathi', '9 years', NULL);
`;

/**
 * Names its fields one by one, so a column added to the table does not reach the list unless it is
 * added here.
 */
const summary = ({ id, therapistName, photo, designation, isAvailable }: Row): Therapist => ({
  id,
  therapistName,
  photo,
  designation,
  isAvailable: isAvailable === 1,
});

/**
 * Returns the raw row, in which isAvailable is still a number. What leaves this module goes
 * through summary first.
 */
const rowOf = ({ database }: Services, id: string) =>
  firstRow<Row>(database, 'SELECT * FROM therapists WHERE id = ?', id);

export function findTherapist(services: Services, id: string): Therapist | undefined {
  const row = rowOf(services, id);
  return row && summary(row);
}

export const therapists: Feature = {
  schema,
  routes: [
    {
      method: 'GET',
      path: paths.therapists,
      // Descending order puts the available, with 1, before the others, with 0; the id settles
      // ties, so the order stays the same between calls.
      answer({ services }) {
        // A first message goes to the first of the list.
        const rows = services.database.prepare('SELECT * FROM therapists ORDER BY isAvailable DESC, id').all();
        return { body: { response: (rows as Row[]).map(summary) } };
      },
    },
    {
      method: 'GET',
      path: `${paths.therapists}/:id`,
      answer({ services, params }) {
        const row = rowOf(services, params.id!);
        if (!row) throw new Refusal(404, 'There is no such therapist');
        // The summary has to be spread last: its boolean replaces the number from the row, so an
        // isAvailable of 0 goes out as false.
        return { body: { response: { ...row, ...summary(row) } } };
      },
    },
  ],
};
