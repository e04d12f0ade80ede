/*
 * Plays the worry exercises from the first question to the closing words, and checks both the
 * screens and the state that ends up in storage. Most journeys start from a prepared tree with two
 * noted worries, one old and one from today, and share helpers for the date picker and for the
 * four questions asked about a worry. Storage is polled until it matches, as a save may come after
 * the tap. Much of the file concerns leaving halfway: which answers are kept, which are given up,
 * and when the app asks first.
 */
import { expect, journey } from './journey';
import { done, open } from './modules';
import type { Phone, Tree } from './Phone';

/**
 * Returns the polling assertion itself, so the caller adds a matcher and awaits it. The stored
 * tree is read anew on each try, for up to 20 seconds. While nothing is stored the value is
 * undefined, which counts as a failed try and not as an error.
 */
const kept = (phone: Phone) =>
  expect.poll(async () => JSON.parse((await phone.stored('root')) ?? '{}').managingWorryState, { timeout: 20_000 });

const MOMENT = expect.stringMatching(/^\w{3} \w{3} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4}$/);
const note = (...answer: unknown[]) => ({ answer, prev: null, next: null });
/**
 * One worry dates from 2020 and the other from the moment of the run, so a filter for recent days
 * can tell them apart.
 */
const rent = note('Mon Mar 02 2020 21:15:03 GMT+0530', 'The rent');
/**
 * Cuts the zone name off, from the space before the bracket to the end, which leaves the same form
 * as the date above.
 */
