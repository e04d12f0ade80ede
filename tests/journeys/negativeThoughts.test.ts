/*
 * Journeys through the three levels of Negative Thoughts: two quizzes, a jar of thoughts, and the
 * exercise that sets a fairer thought against one of them. The helpers press through the screens,
 * while `kept` polls the stored `negativeThoughtsState`, so most journeys check both what is seen
 * and what is saved. The second and third level share one record: a thought put in the jar at
 * level two is lengthened when it is untwisted at level three. `withJar` starts a journey with the
 * first two levels finished and the given thoughts already inside.
 */
import { expect, journey } from './journey';
import { done } from './modules';
import type { Phone, Tree } from './Phone';
import { textsIn } from './texts';

/**
 * Returns an unfinished expectation that reads the storage again until the matcher holds or 20
 * seconds pass, since saving may lag behind the screen. Callers must await the matcher, or nothing
 * is checked. Before the first save the state counts as `{}`.
 */
const kept = (phone: Phone) =>
  expect.poll(async () => JSON.parse((await phone.stored('root')) ?? '{}').negativeThoughtsState, { timeout: 20_000 });

/**
 * Accepts any time in the stored form, for thoughts added during a run. `EARLIER` has the same
 * form but is compared exactly, so a thought that was there before must keep its own time.
 */
const MOMENT = expect.stringMatching(/^\w{3} \w{3} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4}$/);
const EARLIER = 'Mon Mar 02 2020 21:15:03 GMT+0530';
/**
 * The place in `answer` carries the meaning: the time comes first and the text second. Untwisting
 * adds four more entries: the trap, the fairer thought, the chosen questions and their answers.
 */
const thought = (...answer: unknown[]) => ({ answer, prev: null, next: null });

const withJar = (...thoughts: string[]): Tree => ({
  negativeThoughtsState: {
    showMainIntro: false,
    level1: done,
    level2: { ...done, responses: { ...thoughts.map((text) => thought(EARLIER, text)) } },
    level3: { isLocked: false },
  },
});

/**
 * The right picks in the order in which the quiz asks, so the two lists of seven can be walked
 * page by page.
 */
const TRAPS = [/^Two Boxes/, /^Me, My, I/, /^Guess Work/, /^Always and Never/, /^To the Max/, /^Bad Labels/, /^Should/];
const UNFAIR = [/never be good/, /does not care/, /surely going/, /ruined/, /only because/, /useless/, /^Nobody has/];

const answerQuiz = async (phone: Phone, picks: readonly RegExp[]) => {
  for (const pick of picks) {
    // Next must be locked until something is picked, so this helper works only from a page that
    // has no pick yet. Journeys that have answered some pages pass it a slice of the list.
    expect(await phone.control('Next Button').isDisabled()).toBe(true);
    await phone.press(pick);
    await phone.sees('That’s right');
    await phone.goOn();
  }
};

/**
 * Keys begin at 1 and each answer points to its neighbours. The first has `prev: null`, because 0
 * falls through to null, and `next: 2`; the seventh has `prev: 6` and `next: null`. The 6 ties
 * this helper to quizzes of seven questions.
 */
const asStored = (answers: string[]) =>
  Object.fromEntries(answers.map((answer, at) => [at + 1, { answer, prev: at || null, next: at < 6 ? at + 2 : null }]));

const addThought = async (phone: Phone, text: string) => {
  await phone.type('Start typing here', text);
  await phone.press('Add');
};

/**
 * Takes one thought through the whole exercise and always picks the same trap. The keys of
 * `answers` serve twice, first as the questions to tick and then as the fields to fill. With `{}`
 * both loops do nothing, which shows that the questions may be skipped, whereas the fairer thought
 * may not.
 */
