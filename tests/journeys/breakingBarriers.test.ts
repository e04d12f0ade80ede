/*
 * Follows barriers eight to seventeen from the menu, from a home card and from saved posters, and
 * checks which barrier and which group are marked as finished. The later journeys turn to what
 * people write: their questions about treatment and their five activities. Taps and typing go
 * through the phone, and the kept slice is then polled until it has the expected shape. Restarts,
 * reopened scenes and a second person show what has to last and whom it belongs to.
 */
import { BreakingBarrierTypes } from '../../src/state/breakingBarriers';
import { addActivities, filmsSeen, nextPerson, sliceOf } from './barriers';
import { expect, journey } from './journey';
import type { Phone } from './Phone';

const { BARRIER_EIGHT: EIGHT, BARRIER_NINE: NINE, BARRIER_TEN: TEN, BARRIER_ELEVEN: ELEVEN } = BreakingBarrierTypes;
const { BARRIER_FOURTEEN: FOURTEEN, BARRIER_FIFTEEN: FIFTEEN } = BreakingBarrierTypes;
const { BARRIER_SIXTEEN: SIXTEEN, BARRIER_SEVENTEEN: SEVENTEEN } = BreakingBarrierTypes;

const FEELINGS = 'It is difficult to talk about my emotions';
const CLOSE = 'See the other barriers';

/** Somebody in the middle of the fourth group, whose last tap was on its first row. */
const amongFeelings = {
  ...filmsSeen,
  showMenu: false,
  sectionTitle: [FEELINGS],
  showSelectedBarriersList: [EIGHT, NINE],
  selectedBarriers: [EIGHT, NINE],
};

/**
 * Leaves out rows that are in the document but hidden. It reads at once, without waiting for rows
 * to appear, so a caller first has to see something on the page.
 */
const rowsIn = (phone: Phone) => phone.page.getByRole('listitem').filter({ visible: true }).allTextContents();

journey(
  'a group leads from the menu to its tick, and the two films follow only its first barrier',
  async ({ phone }) => {
    await phone.openAs('asha');
    await phone.press('Breaking Barriers to seek help');
    await phone.goOn();
    await phone.press(FEELINGS);
    // Starts with the second barrier of the group. The films therefore follow whichever is
    // finished first, and `completedBarriers` keeps the order of finishing, NINE before EIGHT.
    await phone.press(NINE);
    await phone.goOn(3);
    await phone.arrivesAt('barrierExpertVideo');
    await phone.until(async () => (await sliceOf(phone)).expertVideoWatched);
    await phone.goOn();
    await phone.arrivesAt('barrierClientVideo');
    await phone.until(async () => (await sliceOf(phone)).clientVideoWatched);
    await phone.goOn();
    await phone.press(CLOSE);

    await phone.control(`${NINE}, Completed`).waitFor();
    await phone.press(EIGHT);
    // Goes straight from the tips to the question, since both films were kept as watched during
    // the first barrier.
    await phone.goOn(4);
    await phone.arrivesAt('barrierQuestion1');
    await phone.press(CLOSE);
    await phone.control(`${FEELINGS}, Completed`).waitFor();
    // The open list ticks the finished group and nothing else.
    expect(await phone.control(/Completed$/).count()).toBe(1);

    await phone.pressBackKey();
    await phone.arrivesAt('home');
    await phone.sees('My Barriers to seek professional help');
    await phone.sees(EIGHT);
    await expect
      .poll(() => sliceOf(phone))
      .toMatchObject({ completedBarriers: [NINE, EIGHT], sectionCompletedList: [FEELINGS] });
  },
);

// Barrier eleven is opened and left unfinished, then the fourth group is opened, so the kept
// selection is EIGHT and NINE. Finishing eleven from its home card must mark eleven, and neither
// of those two.
journey('a barrier opened from its home card marks itself and no other', async ({ phone }) => {
  await phone.openAs('asha', { tree: { breakingBarrierState: filmsSeen } });
  await phone.press('Menu');
  await phone.press('Breaking Barriers');
  await phone.press('I have doubts about treatment');
  await phone.press(ELEVEN);
  await phone.pressBackKey();
  await phone.press('Previous Button');
  await phone.press(FEELINGS);
  await phone.press('Home');

  await phone
    .control(/^Afraid to consult a professional again/)
    .last()
    .click();
  await phone.goOn(3);
  await phone.press(CLOSE);
  // Closing leads back to the group that was opened last, not to the one barrier eleven belongs
  // to.
  await phone.control(EIGHT).waitFor();
  await expect
    .poll(() => sliceOf(phone))
    .toMatchObject({ completedBarriers: [ELEVEN], selectedBarriers: [EIGHT, NINE], sectionCompletedList: [] });
});