const exam = note(new Date().toString().replace(/ \(.*/, ''), 'The exam');

const twoWorries: Tree = {
  managingWorryState: {
    showMainIntro: false,
    level1: done,
    level2: { ...done, responses: { 0: rent, 1: exam } },
    level3: done,
  },
};

const picker = (phone: Phone) => phone.page.getByRole('dialog').locator('input');

/**
 * The button's label goes on with its present value, as in “Last day: Choose a day”. Matching the
 * part up to the colon finds it whether or not something has been chosen.
 */
const pick = async (phone: Phone, box: string, value: string) => {
  await phone.press(new RegExp(`^${box}: `));
  await picker(phone).fill(value);
  await phone.press('Okay');
};

/**
 * Takes a worry from the list through its four questions to the final “Done”. The answers are
 * given in the order in which they are stored. It starts on the list of worries and ends on the
 * page that follows, where the callers choose how to go on.
 */
const workThrough = async (phone: Phone, worry: RegExp, [likely, coping, action, letting]: string[]) => {
  await phone.press(worry);
  await phone.press('Let’s start');
  // Before typing, the field must be empty and the way onward closed. So nothing may be carried
  // over from another worry, and a page with two questions must not open after the first answer.
  const answer = async (question: RegExp, text = '', onward = 'Next Button') => {
    expect(await phone.typedIn(question)).toBe('');
    expect(await phone.control(onward).isDisabled()).toBe(true);
    await phone.type(question, text);
  };
  await answer(/most likely/, likely);
  await answer(/help you cope/, coping);
  // The first two questions share a page, so the way on is taken after the second.
  await phone.goOn();
  await answer(/one small thing/, action);
  await phone.goOn(2);
  await answer(/not in your hands/, letting, 'Done');
  await phone.press('Done');
};

journey('from the toolkit to the third level done, and all is there tomorrow', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'selfHelp' });
  await phone.press(/^Managing Worry/);
  await phone.goOn(5);
  await phone.press('A lot like me');
  await phone.goOn();

  await phone.press(/^My worry pattern/);
  await phone.goOn(3);
  await phone.press('Answer the questions');
  // The sliders are not touched, so this result comes from the positions they start in.
  await phone.goOn(5);
  await phone.sees('Taken together, your answers about worry are on the milder side.');
  await phone.press('Done');
  await phone.sees('Worry by the clock is open now.');
  await phone.press('Okay');

  await phone.press(/^Worry by the clock/);
  await phone.goOn();
  await phone.sees(/not for what needs doing now.*112.*14416/);
  await phone.press('Let’s start');
  await pick(phone, 'First day', '2099-03-05');
  await pick(phone, 'Last day', '2099-03-12');
  // Whenever this runs, that minute has passed.
  await pick(phone, 'Time of day', '00:00');
  // Days and time are set, but without a duration the button stays disabled.
  expect(await phone.control('Set the time').isDisabled()).toBe(true);
  await phone.press('20 min');
  await phone.press('Set the time');
  await phone.press('Write a worry');
  await phone.type('I am worried that…', 'The rent is due');
  await phone.press('Done');
  await phone.sees('It is written down.');
  await phone.press('Done');
  await phone.sees('Managing worry is open now.');
  await phone.press('Okay');

  await phone.press(/^Managing worry/);
  await phone.goOn();
  await workThrough(phone, /The rent is due$/, ['He will wait', 'My sister', 'Call him', 'His mood']);
  await phone.press('I’ll try later');
  await phone.sees('You finished all three levels');
  await phone.press('Okay');
  await phone.arrivesAt('managingWorry');

  // toMatchObject compares the length of arrays too, so each level must have exactly one entry
  // here.
  const stamped = [{ timeofUpdate: expect.any(String) }];
  // Days are kept as date strings and the time as its own string with the zone offset. The single
  // response holds the moment, the worry and then the four answers.
  await kept(phone).toMatchObject({
    level1: done,
    level2: {
      ...done,
      startDate: 'Thu Mar 05 2099',
      endDate: 'Thu Mar 12 2099',
      time: expect.stringMatching(/^00:00:00 GMT[+-]\d{4}$/),
      duration: '20 min',
      responses: { 0: note(MOMENT, 'The rent is due', 'He will wait', 'My sister', 'Call him', 'His mood') },
    },
    level3: done,
    savedPostersMySpace: { level1: stamped, level2: stamped, level3: stamped },
  });
  await phone.untilStored('MASTERING_WORRY', 'true');

  // Opens the app again with the tree it stored itself, to show that the saved form is enough to
  // restore days, time and duration.
  await phone.openAs('asha', { scene: 'mwLevel3', tree: JSON.parse((await phone.stored('root'))!) });
  await phone.goOn();
  await phone.press('Worry time');
  await phone.sees('Thu Mar 12 2099');
  // The gap before “am” is matched with \s because formatted times may use a narrow no-break space
  // there.
  await phone.sees(/12:00\sam/i);
  expect(await phone.control('20 min').getAttribute('aria-checked')).toBe('true');

  // The duration was stored as “20 min”, yet the Kannada choice must be ticked. The stored value
  // therefore cannot simply be compared with the label shown.
  await phone.open({ language: 'kn', scene: 'mwWorryByTheClock' });
  expect(await phone.control('20 ನಿಮಿಷ').getAttribute('aria-checked')).toBe('true');
});

journey('worry time cannot end before it begins', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'mwWorryByTheClock', tree: twoWorries });
  await phone.press('15 min');
  await pick(phone, 'First day', '2099-03-05');
  await phone.press(/^Last day/);
  // With the first day on 5 March, the 7th is refused and the 8th accepted, so the last day lies
  // at least three days after the first.
  await picker(phone).fill('2099-03-07');
  expect(await phone.control('Okay').isDisabled()).toBe(true);
  await picker(phone).fill('2099-03-08');
  await phone.press('Okay');

  // The new first day is later than the chosen last day, 8 March. The last day falls back to its
  // placeholder, and the schedule cannot be set until it is picked again.
  await pick(phone, 'First day', '2099-03-09');
  await phone.control('Last day: Choose a day').waitFor();
  expect(await phone.control('Set the time').isDisabled()).toBe(true);

  await pick(phone, 'Last day', '2099-03-12');
  await phone.press('Set the time');
  await phone.press('Change the time');
  // No time of day was picked, and the schedule can be set all the same. The placeholder text is
  // then what storage holds.
  await kept(phone).toMatchObject({
    level2: { startDate: 'Mon Mar 09 2099', endDate: 'Thu Mar 12 2099', time: 'Choose a time' },
  });
  // Setting a time does not write this mark, even though the prepared tree has all levels done.
  expect(await phone.stored('MASTERING_WORRY')).toBeNull();
  await phone.pressBackKey();
  await phone.arrivesAt('home');
});

