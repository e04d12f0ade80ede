/*
 * Walks through the anxiety exercises as a user would, then checks what the phone has stored. A
 * journey opens a scene, fresh or with a prepared state tree, drives it through the small helpers
 * at the top, and reads the module back with a polling reader, because a write may reach storage
 * later than the tap that caused it. Answers are compared as flat lists, so the place of an entry
 * in its list is part of what is tested. Several journeys reopen or restart the phone and build on
 * what their earlier steps stored, so those steps cannot change places.
 */
import { expect, journey } from './journey';
import { done, keptModule, open, pressAll, type Module } from './modules';
import type { Phone, Tree } from './Phone';

const remembered = keptModule('managingAnxietyState');
/**
 * Object.values gives integer-like keys in ascending order, so response 0 comes before response 1
 * however they were written.
 */
const answersIn = ({ responses }: Module['level1']) => Object.values(responses).map(({ answer }) => answer);
/**
 * Has the shape of Date.toString() without the zone name in brackets. As an asymmetric matcher it
 * can stand inside the arrays given to toEqual.
 */
const DATE = expect.stringMatching(/^\w{3} \w{3} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4}$/);

const allOpen: Tree = { managingAnxietyState: { showMainIntro: false, level1: done, level2: open, level3: open } };

const THOUGHTS = 'Write down your anxious thoughts.';
const SITUATION = /^Describe a small situation/;
const PLAN = /^Plan your first try/;
const AGAINST = 'What facts speak against it?';
const LIKELY = 'What is most likely to happen?';
const FAIRER = 'What would be a fairer thought?';

/**
 * Reads the button as it is at that moment and does not wait for it to change.
 */
const canGoOn = (phone: Phone) => phone.control('Next Button').isEnabled();

const enter = async (phone: Phone, field: string, words: string) => {
  await phone.type(field, words);
  await phone.page.keyboard.press('Enter');
  await phone.page.keyboard.press('Enter');
};

/**
 * The fields are filled in the order they are written here, one page each. The button must be
 * disabled before a page is filled, so a text left over from an earlier plan would fail here. It
 * ends at the menu, where the callers go straight on.
 */
const planTest = async (phone: Phone, belief: string) => {
  for (const [field, words] of Object.entries({ 'My belief': belief, 'My prediction': 'A frown', 'My test': 'Ask' })) {
    expect(await canGoOn(phone)).toBe(false);
    await phone.type(field, words);
    await phone.goOn();
  }
  await phone.goOn();
  await pressAll(phone, 'Done', 'Okay');
};

/**
 * The text carries the number of its rung, so a ladder read later shows which rungs were kept.
 * Numbers left out become gaps.
 */
const writeRungs = async (phone: Phone, ...numbers: number[]) => {
  for (const number of numbers) await phone.type(`Rung ${number}`, `Fear ${number}`);
};

/**
 * Joins headings and rungs in page order. The pattern is anchored at both ends, so a sentence that
 * merely contains “Mild” is not taken, and the filter drops matching texts that are hidden.
 */
const ladderInSight = async (phone: Phone) =>
  (
    await phone.page
      .getByText(/^(Mild|Moderate|High|Fear \d+)$/)
      .filter({ visible: true })
      .allInnerTexts()
  ).join(', ');

