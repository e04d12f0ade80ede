/*
 * Journeys through the player of recorded exercises: its clock, its slider and what it says when
 * the sound cannot be fetched. They all begin at the same recording, which is 2:20 long.
 */
import { expect, journey } from './journey';
import type { Phone } from './Phone';

const SOUNDS = /\.m4a/;

const openFirstRecording = async (phone: Phone) => {
  await phone.openAs('asha', { scene: 'scLevel2' });
  await phone.goOn();
};

journey('each recording tells its own length, and waits to be played', async ({ phone }) => {
  await openFirstRecording(phone);
  await phone.sees('0:00 / 2:20');
  await phone.press('Play');
  // The sound runs on while the test looks, so any second from 1 to 9 counts.
  await phone.sees(/0:0[1-9] \/ 2:20/);
  await phone.goOn();
  await phone.sees('0:00 / 0:46');
  // The first recording was still playing when it was left; the next must not start by itself.
  expect(await phone.control('Pause').count()).toBe(0);
});

journey('the arrow keys wind a recording, and say where it is', async ({ phone }) => {
  await openFirstRecording(phone);
  await phone.sees('0:00 / 2:20');
  const slider = phone.page.getByRole('slider', { name: 'Position in the recording' });
  // Two steps forward and one back end at 0:10, so one step is ten seconds.
  for (const key of ['ArrowRight', 'ArrowRight', 'ArrowLeft']) await slider.press(key);
  await phone.sees('0:10 / 2:20');
  expect(await slider.getAttribute('aria-valuetext')).toBe('0:10 of 2:20');
});

journey('a recording that cannot be had says so, and plays once it can', async ({ phone }) => {
  await phone.page.route(SOUNDS, (route) => route.fulfill({ status: 404 }));
  await openFirstRecording(phone);
  await phone.sees('The recording can’t be played just now.');
  await phone.press('Try again');
  await phone.sees('The recording can’t be played just now.');

  await phone.page.unroute(SOUNDS);
  await phone.press('Try again');
  // Nobody pressed Play here: a successful new attempt starts the sound itself.
  await phone.sees(/0:0[1-9] \/ 2:20/);
  await phone.press('Pause');
});
