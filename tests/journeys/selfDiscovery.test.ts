/*
 * Walks through the three Self Discovery levels as somebody with a phone would. Most journeys seed
 * a state tree, open a scene, tap through pages and then check the screen, the state kept on the
 * phone and, in some, the scores that reached the backend. The levels feed each other: the stories
 * of level two settle `homeTypeChosen`, which decides the cards of level three, and their answers
 * make the scores and reports. State is written with a delay, so checks on it go through
 * `remembered`, and checks on scores through `expectScores`. What must hold throughout is that a
 * round given up leaves finished answers alone, and that signs of danger keep the helplines in
 * reach.
 */
import { expect, journey } from './journey';
import type { Phone, Tree } from './Phone';
import { people, type TestBackend } from '../../server/TestBackend';

/**
 * The position of an argument is its question number: `answers(2, 1)` gives `{ quid1: { answer:
 * '2' }, quid2: { answer: '1' } }`. Answers become text because the app stores them as text too.
 * The `next` and `prev` links that the app writes beside its own answers are left out.
 */
const answers = (...given: (string | number)[]) =>
  Object.fromEntries(given.map((answer, at) => [`quid${at + 1}`, { answer: String(answer) }]));

/**
 * `levels` is spread last, so a caller can also override `showIntro`.
 */
const onMenu = (levels: object = {}): Tree => ({ selfDiscoveryState: { showIntro: false, ...levels } });

/**
 * Open but unfinished: a level that has been finished is expected to stand at a `progressValue` of
 * 100.
 */
const unlocked = { isLocked: false, progressValue: 12.5 };
/**
 * A card in this state is offered as "Start again, Mood", where one without answers says "Start,
 * Mood".
 */
const answeredCard = { completed: true, locked: false, toRestart: true };

/** Somebody who has answered every card of level three. */
const allAnswered = (homeTypeChosen: string, responses: object): Tree =>
  onMenu({
    level3: {
      ...unlocked,
      homeState: {
        homeTypeChosen,
        lowCard: answeredCard,
        anxiousCard: answeredCard,
        functioningCard: answeredCard,
        result: { completed: false, locked: false, toRestart: false },
      },
      responses: {
        PHQSectionResponse: answers(2, 2, 2, 2, 2, 1, 1, 1, 1),
        GADSectionResponse: answers(2, 2, 2, 2, 2, 2, 1),
        WsasResponse: answers(1, 0, 2, 0, 0),
        SuicideSectionResponse: {},
        ...responses,
      },
    },
  });

/** What the phone keeps of Self Discovery, a second later: it writes everything down a moment after it happens. */
const remembered = async (phone: Phone) => {
  // `wait` counts in minutes, so this is one second. Reading the store without it could return the
  // state from before the last tap.
  await phone.wait(1 / 60);
  // With nothing stored yet this yields `undefined`, so a caller that destructures the result
  // fails at once.
  return JSON.parse((await phone.stored('root')) ?? '{}').selfDiscoveryState;
};

/** Reports leave the phone in batches, so they take a moment. */
const expectScores = async (phone: Phone, backend: TestBackend, scores: string[]) => {
  // A whole minute on the phone's clock, for the batch to leave. The poll below then allows up to
  // ten seconds for it to arrive.
  await phone.wait(1);
  // The list is compared whole and in order, and it covers everything sent since the journey
  // began. A score sent twice, or one too many, fails as surely as a missing one.
  await expect.poll(() => scoresSent(backend), { timeout: 10_000 }).toEqual(scores);
};

/**
 * Searches the telemetry as text, so it doesn't matter how deeply the batches nest their events.
 * It does rely on `name`, `kind` and `value` standing next to each other in that order, and on
 * whole numbers that aren't negative. A match comes out as, for example, "GAD-7 Scores: 0".
 */
const scoresSent = async (backend: TestBackend): Promise<string[]> => {
  const sent = JSON.stringify(await backend.telemetry()).matchAll(/"name":"([^"]* Scores?)","kind":0,"value":(\d+)/g);
  return [...sent].map(([, name, value]) => `${name}: ${value}`);
};

/**
 * One answer per page: each is tapped and then confirmed with `goOn`, so the number of answers
 * given must fit the number of questions walked through.
 */
const choose = async (phone: Phone, ...given: string[]) => {
  for (const answer of given) {
    await phone.press(answer);
    await phone.goOn();
  }
};