const untwist = async (phone: Phone, which: RegExp, answers: Record<string, string>, balanced: string) => {
  await phone.press(which);
  await phone.press('Untwist it');
  expect(await phone.control('Next Button').isDisabled()).toBe(true);
  await phone.press(/^Always and Never/);
  await phone.goOn();
  for (const question of Object.keys(answers)) await phone.press(question);
  await phone.goOn();
  for (const [question, answer] of Object.entries(answers)) await phone.type(question, answer);
  await phone.goOn(2);
  expect(await phone.control('Next Button').isDisabled()).toBe(true);
  await phone.type(/fairer thought/, balanced);
  await phone.goOn();
};

journey('from the toolkit to the third level done', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'selfHelp' });
  await phone.press(/^Negative Thoughts/);
  await phone.goOn(2);
  await phone.press('Rarely');
  await phone.goOn();
  await phone.press('Yes');

  await phone.press(/^Thought Traps/);
  await phone.goOn(4);
  await phone.press('Start');
  await answerQuiz(phone, TRAPS);
  const labels = ['Two Boxes', 'Me My I', 'Guess Work', 'Absolutely', 'Max', 'Bad Labels', 'Should'];
  // One quiz of the level's two is done, and what is saved are short labels and not the words on
  // the buttons: "Always and Never" is kept as "Absolutely".
  await kept(phone).toMatchObject({ level1: { progressValue: 12.5, responses: asStored(labels) } });
  await phone.press('Start');
  await answerQuiz(phone, UNFAIR);
  await phone.press('Done');
  await phone.sees('Thought Jar is open now.');
  await phone.press('Okay');

  await phone.press(/^Thought Jar/);
  await phone.goOn(2);
  await phone.sees(/ending your life.*14416.*112/);
  await phone.press(/^My thought begins with/);
  await phone.press('I will never');
  await addThought(phone, 'find work');
  await phone.press('Done');
  await phone.goOn();
  await phone.sees('Thought Twister is open now.');
  await phone.press('Okay');

  await phone.press(/^Thought Twister/);
  await phone.goOn(3);
  await untwist(
    phone,
    /I will never find work$/,
    { 'What facts speak against it?': 'I had two jobs' },
    'It may take time',
  );
  await phone.press('Enough for today');
  await phone.goOn();
  await phone.arrivesAt('negativeThoughts');

  // The second quiz writes over the same keys 1 to 7, so level one ends with places in place of
  // the trap labels seen earlier.
  const places = ['Fourth', 'Fourth', 'Second', 'Third', 'Third', 'Third', 'Fifth'];
  const stamped = [{ timeofUpdate: expect.any(String) }];
  // Questions and answers are each kept as one string with commas between the places. This
  // question stands in the second place, and its answer takes the same place in the other string.
  const slots = (text: string) => `,${text},,,,,,,,`;
  const worked = ['absolutely', 'It may take time', slots('What facts speak against it?'), slots('I had two jobs')];
  await kept(phone).toMatchObject({
    level1: { ...done, responses: asStored(places.map((place) => `${place} Option`)) },
    level2: { ...done, responses: { 0: thought(MOMENT, 'I will never find work', ...worked) } },
    level3: done,
    savedPostersMySpace: { level1: stamped, level2: stamped, level3: stamped },
  });
  await phone.untilStored('NEGATIVE_THOUGHTS', 'true');
});

journey('a wrong pick is met in words and may be kept; after "Later" the quiz begins again', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'negativeThoughts', tree: withJar() });
  const start = async () => {
    await phone.press(/^Thought Traps/);
    await phone.goOn(4);
    await phone.press('Start');
    await phone.sees('1 of 7');
  };
  await start();
  await answerQuiz(phone, TRAPS.slice(0, 1));
  // This pick is made on the second page, where it is wrong, and is left standing while the first
  // page is visited again.
  await phone.press(/^Two Boxes/);
  await phone.press('Previous Button');
  await phone.sees('That’s right');
  await phone.press(/^Bad Labels/);
  await phone.sees('This one is “Two Boxes”.');
  await phone.goOn();
  // The second page has kept its pick, although the first was changed in the meantime.
  expect(await phone.control(/^Two Boxes/).getAttribute('aria-checked')).toBe('true');
  await phone.press(TRAPS[1]!);
  await phone.goOn();
  await answerQuiz(phone, TRAPS.slice(2));
  await phone.press('Later');
  // A wrong pick does not block the way and is saved as it was made, here under key 1.
  await kept(phone).toHaveProperty('level1.responses.1.answer', 'Bad Labels');
  // `start` looks for "1 of 7", so beginning anew means the first question and not the place where
  // the person left.
  await start();
});