journey('from the toolkit to the third level done', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'selfHelp' });
  await phone.press(/Managing Anxiety/);
  await phone.goOn(3);
  await phone.press('Often');
  await phone.goOn();

  await phone.press(/^Observe & Challenge/);
  await phone.goOn(3);
  await phone.press('Start');
  await phone.goOn();
  await enter(phone, THOUGHTS, 'I will blush');
  // Blanks do not count as a thought: with one real thought and this entry, the way on stays
  // closed.
  await enter(phone, THOUGHTS, '   ');
  expect(await canGoOn(phone)).toBe(false);
  await enter(phone, THOUGHTS, 'They will stare');
  // Plain objects inherit a property of this name. Answers looked up by thought in such an object
  // would find a function here instead of nothing, so the stored answer must be an empty string.
  await enter(phone, THOUGHTS, 'constructor');
  await phone.goOn(2);
  await phone.type('I will blush', 'It passes');
  expect(await canGoOn(phone)).toBe(false);
  // Two answers are enough here. The third thought stays unanswered and is stored with an empty
  // string.
  await phone.type('They will stare', 'They are busy');
  await phone.goOn();
  await phone.press('Start');

  await phone.goOn(3);
  await phone.type(SITUATION, 'A wedding');
  await phone.goOn();
  await enter(phone, 'In your own words', 'I will trip');
  await phone.press('Everyone is watching me.');
  await phone.goOn(2);
  // Pressed in the opposite order to the one in which the answers are expected in storage, so the
  // stored order cannot come from the order of the taps.
  await pressAll(phone, LIKELY, AGAINST);
  await phone.goOn();
  await phone.type(AGAINST, 'Nobody turned');
  await phone.type(LIKELY, 'Lunch');
  await phone.goOn();
  await phone.sees('You thought: I will trip');
  await phone.press(FAIRER);
  await phone.goOn();
  await phone.type(FAIRER, 'I would get up');
  await phone.goOn();
  await phone.press('Done');
  await phone.sees('Test Beliefs is open now.');
  await phone.press('Okay');
  await phone.untilStored('module_completed', '1');

  await phone.press(/^Test Beliefs/);
  await phone.goOn(2);
  await planTest(phone, 'People get annoyed');

  await phone.press(/^Face the Fears/);
  await phone.goOn();
  await writeRungs(phone, 1, 2, 4, 5);
  await phone.goOn(3);
  expect(await canGoOn(phone)).toBe(false);
  await phone.type(PLAN, 'On Monday');
  await phone.goOn();
  await phone.press('Done');
  await phone.arrivesAt('managinganxiety');

  // Waiting for level three to reach 100 makes sure the snapshot holds the last write, not one
  // from halfway through.
  const kept = await remembered(phone, ({ level3 }) => level3.progressValue === 100);
  expect(kept).toMatchObject({ level1: done, level2: done, level3: done });
  // Response 0 alternates thought and answer. Response 1 holds the moment, the situation, the
  // chosen sentence, the user's own one, and then pairs of question and answer.
  expect(answersIn(kept.level1)).toEqual([
    ['I will blush', 'It passes', 'They will stare', 'They are busy', 'constructor', ''],
    [
      DATE,
      'A wedding',
      'Everyone is watching me.',
      'I will trip',
      AGAINST,
      'Nobody turned',
      LIKELY,
      'Lunch',
      FAIRER,
      'I would get up',
    ],
  ]);
  expect(answersIn(kept.level2)).toEqual([[DATE, 'People get annoyed', 'A frown', 'Ask']]);
  // Ten places for the rungs come first, with an empty string for each one left out, here 3 and 6
  // to 10. The plan follows at index 10.
  expect(answersIn(kept.level3)).toEqual([
    ['Fear 1', 'Fear 2', '', 'Fear 4', 'Fear 5', '', '', '', '', '', 'On Monday'],
  ]);
  expect(Object.values(kept.savedPostersMySpace).map(({ length }) => length)).toEqual([1, 1, 1]);

  // No finished exercise lies beneath the menu, to be come back to and stored again.
  await phone.press('Back');
  await phone.arrivesAt('selfHelp');
});

journey('two equal thoughts have an answer each, which stays when another thought goes', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'mxUnit3', tree: allOpen });
  await phone.goOn();
  for (const thought of ['I will blush', 'I will blush', 'They will stare']) await enter(phone, THOUGHTS, thought);
  await phone.goOn(2);
  // Two of the boxes belong to the same thought, so they are addressed by position and not by
  // label.
  const answers = phone.page.getByRole('textbox');
  for (const [at, answer] of ['It passes', 'So do others', 'They are busy'].entries())
    await answers.nth(at).fill(answer);

  await pressAll(phone, 'Previous Button', 'Previous Button');
  // Pressing a thought in the list takes it out. The second of the equal pair goes, and “So do
  // others” must go with it while “It passes” stays. Answers kept by wording alone would mix the
  // two up.
  await phone
    .control(/I will blush/)
    .last()
    .click();
  await phone.goOn(3);
  const { level1 } = await remembered(phone, (module) => JSON.stringify(module).includes('blush'));
  expect(answersIn(level1)).toEqual([['I will blush', 'It passes', 'They will stare', 'They are busy']]);
});

