/*
 * Walks a phone through barriers one to seven and checks both what the screens show and what the
 * phone keeps. A journey opens a scene with `openAs`, taps and types its way on, and reads the
 * kept state back through `sliceOf`. Many checks on that state poll, because a save may land after
 * the tap that caused it. Several journeys leave a scene and open it again, or hand the phone to a
 * second person, since only then does it show what outlives a visit and what must not.
 */
import { BreakingBarrierTypes } from '../../src/state/breakingBarriers';
import { answerSupportCards, filmsSeen, nextPerson, sliceOf } from './barriers';
import { expect, journey } from './journey';
import type { Phone } from './Phone';

const { BARRIER_ONE: ONE, BARRIER_TWO: TWO, BARRIER_THREE: THREE } = BreakingBarrierTypes;
const { BARRIER_FOUR: FOUR, BARRIER_SIX: SIX, BARRIER_SEVEN: SEVEN } = BreakingBarrierTypes;

/**
 * Compared as a whole string with an entry of `sectionCompletedList`, so the curly apostrophe has
 * to match the app's own text exactly.
 */
const NO_NEED = 'Don’t think I need professional help';
const CLOSE = 'See the other barriers';
const [FEAR, HOPE] = ['What I fear', 'What could get better'];

/**
 * Reads the state of the moment and does not wait for the button to open, so the step before it
 * must already have taken effect.
 */
const canGoOn = (phone: Phone) => phone.control('Next Button').isEnabled();

// The group has three barriers, and its title enters `sectionCompletedList` only with the last of
// them. The films come between the first barrier's feedback and its closing question, and are
// skipped from then on.
journey(
  'the first group leads from the menu to its tick, with the two films after its first barrier only',
  async ({ phone }) => {
    await phone.openAs('asha', { scene: 'breakingBarriers' });
    await phone.goOn();
    await phone.press(/need professional help/);
    await phone.press(/passing phase/);
    await phone.goOn(8);
    await phone.arrivesAt('barrierFeedback');
    await phone.goOn();
    // Each film has to be kept as watched before the journey moves on, otherwise the next step
    // could outrun the flag. `as const` keeps the two names as literal types, so that they can
    // index the slice.
    for (const watched of ['expertVideoWatched', 'clientVideoWatched'] as const) {
      await phone.until(async () => (await sliceOf(phone))[watched]);
      await phone.goOn();
    }
    await phone.press(CLOSE);

    await phone.press(/family or friends/);
    // With both flags set by the first barrier, this one reaches its question with no film in
    // between.
    await phone.goOn(2);
    await phone.arrivesAt('barrierQuestion1');
    await phone.press(CLOSE);
    // Two of the three barriers are done here, which must not yet count as a finished group.
    expect((await sliceOf(phone)).sectionCompletedList).toEqual([]);

    await phone.press(/weak/);
    await phone.goOn(3);
    await phone.arrivesAt('barrierFeedback');
    await phone.goOn();
    await phone.press(CLOSE);
    // The pattern is anchored at the end, so the title alone does not satisfy it; the tick has to
    // be part of the control's name.
    await phone.control(/need professional help, Completed$/).waitFor();
    await expect
      .poll(() => sliceOf(phone))
      .toMatchObject({ completedBarriers: [ONE, TWO, THREE], sectionCompletedList: [NO_NEED] });
  },
);

/**
 * Carries markup on purpose: the journey looks for the same sentence without its tags, which it
 * finds only if they are rendered and not printed as text.
 */
const REPORT = '<p>Your answers show <b>severe</b> low mood.</p>';
const keptAsUrgent = { level3: [{ reportContent: { statement: REPORT, urgent: true } }] };

// The emergency number depends on two things, and either is enough. An answer of '3' to the ninth
// question shows it, and so does a saved report marked urgent, even though the ninth answer in
// that row is '1'.
journey.for([
  { who: 'nobody in danger', ninth: '1', kept: {}, numbers: false },
  { who: 'somebody with dark thoughts', ninth: '3', kept: {}, numbers: true },
  { who: 'somebody who had them when the report was made', ninth: '1', kept: keptAsUrgent, numbers: true },
])('a passing phase shows the own report to $who', async ({ ninth, kept, numbers }, { phone }) => {
  const level3 = { progressValue: 100, responses: { PHQSectionResponse: { quid9: { answer: ninth } } } };
  const selfDiscoveryState = { level3, firstPageReport: REPORT, savedPostersMySpace: kept };
  await phone.openAs('asha', { scene: 'barrierOneFirst', tree: { selfDiscoveryState } });
  await phone.goOn();
  await phone.sees('Your answers show severe low mood.');
  // Comes after the report has been seen, so that a missing number means it is not shown, and not
  // that the page is still loading.
  expect(await phone.canRead(/112/)).toBe(numbers);
  await phone.goOn();
  await phone.arrivesAt('barrierOneSecond');
});

