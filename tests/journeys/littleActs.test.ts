/*
 * Follows the little acts through picking, counting and levels, and above all through the turn of
 * the month, when phone and backend may disagree about the date. itIs sets both calendars alike,
 * and a journey that needs them apart moves the backend's afterwards. inMarch supplies a month
 * already begun whose one act is 'Sang a song.', so the act on the page tells whether the old list
 * or a new one is in use. Counts are read from the names of the counters and from the labelled
 * figures.
 */
import type { TestBackend } from '../../server/TestBackend';
import { paths } from '../../src/backend/protocol';
import { expect, journey } from './journey';
import type { Phone } from './Phone';

const GENTLE = 'Spoke gently to myself when I was anxious.';
const ATE = 'Ate something that did me good.';
const OTHERS = [
  'Spoke calmly even when frustrated.',
  'Helped a stranger in a small way.',
  'Let go of a grudge and felt lighter.',
];
const SIXTH = 'Told someone what they did well.';

/**
 * Names a call the way the backend lists it, with the month as year and number, such as 2024-03.
 */
const askFor = (month: string) => `GET ${paths.littleActs}/${month}`;
const counterOf = (act: string, soFar: number) => `Count one more, ${soFar} so far: ${act}`;
const figure = (phone: Phone, words: string) => phone.page.getByLabel(words, { exact: true }).waitFor();

async function itIs(moment: string, phone: Phone, backend: TestBackend) {
  backend.calendar.today = new Date(moment);
  // Moves the time that the page reads but sets off no timers, so an open page needs some other
  // event before it notices a new day.
  await phone.page.clock.setSystemTime(new Date(moment));
}

async function open(phone: Phone) {
  await phone.press('Menu');
  await phone.press('Little Acts');
}

/** The list of March came on the 2nd, and one act has been done so often since. */
function inMarch(countValue: number, levelNumber: number) {
  const littleActsDROList = [{ language: 'en-in', description: 'Sang a song.' }];
  const response = [{ groupId: 'song', littleActsDROList, isSelected: true, countValue }];
  const date = new Date('2024-03-02T10:00').toISOString();
  // The total equals the count of the single act. The level is not worked out here: the caller has
  // to pass the one that goes with the count, as in 12 with 2.
  const counts = { totalCounts: countValue, levelNumber, selectedActivities: 1, leastPerformed: response };
  const list = { response, month: 3, date, apiSyncDate: date };
  return { tree: { littleActsState: { showMainIntro: false, ...list, ...counts } } };
}

journey('five picks, a level gained, and all of it still there after a restart', async ({ phone }) => {
  await phone.openAs('asha');
  await open(phone);
  await phone.sees('A missed day takes nothing away.');
  await phone.goOn();
  await phone.press('My progress');
  await phone.press('Choose a little act');

  // An act can't be counted before it is picked.
  expect(await phone.control(counterOf(GENTLE, 0)).isDisabled()).toBe(true);
  // The act that is pressed twice stays a single pick. With ATE and the three others that makes
  // five, after which a sixth can no longer be chosen.
  for (const act of [GENTLE, GENTLE, ATE, ...OTHERS]) await phone.press(act);
  expect(await phone.control(SIXTH).isDisabled()).toBe(true);
  await phone.press(counterOf(GENTLE, 0));
  await phone.press(counterOf(ATE, 0));
  // Two counts, one on each of two acts, are still Level 0. The third brings the total to 3 and
  // with it Level 1, so the level goes by the sum and not by a single act.
  await phone.sees('Level 0');
  await phone.press(counterOf(GENTLE, 1));
  await phone.sees('Level 1');

  // Waits until the total of 3 is stored, so that the restart reads the finished count.
  await phone.until(async () => /"totalCounts":3/.test((await phone.stored('root')) ?? ''));
  await phone.restart();
  await open(phone);
  await phone.control(counterOf(GENTLE, 2)).waitFor();
  expect(await phone.page.getByRole('checkbox', { checked: true }).count()).toBe(5);
  await phone.goOn();
  await phone.sees('First Achievement');
  await phone.sees(`Done most often+2${GENTLE}`);
  await phone.sees(`Room to grow+0${OTHERS[2]}`);
  await phone.press('Previous Button');
  await phone.press('Previous Button');
  await phone.arrivesAt('home');
});