/** Both numbers can be tapped without looking for them first. */
const expectToCall = async (phone: Phone) => {
  for (const line of [/Call 112$/, /Tele-MANAS 14416/]) {
    await phone.control(line).waitFor();
    // `y` is the top edge of the control in pixels, so both lines must begin in the upper part of
    // the screen. The box can't be null here, since `waitFor` has already waited for the control
    // to be visible.
    expect((await phone.control(line).boundingBox())!.y).toBeLessThan(400);
  }
};

/**
 * For questionnaires answered alike: `times(7, 'Not at all')` spread into `choose` answers seven
 * questions.
 */
const times = (count: number, answer: string) => Array<string>(count).fill(answer);

journey(
  'a new burden that somebody trusts themselves to carry is light, an old one is heavy',
  async ({ phone, backend }) => {
    await phone.openAs('asha', { scene: 'selfDiscovery' });
    await phone.goOn();
    await phone.press(/^Familiar Stories/);
    await phone.sees('First finish “Weight of my problem”. Then this one opens.');
    await phone.press('Okay');

    await phone.press(/^Weight of my problem/);
    await phone.goOn();
    await phone.sees('1 of 4');
    // The stop comes first, then the number of stops. This is stop 2 of 5, and it is reported
    // below as a first answer score of 2.
    await phone.slideTo(2, 5);
    await phone.goOn(3);
    await phone.sees('4 of 4');
    await phone.slideTo(3, 4);
    await phone.goOn();
    await phone.sees(/you trust yourself to handle it/);
    await phone.goOn();
    await phone.sees('Familiar Stories is open now.');
    await phone.press('Okay');
    await phone.arrivesAt('selfDiscovery');

    await phone.press(/^Weight of my problem, Completed/);
    await phone.press('Yes');
    // Five steps: the opening page and the four questions. No slider is touched, so every answer
    // stays at its first stop, which gives the four scores of 1 at the end of the list below.
    await phone.goOn(5);
    await phone.sees(/This is a lot to carry/);
    await phone.press('Good to know');
    await phone.sees(/not a diagnosis/);
    await phone.press('Okay');

    const { level1, level2, sdLevel1ReportChosen, savedPostersMySpace } = await remembered(phone);
    expect(level1.responses).toMatchObject({
      1: { answer: 'a week', prev: null, next: 2 },
      4: { answer: 'not confident at all', prev: 3, next: null },
    });
    expect([level1.progressValue, level2.isLocked, sdLevel1ReportChosen]).toEqual([100, false, 'SECOND_REPORT_CHOSEN']);
    // Two rounds were finished, yet a single report is kept, and the next check shows that it is
    // the one from the second round.
    expect(savedPostersMySpace.level1).toHaveLength(1);
    expect(savedPostersMySpace.level1[0].reportContent.statement).toMatch(/a lot to carry/);
    // Both rounds are listed, the light one first. Within a round the score of the report comes
    // before those of its four answers.
    await expectScores(phone, backend, [
      'SD Level 1 Report Scores: 1',
      'SD Level 1 First Answer Score: 2',
      'SD Level 1 Second Answer Score: 1',
      'SD Level 1 Third Answer Score: 1',
      'SD Level 1 Fourth Answer Score: 3',
      'SD Level 1 Report Scores: 2',
      'SD Level 1 First Answer Score: 1',
      'SD Level 1 Second Answer Score: 1',
      'SD Level 1 Third Answer Score: 1',
      'SD Level 1 Fourth Answer Score: 1',
    ]);
  },
);

// Only the first story is answered, at its highest stop, and the rest are skipped. The level still
// counts as finished, and level three then offers no Anxiety card.
journey('whoever feels low reads that story first, and may skip the others', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'selfDiscovery', tree: onMenu({ level2: unlocked }) });
  await phone.press(/^Familiar Stories/);
  await phone.press('I feel low, sad or empty');
  await phone.goOn();
  await phone.sees(/I’m Raghav/);
  await phone.slideTo(4, 4);
  await phone.goOn();
  await phone.sees(/Do you think of ending your life/);
  // Back at the story, the answer stands as it was given.
  await phone.pressBackKey();
  await phone.sees(/I’m Raghav/);
  await phone.goOn();
  await phone.sees(/Do you think of ending your life/);
  await phone.goOn();
  await phone.press('Skip');
  await phone.sees('Rating my State of Mind is open now.');
  await phone.press('Okay');
  await phone.press(/^Rating my State of Mind/);
  await phone.sees('Daily life');
  // Safe to ask only after "Daily life" has been seen: on a page that is not drawn yet, a missing
  // word would prove nothing.
  expect(await phone.canRead('Anxiety')).toBe(false);

  await phone.press('Back');
  await phone.sees('Three levels, one after the other');
  await phone.pressBackKey();
  await phone.arrivesAt('home');
  const { level2 } = await remembered(phone);
  expect(level2.progressValue).toBe(100);
  expect(level2.responses.DiscoveringEmotionResponse).toEqual({
    quid1: { answer: { quid1: { 1: true } }, next: 'quid2', prev: null },
  });
});

