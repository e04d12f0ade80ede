/*
 * Follows a therapist through the opening pages, the sign-in and a second round of slides, where
 * the dashboard is expected only once Done has been pressed.
 */
import { journey } from './journey';

journey('a therapist is shown around after signing in, before the dashboard', async ({ phone }) => {
  await phone.open();
  await phone.press('Done');
  await phone.press('Next');
  await phone.press('Next');
  await phone.press('Next');
  await phone.press('Let’s begin');
  await phone.signIn('meera');
  await phone.press('Next');
  await phone.sees('Users will write you notes');
  await phone.press('Next');
  await phone.press('Next');
  await phone.press('Next');
  await phone.press('Done');
  await phone.arrivesAt('professionalConnectExpertSideDashboard');
});
