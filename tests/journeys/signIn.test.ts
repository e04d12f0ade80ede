/*
 * Plays signing in and signing out through the phone's screen, and compares what is shown with the
 * calls the backend received and what is left in storage. The failing sign-ins share one path:
 * something goes wrong at the door, a message is read and dismissed, and the same phone must still
 * get in. The sign-outs run the other way, from a member inside back to the language choice.
 */
import { expect, journey } from './journey';
import { atTheDoor, type Phone } from './Phone';
import { calls } from '../../server/TestBackend';

const comesIn = async (phone: Phone) => {
  await phone.signIn('asha');
  await phone.sees('Hi Friend!');
};

journey('without a network the sign-in says so, and works once there is one', async ({ phone }) => {
  await phone.open(atTheDoor);
  await phone.sees('Why do I need to sign in?');
  await phone.loseNetwork();
  await phone.press(/Google/);
  await phone.sees('No internet connection');
  // The retry is pressed while the network is still away, so the sign-in that follows starts from
  // whatever that offline retry left behind.
  await phone.press('Try again');
  await phone.regainNetwork();
  await comesIn(phone);
});

journey('closing the account page leaves the person where they were', async ({ phone }) => {
  await phone.open(atTheDoor);
  const accounts = await phone.openAccounts();
  await accounts.close();
  await phone.sees(/You closed the page/);
  await phone.press('Okay');
  await comesIn(phone);
});

journey('a backend that refuses the person is no way in, and the next try may work', async ({ phone, backend }) => {
  await backend.fail(calls.signIn, { status: 401 });
  await phone.open(atTheDoor);
  await phone.signIn('asha');
  await phone.sees(/We could not load your details/);
  await phone.press('Okay');
  // Read before the backend recovers, because a sign-in that works stores this token and the check
  // would then fail.
  expect(await phone.stored('googleToken')).toBeNull();
  await backend.recover();
  await comesIn(phone);
});

journey(
  'a therapist is shown around, then comes to the requests, and never as a member',
  async ({ phone, backend }) => {
    await phone.open(atTheDoor);
    await phone.signIn('meera');
    await phone.press('Next');
    await phone.sees('Users will write you notes');
    for (let slide = 0; slide < 3; slide += 1) await phone.press('Next');
    await phone.press('Done');
    await phone.arrivesAt('professionalConnectExpertSideDashboard');
    await phone.restart();
    await phone.arrivesAt('professionalConnectExpertSideDashboard');
    // That something did not happen can be checked only after some time, so a request for the
    // backup gets its chance before the empty list is expected.
    await phone.wait(1);
    expect(await backend.received(calls.readBackup)).toEqual([]);
    await phone.pressBackKey();
    await phone.sees('Leave the app?');
    expect(phone.scene()).toBe('professionalConnectExpertSideDashboard');
  },
);

journey('signing out backs everything up and clears the phone for the next person', async ({ phone, backend }) => {
  await phone.open(atTheDoor);
  await comesIn(phone);
  await phone.goOn();
  await phone.press(/passing phase/);
  await phone.arrivesAt('selfDiscovery');
  await phone.press('Home');
  // Sign-out has to save one version more than this: with 7 stored here, the backup must carry 8.
  const counted = Number(await phone.stored('currentReduxStateVersion'));

  // Holds sign-out open long enough for its page to be seen and the numbers on it to be tried.
  await backend.delay(calls.signOut, 2);
  await phone.press('Menu');
  await phone.press('Sign out');
  await phone.sees('Logging Out');
  // A trial click checks that the control could be pressed, without pressing it.
  for (const number of [/14416/, /112/]) await phone.control(number).click({ trial: true });
  await phone.sees('Your language preferences can be changed at any time.');

  // Calls to other paths are dropped, so that only the order of the last two matters: the backup
  // goes before the sign-out.
  const asked = (await backend.received()).map(({ call }) => call).filter((call) => call.includes('/pelorin/'));
  expect(asked.slice(-2)).toEqual([calls.saveBackup, calls.signOut]);
  expect(backend.backupOf('asha')?.version).toBe(counted + 1);
  await phone.untilStored('googleToken', null);
  for (const name of ['authToken', 'authTokenExpiry', 'currentReduxStateVersion', 'lastSentReduxStateVersion']) {
    await phone.untilStored(name, null);
  }
  // The phone's own count of visits stays, so storage must not simply be emptied.
  expect(await phone.stored('visitNum')).not.toBeNull();
});

journey('without a network nobody is signed out by a slip', async ({ phone }) => {
  await phone.openAs('asha');
  await phone.loseNetwork();
  await phone.press('Menu');
  await phone.press('Sign out');
  await phone.sees(/^You need the internet to sign in again/);
  await phone.press('Cancel');
  await phone.press('Sign out');
  expect(await phone.stored('googleToken')).not.toBeNull();
  // The menu's button has the same name, so this one is looked up inside the dialog.
  await phone.page.getByRole('alertdialog').getByRole('button', { name: 'Sign out' }).click();
  await phone.sees('Your language preferences can be changed at any time.');
});
