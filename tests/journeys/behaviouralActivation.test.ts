/*
 * Plays through the three levels of Behavioural Activation, from the first plan to the review of a
 * week, and checks the module that the phone keeps. An activity is a row of strings: its type, its
 * words, how hard it is, how many times a week, and later how it went. The same rows seed a
 * journey through `withPlan` and serve as the expected result read back through `planIn`.
 * `remembered` is given a condition that the kept module has to meet, so that a check does not
 * read the state from before the save.
 */
import { expect, journey } from './journey';
import { done, keptModule, open, pressAll, type Module } from './modules';
import type { Phone, Tree } from './Phone';
import { textsIn } from './texts';

const remembered = keptModule('behaviouralActivationState');
/**
 * Responses are keyed by index, and JavaScript lists such keys in ascending order, so the rows
 * come out in the order of the plan.
 */
const planIn = ({ level2 }: Module) => Object.values(level2.responses).map(({ answer }) => answer);

/**
 * Spreading the array into an object turns positions into keys: two rows become the responses 0
 * and 1, and no rows give an empty plan. Level two counts as done either way, and level three is
 * open.
 */
const withPlan = (...plan: string[][]): Tree => ({
  behaviouralActivationState: {
    showMainIntro: false,
    level1: done,
    level2: { ...done, responses: { ...plan.map((answer) => ({ answer, prev: null, next: null })) } },
    level3: open,
  },
});

/**
 * The two numbers are what a new activity gets when nobody touches them, so `add` never enters
 * them, and the row can still be compared whole with what is kept.
 */
const tea = ['Pleasurable', 'Tea outside', '1', '1'];
const shelf = ['Mastery Oriented', 'Tidy a shelf', '1', '1'];
const call = ['Meaningful', 'Call Ajji', '1', '1'];

const add = async (phone: Phone, [type, activity]: string[]) => {
  await phone.press(type!);
  await phone.type('What will you do?', activity!);
  await phone.press('Add');
};

const addItem = async (phone: Phone, field: string, item: string) => {
  await phone.type(field, item);
  await phone.press('Add');
};

/**
 * Only white space may stand between two neighbours, so this also proves that nothing else comes
 * between them. The words become part of a pattern, so a character with a special meaning there
 * would not be taken literally.
 */
const readsInOrder = async (phone: Phone, words: readonly string[]) =>
  expect(await phone.page.locator('body').innerText()).toMatch(new RegExp(words.join('\\s+')));

