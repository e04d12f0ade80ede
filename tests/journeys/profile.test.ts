import { expect, journey } from './journey';
import { calls } from '../../server/TestBackend';

journey('the profile is saved when the backend has it, and says so when not', async ({ phone, backend }) => {
  await phone.openAs('asha', { scene: 'userProfile' });
  await phone.type('Name', 'Ash');
  await phone.press('Female');
  await phone.press('Save');
  await phone.sees('Something is missing');
  await phone.press('Okay');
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

journey('a profile form that is due keeps nobody from the app', async ({ phone, backend }) => {
  await backend.fail(calls.saveProfile, { status: 500 });
  await phone.openAs('asha', { profileIsDue: true });
  await phone.control('Male').waitFor();
  for (const number of [/14416/, /112/]) await phone.control(number).click({ trial: true });
  await phone.press('Male');
  await phone.press('<18');
  await phone.press('Save');
  await phone.press('Go on');
  await phone.arrivesAt('home');
});