journey('a double tap adds one thought, and a deleted one keeps its key over a restart', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'ntThoughtJar', tree: withJar('No one calls') });
  await phone.press(/^My thought begins with/);
  await phone.press('I must');
  await phone.type('Start typing here', 'be faster');
  // Both clicks fall on the same button before the field can be filled anew. A second copy would
  // take key 2 and spoil the full comparison at the end.
  await phone.control('Add').dblclick();
  await phone.press(/I must be faster/);
  // Deleting leaves the record in its place and marks it through `prev`. Key 1 therefore stays
  // taken, and the next thought gets key 2 even after a restart.
  const deleted = { ...thought(MOMENT, 'I must be faster'), prev: 'deleted' };
  await kept(phone).toHaveProperty('level2.responses.1', deleted);

  await phone.restart();
  await addThought(phone, 'a burden');
  expect(await phone.canRead('be faster')).toBe(false);
  await kept(phone).toHaveProperty('level2.responses', {
    0: thought(EARLIER, 'No one calls'),
    1: deleted,
    2: thought(MOMENT, 'I am a burden'),
  });
});

journey('a thought that was untwisted is deleted only after a yes', async ({ phone }) => {
  // The entries after the text are what make this thought an untwisted one. The last two hold
  // nothing but separators, as no question was chosen.
  const untwisted = thought(EARLIER, 'I must win', 'absolutely', 'I can try', ',,,,,,,,,', ',,,,,,,,,');
  const tree = { negativeThoughtsState: { level2: { ...done, responses: { 0: untwisted } } } };
  await phone.openAs('asha', { scene: 'ntThoughtJar', tree });
  await phone.press('Remove: I must win');
  await phone.press('No');
  await phone.press('Remove: I must win');
  await phone.press('Yes');
  // The mark is all that changes: the work done on the thought stays in the record.
  await kept(phone).toHaveProperty('level2.responses.0', { ...untwisted, prev: 'deleted' });
  expect(await phone.canRead('I must win')).toBe(false);
});

journey('a jar that was filled on an earlier day is enough to go on', async ({ phone }) => {
  const level2 = { isLocked: false, responses: {} };
  await phone.openAs('asha', { scene: 'ntThoughtJar', tree: { negativeThoughtsState: { level2 } } });
  expect(await phone.control('Done').isDisabled()).toBe(true);
  await addThought(phone, 'a burden');
  // The thought must have reached the storage before the restart, or there would be nothing to
  // find afterwards.
  await kept(phone).toHaveProperty('level2.responses.0');
  await phone.restart();
  // Done was locked for the empty jar, and is open now without anything being added in this
  // session.
  await phone.press('Done');
  await phone.goOn();
  await phone.sees('Thought Twister is open now.');
});