journey('from the toolkit to the third level done', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'selfHelp' });
  await phone.press(/Behavioural Activation/);
  await phone.goOn(4);
  await phone.press('Somewhat like me');
  await phone.goOn();

  await phone.press(/^Why Activation/);
  await phone.goOn(8);
  await phone.press('Done');
  await phone.sees('Uplifting Action Plan is open now.');
  await phone.press('Okay');

  await phone.press(/^Uplifting Action Plan/);
  await phone.goOn(5);
  for (const activity of [tea, shelf, call]) await add(phone, activity);
  await phone.press('Next');
  await phone.goOn();
  // Starts at once a week, and six more would make seven, but the plan stops at five. In the same
  // way 'Less often' leaves 'Call Ajji' at once a week, the lowest step.
  for (let tap = 0; tap < 6; tap += 1) await phone.press('More often: Tea outside');
  await pressAll(phone, 'Less often: Call Ajji', 'See my week');
  await readsInOrder(phone, ['Once a week', 'Tidy a shelf', 'Easy', 'Call Ajji', 'Easy', 'Twice a week']);
  await readsInOrder(phone, ['Five times a week', 'Tea outside']);
  await pressAll(phone, 'Next', 'Done', 'Okay');
  await phone.untilStored('module_completed', '1');

  await phone.press(/^Stay Uplifted/);
  // Passes the page of the goal without writing one, which is why the kept card has null in that
  // place.
  await phone.goOn(2);
  expect(await phone.control('Next Button').isDisabled()).toBe(true);
  await addItem(phone, 'Why is it worth it?', 'I sleep better');
  await addItem(phone, 'Why is it worth it?', 'My sister');
  await phone.goOn();
  await addItem(phone, 'What will you tell yourself?', 'Five minutes');
  await phone.goOn();
  await phone.press('Save');
  await phone.goOn(2);

  // The first row is 'Tea outside', so 'Mostly done' becomes the fifth entry of that row. 'Some of
  // it' turns up in the message that follows, but in no row of the plan.
  await phone.control('How did it go?').first().click();
  await pressAll(phone, 'Mostly done', 'Done', 'Some of it', 'Done');
  await phone.sees(/You did some of it/);
  await pressAll(phone, 'Review my plan', 'Meaningful');
  // In a review an activity this hard is accepted and kept with '4', whereas a first plan already
  // turns away a 3.
  await phone.slideTo(4, 4);
  await phone.type('What will you do?', 'Visit Ravi');
  await pressAll(phone, 'Add', 'Next');
  await phone.goOn();
  await pressAll(phone, 'Make my plan', 'Next', 'Done');
  await phone.sees(/Stay Uplifted is done/);
  await phone.press('Okay');
  await phone.arrivesAt('behaviouralactivation');

  const kept = await remembered(phone, ({ level3 }) => level3.progressValue === 100);
  expect(kept).toMatchObject({ level1: done, level2: done, level3: done });
  expect(planIn(kept)).toEqual([
    ['Pleasurable', 'Tea outside', '1', '5', 'Mostly done'],
    shelf,
    call,
    ['Meaningful', 'Visit Ravi', '4', '1'],
  ]);
  // The card is one response with four parts: when it was written, the goal, the reasons joined by
  // a comma, and the words to tell oneself. The time differs on each run, so only its ending is
  // matched.
  expect(kept.level3.responses).toEqual({
    0: {
      answer: [expect.stringMatching(/ GMT[+-]\d{4}$/), null, 'I sleep better,My sister', 'Five minutes'],
      prev: null,
      next: null,
    },
  });
  expect(Object.values(kept.savedPostersMySpace).map(({ length }) => length)).toEqual([1, 1, 1]);
});

journey('a first plan takes nothing without a type or words, nothing hard, and needs each type', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'upliftingactionplan', tree: withPlan() });
  const canAdd = () => phone.control('Add').isEnabled();
  await phone.type('What will you do?', 'Run a marathon');
  expect(await canAdd()).toBe(false);
  // The second press takes the choice back, so the words are there but no type is, and Add stays
  // shut.
  await pressAll(phone, 'Pleasurable', 'Pleasurable');
  expect(await canAdd()).toBe(false);

  await phone.press('Pleasurable');
  // Too hard for a first plan: the activity is put off with a message, and the words stay in the
  // field so that they need not be typed again.
  await phone.slideTo(3, 4);
  await phone.press('Add');
  await phone.sees('Keep this one for later');
  await phone.press('Okay');
  expect(await phone.typedIn('What will you do?')).toBe('Run a marathon');
  await phone.type('What will you do?', '  ');
  expect(await canAdd()).toBe(false);

  await phone.type('What will you do?', 'Tea outside');
  await pressAll(phone, 'Add', 'Next');
  await phone.sees(/one activity of each of the three kinds/);
  await phone.press('Okay');

  // What was written waits for whoever goes back to read the examples again.
  await phone.press('Previous Button');
  // Only the other two kinds are added now. The complete plan checked at the end therefore proves
  // that 'Tea outside' outlasted the way back.
  await phone.goOn(5);
  await add(phone, shelf);
  await add(phone, call);
  await phone.press('Next');
  expect(planIn(await remembered(phone, (kept) => planIn(kept).length > 0))).toEqual([tea, shelf, call]);
});