journey('the fear and the hope are saved and reopened, and a later visit erases neither', async ({ phone }) => {
  // Loads the page anew, so whatever appears afterwards comes from storage and not from memory.
  const reopen = (scene: string) => phone.page.goto(`/?scene=${scene}`);
  // `savedPosters` may be missing before the first save. The optional chaining then gives
  // undefined, which equals no count, and the wait simply goes on.
  const saves = (count: number) => phone.until(async () => (await sliceOf(phone)).savedPosters?.length === count);
  await phone.openAs('asha', { scene: 'barrierFourFear' });
  await phone.press(FEAR);
  await phone.type('I am afraid that …', 'They will');
  // Leaves without going on, so the two words typed so far are a draft; they must be back when the
  // route is opened again.
  await phone.press('Back');
  await phone.press(FEAR);
  expect(await phone.typedIn('I am afraid that …')).toBe('They will');
  await phone.type('I am afraid that …', '   ');
  expect(await canGoOn(phone)).toBe(false);
  // The unclosed tag has to appear letter for letter on the next screen. If it were taken as
  // markup, the brackets would vanish.
  await phone.type('I am afraid that …', 'They will <b>talk');
  await phone.goOn();
  await phone.sees('They will <b>talk');
  // The fear alone is not enough; the way on stays shut until the hope is given and the poster
  // saved.
  expect(await canGoOn(phone)).toBe(false);

  await phone.press(HOPE);
  // A blank sent with Enter must add no row. The five checkboxes counted below are four offered
  // hopes and 'Singing again'; an accepted blank would make six.
  await phone.type('Add your own', ' ');
  await phone.page.keyboard.press('Enter');
  await phone.type('Add your own', 'Singing again');
  await phone.press('Add');
  expect(await phone.page.getByRole('checkbox').count()).toBe(5);
  for (const hope of ['Singing again', /sleep well/, /mind on my work/]) await phone.press(hope);
  // Typed but never added. Going on takes it along all the same, as the first line of the saved
  // hopes shows.
  await phone.type('Add your own', 'A trip');
  await phone.goOn();
  await phone.press('Save poster');
  expect(await canGoOn(phone)).toBe(true);
  await saves(1);
  // Offered hopes are kept in a shorter wording than their checkbox has, and here the latest
  // choice stands first: 'A trip' was typed last and 'Singing again' ticked first.
  const hopes = 'A trip,\nA clear head at work,\nSleep and energy,\nSinging again';
  expect((await sliceOf(phone)).barriersState[FOUR].responses).toEqual({
    firstTextInput: { answer: 'They will <b>talk', prev: '', next: '' },
    secondTextInput: { answer: hopes, prev: '', next: '' },
  });

  await reopen('barrierFourFear');
  // Saving again with nothing changed still adds a poster. This is the second, and the save after
  // the edits makes the three awaited below.
  await phone.press('Save poster');
  await phone.press(HOPE);
  // A second press unticks the hope, so 'Sleep and energy' must be gone from the poster at the
  // end.
  await phone.press(/sleep well/);
  await phone.goOn();
  await phone.press(FEAR);
  expect(await phone.page.getByRole('textbox').inputValue()).toBe('They will <b>talk');
  await phone.type('I am afraid that …', 'My manager will know');
  await phone.goOn();
  await phone.press('Save poster');
  await saves(3);
  await reopen('barrierFourFearPoster');
  await phone.sees('My manager will know');
  // The anchors at both ends rule out a fourth hope, and each `\s` stands for the line break
  // between two. After the reload 'A trip' comes last, no longer first.
  await phone.sees(/^A clear head at work,\sSinging again,\sA trip$/);
  // `or` joins both locators, so a count of zero means that neither the route to the fear nor the
  // way on is offered on the reopened poster.
  expect(await phone.control(FEAR).or(phone.control('Next Button')).count()).toBe(0);
});