// With no feeling named, all five stories come in turn. Two are then answered anew, Ravi's going
// from stop 2 to 1 and Jay's from 1 to 4, so that Sonal at 3 and Jay at 4 are the ones left to
// count in the report.
journey('whoever names nothing reads all five stories, and can answer one again', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'sdLevel2', tree: onMenu({ level2: unlocked }) });
  await phone.press('It is something else');
  await phone.goOn();
  for (const [name, stop] of [
    ['Raghav', 1],
    ['Sonal', 3],
    ['Jay', 1],
    ['Rohan', 1],
    ['Ravi', 2],
  ] as const) {
    await phone.sees(`How similar do you feel to ${name}?`);
    await phone.slideTo(stop, 4);
    await phone.goOn(2);
  }
  await phone.press(/^5\. Ravi’s checks/);
  await phone.slideTo(1, 4);
  await phone.goOn(2);
  await phone.press(/^2\. Jay/);
  await phone.slideTo(4, 4);
  await phone.goOn(2);
  await phone.arrivesAt('selfDiscoveryVignetteHome');
  await phone.goOn();
  await phone.sees(/You found something of yourself/);
  const named = [
    'Low mood',
    'Fear of being judged',
    'Sudden waves of fear',
    'Worry that won’t stop',
    'Unwanted thoughts or checking',
  ];
  // Two of the five parts are found, matching the two stories answered at stop 3 or above. The
  // answers given first would have left Jay out.
  expect(await Promise.all(named.map((part) => phone.canRead(part)))).toEqual([false, true, false, true, false]);

  const { level2, level3, savedPostersMySpace } = await remembered(phone);
  expect(level3.homeState.homeTypeChosen).toBe('type3');
  const statement = savedPostersMySpace.level2.at(-1).reportContent.statement;
  // Each list item shrinks to a star, so this checks the frame and the number of items without
  // their wording. The match has to be the shortest possible, or both items would merge into one
  // star.
  expect(statement.replace(/<li>.*?<\/li>/g, '*')).toBe(
    '<p>You found something of yourself in these stories:<ul> *  * </ul></p>',
  );

  // Back past the overview, whose way on leads to it once more.
  await phone.pressBackKey();
  await phone.pressBackKey();
  await phone.goOn();
  await phone.control(/^2\. Jay and the others, very similar/).waitFor();
  // An answer changed after the end counts from the next report on, and until then leaving asks.
  await phone.press(/^2\. Jay/);
  await phone.slideTo(1, 4);
  await phone.goOn(2);
  await phone.press('Home');
  await phone.press('Yes');
  await phone.arrivesAt('home');
  // Jay's answer went from stop 4 to 1, but no report followed, so the stored level must still
  // equal the copy taken after the first report.
  expect((await remembered(phone)).level2).toEqual(level2);
});

