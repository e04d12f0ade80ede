/*
 * Journeys through My Space, the page that gathers recent activity, reports, posters, progress and
 * the crisis plan. The sample trees of several features are folded into one stored state,
 * `everything`, which stands for somebody who has finished it all, while other journeys begin with
 * nothing or with a small tree of their own. Small builders turn titles into `Way` rows, and one
 * journey runs once for each group of them, opening each way and coming back through `comeBack`.
 * At the end it checks that looking around changed neither the recent list nor the stored
 * progress.
 */
import { samples as firstBarriers } from '../../tools/gallery/features/barriersOneToSeven';
import { samples as barriers } from '../../tools/gallery/features/breakingBarriers';
import { samples as crisis } from '../../tools/gallery/features/copingWithCrisis';
import { finishedEverything } from '../../tools/gallery/features/mySpace';
import { samples as criticality } from '../../tools/gallery/features/selfCriticality';
import { together } from '../../tools/gallery/samples';
import { expect, journey } from './journey';
import { keptModule } from './modules';
import type { Phone, Tree } from './Phone';

/**
 * The top-level keys are the names of state slices, and the long journey at the end walks through
 * them by name.
 */
const everything = [firstBarriers.tree, barriers.tree, crisis.tree, criticality.tree, finishedEverything].reduce(
  together,
  {},
) as Tree;

const SAVED = 'Saved on 5/11/2026, 9:15 pm';
/**
 * The rows carry title and time in one accessible name, so a row with a wrong time is not found at
 * all.
 */
const saved = (title: string) => `${title}, ${SAVED}`;

async function openMySpace(phone: Phone, tree?: Tree) {
  await phone.openAs('asha', { tree });
  await phone.press('My Space');
  await phone.sees('Recent activity');
}

/**
 * Reads the rows at once without waiting, which is why `openMySpace` first waits for the heading
 * of the list.
 */
const recent = (phone: Phone) => phone.page.getByRole('listitem').allInnerTexts();

journey('a new person finds the crisis tips, the way to a plan, and what will be kept here', async ({ phone }) => {
  await openMySpace(phone);
  expect(await recent(phone)).toEqual(['“Coping With Crisis” is always open']);

  await phone.press('My reports');
  await phone.sees('Your reports from “Self Discovery” will be kept here.');
  await phone.press('My progress, 0 Topics | 0 Levels');
  await phone.sees('The levels you finish will be kept here');
  // One card gives way to another: opening the progress has closed the reports.
  expect(await phone.canRead('Your reports from')).toBe(false);

  await phone.press('My crisis plan');
  await phone.press('My steps for a hard time, No plan yet. Begin here.');
  await phone.arrivesAt('copingCrisisSecondIntro');
  await phone.press('Back');

  // One poster is counted although nothing has been saved yet, because the crisis tips are there
  // from the start.
  await phone.press('My posters, 1 Saved');
  await phone.press('Tips for a crisis, Coping With Crisis');
  await phone.goOn();
  await phone.press('Okay');
  await phone.press('Back');
  await phone.press('Back');
  // Reading the tips to their end has moved the count from 0 to 1, and the words change to the
  // singular with it.
  await phone.press('My progress, 1 Topic | 1 Level');
  // The time of saving is the moment of this run, so the pattern stops before it.
  await phone.control(/^Understanding Crisis States, Saved on/).waitFor();
});

journey('the crisis plan is two taps from My Space, also without internet', async ({ phone }) => {
  await openMySpace(phone, everything);
  await phone.loseNetwork();
  await phone.press(saved('My crisis plan'));
  const row = phone.control(saved('My steps for a hard time'));
  // It opens in sight, though its card stands far down.
  await phone.until(async () => (await row.boundingBox())!.y < phone.page.viewportSize()!.height - 100);
  // A click scrolls its target into view by itself, so the row's place has to be measured before
  // this, or the check would pass for a row far below the screen.
  await row.click();
  await phone.arrivesAt('copingCrisisResponsePlan');
  await phone.press(/, 2 /);
  await phone.sees('Amma');
});