journey('two worries are worked one after the other, each with its own answers', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'mwLevel3', tree: twoWorries });
  await phone.goOn();
  await workThrough(phone, /The rent$/, ['r1', 'r2', 'r3', 'r4']);
  await phone.press('Look at another');
  await workThrough(phone, /The exam$/, ['e1', 'e2', 'e3', 'e4']);
  await phone.press('Look at another');
  // Compares the whole set of responses. Each worry keeps its moment and text, followed by its own
  // four answers, so a mix-up between r and e would show.
  await kept(phone).toHaveProperty('level2.responses', {
    0: note(...rent.answer, 'r1', 'r2', 'r3', 'r4'),
    1: note(...exam.answer, 'e1', 'e2', 'e3', 'e4'),
  });

  await phone.press('Filter by');
  // The rent was noted in 2020 and drops out, while the exam, noted during this run, stays.
  await phone.press('Last 7 days');
  expect(await phone.canRead('The rent')).toBe(false);
  await phone.press(/The exam$/);
  // The first two answers belong under Alter, the third under Act and the fourth under Accept. The
  // dot stops at a line end, so \s+ is what leads to the next line.
  expect(await phone.page.locator('body').innerText()).toMatch(/Alter.*\s+e1\s+e2\s+Act.*\s+e3\s+Accept.*\s+e4/);
});

journey('half an answer waits for whoever slips off to the home page', async ({ phone }) => {
  await phone.openAs('asha', { tree: twoWorries });
  // Inside this journey the name means this function and not the imported level state. It takes
  // the long way through the drawer, so the app keeps running between visits.
  const open = async (worry: RegExp) => {
    await phone.press('Menu');
    await phone.press('Self-Help Toolkit');
    await phone.press(/^Managing Worry/);
    await phone.press(/^Managing worry/);
    await phone.goOn();
    await phone.press(worry);
    await phone.press('Let’s start');
  };
  await open(/The rent$/);
  await phone.type(/most likely/, 'He will wait');
  // Going home asks nothing and keeps the half answer. The back key further down asks first, and
  // “Yes” gives up the exam's answer alone.
  await phone.press('Home');
  await open(/The exam$/);
  expect(await phone.typedIn(/most likely/)).toBe('');
  await phone.type(/most likely/, 'I');
  await phone.pressBackKey();
  await phone.press('Yes');
  await phone.arrivesAt('managingWorry');
  await phone.press('Home');
  await open(/The rent$/);
  expect(await phone.typedIn(/most likely/)).toBe('He will wait');
});

journey('answers that are looked back at count as they were given', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'mwLevel1', tree: { managingWorryState: { showMainIntro: false } } });
  await phone.goOn(3);
  await phone.press('Answer the questions');
  for (let number = 1; number <= 5; number += 1) {
    // Question 1 is already on screen, so the way on is taken before questions 2 to 5. The loop
    // ends on the fifth with its slider set but not yet sent.
    if (number > 1) await phone.goOn();
    await phone.sees(`${number} of 5`);
    await phone.slideTo(5, 5);
  }
  for (let time = 0; time < 4; time += 1) await phone.press('Previous Button');
  await phone.sees('1 of 5');
  // Passes all five questions again without touching a slider. The heavier result shows that the
  // answers given before still count.
  await phone.goOn(5);
  await phone.sees('Worry seems to take up a lot of your day.');
  await kept(phone).toHaveProperty('level1.responses.1.answer', 'very typical of me');

  // A result is nothing to lose. The test and its level are, until the level is done.
  await phone.pressBackKey();
  await phone.sees('5 of 5');
  await phone.goOn();
  await phone.press('Done');
  await phone.sees('Worry by the clock is open now.');
});

