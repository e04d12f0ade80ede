/*
 * Journeys through the profile form: what it asks for before it saves, what it says when the
 * backend fails or answers late, and that a form which is due stands in nobody's way. Failures and
 * delays are set up before the press that sends the request. The outcome is then read from the
 * screen and, where it matters, from the requests that the backend received.
 */
import { expect, journey } from './journey';
import { NOTE, openSessions } from './professionalConnect';
import { Caller } from '../../server/Caller';
import { calls } from '../../server/TestBackend';
import { paths } from '../../src/backend/protocol';

journey('the profile is saved when the backend has it, and says so when not', async ({ phone, backend }) => {
  await phone.openAs('asha', { scene: 'userProfile' });
  await phone.type('Name', 'Ash');
  await phone.press('Female');
  await phone.press('Save');
  await phone.sees('Something is missing');
  await phone.press('Okay');
  // The age is not chosen yet, so the form has to stop on the phone, without a request.
  expect(await backend.received(calls.saveProfile)).toEqual([]);

  await backend.fail(calls.saveProfile, { status: 500 });
  await phone.press('18-25');
  await phone.press('Save');
  await phone.sees('Not saved yet');
  await phone.press('Stay here');

  await backend.recover();
  await phone.press('Save');
  await phone.sees('Thank you. You can change this at any time from the menu.');
  await phone.press('Okay');
  await phone.arrivesAt('home');
  await phone.press('Menu');
  await phone.sees('Hello, Ash');
  await phone.press('My Profile');
  expect(await phone.typedIn('Name')).toBe('Ash');
});

journey(
  'an answer that comes when the form was left moves nobody, and promises nothing',
  async ({ phone, backend }) => {
    await phone.openAs('asha');
    for (const told of ['Saved', 'Not saved yet']) {
      for (const control of ['Menu', 'My Profile', 'Female', '18-25']) await phone.press(control);
      // The request is held for two seconds and then broken off, so that the failure comes only
      // after the back key has closed the form. The first turn gets the same lateness from a slow
      // backend that does answer.
      if (told !== 'Saved') await phone.page.route(/users\/me/, (call) => setTimeout(() => void call.abort(), 2000));
      else await backend.delay(calls.saveProfile, 2);
      await phone.press('Save');
      await phone.pressBackKey();
      await phone.arrivesAt('home');
      // The late answer has to find the user on another page than home; only then does the scene
      // checked below show that the message moved nobody.
      await phone.press(/^Coping With Crisis/);
      await phone.sees(told);
      expect(await phone.canRead('What you entered is still here')).toBe(false);
      await phone.press('Okay');
      expect(phone.scene()).toBe('copingWithCrisis');
      await phone.press('Home');
    }
  },
);

journey('nothing is saved over what could not be read', async ({ phone, backend }) => {
  const asha = await Caller.signIn(backend, 'asha');
  const profile = { username: 'Ash', age: '18-25', gender: 'female', location: 'Dharwad' };
  // This goes straight to the backend, so the phone has not seen these details when its own
  // reading of them fails.
  await asha.ask(paths.me, { method: 'PUT', body: JSON.stringify(profile) });
  await phone.openAs('asha');
  await backend.fail(calls.readProfile, { status: 500 });
  await phone.press('Menu');
  await phone.press('My Profile');
  await phone.sees(/could not load your details/);
  await phone.press('Okay');
  for (const choice of ['Other', '25-40', 'Save']) await phone.press(choice);
  await phone.sees('Not saved yet');
  await phone.press('Stay here');
  await backend.recover();
  await phone.press('Save');
  await phone.sees('Saved');
  const { body } = (await backend.received(calls.saveProfile)).at(-1)!;
  // Only the gender and the age were chosen on the phone. The name and the location have to come
  // through the save unchanged, although the form could not show them.
  expect(JSON.parse(body)).toEqual({ ...profile, gender: 'Other', age: '25-40' });
});

journey('a profile form that is due keeps nobody from the app', async ({ phone, backend }) => {
  await backend.fail(calls.saveProfile, { status: 500 });
  await phone.openAs('asha', { profileIsDue: true });
  await phone.control('Male').waitFor();
  // A trial click makes all the checks of a real one without pressing, so it fails if the form
  // covers the emergency numbers.
  for (const number of [/14416/, /112/]) await phone.control(number).click({ trial: true });
  await phone.press('Male');
  await phone.press('<18');
  await phone.press('Save');
  await phone.press('Go on');
  await phone.arrivesAt('home');
});

journey('a profile form that is due waits for the internet', async ({ phone }) => {
  await phone.loseNetwork();
  await phone.openAs('asha', { profileIsDue: true });
  await phone.press('My Space');
  await phone.sees('Recent activity');
});

journey('a first note arrives before its author is asked for a profile', async ({ phone, backend }) => {
  await openSessions(phone);
  await phone.press(/^Write a note/);
  await phone.type('Message', NOTE);
  // Only the first attempt fails, so the second press of Send gets through without a call to
  // recover.
  await backend.fail(calls.openConversation, { status: 500, times: 1 });
  await phone.press('Send');
  await phone.sees('try again in a little while');
  await phone.press('Okay');
  await phone.press('Send');
  await phone.press('Female');
  // The form is closed half filled in, and the note still has to be reported as sent.
  await phone.press('Close');
  await phone.sees('Your note is sent');
});