journey('only what was really finished or kept is listed', async ({ phone }) => {
  // Each slice of the tree below is finished in a different measure: one level, two levels, a
  // second level without a first, a saved record without any level, and barriers kept as lists of
  // titles.
  const done = { isLocked: false, progressValue: 100 };
  await openMySpace(phone, {
    selfDiscoveryState: { level1: done },
    selfCriticalityState: { level1: done, level2: done },
    managingAngerState: { level2: done },
    managingWorryState: { showMainIntro: false, savedPostersMySpace: { level3: [{}] } },
    breakingBarrierState: {
      completedBarriers: ['Others don’t think it’s a problem', 'Doubts about treatment options'],
      savedPosters: Array(3).fill('Dislike talking about my feelings'),
    },
  });
  // The order counts as well as the content. Managing Anger and Managing Worry have no row here,
  // though both have a slice in the tree.
  expect(await recent(phone)).toEqual([
    'Self Discovery',
    'Weight of my problem',
    '“Coping With Crisis” is always open',
    'Breaking Barriers',
    'Doubts about treatment options',
    'Self Criticality',
  ]);
  // The second level of Managing Anger brings two exercises, while its iceberg stays away. Levels
  // one and two of Self Criticality bring none of its short ways.
  expect(await phone.control(/, (Managing Anger|Self Criticality)$/).allInnerTexts()).toEqual([
    'Bubble Pop\nManaging Anger',
    'Deep breathing\nManaging Anger',
  ]);
  // Three copies of one poster count once, and the crisis tips make the second.
  await phone.control('My posters, 2 Saved').waitFor();

  // The record has lost its time.
  await phone.press('My progress, 1 Topic | 1 Level');
  // The single level counted is the record under `savedPostersMySpace`. The finished levels of the
  // other slices have no such record and add nothing to the count.
  await phone.press('Managing worry, Saved earlier');
  await phone.arrivesAt('mwLevel3');
});

/** What is pressed, the scene that it opens, and words that show it to be the person's own. */
type Way = [control: string | RegExp, scene: string, words?: string];

const link = (title: string) => `Go to level: ${title}`;
/**
 * Without `words` the third place stays undefined, and the journey then skips looking for the
 * person's own text.
 */
const poster = (title: string, scene: string, words?: string): Way => [`${title}, Breaking Barriers`, scene, words];
/**
 * Each title gives two ways to the same scene, the saved row and the link beside it, numbered from
 * the title's place. So `levels('sc', 'Inner Critic', …)` begins with two ways to `scLevel1`, and
 * the order of the titles must be the order of the levels.
 */
const levels = (code: string, ...titles: string[]) =>
  titles.flatMap((title, at) => [saved(title), link(title)].map((name): Way => [name, `${code}Level${at + 1}`]));
/**
 * Unlike a level, a report has two different targets: the row opens the kept card, and the link
 * leads to the level that it came from.
 */
const report = (title: string, words: string, level: string): Way[] => [
  [saved(title), 'mySpaceReportCard', words],
  [link(title), level],
];

/**
 * Five reports come from three levels, since the second and the third level each leave two. That
 * makes ten ways.
 */
const reports = [
  ...report('Weight of my problem', 'The first look.', 'sdLevel1'),
  ...report('Familiar Stories: Raghav’s grey days', 'One story.', 'sdLevel2'),
  ...report('Familiar Stories: all stories together', 'Several stories.', 'sdLevel2'),
  ...report('Rating my State of Mind: my result', 'What was found.', 'sdLevel3'),
  ...report('Rating my State of Mind: what may help', 'What to do.', 'sdLevel3'),
];

const PROGRESS = 'My progress, 10 Topics | 27 Levels';

journey('a shaking hand opens a card on a small phone, and nothing that moves under it', async ({ phone }) => {
  const { mouse, clock } = phone.page;
  await phone.page.setViewportSize({ width: 320, height: 640 });
  await openMySpace(phone, everything);
  const card = phone.control(PROGRESS);
  await card.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await card.boundingBox())!;
  // The place is measured once and clicked as bare coordinates, so the second tap lands on the
  // same point of the glass whatever has moved under it. A click on a locator would follow the
  // card.
  const tap = () => mouse.click(x + width / 2, y + height / 2);

  // With the clock paused, timers run only as far as `runFor` lets them, so the gap between the
  // taps does not depend on the speed of the machine.
  await clock.pauseAt(Date.now() + 60_000);
  await tap();
  await clock.runFor(100);
  // After 100 ms the card has already risen by more than its own height, so the second tap meets
  // something else. Without this check the journey could pass with the card still under the
  // finger.
  expect((await card.boundingBox())!.y).toBeLessThan(y - height);
  await tap();
  await clock.runFor(1000);
  expect(phone.scene()).toBe('mySpace');
  // The second tap has neither opened what slid under it, which would change the scene, nor closed
  // the card again.
  expect(await card.getAttribute('aria-expanded')).toBe('true');
});