// Going on gives an answer, while Back leaves only a draft. Both routes get a given answer first
// and a newer draft after it; saving the hopes and the poster must not bring the older 'They will
// talk' back over the draft.
journey('what was written since an answer was given is still there once that answer is saved', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'barrierFourFear' });
  await phone.press(FEAR);
  await phone.type('I am afraid that …', 'They will talk');
  await phone.goOn();
  await phone.press(FEAR);
  await phone.type('I am afraid that …', 'They will talk and laugh');
  await phone.press('Back');
  await phone.press(HOPE);
  await phone.press(/sleep well/);
  await phone.goOn();
  await phone.press(HOPE);
  await phone.type('Add your own', 'A trip');
  await phone.press('Back');
  await phone.press('Save poster');
  await phone.press(FEAR);
  expect(await phone.typedIn('I am afraid that …')).toBe('They will talk and laugh');
  await phone.press('Back');
  await phone.press(HOPE);
  // 'A trip' was typed and left with Back, without Add, yet it returns as a ticked row of its own.
  expect(await phone.page.getByRole('checkbox', { checked: true }).allInnerTexts()).toEqual([
    'I could sleep well and have more energy',
    'A trip',
  ]);
});

journey('the poster holds what stands on the routes, whichever way they were left', async ({ phone }) => {
  const open = () => phone.openAs('asha', { scene: 'barrierFourFear' });
  // The argument is the total number of posters, not the number added, so the second call passes
  // 2. Waiting for it ensures that the answers returned belong to this save and not to the one
  // before.
  const save = async (count: number) => {
    await phone.press('Save poster');
    await phone.until(async () => (await sliceOf(phone)).savedPosters?.length === count);
    const { firstTextInput, secondTextInput } = (await sliceOf(phone)).barriersState[FOUR].responses;
    return [firstTextInput?.answer, secondTextInput?.answer];
  };
  await open();
  await phone.press(FEAR);
  await phone.type('I am afraid that …', 'My husband drinks');
  await phone.press('Back');
  await phone.press(HOPE);
  await phone.press(/sleep well/);
  await phone.type('Add your own', 'A trip');
  // Leaves from within the hopes, by neither Back nor Next, and the drafts of both routes still
  // have to reach the poster.
  await phone.press('Home');
  await phone.arrivesAt('home');
  await phone.wait(1);
  await open();
  await phone.sees('My husband drinks');
  expect(await save(1)).toEqual(['My husband drinks', 'A trip,\nSleep and energy']);

  await phone.press(FEAR);
  // An emptied field is a change like any other: the poster must hold an empty fear and not fall
  // back on the husband of the first save.
  await phone.type('I am afraid that …', '');
  await phone.press('Back');
  await phone.press(HOPE);
  await phone.press('A trip');
  await phone.pressBackKey();
  expect(await phone.canRead('My husband drinks')).toBe(false);
  expect(await save(2)).toEqual(['', '\nSleep and energy']);
});

journey('a hope of one’s own is offered again, but not to the next person', async ({ phone, backend }) => {
  // The backup has to be in place before the phone changes hands. It marks the films as seen, so
  // `openHopes` can take the same number of steps for both people.
  backend.keepBackup('imran', 3, nextPerson);
  const openHopes = async () => {
    await phone.press('Breaking Barriers to seek help');
    await phone.press(/social consequences/);
    await phone.press(/job or family/);
    await phone.goOn(3);
    await phone.press(HOPE);
  };
  await phone.openAs('asha', { tree: { breakingBarrierState: filmsSeen } });
  await openHopes();
  await phone.type('Add your own', 'Singing again');
  await phone.press('Add');
  await phone.pressBackKey();
  await phone.press(HOPE);
  await phone.sees('Singing again');

  await phone.handTo('imran');
  await openHopes();
  // Waits for an offered hope first, so that the list is on screen before the other person's hope
  // is found missing.
  await phone.sees(/sleep well/);
  expect(await phone.canRead('Singing again')).toBe(false);
});