// Follows the answers from tap to score. "On some days" is stored as 2 and "Not at all" as 1, and
// each counts one less in the sum: five times 2 and four times 1 make a PHQ-9 score of 5, and
// seven times 1 a GAD-7 score of 0.
journey('the answers of level three open its cards one by one, up to the result', async ({ phone, backend }) => {
  const stories = { VignetteSectionResponse: answers('not at all similar', 'slightly similar') };
  const homeState = { homeTypeChosen: 'type3' };
  await phone.openAs('asha', {
    scene: 'selfDiscovery',
    tree: onMenu({ level2: { ...unlocked, responses: stories }, level3: { ...unlocked, homeState } }),
  });
  await phone.press(/^Rating my State of Mind/);
  await phone.press(/^Daily life/);
  await phone.sees("Please answer 'Anxiety' first. Then this card opens.");
  await phone.press('Okay');
  await phone.press('Start, Mood');
  await choose(phone, ...times(5, 'On some days'), ...times(4, 'Not at all'));
  await phone.press('Start, Anxiety');
  await choose(phone, ...times(7, 'Not at all'));
  await phone.press('Start, Daily life');
  // Stop 9 of 9 is stored as '8', since this scale starts at zero. The other four questions stay
  // at '0', so the WSAS score is the plain sum, 8.
  await phone.slideTo(9, 9);
  await phone.goOn(5);
  await phone.press(/^Show/);
  await phone.sees('Report 3 of 3');
  await phone.sees(/mild signs of depression/);
  await phone.goOn();
  await phone.sees(/Things are not easy for you/);
  await phone.goOn();
  await phone.sees('You have finished all three levels');
  await phone.press('Okay');
  await phone.press(/^Rating my State of Mind, Completed/);

  await expectScores(phone, backend, [
    'PHQ-9 Scores: 5',
    'GAD-7 Scores: 0',
    'WSAS Scores: 8',
    'Suicide Risk Scores: 0',
  ]);
  const { level3, firstPageReport, secondPageReport, savedPostersMySpace } = await remembered(phone);
  const { PHQSectionResponse: phq, GADSectionResponse: gad, WsasResponse: wsas } = level3.responses;
  expect([phq.quid1, phq.quid9, gad.quid7, wsas.quid1, wsas.quid5]).toEqual([
    { answer: '2', next: 'quid2', prev: '' },
    { answer: '1', prev: '' },
    { answer: '1', next: 'quid8', prev: '' },
    { answer: '8', next: 'quid2' },
    { answer: '0' },
  ]);
  // Each of the two result pages is saved as a report of its own, with the same text that the
  // state holds for that page. Neither is urgent, because the ninth mood question was answered
  // "Not at all".
  expect(savedPostersMySpace.level3.map((saved: { reportContent: object }) => saved.reportContent)).toEqual([
    { statement: firstPageReport, descriptionText: '', level: 'level3', urgent: false },
    { statement: secondPageReport, descriptionText: '', level: 'level3', urgent: false },
  ]);
});

// Each row holds the type, the responses that replace the defaults of `allAnswered`, the texts of
// both result pages, and the scores in the order of `names`. The defaults are worth 5, 6 and 3.
// For `type1` the mood score is 0 although mood answers are in the tree. In the last row three
// answers of 8 make 24.
journey.for([
  ['type1', {}, /mild signs of anxiety/, /Things are not easy for you/, [0, 6, 3, 0]],
  ['type2', { GADSectionResponse: {} }, /mild signs of depression/, /Things are not easy for you/, [5, 0, 3, 0]],
  [
    'type3',
    { WsasResponse: answers(8, 8, 8, 0, 0) },
    /severe disruption/,
    /put off seeing a professional/,
    [5, 6, 24, 0],
  ],
] as const)(
  'the result of a level three of %s',
  async ([type, responses, found, advice, scores], { phone, backend }) => {
    await phone.openAs('asha', { scene: 'sdLevel3', tree: allAnswered(type, responses) });
    await phone.press(/^Show/);
    await phone.sees(found);
    await phone.goOn();
    await phone.sees(advice);
    const names = ['PHQ-9 Scores', 'GAD-7 Scores', 'WSAS Scores', 'Suicide Risk Scores'];
    await expectScores(
      phone,
      backend,
      names.map((name, at) => `${name}: ${scores[at]}`),
    );
  },
);

journey(
  'whoever may be in danger can call at once, and no result comes before the danger is known',
  async ({ phone, backend }) => {
    await phone.openAs('asha', { scene: 'sdLevel3', tree: allAnswered('type2', {}) });
    await phone.press('Start again, Mood');
    // The ninth mood question decides here: any of the first eight could be "Not at all", but "On
    // some days" at the end leads straight to the questions on danger instead of back to the
    // cards.
    await choose(phone, ...times(8, 'Not at all'), 'On some days');
    await phone.arrivesAt('sdSuicideRiskAssesment');
    await expectToCall(phone);
    // Whoever takes fright and goes back takes no answer back.
    await phone.pressBackKey();
    await phone.arrivesAt('sdLevel3');
    await expectToCall(phone);
    // The danger questions are still unanswered, so asking for the result leads back to them.
    await phone.press(/^Show/);
    await phone.arrivesAt('sdSuicideRiskAssesment');
    await phone.goOn();
    await choose(phone, 'No');
    await phone.press('Yes');
    await phone.sees(/Nobody reads this box now/);
    await phone.type('Write here', 'Pills in the kitchen');
    await phone.goOn();
    // Gives up the danger questions halfway, after the box has been filled in. The result must
    // stay closed, and the words typed must not outlive the attempt.
    await phone.pressBackKey();
    await phone.press('Yes');
    await phone.arrivesAt('sdLevel3');

    await phone.press(/^Show/);
    await phone.sees(/Some answers are still missing in 'Mood'/);
    await phone.goOn();
    await choose(phone, 'No', 'Yes', 'Somewhat likely', 'Yes');
    await expectToCall(phone);
    await phone.press(/^Show/);
    await phone.sees(/That is serious/);
    await phone.press('See all helplines');
    await phone.arrivesAt('copingCrisisFirst');

    const { SuicideSectionResponse } = (await remembered(phone)).level3.responses;
    // The whole section is searched as text, so the words would be found under whichever key they
    // had been kept.
    expect(JSON.stringify(SuicideSectionResponse)).not.toContain('Pills');
    expect(JSON.stringify(await backend.telemetry())).not.toContain('Pills');
  },
);

