/*
 * Journeys through the letters: reading one and keeping its mark, fetching the list with and
 * without a network, falling back from one language to another, and playing recordings. Each
 * journey signs in first and reaches the list through the drawer or by opening its scene directly.
 * The test backend is steered through `fail` and `recover` under the key `calls.listLetters`, and
 * the checks compare what the phone then shows, stores or has asked for.
 */
import { calls } from '../../server/TestBackend';
import { expect, journey } from './journey';
import type { Phone } from './Phone';

const NIGHT = 'At two in the morning';
const NOT_FETCHED = 'We could not fetch new letters just now.';

const openFromDrawer = async (phone: Phone) => {
  await phone.press('Menu');
  await phone.press('My Letters');
};

journey('a letter is read and marked once, and is still there without internet', async ({ phone, backend }) => {
  await phone.openAs('asha');
  await openFromDrawer(phone);
  await phone.sees('Everything looks bigger at night...');
  await phone.press(NIGHT);
  await phone.arrivesAt('myLetterReflective');
  await phone.sees('With gratitude,');
  await phone.control('14416').waitFor();
  await phone.press('Done');
  await phone.press(`${NIGHT}, already read`);
  await phone.pressBackKey();
  await phone.press('Send one message');
  await phone.arrivesAt('myLetterChallenging');
  // `count()` answers at once without waiting, so the arrival above has to come first or a zero
  // would prove nothing.
  expect(await phone.control(/^Listen/).count()).toBe(0);
  await phone.press('Home');

  await phone.loseNetwork();
  await openFromDrawer(phone);
  await phone.press('Send one message, already read');
  await phone.sees('You need not explain the silence.');
  expect(await phone.canRead(NOT_FETCHED)).toBe(false);
  // The list was opened twice, the second time without a network, yet one call reached the
  // backend: the second view came from what the phone had kept.
  expect(await backend.received(calls.listLetters)).toHaveLength(1);
  const marks = JSON.parse((await phone.stored('root'))!).letterContentState.lettersRead;
  // Both letters were opened twice, so a mark added at each opening would give four entries here.
  expect(marks).toEqual([{ id: 'night-en-in' }, { id: 'message-en-in' }]);
});

journey('no letters yet and no internet: the list says so, and fetches them when asked', async ({ phone }) => {
  await phone.openAs('asha');
  await phone.control('Menu').waitFor();
  await phone.loseNetwork();
  await openFromDrawer(phone);
  await phone.sees('Your letters have not reached this phone yet.');
  await phone.regainNetwork();
  await phone.press('Try again');
  await phone.sees(NIGHT);
});

journey('stored letters outlast whatever goes wrong with the call', async ({ phone, backend }) => {
  await phone.openAs('asha');
  await openFromDrawer(phone);
  await phone.sees(NIGHT);
  // The replies fail at different depths: by status, by a body that is no JSON, by an empty
  // response, and by a letter whose content is null.
  for (const reply of [
    { status: 500 },
    { status: 0 },
    { status: 200, body: '<html>' },
    { status: 200, body: { response: null } },
    { status: 200, body: { response: [{ type: 'reflective', content: null }] } },
  ]) {
    // The list has to be left first, because it is the next opening that meets the new reply.
    await phone.press('Back');
    await backend.recover();
    await backend.fail(calls.listLetters, reply);
    await openFromDrawer(phone);
    await phone.sees(NOT_FETCHED);
    await phone.press('Okay');
    await phone.sees(NIGHT);
  }
});

journey('a Kannada reader gets English where a letter has no Kannada words', async ({ phone, backend }) => {
  await phone.openAs('asha', { language: 'kn', scene: 'myLetterList' });
  await phone.sees('ರಾತ್ರಿ ಎರಡು ಗಂಟೆಗೆ');
  await phone.sees('ವಿಶ್ರಾಂತಿ ಬಹುಮಾನವಲ್ಲ');

  // `createdOn` is a word and not a date, so reckoning with it could put NaN on the screen, which
  // the last check rules out.
  const version = (language: string, heading: string | null) => ({ id: 1, language, createdOn: 'soon', heading });
  // The third letter has a good Kannada heading, so its unknown type alone must keep it off the
  // list.
  const response = [
    { type: 'reflective', content: [version('kn', null), version('en-in', 'Not translated yet')] },
    { type: 'reflective', content: [] },
    { type: 'festive', content: [version('kn', 'Of a later kind')] },
  ];
  await backend.fail(calls.listLetters, { status: 200, body: { response } });
  await phone.openAs('asha', { language: 'kn', scene: 'myLetterList' });
  await phone.sees('Not translated yet');
  expect(await phone.canRead(/Of a later kind|NaN/)).toBe(false);
});

journey('two recordings, one after the other, each with its own length', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'myLetterList' });
  await phone.press(NIGHT);
  await phone.press(/^Listen/);
  // The pattern leaves out 0:00, so the sound must really have moved on.
  await phone.sees(/0:0[1-9] \/ 0:55/);
  await phone.pressBackKey();
  await phone.press('Done');

  await phone.press('Just five minutes');
  await phone.press(/^Listen/);
  // A length carried over from the first recording would read 0:55 here.
  await phone.sees(/0:0[1-9] \/ 0:38/);
  await phone.press('Pause');
  await phone.press('Close');
  await phone.press('Done');
  await phone.arrivesAt('myLetterList');
});
