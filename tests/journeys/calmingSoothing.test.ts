/*
 * Walks through the calming and soothing module as a person would: scenes are opened as one
 * signed-in person, controls are pressed by their visible names, and both the page and the stored
 * state are checked. Tests that begin midway seed the state with past(), which marks the first
 * level as done. Saved results are read with remembered() and compared with kit(), the shape in
 * which a level keeps its chosen texts. Ticked boxes are read in page order, so expected lists
 * often differ from the order of the presses.
 */
import { expect, journey } from './journey';
import { done, keptModule, open, pressAll } from './modules';
import type { Phone, Tree } from './Phone';

/**
 * Callers pass a condition that the saved module has to meet, such as a progressValue of 100, and
 * get that module back for closer checks.
 */
const remembered = keptModule('calmingSoothingState');
/**
 * One record with any time, as the time differs from run to run. The array also fixes the count: a
 * second record would fail the match.
 */
const record = [{ timeofUpdate: expect.any(String) }];
/**
 * The texts all go into one answer array under key 0. Arrays are compared by position, so the
 * order of the arguments matters.
 */
const kit = (...answer: string[]) => ({ 0: { answer, prev: null, next: null } });

/**
 * The spread comes last, so a level given by the caller replaces the default of the same name as a
 * whole.
 */
const past = (levels: object): Tree => ({ calmingSoothingState: { showMainIntro: false, level1: done, ...levels } });

/**
 * Gives the ticked texts in page order: pressing Counting and then Chair Focus yields Chair Focus
 * first.
 */
const chosen = (phone: Phone) => phone.page.getByRole('checkbox', { checked: true }).allInnerTexts();

const addOwn = async (phone: Phone, words: string) => {
  await phone.type('Write your own', words);
  await phone.press('Add');
};

journey('from the toolkit through all three levels', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'selfHelp' });
  await phone.press(/^Calming and Soothing/);
  await phone.goOn(2);
  await phone.press('A lot like me');
  await phone.goOn();

  await phone.press(/^Why Bother/);
  await phone.goOn(2);
  await phone.sees('Grounding Techniques is open now.');
  await phone.press('Okay');

  await phone.press(/^Grounding Techniques/);
  await phone.goOn(9);
  await pressAll(phone, 'Counting', 'Chair Focus');
  // Two picks are too few. The text typed next makes the third and is kept, although Add is never
  // pressed for it.
  expect(await phone.control('Done').isDisabled()).toBe(true);
  await phone.type('Write your own', 'Holding my keys');
  await pressAll(phone, 'Done', 'Okay');
  await phone.arrivesAt('CSUnit2GroundingKit');
  await phone.sees('Holding my keys');
  await pressAll(phone, 'Edit', 'Okay');
  expect(await chosen(phone)).toEqual(['Chair Focus', 'Counting', 'Holding my keys']);
  await pressAll(phone, 'Done', 'Okay');
  await phone.press('Done');

  await phone.press(/^Self-Soothing/);
  await phone.goOn(7);
  await pressAll(
    phone,
    'Music',
    'Soothing self-talk',
    'See the kind words',
    'I can ask for help.',
    'One breath at a time.',
  );
  // This Done leaves the kind words; the one checked next belongs to the activities. Four boxes
  // are ticked by now, two activities and two statements, and Cooking brings the third activity.
  await phone.press('Done');
  // Statements don't count towards the three.
  expect(await phone.control('Done').isDisabled()).toBe(true);
  await pressAll(phone, 'Cooking', 'Done', 'Okay');
  await phone.goOn(3);
  // Reaching the last page is not enough to mark the module as finished; the flag appears after
  // the closing Done.
  expect(await phone.stored('CALMING_SOOTHING')).toBe(null);
  await phone.press('Done');
  await phone.arrivesAt('calmingsoothing');
  await phone.untilStored('CALMING_SOOTHING', 'true');

  // Activities come before statements, both in page order: Music was pressed first but is stored
  // after Soothing self-talk.
  expect(await remembered(phone, ({ level3 }) => level3.progressValue === 100)).toMatchObject({
    level1: done,
    level2: { ...done, responses: kit('Chair Focus', 'Counting', 'Holding my keys') },
    level3: {
      ...done,
      responses: kit('Soothing self-talk', 'Music', 'Cooking', 'One breath at a time.', 'I can ask for help.'),
    },
    savedPostersMySpace: { level1: record, level2: record, level3: record },
  });
});