journey(
  'a poster that is reopened and walked to its end, even twice, marks its own barrier once',
  async ({ phone }) => {
    // Starts with one poster already saved. Saving it again gives two entries in `savedPosters`,
    // while walking to the end twice leaves a single entry in `completedBarriers`.
    const tree = { breakingBarrierState: { ...amongFeelings, savedPosters: [NINE] } };
    await phone.openAs('asha', { scene: 'barrierNineTips', tree });
    await phone.press('Save poster');
    await phone.sees('Saved to My Space');
    await phone.goOn(2);
    await phone.arrivesAt('barrierQuestion1');
    // Goes back from the question to the tips, so that the end of the barrier is reached a second
    // time in the same visit.
    await phone.pressBackKey();
    await phone.arrivesAt('barrierNineTips');
    await phone.goOn(2);
    await phone.press(CLOSE);
    await phone.control(EIGHT).waitFor();
    await expect
      .poll(() => sliceOf(phone))
      .toMatchObject({
        completedBarriers: [NINE],
        savedPosters: [NINE, NINE],
        savedBarrierPages: { [NINE]: [{ pageType: NINE }], [EIGHT]: [] },
        sectionCompletedList: [],
      });
  },
);

journey('the way to a therapist opens with the fourth finished group, not with the third', async ({ phone }) => {
  // Three groups are finished, and of the fourth only barrier fifteen is left. Finishing that one
  // barrier therefore completes the group and opens the button.
  const breakingBarrierState = {
    ...filmsSeen,
    completedBarriers: [FOURTEEN, SIXTEEN, SEVENTEEN],
    sectionCompletedList: [FEELINGS, 'I have doubts about treatment', 'No one will support me to seek help'],
  };
  await phone.openAs('asha', { scene: 'breakingBarriers', tree: { breakingBarrierState } });
  await phone.sees(/This button opens when/);
  expect(await phone.control('Write to a therapist').isDisabled()).toBe(true);

  await phone.press('I have practical difficulties in seeking help');
  await phone.press(FIFTEEN);
  await phone.goOn();
  await phone.press(CLOSE);
  await phone.sees('What keeps you from getting help?');
  expect(await phone.canRead(/This button opens when/)).toBe(false);
  await phone.press('Write to a therapist');
  await phone.arrivesAt('professionalConnectLandingPage');
});

journey('doubts about treatment are kept at every tap, and become a list to take along', async ({ phone }) => {
  const [both, howLong, who] = [/^Do I need therapy/, /^How long will/, /^Who is the right/];
  // Each call starts a fresh poll. The chain is optional because `barriersState` may not exist
  // until the first tap has been kept.
  const kept = () => expect.poll(async () => (await sliceOf(phone)).barriersState?.[TEN].responses[TEN]);
  // The flags map the number of a question to whether it is ticked. A question that was ticked and
  // unticked stays as false and is not removed, as 2 does further down.
  const entry = (flags: object, prev: string | null, freeTextResponse = '') => ({
    quid1: { answer: { quid1: flags }, prev, next: '', freeTextResponse },
  });
  const own = 'Is <b>this</b> $& safe?';

  await phone.openAs('asha', { scene: 'barrierTenMultiChoice' });
  await phone.type('A question of my own', '  ');
  expect(await phone.control('Next Button').isDisabled()).toBe(true);
  await phone.press(both);
  await kept().toEqual(entry({ 2: true }, null));
  await phone.press(howLong);
  await phone.press(who);
  await phone.press(both);
  await phone.type('A question of my own', own);
  // The typed question is not part of the kept answer yet: `freeTextResponse` is still empty. It
  // joins the answer on going on, but has to survive the restart before that.
  await kept().toEqual(entry({ 1: true, 2: false, 5: true }, 'quid1'));
  await phone.restart();
  expect(await phone.typedIn('A question of my own')).toBe(own);
  await phone.goOn(2);
  await kept().toEqual(entry({ 1: true, 2: false, 5: true }, null, own));
  await phone.sees(own);
  // The number belongs to the question and not to its place in the list, hence 1, 5 and 8, the
  // last being one's own. The rows follow these numbers and not the order of the taps.
  expect(await rowsIn(phone)).toEqual([
    '1Who is the right person for me to see?',
    '5How long will treatment take?',
    `8${own}`,
  ]);

  await phone.open({ scene: 'barrierTenMultiChoice' });
  // Question 1 was still ticked from before, so this tap takes it off, and the person's own
  // question must stay untouched.
  await phone.press(who);
  await kept().toEqual(entry({ 1: false, 2: false, 5: true }, null, own));
  await phone.goOn(2);
  await phone.press('Change my choices');
  expect(await phone.page.getByRole('textbox').filter({ visible: true }).inputValue()).toBe(own);
  await phone.type('A question of my own', 'Only this');
  // Back past the list, to where the choices were made at first.
  for (const scene of ['barrierTenTipsAdd', 'barrierTenThird', 'barrierTenMultiChoice']) {
    await phone.pressBackKey();
    await phone.arrivesAt(scene);
  }
  await phone.press(howLong);
  // All the ticks are gone, and the way on is still open, because a question of one's own is
  // enough.
  await phone.goOn(3);
  await kept().toEqual(entry({ 1: false, 2: false, 5: false }, 'quid1', 'Only this'));
  await phone.press('Save poster');
  await phone.until(async () => (await sliceOf(phone)).savedPosters.includes(TEN));

  await phone.open({ scene: 'barrierTenTips' });
  await phone.sees('Only this');
  // The poster shows the new words only, and they keep the number 8 although no other row is left.
  expect(await rowsIn(phone)).toEqual(['8Only this']);
});