journey('back from what is only looked up or already saved asks nothing', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'managingWorry', tree: twoWorries });
  const toWorries = async () => {
    await phone.press(/^Managing worry, Completed/);
    await phone.goOn();
  };
  await toWorries();
  // The schedule is opened here just to look at, so the back key returns to the worries without a
  // question.
  await phone.press('Worry time');
  await phone.arrivesAt('mwWorryByTheClock');
  await phone.pressBackKey();
  await phone.arrivesAt('mwLevel3');
  await workThrough(phone, /The rent$/, ['r1', 'r2', 'r3', 'r4']);
  await phone.sees('Look at another');
  await phone.pressBackKey();
  await phone.arrivesAt('managingWorry');

  await toWorries();
  await phone.press('Worry time');
  // Now a duration is chosen but not set. “No” must keep the choice on screen, and “Yes” must drop
  // it, so the stored duration is still empty at the end.
  await phone.press('15 min');
  await phone.pressBackKey();
  await phone.press('No');
  expect(await phone.control('15 min').getAttribute('aria-checked')).toBe('true');
  await phone.pressBackKey();
  await phone.press('Yes');
  await phone.arrivesAt('managingWorry');
  await kept(phone).toMatchObject({ level1: done, level2: { ...done, duration: '' }, level3: done });
});

journey('level two left halfway stays open, with its notes, and begins again', async ({ phone }) => {
  const { managingWorryState } = twoWorries;
  // Has no progress value, so the level counts as open and unfinished although it already holds
  // two notes.
  const level2 = { isLocked: false, responses: { 0: rent, 1: exam } };
  await phone.openAs('asha', {
    scene: 'managingWorry',
    tree: { managingWorryState: { ...managingWorryState, level2 } },
  });
  await phone.press(/^Worry by the clock/);
  await phone.goOn();
  await phone.pressBackKey();
  await phone.sees(/What you have finished stays as it is.*from the beginning/);
  await phone.press('Yes');
  await phone.arrivesAt('managingWorry');
  await kept(phone).toMatchObject({ level1: done, level2, level3: done });

  await phone.press(/^Worry by the clock/);
  await phone.goOn();
  await phone.press('Let’s start');
  await pick(phone, 'First day', '2099-03-05');
  await pick(phone, 'Last day', '2099-03-12');
  await phone.press('30 min');
  await phone.press('Set the time');
  // The question that is open now is not left by the key.
  await phone.pressBackKey();
  await phone.press('Write a worry');
  await phone.type('I am worried that…', 'The rain');
  await phone.press('Done');
  // The new worry comes first and the one from 2020 last. The s flag lets the dot run across line
  // ends.
  expect(await phone.page.locator('body').innerText()).toMatch(/The rain.*The exam.*The rent/s);
});

journey('the closing words end level three, whichever way they are left', async ({ phone }) => {
  const tree = { managingWorryState: { ...twoWorries['managingWorryState'], level3: open } };
  await phone.openAs('asha', { scene: 'managingWorry', tree });
  await phone.press(/^Managing worry/);
  await phone.goOn();
  await workThrough(phone, /The rent/, ['I pay late', 'I have paid late before', 'Call him', 'His answer']);
  await phone.sees(/You faced a worry/);
  // Leaves by the back key instead of a button. The level must be marked as completed all the
  // same.
  await phone.pressBackKey();
  await phone.control('Managing worry, Completed').waitFor();
});

journey('Previous on the first question of a test asks before it gives up the answers', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'mwQuestionsSlider' });
  await phone.slideTo(5, 5);
  await phone.goOn();
  // The first press returns from question 2 to question 1, and the second one brings up the
  // question about leaving.
  await phone.press('Previous Button');
  await phone.press('Previous Button');
  await phone.sees('Leave this exercise?');
  await phone.press('No');
  await phone.page.getByRole('slider', { name: /very typical of me/ }).waitFor();
  await phone.press('Previous Button');
  await phone.press('Yes');
  await phone.arrivesAt('managingWorry');
});
