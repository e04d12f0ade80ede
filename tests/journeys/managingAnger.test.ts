/*
 * Leads through managing anger: the iceberg of thoughts and emotions, breathing, the bubble game
 * and the notes. What a person writes is checked on the screen and, through remembered, in the
 * stored module, where each answer begins with its date. Breathing and the game run on
 * Playwright's clock, which the journeys hold or push forward instead of waiting for minutes. The
 * helpers for ways through the pages count the steps exactly, so a page more or less has to be
 * followed up here.
 */
import { expect, journey } from './journey';
import { done, keptModule, open, pressAll } from './modules';
import type { Phone, Tree } from './Phone';

const remembered = keptModule('managingAngerState');
const record = [{ timeofUpdate: expect.any(String) }];
/**
 * The stored form ends with the offset, as in 'Sat Mar 02 2024 10:00:00 GMT+0530'. A zone name in
 * brackets after it, as JavaScript's own toString adds, would not match.
 */
const date = expect.stringMatching(/^\w{3} \w{3} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4}$/);
const entry = (...texts: string[]) => ({ answer: [date, ...texts], prev: null, next: null });

/**
 * Gives a past in which the introduction is over. The levels come on top, so a journey states just
 * those that it needs.
 */
const past = (levels: object = {}): Tree => ({ managingAngerState: { showMainIntro: false, ...levels } });

const addThought = async (phone: Phone, thought: string) => {
  await phone.type('Write here', thought);
  await phone.press('Add');
};

/**
 * Starts at the list of levels and ends where thoughts are written down. Two journeys share it,
 * one of them coming back after an iceberg was saved.
 */
const fromMenuToIceberg = async (phone: Phone) => {
  await phone.press(/^Aware & Empowered/);
  await phone.goOn(2);
  await phone.press('Answer the questions');
  await phone.goOn(5);
  await phone.press('Go ahead');
  await phone.goOn(3);
};

const closePicker = async (phone: Phone) => {
  await phone.page.getByRole('dialog').getByRole('button', { name: 'Done' }).last().click();
  // Lets timers due within 300 ms fire, so that the picker has had its time to close before the
  // next press.
  await phone.page.clock.runFor(300);
};

/** Presses Start with the clock held, so that it moves only when it is told to. */
const startOnHeldClock = async (phone: Phone) => {
  // Waits, while the clock still runs, until Start can really be pressed. The click itself is sent
  // straight to the button later, because the usual checks might wait on a page whose time stands
  // still.
  await phone.control('Start').click({ trial: true });
  // The clock can only be paused at a moment still to come, and it runs on while the command is on
  // its way. Ten seconds ahead leaves room for that.
  await phone.page.clock.pauseAt((await phone.page.evaluate(() => Date.now())) + 10_000);
  await phone.control('Start').dispatchEvent('click');
  await phone.page.getByRole('timer').waitFor();
};

/** Everything that the exercise shows above its caption. */
const expectShown = async (phone: Phone, ...lines: string[]) => {
  const stage = phone.page.getByRole('timer').locator('..');
  // Compares as many lines as were given and ignores those that follow, so the caption may change.
  await expect
    .poll(async () => (await stage.innerText()).split('\n').slice(0, lines.length), { timeout: 10_000 })
    .toEqual(lines);
};

journey('from the toolkit through all three levels', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'selfHelp' });
  await phone.press(/^Managing Anger/);
  await phone.goOn(2);
  await phone.press('A bit like me');
  await phone.goOn();

  await fromMenuToIceberg(phone);
  await addThought(phone, 'Nobody asked me');
  await phone.goOn();
  await pressAll(phone, 'Pick your emotions', 'Hurt');
  await closePicker(phone);
  await pressAll(phone, 'Done', 'Okay');
  await phone.sees('Quick Relief is open now.');
  await phone.page.getByRole('button', { name: 'Okay' }).last().click();

  await phone.press(/^Quick Relief/);
  await phone.goOn(3);
  await pressAll(phone, 'Play', 'Start', 'Bubble 5');
  // The game lasts one minute unless told otherwise, so 61 seconds take it past its end.
  await phone.page.clock.fastForward(61_000);
  await phone.press('Done');
  await phone.untilStored('MASTERING_ANGER', 'true');
  await phone.goOn();
  await phone.type('Write here', 'A walk to the lake');
  await pressAll(phone, 'Done', 'Skip', 'Done', 'Done');
  await phone.sees('Thinking Cap is open now.');
  await phone.press('Okay');

  await phone.press(/^Thinking Cap/);
  // One text for each of seven pages. With the date in front, the stored answer has eight parts.
  const texts = ['He took the bike', 'He never asks', 'Respect', 'I shouted', 'He was late', 'Little', 'Talk to him'];
  for (const text of texts) {
    await phone.goOn();
    await phone.type(/./, text);
  }
  await pressAll(phone, 'Done', 'Done');
  await phone.arrivesAt('managingAnger');

  // Level 3 is finished last, so its 100 marks the state in which the results of all three levels
  // can be compared together.
  expect(await remembered(phone, ({ level3 }) => level3.progressValue === 100)).toMatchObject({
    level1: { ...done, responses: { 0: entry('Nobody asked me', 'Hurt') } },
    level2: done,
    level3: { ...done, responses: { 0: entry(...texts) } },
    savedPostersMySpace: { level1: record, level2: record, level3: record },
  });

  await phone.press(/^Thinking Cap/);
  await phone.goOn();
  await phone.press('New note');
  // The saved texts must not turn up in the new note.
  expect(await phone.typedIn(/./)).toBe('');
});