journey('five activities are marked, written again, and never reach the next person', async ({ phone, backend }) => {
  backend.keepBackup('imran', 3, nextPerson);
  const kept = () => expect.poll(async () => (await sliceOf(phone)).barriersState[SIXTEEN].responses[SIXTEEN]);
  const open = async () => {
    await phone.press('Breaking Barriers to seek help');
    await phone.press('I have practical difficulties in seeking help');
    await phone.press(SIXTEEN);
  };
  await phone.openAs('asha', { tree: { breakingBarrierState: filmsSeen } });
  await open();
  await addActivities(phone, ['Shop', 'Bus', 'Cooking', 'Phone', 'Amma’s dialysis']);
  // A tap moves a row from plain to important, to urgent and back to plain. Four taps leave 'Bus'
  // important again, and one does the same for 'Mental Health', a row nobody typed, so two marks
  // are counted.
  for (const row of ['Bus', 'Bus, important', 'Bus, urgent', 'Bus', 'Mental Health']) await phone.press(row);
  expect(await phone.control(/, (important|urgent)$/).count()).toBe(2);

  await phone.press('Write my list again');
  await phone.sees(/Where would a visit fit/);
  await phone.goOn(2);
  expect(await phone.page.getByRole('textbox').inputValue()).toBe('Shop');
  await phone.type('Activity 1/5', '');
  expect(await phone.control('Add').isDisabled()).toBe(true);
  await phone.type('Activity 1/5', 'Farm');
  // The new word is kept while it is being typed, before Add. That is why Cancel has to put 'Shop'
  // back and cannot merely close the page.
  await kept().toMatchObject({ 1: { answer: 'Farm' }, 5: { answer: 'Amma’s dialysis' } });
  await phone.press('Cancel');
  await kept().toMatchObject({ 1: { answer: 'Shop' } });
  await phone.pressBackKey();
  await phone.arrivesAt('breakingBarriers');

  await phone.handTo('imran');
  await open();
  await phone.goOn(2);
  await phone.type('Activity 1/5', 'College');
  // Compared as a whole, so a single activity left over from the first person would fail it.
  await kept().toEqual({ 1: { answer: 'College' } });
});

// Only two of the five activities are filled in from the earlier day. Typing over the first must
// replace that entry alone and not write the list afresh.
journey('changing one activity on another day leaves the others as they are', async ({ phone }) => {
  const earlier = { 1: { answer: 'Shop' }, 2: { answer: 'Bus' } };
  const breakingBarrierState = { barriersState: { [SIXTEEN]: { responses: { [SIXTEEN]: earlier } } } };
  await phone.openAs('asha', { scene: 'barrierSixteenFirst', tree: { breakingBarrierState } });
  await phone.goOn(2);
  await phone.type('Activity 1/5', 'Farm');
  await expect
    .poll(async () => (await sliceOf(phone)).barriersState[SIXTEEN].responses[SIXTEEN])
    .toEqual({ ...earlier, 1: { answer: 'Farm' } });
});

// `before` is the number of cards with options that come ahead of the text field: none in the
// first scene, four in the second.
journey.for([
  { scene: 'barrierTenMultiChoice', before: 0, field: 'A question of my own' },
  { scene: 'barrierSixSupportInput', before: 4, field: 'In your own words' },
])('what was typed at $scene outlasts the back key', async ({ scene, before, field }, { phone }) => {
  const toField = async () => {
    for (let card = 0; card < before; card += 1) {
      await phone.page.getByRole('radio').first().click();
      await phone.goOn();
    }
  };
  await phone.openAs('asha', { scene });
  await toField();
  await phone.type(field, 'Will my boss be told?');
  await phone.pressBackKey();
  await phone.arrivesAt('home');
  await phone.wait(1 / 60);
  await phone.restart();
  // The walk starts from the first card again after the restart, and the typed words are looked
  // for only at the end of it.
  await toField();
  expect(await phone.typedIn(field)).toBe('Will my boss be told?');
});