journey('new anxious thoughts join those that are stored, which can still be changed', async ({ phone }) => {
  // Thoughts and answers alternate in one list, and the empty string marks “They will stare” as
  // not yet answered.
  const stored = { answer: ['I will blush', 'It passes', 'They will stare', ''], prev: null, next: null };
  const level1 = { ...done, responses: { 0: stored } };
  await phone.openAs('asha', { scene: 'mxUnit3', tree: { managingAnxietyState: { showMainIntro: false, level1 } } });
  await phone.goOn();
  await phone.sees('They will stare');
  await enter(phone, THOUGHTS, 'I will trip');
  await phone.goOn(2);
  expect(await phone.typedIn('I will blush')).toBe('It passes');
  await phone.type('They will stare', 'They are busy');
  await phone.goOn();
  await remembered(phone, (module) => JSON.stringify(module).includes('busy'));

  // No tree is passed this time, so the scene starts from what the steps above have stored. That
  // is why the wait for “busy” has to come first.
  await phone.open({ scene: 'mxUnit3' });
  await phone.goOn();
  await phone.press(/I will blush/);
  await phone.goOn(2);
  await phone.type('I will trip', 'I get up');
  await phone.goOn();
  // Waits for the removed thought to disappear. A condition that merely looked for the module
  // would already be met by the earlier save.
  const kept = await remembered(phone, (module) => !JSON.stringify(module).includes('blush'));
  expect(answersIn(kept.level1)).toEqual([['They will stare', 'They are busy', 'I will trip', 'I get up']]);
});

journey('whoever rarely feels anxious is asked whether to go on', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'managinganxiety' });
  await phone.goOn(3);
  await phone.press('Rarely');
  await phone.goOn();
  await phone.press('No');
  await phone.arrivesAt('home');
});

journey('one thought is enough to untwist, and it is stored once', async ({ phone }) => {
  const thoughts = { 0: { answer: ['One', 'a', 'Two', 'b'], prev: null, next: null } };
  await phone.openAs('asha', { scene: 'mxUnit4', tree: { managingAnxietyState: { level1: { responses: thoughts } } } });
  await phone.goOn(3);
  await phone.type(SITUATION, 'A call');
  await phone.goOn();
  // A single space is no thought, so the way on stays closed until a ready-made sentence is
  // chosen.
  await enter(phone, 'In your own words', ' ');
  expect(await canGoOn(phone)).toBe(false);
  await phone.press('They won’t like me.');
  await phone.goOn(2);
  await phone.press(AGAINST);
  await phone.goOn();
  await phone.type(AGAINST, 'They rang me');
  await phone.sees(/You need two questions/);
  expect(await canGoOn(phone)).toBe(false);
  // Going back to add a second question must not lose the answer to the first: “They rang me” is
  // still expected in storage.
  await pressAll(phone, 'Previous Button', LIKELY);
  await phone.goOn();
  await phone.type(LIKELY, 'A chat');
  await phone.goOn(3);

  await phone.press('Done');
  // A quick finger reaches Done again between the alert and the menu.
  await phone.page.clock.pauseAt((await phone.page.evaluate(() => Date.now())) + 2000);
  await phone.control('Okay').click();
  // A dispatched event skips the checks of a normal click, which would wait until the button is
  // visible and uncovered.
  await phone.page.getByText('Done', { exact: true }).dispatchEvent('click');
  await phone.page.clock.resume();
  await phone.wait(0.1);
  const { level1 } = await remembered(phone, (kept) => kept.level1.progressValue === 100);
  // Leaves out the prepared thoughts in response 0. Exactly one entry may remain, so a second copy
  // from the extra tap would fail here.
  expect(answersIn(level1).slice(1)).toEqual([
    [DATE, 'A call', 'They won’t like me.', AGAINST, 'They rang me', LIKELY, 'A chat'],
  ]);
});