journey('begun on the 31st, the month turns the next day, and only once', async ({ phone, backend }) => {
  await itIs('2024-03-31T21:00', phone, backend);
  await phone.openAs('asha');
  await open(phone);
  await phone.goOn();
  await phone.press(GENTLE);
  await phone.press(counterOf(GENTLE, 0));
  await phone.press('Back');
  await open(phone);
  await figure(phone, 'Acts: +1');
  await phone.press('Back');

  await itIs('2024-04-01T00:05', phone, backend);
  await open(phone);
  await figure(phone, 'Acts: +0');
  await figure(phone, 'Month: Apr');
  await phone.press(ATE);
  await phone.press(counterOf(ATE, 0));
  await phone.press('Back');
  // The second opening on the 1st must keep the count of 1. If the month turned again, it would be
  // back at +0.
  await open(phone);
  await figure(phone, 'Acts: +1');

  const asked = (await backend.received()).map(({ call }) => call).filter((call) => call.includes(paths.littleActs));
  // Four openings, four calls. A phone without a list names the month before, here 2024-02, and
  // later the month of the list it holds. So 2024-03 is asked twice: once while March lasts, and
  // once when the answer brings April.
  expect(asked).toEqual(['2024-02', '2024-03', '2024-03', '2024-04'].map(askFor));
});

journey('the month turns on a page that was left open', async ({ phone, backend }) => {
  await itIs('2024-03-31T21:00', phone, backend);
  await phone.openAs('asha', { ...inMarch(12, 2), scene: 'LITTLE_ACTS' });
  await figure(phone, 'Acts: +12');
  await itIs('2024-04-01T07:00', phone, backend);
  // Stands for the person coming back to the page, which is when it looks at the date again.
  await phone.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await figure(phone, 'Acts: +0');
  await figure(phone, 'Month: Apr');
});

journey('a phone whose calendar is behind keeps its month until that ends on the phone', async ({ phone, backend }) => {
  await itIs('2024-03-31T19:00', phone, backend);
  // Moves the backend alone, ten and a half hours ahead of the phone, into April. The count must
  // go on from 12 to 13 on the March list as long as the phone itself is in March.
  backend.calendar.today = new Date('2024-04-01T05:30');
  await phone.openAs('asha', inMarch(12, 2));
  await open(phone);
  await phone.press(counterOf('Sang a song.', 12));
  await phone.press('Back');
  await open(phone);
  await figure(phone, 'Acts: +13');
  await phone.press('Back');

  await itIs('2024-04-01T08:00', phone, backend);
  await open(phone);
  await phone.control(counterOf(GENTLE, 0)).waitFor();
});

journey('what is counted before the backend has turned the month goes over into it', async ({ phone, backend }) => {
  await itIs('2024-04-01T02:00', phone, backend);
  backend.calendar.today = new Date('2024-03-31T20:30');
  await phone.openAs('asha', inMarch(12, 2));
  await open(phone);
  // Takes the count from 12 to 15. All three presses fall on 1 April by the phone's clock, so
  // these 3 go over into the new month and the 12 before them do not.
  for (const soFar of [12, 13, 14]) await phone.press(counterOf('Sang a song.', soFar));
  await phone.press('Back');

  await itIs('2024-04-01T09:00', phone, backend);
  await open(phone);
  await phone.control(counterOf(GENTLE, 0)).waitFor();
  await phone.control(counterOf('Sang a song.', 3)).waitFor();
  await figure(phone, 'Acts: +3');
  await figure(phone, 'Week: 1');
});

journey('a newcomer gets a list before the backend has turned the month', async ({ phone, backend }) => {
  await itIs('2024-04-01T02:00', phone, backend);
  backend.calendar.today = new Date('2024-03-31T20:30');
  // With no list yet, a phone on 1 April names March in its call. That call fails first, and once
  // it is answered again a list must come although the backend's calendar is still in March.
  await backend.fail(askFor('2024-03'), { status: 500 });
  await phone.openAs('asha', { tree: { littleActsState: { showMainIntro: false } } });
  await open(phone);
  await phone.sees('not ready yet');
  await backend.recover();
  await phone.press('Try again');
  await phone.control(counterOf(GENTLE, 0)).waitFor();
});