journey.for([
  {
    language: 'en-in',
    whole: 'It has gone on for a year or more. The hardest part is that I cannot keep up with daily life.',
  },
  { language: 'hi', whole: 'ऐसा साल भर या उससे ज़्यादा समय से है। सबसे मुश्किल यह है कि रोज़ के काम मुझसे नहीं सँभलते।' },
  { language: 'kn', whole: 'ಹೀಗೆ ಒಂದು ವರ್ಷಕ್ಕೂ ಹೆಚ್ಚು ಕಾಲದಿಂದ ಆಗುತ್ತಿದೆ. ಹೆಚ್ಚು ಕಷ್ಟದ ವಿಷಯವೆಂದರೆ ದಿನದ ಕೆಲಸಗಳನ್ನು' },
] as const)('six answers reach the poster as they were given, in $language', async ({ language, whole }, { phone }) => {
  // Would expose careless handling of text: `$&` stands for the matched text in a JavaScript
  // replacement string, and the angle brackets could be read as markup. The poster has to show all
  // of it unchanged.
  const ownWords = 'I have $& left, <b>less < nothing <Some message>';
  await phone.openAs('asha', { language, scene: 'barrierSixSupportInput' });
  await answerSupportCards(phone, ownWords);
  await phone.goOn();
  await phone.arrivesAt('barrierPoster');
  await phone.sees(whole);
  await phone.sees(`: ${ownWords}`);
  await expect.poll(() => sliceOf(phone)).toMatchObject({ completedBarriers: [SIX] });
  // Runs once the finished barrier is in the kept state, so this save has happened. 'nothing' is a
  // word from the person's own sentence, which must stay out of it.
  expect(await phone.stored('root')).not.toContain('nothing');
});

journey('one’s own sentence is there again until its poster shows, and then nowhere', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'barrierSixSupportInput' });
  await answerSupportCards(phone, 'Sit with me');
  await phone.arrivesAt('barrierSixSupportScriptLandingPage');
  await phone.press('Home');
  await phone.arrivesAt('home');
  await phone.wait(1);
  await phone.openAs('asha', { scene: 'barrierSixSupportInput' });
  // Stops before the fifth card, the one with the text field, to read what is in it before
  // anything is typed there.
  for (let card = 1; card < 5; card += 1) {
    await phone.page.getByRole('radio').last().click();
    await phone.goOn();
  }
  expect(await phone.page.getByRole('textbox').inputValue()).toBe('Sit with me');
  await phone.goOn();
  await phone.page.getByRole('radio').last().click();
  await phone.goOn(2);
  await phone.arrivesAt('barrierPoster');
  // Searches the whole of local storage and not just the root entry, so a draft kept under a key
  // of its own would be found too.
  await phone.until(
    async () => !(await phone.page.evaluate(() => JSON.stringify(localStorage))).includes('Sit with me'),
  );
});

journey('a blank is no name, and the outer circle begins empty', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'barrierSixSocialCircle' });
  // The second pass begins by checking the button again, which proves that the blank of the first
  // pass was not taken as a name.
  for (const name of ['  ', 'Akka']) {
    expect(await canGoOn(phone)).toBe(false);
    await phone.type('Write here', name);
    await phone.page.keyboard.press('Enter');
  }
  await expect.poll(() => phone.page.getByRole('listitem').allTextContents()).toEqual(['Akka']);
  await phone.goOn();
  await phone.sees('Your outer circle');
  // The name in the inner circle must not open the way on from the outer one.
  expect(await canGoOn(phone)).toBe(false);
});

journey('the saved story leads on to the song, and Previous there shows the page before it', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'barrierSevenVignette' });
  await phone.press('Save poster');
  await phone.goOn(3);
  await phone.sees('0:00 / 3:39');
  await phone.press('Play');
  // Any time from 0:01 to 0:09 will do, which proves that the song is running without depending on
  // the speed of the test.
  await phone.sees(/0:0[1-9] \/ 3:39/);
  await phone.goOn();
  await phone.sees('What came to mind?');
  await phone.press('Previous Button');
  await phone.sees('0:00 / 3:39');
  await phone.press('Previous Button');
  await phone.sees('You need not feel ready');
  expect(await phone.control('Previous Button').count()).toBe(0);
  // Saving the poster and finishing the barrier are separate: the journey stops short of the end,
  // so nothing is marked as completed.
  await expect.poll(() => sliceOf(phone)).toMatchObject({ savedPosters: [SEVEN], completedBarriers: [] });
});