/** `menu` is where the way back may end instead of at My Space. */
const everyWay: { name: string; card?: string; menu?: string; ways: Way[] }[] = [
  {
    name: 'the short ways into Self Criticality',
    menu: 'selfCriticality',
    ways: [
      ['View all', 'selfHelp'],
      ['My kind script, Self Criticality', 'scUnit5'],
      ['My journal, Self Criticality', 'scLevel3'],
      ['A letter to myself, Self Criticality', 'scUnit7'],
    ],
  },
  {
    name: 'the short ways into Managing Anger',
    menu: 'managingAnger',
    ways: [
      ['Anger iceberg, Managing Anger', 'maAngerIceberg'],
      ['Bubble Pop, Managing Anger', 'mabubblePop'],
      ['Deep breathing, Managing Anger', 'maDeepBreathing'],
    ],
  },
  {
    name: 'the posters',
    card: 'My posters, 7 Saved',
    ways: [
      poster('Afraid how it affects my job or family', 'barrierFourFearPoster', 'Peace at home'),
      poster('Others don’t think it’s a problem', 'barrierSevenVignette'),
      poster('Dislike talking about my feelings', 'barrierNineTips'),
      poster('Doubts about treatment options', 'barrierTenTips', 'I missed the bus'),
      poster('Afraid to consult a professional again', 'barrierElevenSecond'),
      poster('I don’t trust therapists', 'barrierThirteenVignette'),
      ['Tips for a crisis, Coping With Crisis', 'copingCrisisTips'],
    ],
  },
  { name: 'the reports', card: 'My reports', menu: 'selfDiscovery', ways: reports },
  {
    name: 'the plan',
    card: saved('My crisis plan'),
    ways: [[saved('My steps for a hard time'), 'copingCrisisResponsePlan']],
  },
  ...(
    [
      ['selfCriticality', levels('sc', 'Inner Critic', 'Three Elements', 'Inner Friend')],
      ['behaviouralactivation', levels('ba', 'Why Activation?', 'Uplifting Action Plan', 'Stay Uplifted')],
      ['calmingsoothing', levels('cs', 'Why Bother', 'Grounding Techniques', 'Self-Soothing')],
      ['managingAnger', levels('ma', 'Aware & Empowered', 'Quick Relief', 'Thinking Cap')],
      ['managinganxiety', levels('mx', 'Observe & Challenge', 'Test Beliefs', 'Face the Fears')],
      ['managingWorry', levels('mw', 'My worry pattern', 'Worry by the clock', 'Managing worry')],
      ['negativeThoughts', levels('nt', 'Thought Traps', 'Thought Jar', 'Thought Twister')],
      ['selfDiscovery', reports],
      [
        'copingWithCrisis',
        [
          [/^Helpline Numbers, Saved on/, 'copingCrisisFirst'],
          [link('Helpline Numbers'), 'copingCrisisFirst'],
          [saved('Understanding Crisis States'), 'copingCrisisTips'],
          [link('Understanding Crisis States'), 'copingCrisisSecondIntro'],
        ],
      ],
    ] satisfies [string, Way[]][]
  ).map(([menu, ways]) => ({ name: `the progress in ${menu}`, card: PROGRESS, menu, ways })),
];

/** Declines to begin a level anew, says yes to leaving it, and goes back until My Space is in sight. */
async function comeBack(phone: Phone, from: string, menu?: string) {
  const question = phone.page.getByRole('alertdialog');
  // A link to a finished level may ask its question on arrival. It has to be answered before
  // anything else, and "No" is itself the way back, so the back key is not needed in this branch.
  if (await question.isVisible()) await phone.press('No');
  else {
    await phone.pressBackKey();
    // The back key has two possible outcomes, leaving at once or being asked. Looking for the
    // question without waiting for one of them could miss a dialog that is still on its way.
    await phone.until(async () => phone.scene() !== from || (await question.isVisible()));
    if (await question.isVisible()) {
      expect(await question.innerText(), from).toContain('What you have finished stays as it is.');
      await phone.press('Yes');
    }
  }
  // `scene()` tells where the phone is now, so the old scene must be gone before it is compared
  // with `menu`.
  await phone.until(() => phone.scene() !== from);
  // Some ways end in the feature's own menu and need one more step. Where a row has no `menu`, the
  // comparison fails and nothing is pressed.
  if (phone.scene() === menu) await phone.press('Back');
  await phone.arrivesAt('mySpace');
}

journey.for(everyWay)('somebody who has finished everything opens $name and comes back', async (row, { phone }) => {
  await openMySpace(phone, everything);
  const before = await recent(phone);
  // The card is pressed once, before the loop. The later ways of the row can be found only if the
  // card is still open after each return.
  if (row.card) await phone.press(row.card);
  for (const [control, scene, words] of row.ways) {
    await phone.press(control);
    await phone.arrivesAt(scene);
    // The bar's two lines stand at once; the screen under them has to load.
    await phone.until(async () => (await phone.page.locator('#root').innerText()).trim().split('\n').length > 2);
    if (words) await phone.sees(words);
    // The scene is handed over as the message, so that a failure in this long loop names the way
    // that broke.
    expect(await phone.canRead(/Not here yet|could not open/), scene).toBe(false);
    await comeBack(phone, scene, row.menu);
  }

  // Looking has cost nothing.
  expect(await recent(phone)).toEqual(before);
  // Slices without a `level1` are passed over, because there are no levels in them to compare.
  for (const slice of Object.keys(everything).filter((name) => 'level1' in everything[name]!)) {
    const { level1, level2, level3 } = await keptModule(slice)(phone, () => true);
    // Declining to begin anew and saying yes to leaving must both keep a finished level whole, so
    // each one still has to be unlocked and at 100.
    for (const level of [level1, level2, level3])
      expect(level, slice).toMatchObject({ isLocked: false, progressValue: 100 });
  }
});