journey('a plan made in English is edited in Kannada', async ({ phone }) => {
  const says = textsIn('kn');
  const [pleasurable, mastery, meaningful] = ['PLEASURABLE', 'MASTERY_ORIENTED', 'MEANINGFUL'].map((type) =>
    says(`component_key_${type}`),
  ) as [string, string, string];
  const allDone = says('components_BehaviouralActivation_BALevel3_BAUnit6_BAUnit6_5');
  // A row whose type and outcome were kept as Kannada words. It has to be recognised as Meaningful
  // and end up with the English words, like the rows added beside it.
  const keptInKannada = [meaningful, 'Old one', '2', '3', allDone];

  await phone.openAs('asha', { scene: 'upliftingactionplan', tree: withPlan(keptInKannada) });
  await phone.sees('Old one');
  for (const activity of [tea, shelf, call]) await add(phone, activity);
  await phone.press('Next');
  await remembered(phone, (kept) => planIn(kept).length === 4);

  await phone.open({ language: 'kn', scene: 'baLevel7' });
  await phone.sees('Call Ajji');
  // The screen groups by type, so 'Old one' stands next to 'Call Ajji' although it is the first
  // row of the plan.
  await readsInOrder(phone, [pleasurable, 'Tea outside', mastery, 'Tidy a shelf', meaningful, 'Old one', 'Call Ajji']);
  await phone.press(/: Tidy a shelf$/);
  await phone.press(mastery);
  await phone.type(says('components_BehaviouralActivation_Plan_activity'), 'ಅಡುಗೆ');
  await pressAll(phone, says('component_key_ADD'), says('component_key_NEXT'));
  await phone.sees(says('components_BehaviouralActivation_BALevel2_BALevel2Data_51'));
  // An edited activity moves to the end: the shelf was the third of four rows, and its new version
  // is awaited at index 3. Types are kept in English even when they were chosen in Kannada.
  expect(planIn(await remembered(phone, (kept) => planIn(kept)[3]?.[1] === 'ಅಡುಗೆ'))).toEqual([
    ['Meaningful', 'Old one', '2', '3', 'All done'],
    tea,
    call,
    ['Mastery Oriented', 'ಅಡುಗೆ', '1', '1'],
  ]);
});

journey('an activity that was removed is still gone after a restart', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'upliftingactionplan', tree: withPlan(tea, shelf, call) });
  await phone.press('Next');
  // The second click of a double tap must not hit the row that moves up into the gap; the shelf
  // and the call both have to survive.
  await phone.control('Remove: Tea outside').dblclick();
  await phone.goOn();
  expect(planIn(await remembered(phone, (kept) => planIn(kept).length < 3))).toEqual([shelf, call]);

  await phone.open({ scene: 'baLevel6' });
  await phone.sees('Call Ajji');
  expect(await phone.canRead('Tea outside')).toBe(false);
  expect(await phone.control('How did it go?').count()).toBe(2);
});

journey('the card comes back as it was written, commas and all, and can be changed', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'baLevel3', tree: withPlan() });
  await phone.goOn();
  await phone.type('What are you working towards?', 'Evenings out');
  await phone.goOn();
  // Reasons are stored joined by commas, so one that contains a comma could come back as two. The
  // list read after reopening must still show it as a single row.
  await addItem(phone, 'Why is it worth it?', 'tea, music');
  await phone.goOn();
  await addItem(phone, 'What will you tell yourself?', 'Five minutes');
  await phone.goOn();
  await phone.press('Save');
  await remembered(phone, ({ level3 }) => '0' in level3.responses);

  await phone.open({ scene: 'baLevel3' });
  await phone.goOn();
  await phone.sees('Evenings out');
  expect(await phone.page.getByRole('listitem').allInnerTexts()).toEqual(['tea, music', 'Five minutes']);
  await phone.press('Edit');
  await phone.goOn();
  await phone.press('Remove: tea, music');
  await addItem(phone, 'Why is it worth it?', 'Sleep');
  await phone.goOn(2);
  await phone.press('Save');
  const { level3 } = await remembered(phone, (kept) => kept.level3.responses[0]?.answer[2] === 'Sleep');
  // Leaves out the first part, the time of writing, which differs on each run.
  expect(level3.responses[0]?.answer.slice(1)).toEqual(['Evenings out', 'Sleep', 'Five minutes']);
  // Saving the card is only a step of the level and must not finish it, even after a second save.
  expect(level3.progressValue).toBe(12.5);
});