journey('the outcome of a test is written days later, and goes to that test alone', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'managinganxiety', tree: allOpen });
  const toTests = async () => {
    await phone.press(/^Test Beliefs/);
    await phone.goOn(2);
  };
  await toTests();
  await planTest(phone, 'People get annoyed');
  await toTests();
  await phone.press('Plan a new test');
  await planTest(phone, 'I will freeze');
  // Key 1 appears with the second test, so this snapshot holds both plans and can serve as the
  // baseline for the end.
  const planned = answersIn((await remembered(phone, ({ level2 }) => '1' in level2.responses)).level2);

  // Moves the date on by four days, 4 × 86,400,000 ms, before the restart, so the app starts on
  // the later day.
  await phone.page.clock.setSystemTime(Date.now() + 4 * 86_400_000);
  await phone.restart();
  await toTests();
  await phone.press(/People get annoyed$/);
  await phone.press('Write the outcome');
  expect(await canGoOn(phone)).toBe(false);
  await phone.type('What really happened?', 'Two helped');
  await phone.goOn();
  await phone.sees(/Saved. Add the other answer/);

  await phone.pressBackKey();
  await toTests();
  await phone.press(/I will freeze$/);
  await phone.press('Write the outcome');
  // The outcome just saved for the first test must not show up in the second one.
  expect(await phone.typedIn('What really happened?')).toBe('');

  await phone.restart();
  await toTests();
  await phone.press(/People get annoyed$/);
  await phone.sees(/Two helped/);
  await phone.press('Previous Button');
  await phone.type('What did you learn about your belief?', 'Most don’t mind');
  await phone.goOn(2);
  await phone.arrivesAt('managinganxiety');
  // Index 5 is the lesson learned, after moment, belief, prediction, test and outcome. Waiting for
  // it means both late answers are in.
  const { level2 } = await remembered(phone, (kept) => !!kept.level2.responses[0]?.answer[5]);
  expect(answersIn(level2)).toEqual([[...planned[0]!, 'Two helped', 'Most don’t mind'], planned[1]]);
});

journey(
  'a ladder with gaps has each heading once, and unsaved changes wait without passing for saved',
  async ({ phone }) => {
    await phone.openAs('asha', { scene: 'mxLevel3', tree: allOpen });
    await phone.sees(/Never put a real danger on it/);
    await phone.goOn();
    // Rungs 2 and 3 fall under “Mild”, but 5 stands alone under “Moderate”, so the alert appears.
    // Rung 6 makes the second pair.
    await writeRungs(phone, 2, 3, 5, 9);
    await phone.goOn();
    await phone.sees('Write at least two under “Mild” and two under “Moderate”.');
    await phone.press('Okay');
    await writeRungs(phone, 6);
    await phone.goOn();
    const withGaps = 'Mild, Fear 2, Fear 3, Moderate, Fear 5, Fear 6, High, Fear 9';
    expect(await ladderInSight(phone)).toBe(withGaps);
    await phone.goOn(2);
    await phone.type(PLAN, 'On Monday');
    await phone.goOn();
    await phone.press('Done');

    const toSummary = async () => {
      await phone.press(/^Face the Fears/);
      await phone.goOn();
    };
    await toSummary();
    await phone.press('Add');
    // Empties a rung and leaves without saving. The summary must still show the saved ladder with
    // “Fear 9”.
    await phone.type('Rung 9', '');
    await phone.pressBackKey();
    await toSummary();
    expect(await ladderInSight(phone)).toBe(withGaps);
    await phone.goOn(2);
    // Two pages on, the unsaved change is there again: rung 9 is gone, and so is “High”, which had
    // no other rung.
    expect(await ladderInSight(phone)).toBe('Mild, Fear 2, Fear 3, Moderate, Fear 5, Fear 6');
  },
);

journey('the guide opens in the reader’s language', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'mxLevel3', tree: allOpen, language: 'kn' });
  await phone.goOn();
  for (const number of [1, 2, 4, 5]) await phone.type(`ಮೆಟ್ಟಿಲು ${number}`, 'ಕರೆ');
  await phone.goOn(2);
  // The wait starts before the press and is not awaited yet. Started afterwards, it could miss a
  // quick response.
  const asked = phone.page.waitForResponse('**/resources/ManagingAnxietyFacingtheFear.kn.pdf');
  await phone.press(/^ಕೈಪಿಡಿ/);
  expect((await asked).headers()['content-type']).toBe('application/pdf');
});