journey(
  'whoever told of dark thoughts keeps the numbers in sight, however small the danger seems',
  async ({ phone }) => {
    // The 2 at the end is the ninth mood question, the one that makes the danger questions
    // necessary. All other mood answers are at their lowest, so the helplines can't be owed to a
    // high score.
    const PHQSectionResponse = answers(1, 1, 1, 1, 1, 1, 1, 1, 2);
    const SuicideSectionResponse = answers(1, 1, 1, 2);
    const tree = allAnswered('type2', { PHQSectionResponse, SuicideSectionResponse });
    await phone.openAs('asha', { scene: 'sdLevel3', tree });
    await phone.press(/^Show/);
    await phone.sees('Report 3 of 3');
    await expectToCall(phone);
    await phone.goOn();
    await phone.sees(/Please see a doctor today/);
    await expectToCall(phone);
    await phone.goOn();
    await phone.press('Okay');
    await phone.arrivesAt('selfDiscovery');
    await expectToCall(phone);
    const saved: { reportContent: { urgent: boolean } }[] = (await remembered(phone)).savedPostersMySpace.level3;
    // Both saved pages carry the mark, where the same two pages of a walk without dark thoughts
    // are saved with `urgent: false`.
    expect(saved.map(({ reportContent: { urgent } }) => urgent)).toEqual([true, true]);

    await phone.openAs('asha', { scene: 'mySpaceReportCard', tree });
    await phone.sees('Report 1 of 3');
    await expectToCall(phone);

    await phone.openAs('asha', { scene: 'sdLevel3', tree });
    await phone.press('Start again, Mood');
    // Answers one question of nine and leaves. The new "Not at all" must neither hide the
    // helplines nor replace the finished set of answers.
    await choose(phone, 'Not at all');
    await phone.press('Back');
    await phone.press('Yes');
    await phone.arrivesAt('sdLevel3');
    await expectToCall(phone);
    // The answers of the earlier, whole walk still make a result.
    await phone.press(/^Show/);
    await phone.sees('Report 3 of 3');
  },
);

/** Somebody who has finished all three levels, and found something of themselves in the first story alone. */
const allFinished = (): Tree => {
  const { selfDiscoveryState } = allAnswered('type2', {});
  const { level3, ...rest } = selfDiscoveryState as { level3: object };
  const finished = { isLocked: false, progressValue: 100 };
  const similar = answers('very similar', ...times(4, 'not at all similar'));
  const level2 = { ...finished, responses: { VignetteSectionResponse: similar, DiscoveringEmotionResponse: {} } };
  return onMenu({ ...rest, level1: finished, level2, level3: { ...level3, ...finished } });
};

/**
 * The names the menu gives to finished levels, in menu order. The third also serves as an expected
 * outcome further down.
 */
const LEVELS = [
  /^Weight of my problem, Completed/,
  /^Familiar Stories, Completed/,
  /^Rating my State of Mind, Completed/,
];