journey(
  '"No, never" is read back whole, and the filters tell untwisted thoughts from the others',
  async ({ phone }) => {
    await phone.openAs('asha', { scene: 'ntLevel3', tree: withJar('No one calls', 'I am useless', 'I must win') });
    await phone.goOn(3);
    // The first answer holds a comma, the very sign that parts the stored answers, so splitting
    // the string carelessly would cut it in two.
    const answers = { 'Is it true every single time?': 'No, never', 'Does it help me to think this way?': 'Not much' };
    await untwist(phone, /I am useless$/, answers, 'I slipped, once');
    await phone.press('Another thought');
    await untwist(phone, /I must win$/, {}, 'I can try');
    await kept(phone).toHaveProperty(
      'level2.responses.2',
      thought(EARLIER, 'I must win', 'absolutely', 'I can try', ',,,,,,,,,', ',,,,,,,,,'),
    );

    await phone.restart();
    await phone.goOn(3);
    await phone.press('Filter by');
    await phone.press('Not yet untwisted');
    expect([await phone.canRead('No one calls'), await phone.canRead('I am useless')]).toEqual([true, false]);
    await phone.press('Untwisted');
    expect(await phone.canRead('No one calls')).toBe(false);
    await phone.press(/I am useless$/);
    // The `s` flag lets the dots run over line breaks, so one pattern checks the order of trap,
    // questions, answers and fairer thought. Each answer must follow its own question.
    expect(await phone.page.locator('body').innerText()).toMatch(
      /Always and Never.*every single time\?\s+No, never\s+Does it help.*\?\s+Not much.*I slipped, once/s,
    );
  },
);

journey('a thought written in Kannada is read in Kannada from its first word', async ({ phone }) => {
  const say = textsIn('kn');
  await phone.openAs('asha', { scene: 'ntThoughtJar', language: 'kn', tree: withJar() });
  await phone.type(say('component_key_START_TYPING'), 'ಒಂಟಿ');
  await phone.press(say('components_NegativeThoughts_NTLevel2_NTUnit5_ThoughtJar_13'));
  await phone.sees('ನಾನು ಒಂಟಿ');
  // The beginning is stored in English although it is shown in Kannada, so the screen has to
  // translate it while leaving the person's own words alone.
  await kept(phone).toHaveProperty('level2.responses.0.answer.1', 'I am ಒಂಟಿ');
});

journey('from the jar the back key leads to the list of level three, with the new thought in it', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'ntLevel3', tree: withJar() });
  await phone.goOn(3);
  await phone.press('Open my jar');
  await addThought(phone, 'tired');
  await phone.pressBackKey();
  await phone.arrivesAt('ntLevel3');
  // The journey began with an empty jar, so this row can come only from the thought just added.
  await phone.press(/I am tired$/);
  await phone.press('Untwist it');
});

journey('the arrow of an iPhone, which has no back key, leads out of the jar as well', async ({ phone }) => {
  const finished = { negativeThoughtsState: { ...withJar().negativeThoughtsState, level3: done } };
  await phone.openAs('asha', { isIPhone: true, scene: 'ntLevel3', tree: finished });
  await phone.goOn(3);
  await phone.press('Open my jar');
  await phone.arrivesAt('ntThoughtJar');
  await phone.press('Back');
  await phone.arrivesAt('ntLevel3');
  expect(await phone.canRead('Leave this exercise?')).toBe(false);
  // The button can be pressed at once, without the three steps from before, so the way back led to
  // the list and not to the start of the level.
  await phone.press('Open my jar');
});

journey('the back key leads out of a finished level two without a question, and takes nothing', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'ntLevel2', tree: withJar('No one calls') });
  await phone.goOn(2);
  await addThought(phone, 'tired');
  await phone.pressBackKey();
  await phone.arrivesAt('ntLevel2');
  await phone.pressBackKey();
  await phone.arrivesAt('home');
  // The key of the new thought follows the old one, the finished level stays finished, and level
  // three stays open.
  await kept(phone).toMatchObject({
    level2: { ...done, responses: { 0: thought(EARLIER, 'No one calls'), 1: thought(MOMENT, 'I am tired') } },
    level3: { isLocked: false },
  });
});

journey('the picks of a quiz outlast a look at the page before it', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'ntLevel1' });
  await phone.goOn(4);
  await phone.press('Start');
  await phone.press(/^Two Boxes/);
  await phone.press('Previous Button');
  await phone.press('Start');
  // Going back one page keeps the picks, unlike leaving with "Later", after which the quiz starts
  // over.
  expect(await phone.control(/^Two Boxes/).isChecked()).toBe(true);
});