journey('an iceberg with two thoughts is stored once, and opens again as history', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'maAngerIceberg', tree: past() });
  await phone.goOn(3);
  for (const thought of ['He is late again', 'A slip', 'Nobody asked me']) await addThought(phone, thought);
  // Pressing a thought that was added takes it away again, which leaves the first and the third.
  await phone.press(/A slip/);
  await phone.goOn();
  expect(await phone.control('Done').isDisabled()).toBe(true);
  // Opens the picker of the second thought. The first stays without an emotion, and Done must be
  // allowed all the same.
  await phone.control('Pick your emotions').last().click();
  await pressAll(phone, 'Lonely', 'Hurt');
  // The comma inside the person's own words would look like the one that parts the emotions. It is
  // therefore stored as the small comma U+FE50, and the list shows it as an ordinary comma again
  // after the restart.
  await phone.type('Other', 'small, somehow');
  await closePicker(phone);
  // Two quick presses must save once. A second saving would add further keys beside 0 and 1 and
  // fail the comparison below.
  await phone.control('Done').dblclick();
  await phone.sees(/Your iceberg is saved/);

  const { level1, level2 } = await remembered(phone, (module) => JSON.stringify(module).includes('Nobody'));
  expect(level1.responses).toEqual({
    0: entry('He is late again', ''),
    1: entry('Nobody asked me', 'Lonely,Hurt,small\uFE50 somehow'),
  });
  expect([level1.progressValue, level2.isLocked]).toEqual([100, false]);

  await phone.restart();
  await phone.goOn(3);
  await phone.sees('He is late again');
  expect(await phone.page.getByRole('listitem').allInnerTexts()).toEqual(['Lonely', 'Hurt', 'small, somehow']);
  await phone.press('Start a new one');
  expect(await phone.control('Next Button').isDisabled()).toBe(true);
});

journey('a thought that was typed and not added is still there after the others are saved', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'maAngerIceberg', tree: past() });
  await phone.goOn(3);
  await addThought(phone, 'Nobody asked me');
  await phone.type('Write here', 'They all knew');
  await phone.goOn();
  await pressAll(phone, 'Pick your emotions', 'Hurt');
  await closePicker(phone);
  await pressAll(phone, 'Done', 'Okay');
  await phone.page.getByRole('button', { name: 'Okay' }).last().click();

  await fromMenuToIceberg(phone);
  await phone.press('Start a new one');
  // The text was never added, so it is not part of the saved iceberg and has to wait in the box
  // for the next one.
  expect(await phone.typedIn('Write here')).toBe('They all knew');
});

journey('breathing follows the clock from its first second to its last', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'maDeepBreathing' });
  await phone.press('Start');
  await phone.sees('Please choose for how long');
  await pressAll(phone, 'Okay', '02 min');
  await startOnHeldClock(phone);
  const { clock } = phone.page;

  await expectShown(phone, '02:00', '1', 'Breathe in');
  await clock.runFor(1000);
  await expectShown(phone, '1:59', '1', 'Breathe in');
  await clock.runFor(14_000);
  // 15 seconds have passed and the breath is at its end. The expected figures fit 5 seconds in, 4
  // held and 6 out.
  await expectShown(phone, '1:45', '6', 'Breathe out');
  // As on a locked phone: no timer runs on the way.
  await clock.fastForward(105_000);
  // 120 seconds are eight breaths of 15, so the last second shows the same count and words as the
  // first breath's end. The display must get there by reading the clock, not by counting its own
  // ticks.
  await expectShown(phone, '0:00', '6', 'Breathe out');
  await clock.runFor(1000);
  await phone.sees(/How does your body feel now/);

  // The clock was held since Start. It has to run again before the app is used in the ordinary way
  // and held a second time.
  await clock.resume();
  await phone.press('Play again');
  await startOnHeldClock(phone);
  await expectShown(phone, '02:00', '1', 'Breathe in');
});