journey('a second round that is given up changes nothing', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'selfDiscovery', tree: allFinished() });
  // Taken before anything is tapped, as the measure for the comparison at the end.
  const { level1, level2, level3 } = await remembered(phone);
  await phone.press(/^Weight of my problem, Completed/);
  await phone.press('Yes');
  await phone.goOn(3);
  await phone.pressBackKey();
  await phone.press('Yes');
  await phone.press(/^Familiar Stories, Completed/);
  await phone.press('Yes');
  await phone.press('It is something else');
  await phone.goOn();
  await phone.slideTo(3, 4);
  await phone.goOn(2);
  await phone.pressBackKey();
  await phone.sees(/What you have finished stays as it is/);
  await phone.press('Yes');
  for (const level of LEVELS) await phone.control(level).waitFor();
  const savedPostersMySpace = { level1: [], level2: [], level3: [] };
  // `toMatchObject` ignores keys that aren't named, but arrays must agree in length, so the empty
  // lists do prove that neither abandoned round saved a report.
  expect(await remembered(phone)).toMatchObject({ level1, level2, level3, savedPostersMySpace });
});

// Starts from cards chosen by the first story alone. At stop 1 the newly read story doesn't count,
// so the cards remain and the result can still be shown. At stop 3 it does count, the set of cards
// changes, and level three loses its finished state and its result.
journey.for([
  { leads: 'to the same cards keep level three finished', stop: 1, third: LEVELS[2]!, result: /^Show/ },
  { leads: 'to other cards begin level three anew', stop: 3, third: /^Rating.*, Open/, result: /^My result, Locked/ },
])('new stories that lead $leads', async ({ stop, third, result }, { phone }) => {
  await phone.openAs('asha', { scene: 'selfDiscovery', tree: allFinished() });
  await phone.press(/^Familiar Stories, Completed/);
  await phone.press('Yes');
  await phone.press('I feel anxious, worried or afraid');
  await phone.goOn();
  await phone.press('None of these fits');
  await phone.goOn();
  await phone.sees(/How similar/);
  await phone.slideTo(stop, 4);
  await phone.goOn(2);
  await phone.press('Skip');
  await phone.press('Okay');
  await phone.press(third);
  await phone.control(result).waitFor();
  const { level2 } = await remembered(phone);
  // The new round replaces the five answers of the old one instead of adding to them, so only the
  // story read this time is left.
  expect(Object.keys(level2.responses.VignetteSectionResponse)).toEqual(['quid4']);
});

journey('a report stays for whoever goes home in a first round, and is gone for the next person', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'sdVignetteScreens', tree: onMenu({ level2: unlocked }) });
  await phone.slideTo(4, 4);
  await phone.goOn();
  await phone.press('Home');
  await phone.press('Yes');
  // The list must hold exactly this one report. It is there although the level was left for home
  // before the remaining stories were read.
  expect((await remembered(phone)).savedPostersMySpace.level2).toMatchObject([
    { reportType: 'LEVEL_2_DEPRESSION_REPORT', reportContent: { level: 'level2' } },
  ]);
  await phone.press('Menu');
  await phone.press('Sign out');
  await phone.enterAs('imran');
  // Whether the profile form comes first depends on how often the tree changed before, so no page is waited for.
  await phone.until(async () => (await phone.stored('root'))?.includes(people.imran.id) ?? false);
  const next = await remembered(phone);
  expect(next.level2.responses.VignetteSectionResponse).toEqual({});
  expect(next.savedPostersMySpace.level2).toEqual([]);
});

// Nobody taps past the result here: reaching it is enough to complete the level, and home then
// offers the next one.
journey('a result ends its level for whoever goes home from it', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'selfDiscovery', tree: onMenu() });
  await phone.press(/^Weight of my problem/);
  await phone.goOn(5);
  await phone.sees(/This is a lot to carry/);
  await phone.press('Home');
  await phone.sees('Carry on from here');
  await phone.control('Familiar Stories').waitFor();
  await phone.control('Weight of my problem, Completed').waitFor();
});

journey('a slip of the thumb takes no words from the questions on danger', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'sdSuicideRiskAssesment' });
  await phone.goOn();
  await choose(phone, 'No');
  await phone.press('Yes');
  await phone.type('Write here', 'I would not tell anyone');
  // Yes, No and Yes again on the same page: the text has to survive as long as the question is
  // still open.
  await phone.press('Yes');
  await phone.press('No');
  await phone.press('Yes');
  expect(await phone.typedIn('Write here')).toBe('I would not tell anyone');
  // Going on with No settles it: the answer is stored as '1' and the text typed under Yes is
  // dropped, as the last check shows.
  await phone.press('No');
  await phone.goOn();
  const { level3 } = await remembered(phone);
  expect(level3.responses.SuicideSectionResponse.quid2).toMatchObject({ answer: '1', freeTextResponse: '' });
});