journey('the grounding kit keeps an own entry through a restart and an edit', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'CSUnit2GroundingKitEdit', tree: past({ level2: open }) });
  await pressAll(phone, 'Grass Walk', 'Fist Power');
  // The comma matters: if texts were ever joined and split at commas, this one entry would come
  // back as two.
  await addOwn(phone, 'Tea, on the roof');
  await pressAll(phone, 'Done', 'Okay');
  // Without this wait the scene could be opened again before the kit has been stored.
  await remembered(phone, ({ level2 }) => level2.progressValue === 100);

  await phone.open({ scene: 'csLevel2' });
  await phone.goOn(9);
  await pressAll(phone, 'Edit', 'Okay');
  await phone.arrivesAt('CSUnit2GroundingKitEdit');
  expect(await chosen(phone)).toEqual(['Fist Power', 'Grass Walk', 'Tea, on the roof']);
  // Pressing a ticked box clears it, so Fist Power leaves, Counting joins, and the kit still has
  // three entries.
  await pressAll(phone, 'Fist Power', 'Counting', 'Done', 'Okay');
  await phone.arrivesAt('CSUnit2GroundingKit');
  await phone.pressBackKey();
  await phone.arrivesAt('calmingsoothing');

  // The first save already set the progress to 100, so waiting for that would accept the old kit.
  // Counting is found only in the new one.
  const { level2 } = await remembered(phone, (module) => JSON.stringify(module).includes('Counting'));
  expect(level2).toEqual({ ...done, responses: kit('Grass Walk', 'Counting', 'Tea, on the roof') });
});

journey('own activities and own statements return to their own lists', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'csLevel3', tree: past({ level2: done, level3: open }) });
  await phone.goOn(7);
  await pressAll(phone, 'Soothing self-talk', 'Music');
  await addOwn(phone, 'Knitting');
  await phone.press('See the kind words');
  await addOwn(phone, 'Amma is a call away.');
  // The first Done closes the statements, the second saves the activities together with them.
  await pressAll(phone, 'Done', 'Done', 'Okay');
  await remembered(phone, ({ level3 }) => level3.progressValue === 100);

  await phone.open({ scene: 'csLevel3' });
  await phone.goOn(7);
  expect(await chosen(phone)).toEqual(['Soothing self-talk', 'Music', 'Knitting']);
  await pressAll(phone, 'Cooking', 'See the kind words');
  // Knitting must not turn up here: an own activity and an own statement are stored in one array
  // but return to separate lists.
  expect(await chosen(phone)).toEqual(['Amma is a call away.']);
  await pressAll(phone, 'Done', 'Done', 'Okay');
  const { level3 } = await remembered(phone, (module) => JSON.stringify(module).includes('Cooking'));
  // Cooking was added in a later visit than Knitting, yet stands before it, because own activities
  // follow the built-in ones.
  expect(level3.responses[0]?.answer).toEqual([
    'Soothing self-talk',
    'Music',
    'Cooking',
    'Knitting',
    'Amma is a call away.',
  ]);
});

journey.for([
  { scene: 'csLevel2', level: 'level2', name: 'My grounding kit' },
  { scene: 'csLevel3', level: 'level3', name: 'My soothing kit' },
])('$name is one tap from the first page of its level', async ({ scene, level, name }, { phone }) => {
  const texts = ['Counting', 'Music', 'Tea, on the roof', 'This feeling will pass.'];
  await phone.openAs('asha', { scene, tree: past({ [level]: { ...done, responses: kit(...texts) } }) });
  await phone.press(name);
  expect(await phone.page.getByRole('listitem').allInnerTexts()).toEqual(texts);
  await phone.pressBackKey();
  await phone.press('Previous Button');
  await phone.arrivesAt('calmingsoothing');
});