journey.for([
  { motion: 'no-preference', moves: true },
  { motion: 'reduce', moves: false },
] as const)('with the wish $motion, words and a count lead the breath', async ({ motion, moves }, { phone }) => {
  await phone.page.emulateMedia({ reducedMotion: motion });
  await phone.openAs('asha', { scene: 'maDeepBreathing' });
  await phone.press('03 min');
  await startOnHeldClock(phone);
  const flower = phone.page.getByRole('timer').locator('..').locator('svg').first();
  const { width } = (await flower.boundingBox())!;
  // Goes second by second, so that the steps in between are drawn. Three minutes less 7 seconds
  // make 2:53, the second count of holding.
  for (let second = 0; second < 7; second += 1) await phone.page.clock.runFor(1000);
  await expectShown(phone, '2:53', '2', 'Hold');
  // The flower grows past one and a half times its width only where motion is welcome. The words
  // and the count are the same in both rows.
  expect((await flower.boundingBox())!.width > width * 1.5).toBe(moves);
});

journey('bubbles pop, fill up again at the sixth tap, and need no sound', async ({ phone }) => {
  await phone.page.route(/\.mp3/, (route) => route.fulfill({ status: 404 }));
  await phone.openAs('asha', { scene: 'mabubblePop' });
  await phone.type('minutes', '61');
  await phone.press('Start');
  await phone.sees('Please enter a number of minutes from 1 to 60');
  await phone.press('Okay');
  // A number out of range is not kept: the field goes back to 1, and 60 is then accepted as the
  // upper end.
  expect(await phone.typedIn('minutes')).toBe('1');

  await phone.type('minutes', '60');
  await phone.press('Start');
  // The clock runs here, so the first second may already be gone.
  await phone.sees(/^(60:00|59:\d\d)$/);
  // Five taps, but bubble 9 is hit twice, so four are popped. The sixth tap, on bubble 3, fills up
  // the whole field, which shows that taps are counted and not popped bubbles.
  await pressAll(phone, 'Bubble 1', 'Bubble 2', 'Bubble 9', 'Bubble 9, popped', 'Bubble 5');
  expect(await phone.control(/popped$/).count()).toBe(4);
  await phone.press('Bubble 3');
  expect(await phone.control(/popped$/).count()).toBe(0);
});

journey('every tap is heard', async ({ phone }) => {
  // Has to be in place before the app's own scripts run. A rate is noted only when play has
  // succeeded, so a sound that was refused does not count as heard.
  await phone.page.addInitScript(`{
    const { play } = HTMLMediaElement.prototype;
    window.heard = [];
    HTMLMediaElement.prototype.play = function () {
      return play.call(this).then(() => void window.heard.push(this.playbackRate));
    };
  }`);
  await phone.openAs('asha', { scene: 'mabubblePop' });
  await phone.press('Start');
  await phone.until(async () => {
    await phone.press(/^Bubble 1/);
    // Goes on tapping until five different playback rates were heard. The pattern also fits the
    // name of a popped bubble, so the same one can be tapped again.
    return new Set(await phone.page.evaluate<number[]>('window.heard')).size === 5;
  });
});

journey.for(['the back key', 'the arrow'])('a finished game is not uncovered by %s', async (way, { phone }) => {
  await phone.openAs('asha', { scene: 'mabubblePop', tree: past({ level2: done }) });
  await phone.press('Start');
  await phone.page.clock.fastForward(61_000);
  await phone.press('Done');
  await phone.arrivesAt('maUnit7');
  // The arrow leads to the list of levels first, and the back key from there to home. The back key
  // alone goes home at once. Neither way may bring back the game.
  if (way === 'the arrow') {
    await phone.press('Previous Button');
    await phone.arrivesAt('managingAnger');
  }
  await phone.pressBackKey();
  await phone.arrivesAt('home');
});

journey('notes are filtered by their age, and read with their answers', async ({ phone }) => {
  // Builds a stored note of the given age, counted in days of 86,400,000 ms. The date comes first
  // and seven texts follow, as the finished level stores them.
  const note = (daysAgo: number, words: string) => ({
    answer: [new Date(Date.now() - daysAgo * 86_400_000).toString(), words, 'a', 'b', 'c', 'd', 'e', `After ${words}`],
  });
  const responses = { 0: note(40, 'the queue'), 1: note(1, 'the bike') };
  await phone.openAs('asha', { scene: 'maLevel3', tree: past({ level3: { ...open, responses } }) });
  await phone.goOn();
  await phone.sees('the queue');
  await pressAll(phone, 'Filter by', 'Last 4 weeks');
  // Four weeks are 28 days, so the note of 40 days ago drops out and yesterday's stays.
  expect(await phone.canRead('the queue')).toBe(false);
  await phone.press(/the bike/);
  await phone.sees('After the bike');
});