journey('only a well-formed list ends a month', async ({ phone, backend }) => {
  await itIs('2024-04-01T09:00', phone, backend);
  await phone.openAs('asha', inMarch(12, 2));
  // An error, no answer, an object instead of a list, a page of HTML, and a list whose entry has
  // no texts: after each of them the March list must stand with its 12.
  for (const reply of [
    { status: 500, body: [] },
    { status: 0 },
    { status: 200, body: { error: 'Closed' } },
    { status: 200, body: '<html>' },
    { status: 200, body: [{ groupId: 'half' }] },
  ]) {
    await backend.fail(askFor('2024-03'), reply);
    await open(phone);
    await phone.control(counterOf('Sang a song.', 12)).waitFor();
    await phone.press('Back');
    // Lifted only after the page was left, so that no good list can arrive while the old one is
    // being checked.
    await backend.recover();
  }
  await phone.loseNetwork();
  await open(phone);
  await figure(phone, 'Acts: +12');
  await figure(phone, 'Week: 4');
});

journey('a list that comes late does not wipe what was counted on a quicker one', async ({ phone, backend }) => {
  await itIs('2024-04-01T09:00', phone, backend);
  await phone.openAs('asha', inMarch(12, 2));
  let letThrough = () => {};
  const held = new Promise<void>((go) => (letThrough = go));
  const place = `**${paths.littleActs}/*`;
  // Holds back the first request alone. The second opening gets its answer at once, and the two
  // overtake each other.
  await phone.page.route(place, (route) => held.then(() => route.continue()), { times: 1 });
  const asked = phone.page.waitForRequest(place);
  await open(phone);
  const slow = await asked;
  await phone.press('Back');
  await open(phone);
  await phone.press(ATE);
  letThrough();
  // The late answer must have arrived in full before the counting goes on. Had it replaced the
  // list, the act would no longer be picked and its counter could not be pressed.
  await (await slow.response())!.finished();
  await phone.press(counterOf(ATE, 0));
  await phone.press(counterOf(ATE, 1));
});

journey('the hundredth act is a milestone', async ({ phone, backend }) => {
  await itIs('2024-03-20T09:00', phone, backend);
  await phone.openAs('asha', { ...inMarch(99, 4), scene: 'LITTLE_ACTS' });
  await phone.press(counterOf('Sang a song.', 99));
  await phone.sees('That makes 100 little acts this month.');
  await phone.press('Close');
  await phone.goOn();
  await phone.sees('Dedication');
  await phone.press('Previous Button');
  // The count goes from 100 to 101, and the milestone must not be announced again.
  await phone.press(counterOf('Sang a song.', 100));
  expect(await phone.canRead('A milestone!')).toBe(false);
});

journey('a picture is only ever an image, and a card does without one', async ({ phone }) => {
  // Set into the page as markup, this picture would change the title and show its text. Loaded by
  // an img element it can do neither, and both are checked at the end.
  const harmful = '<svg xmlns="http://www.w3.org/2000/svg" onload="document.title=\'taken\'"><text>Inside</text></svg>';
  await phone.page.route('**/GentleWords.svg', (route) =>
    route.fulfill({ contentType: 'image/svg+xml', body: harmful }),
  );
  await phone.page.route('**/GoodFood.svg', (route) => route.abort());
  await phone.openAs('asha', { scene: 'LITTLE_ACTS' });
  await phone.goOn();
  await phone.press(ATE);
  await phone.press(counterOf(ATE, 0));
  await figure(phone, 'Acts: +1');

  const drawn = () =>
    phone.page
      .locator('img')
      .evaluateAll((all: HTMLImageElement[]) => all.filter((one) => one.naturalWidth > 0).length);
  // A picture has a natural width only once it is loaded and decoded. The aborted one has none, so
  // the 9 are reached without it.
  await phone.until(async () => (await drawn()) === 9);
  expect(await phone.canRead('Inside')).toBe(false);
  expect(await phone.page.title()).not.toBe('taken');
});