journey('a kit that is not saved yet survives a slip to the home page', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'calmingsoothing', tree: past({ level2: open }) });
  await phone.press(/^Grounding Techniques/);
  await phone.goOn(9);
  // One entry is too few for Done, so nothing here has been saved as a finished kit when the
  // person leaves.
  await addOwn(phone, 'Holding my keys');
  await pressAll(phone, 'Home', 'My Self-Help Toolkit');
  await phone.press(/^Calming and Soothing/);
  await phone.press(/^Grounding Techniques/);
  await phone.goOn(9);
  expect(await chosen(phone)).toEqual(['Holding my keys']);
});

journey('a kit that waits outlasts a later visit that is given up', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'calmingsoothing', tree: past({ level2: done, level3: open }) });
  await phone.press(/^Self-Soothing/);
  await phone.goOn(7);
  await phone.press('Music');
  await addOwn(phone, 'Knitting');
  await pressAll(phone, 'Home', 'My Self-Help Toolkit');
  await phone.press(/^Calming and Soothing/);
  // Gives up two visits, one a page in and one on the picking page with Cooking ticked. Neither
  // may clear the waiting kit or add to it.
  for (const pages of [1, 7]) {
    await phone.press(/^Self-Soothing/);
    await phone.goOn(pages);
    if (pages === 7) await phone.press('Cooking');
    await phone.pressBackKey();
    await phone.press('Yes');
  }
  await phone.press(/^Self-Soothing/);
  await phone.goOn(7);
  expect(await chosen(phone)).toEqual(['Music', 'Knitting']);
});

journey('a changed kit is asked about, and a yes costs the change alone', async ({ phone }) => {
  const responses = kit('Counting', 'Grass Walk', 'Holding my keys');
  await phone.openAs('asha', { scene: 'csLevel2', tree: past({ level2: { ...done, responses }, level3: done }) });
  await phone.goOn(9);
  await pressAll(phone, 'Edit', 'Okay');
  await phone.press('Counting');
  await phone.pressBackKey();
  await phone.sees(/What you have not saved yet will be lost/);
  await phone.press('Yes');
  await phone.arrivesAt('calmingsoothing');
  await phone.press(/^Grounding Techniques, Completed/);
  await phone.goOn(9);
  await pressAll(phone, 'Edit', 'Okay');
  expect(await chosen(phone)).toEqual(['Grass Walk', 'Counting', 'Holding my keys']);
  // Any stored state will do here, since the point is that giving up the change has left the saved
  // kit as it was.
  expect(await remembered(phone, () => true)).toMatchObject({
    level1: done,
    level2: { ...done, responses },
    level3: done,
  });
});

journey('breathing from the grounding pages leads back there, and is no part of Managing Anger', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'csLevel2', tree: past({ level2: open }) });
  await phone.goOn(8);
  await pressAll(phone, 'Breathe with a guide', '02 min', 'Start');
  await phone.sees('Breathe in');
  // Just over the two minutes chosen above: 121,000 ms against 120,000.
  await phone.page.clock.fastForward(121_000);
  await phone.press('Done');
  await phone.arrivesAt('csLevel2');

  await phone.press('Breathe with a guide');
  await phone.arrivesAt('maDeepBreathing');
  await phone.pressBackKey();
  await phone.arrivesAt('csLevel2');

  await phone.goOn();
  await pressAll(phone, 'Counting', 'Grass Walk', 'Deep Breathing', 'Done');
  await remembered(phone, ({ level2 }) => level2.progressValue === 100);
  // Read after the grounding kit is stored. The breathing page is shared, but it must not advance
  // the anger module, unlock its next level or leave a record there.
  expect(await keptModule('managingAngerState')(phone, () => true)).toMatchObject({
    level2: { progressValue: 12.5 },
    level3: { isLocked: true },
    savedPostersMySpace: { level2: [] },
  });
});
