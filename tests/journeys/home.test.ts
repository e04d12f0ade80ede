/*
 * Checks the home page as people with different pasts meet it: which suggestions, bands and cards
 * it shows, where its controls lead, and what the back key closes first. The journeys open the app
 * as a person who is signed in, some with a stored tree that puts features into a chosen state,
 * and then go by what can be read or pressed. The version call and the usage reports leave no
 * trace on the screen, so they are looked up at the backend.
 */
import { expect, journey } from './journey';
import { done, open } from './modules';
import { calls, type TestBackend } from '../../server/TestBackend';

interface Report {
  data: { baseData: { name: string; duration?: string } };
}

/** How often the usage reports name something. */
const reported = async (backend: TestBackend, name: string) =>
  ((await backend.telemetry()) as Report[]).filter(({ data }) => data.baseData.name === name).length;

/**
 * Builds a card in the shape of the stored tree. The progress is the same for each card, since no
 * journey here looks at it.
 */
const card = (componentKey: string, title: string, goto: string) => ({ componentKey, title, goto, progress: 33.3 });

journey('a new person finds four ways in, and the app asks after its version once', async ({ phone, backend }) => {
  await phone.openAs('asha');
  await phone.sees('Our suggestions for you');
  // The full stop after the title is part of the match, so a control that merely begins with the
  // same words, such as a band's heading, is not taken for a suggestion. The list below checks the
  // number and the order as well.
  const suggestions = phone.control(
    /^(Self Discovery|Breaking Barriers to seek help|Coping With Crisis|My Self-Help Toolkit)\./,
  );
  expect(await suggestions.allInnerTexts()).toEqual([
    expect.stringContaining('Self Discovery'),
    expect.stringContaining('Breaking Barriers'),
    expect.stringContaining('Coping With Crisis'),
    expect.stringContaining('Self-Help Toolkit'),
  ]);
  expect(await phone.canRead('Explore more')).toBe(false);

  await phone.press('View all');
  await phone.arrivesAt('resources');
  await phone.pressBackKey();
  await phone.arrivesAt('home');
  // Leaves time for a second version call to come in. The comparison below demands a list of
  // exactly one call, so a repeated one fails it.
  await phone.wait(2);
  expect(await backend.received(calls.checkVersion)).toMatchObject([{ status: 200, body: '"4.49"' }]);
  await expect.poll(() => reported(backend, 'Home Page Visited')).toBe(1);
});

journey('a feature once begun has a band of its own, and offers what is left of it', async ({ phone }) => {
  await phone.openAs('asha');
  await phone.press('Self Discovery');
  await phone.arrivesAt('selfDiscovery');
  await phone.goOn();
  await phone.press(/^Weight of my problem/);
  await phone.sees(/Think of what weighs on you/);
  await phone.press('Home');
  await phone.sees('My Self Discovery');
  // Once the feature has its band, the suggestion that led into it must be gone, or home would
  // offer the same thing twice.
  expect(await phone.control('Self Discovery').count()).toBe(0);

  await phone.press(/^Familiar Stories/);
  await phone.sees('Familiar Stories is locked. Please complete the previous level');
});

journey.for([{ scene: 'sdVignetteScreens' }, { scene: 'scLevel1', isIPhone: true }] as const)(
  'whoever presses Home in the middle of $scene comes home',
  async (place, { phone }) => {
    await phone.openAs('asha', place);
    // One step forward puts the person inside the exercise, where Home asks before it leaves.
    await phone.goOn();
    await phone.press('Home');
    await phone.sees('Leave this exercise?');
    await phone.press('Yes');
    await phone.arrivesAt('home');
  },
);

journey('home opens at its top, where the numbers to call are', async ({ phone }) => {
  await phone.openAs('asha');
  await phone.press('View all');
  await phone.press('Home');
  await phone.arrivesAt('home');
  // A control above the visible part of a scrolled page has a negative y, and one without a box
  // counts as -1. So a value above 0 means that the page stands at its top again, after View all
  // had been pressed further down.
  const top = async () => (await phone.control(/^In danger/).boundingBox())?.y ?? -1;
  await phone.until(async () => (await top()) > 0);
});

journey.for([
  { way: ['Self-Help Toolkit', 'Managing Worry', /^My worry pattern/], next: 'Worry by the clock' },
  { way: ['Coping With Crisis', /^Understanding Crisis States/], next: 'Crisis Response Plan' },
])('home leads on to $next, also for whoever came by the side menu', async ({ way, next }, { phone }) => {
  // In both features one level is done and the next is open, which gives home something to carry
  // on with. The first row goes by the worry levels, the second by the crisis levels, and the same
  // tree serves both.
  const tree = {
    managingWorryState: { showMainIntro: false, level1: done, level2: open },
    copingWithCrisisState: { cclevel2: done, cclevel3: open },
  };
  await phone.openAs('asha', { tree });
  // Walks the whole way by its control names. For the second row that is Menu, Coping With Crisis,
  // Understanding Crisis States, Home.
  for (const control of ['Menu', ...way, 'Home']) await phone.press(control);
  await phone.sees('Carry on from here');
  await phone.control(next).waitFor();
});

journey('a feature that was only looked at stays within reach', async ({ phone }) => {
  await phone.openAs('asha');
  // The second round is the real check: the suggestion must still be there to press after the
  // first look.
  for (let look = 0; look < 2; look += 1) {
    await phone.press('Coping With Crisis');
    await phone.arrivesAt('copingWithCrisis');
    await phone.pressBackKey();
    await phone.arrivesAt('home');
  }
});

journey(
  'poems, guides and false beliefs open over the page, and back closes them first',
  async ({ phone, backend }) => {
    await phone.openAs('asha');
    const guide = '**/resources/DemystifyingDepression.pdf';
    // Aborting the request makes the guide fail to load while the rest of the app goes on working.
    // The block has to be lifted before Try again, or the second attempt would fail in the same
    // way.
    await phone.page.route(guide, (route) => route.abort());
    await phone.press('About depression');
    await phone.control('14416').first().waitFor();
    await phone.press('Show the pages');
    await phone.sees('This can’t be opened just now');
    await phone.page.unroute(guide);
    await phone.press('Try again');
    await phone.page.getByTitle('Depression, in plain words').waitFor();
    await phone.pressBackKey();
    await expect.poll(() => phone.canRead('Depression, in plain words')).toBe(false);
    // If the back key had acted on the page beneath as well as on the guide, the question about
    // leaving would be showing now.
    expect(await phone.canRead('Leave the app?')).toBe(false);

    await phone.press('Poems');
    await phone.press('Day Eleven');
    await phone.press('Close');
    await phone.press('Home');

    await phone.press('Myth or Fact');
    await phone.press('Is it weak for a man to cry or to ask for help?');
    await phone.press('Fact');
    await phone.sees('You missed this one');
    await phone.press('Close');
    await phone.press('Is it weak for a man to cry or to ask for help?');
    // A wrong answer does not settle the question: after Close it opens with its choices again.
    await phone.control('Myth').waitFor();
    await phone.press('Close');
    await phone.press('Home');

    await phone.press('Why Pelorin?');
    await phone.arrivesAt('resourcesVideosYoutube');
    await phone.press('Back');
    await phone.arrivesAt('home');
    await phone.pressBackKey();
    await phone.sees('Leave the app?');

    // Gives a doubled report time to arrive. The polls below are content with the first moment at
    // which the count is 1, so without the pause a second report could slip in after them unseen.
    await phone.wait(2);
    for (const stay of ['faq_1_time', 'Poems_Folder_Time', 'poem_1_time', 'why_pelorin_time']) {
      await expect.poll(() => reported(backend, stay), { message: stay }).toBe(1);
    }
  },
);

journey('the side menu keeps the keyboard until it is closed, and then leads it back', async ({ phone }) => {
  await phone.openAs('asha');
  await phone.sees('Our suggestions for you');
  const { keyboard } = phone.page;
  const menu = phone.page.getByRole('button', { name: 'Menu' });
  await menu.focus();
  await keyboard.press('Enter');
  await phone.sees('Sign out');
  // Tells whether the focus is on a control of the page under the menu. Focus on the body does not
  // count, since no control is reached there.
  const isBeneath = () =>
    phone.page.evaluate(
      () => document.activeElement !== document.body && !document.activeElement?.closest('[role=dialog]'),
    );
  // Once around, past the end of the menu.
  for (let stop = 0; stop < 20; stop += 1) {
    await keyboard.press('Tab');
    expect(await isBeneath()).toBe(false);
  }
  await keyboard.press('Escape');
  // After Escape the focus must be back on the very button that opened the menu, so that a person
  // with a keyboard goes on from the same place. It may move a moment later, hence the poll.
  await expect.poll(() => menu.evaluate((button) => button === document.activeElement)).toBe(true);
});

journey('an app that is too old says so, and nothing leads past the notice', async ({ phone, backend }) => {
  // A reply of 200 with an empty response is what brings up the notice here. A refused or failed
  // call must not do so, as the last journey shows.
  await backend.fail(calls.checkVersion, { status: 200, body: { response: {} } });
  await phone.openAs('asha');
  await phone.sees('Your app is Outdated.');
  // The numbers are looked for inside the notice, since whatever lies under it cannot be reached.
  // The trial click also fails if something covers them.
  for (const name of [/14416/, /112/])
    await phone.page.getByRole('alertdialog').getByRole('link', { name }).click({ trial: true });
  await phone.pressBackKey();
  await phone.page.keyboard.press('Escape');
  // Lets a moment pass before looking, so that a notice which closes late, or a question which
  // comes up late, is still caught.
  await phone.wait(1);
  expect(await phone.canRead('Your app is Outdated.')).toBe(true);
  expect(await phone.canRead('Leave the app?')).toBe(false);
});

/** A tree as the app once stored it, in the words of its day. */
const kannadaTree = {
  currentHomeScreenState: {
    inActiveSection: { InActiveCards: [{ ...card('copingWithCrisis', 'ಬಿಕ್ಕಟ್ಟಿನಲ್ಲಿ ನೆರವು', 'copingWithCrisis') }] },
    homeSectionHeaders: [
      { text: 'ನನ್ನ ಸ್ವ-ಸಹಾಯ ಪೆಟ್ಟಿಗೆ', itemSection: 'homeSelfHelpHeader', colors: ['#7BC197', '#47AAD4'] },
      { text: 'ನನ್ನ ಸ್ವ ಅನ್ವೇಷಣೆ', itemSection: 'homeSelfDiscoveryHeader', colors: ['#FDDAC0', '#FDDAC0'] },
      { text: 'ನಿಮಗಾಗಿ ನಮ್ಮ ಸಲಹೆಗಳು', itemSection: 'homeInactiveHeader', colors: ['#ffffff', '#ffffff'] },
    ],
    selfDiscoverySection: { SelfDiscoveryCards: [card('HOME_SD_LEVEL_1', 'ನನ್ನ ಸಮಸ್ಯೆಯ ಭಾರ', 'sdLevel1')] },
    selfHelpSection: { SelfHelpCards: [card('Inner Critic', 'ಒಳಗಿನ ಟೀಕಾಕಾರ', 'scLevel1')] },
    exploreSection: {
      ExploreCards: [
        {
          componentKey: 'ಚಿಂತೆ ನಿರ್ವಹಣೆ',
          componentName: 'Self-Help',
          componentLevelName: 'ಚಿಂತೆ ನಿರ್ವಹಣೆ',
          destination: 'managingWorry',
        },
      ],
    },
  },
};

journey('after a change of language every heading and card is still there, once', async ({ phone }) => {
  // The tree holds Kannada titles while the app opens in English. Headings and cards must
  // therefore be found by something other than their stored title; even the explore card, whose
  // componentKey is Kannada too, has to come out as Managing Worry.
  await phone.openAs('asha', { tree: kannadaTree });
  for (const words of ['My Self-Help Toolkit', 'My Self Discovery', 'Our suggestions for you']) await phone.sees(words);
  for (const name of ['Weight of my problem', 'Coping With Crisis']) expect(await phone.control(name).count()).toBe(1);
  expect(await phone.control('Managing Worry, Self-Help').count()).toBe(1);
});

journey('a feature whose band came from another phone is suggested no more', async ({ phone }) => {
  // Takes over the headings and the Self Discovery cards but leaves out the stored suggestions.
  // The app has to conclude from the band alone that Self Discovery is no longer to be suggested,
  // while Coping With Crisis still is.
  const { homeSectionHeaders, selfDiscoverySection } = kannadaTree.currentHomeScreenState;
  await phone.openAs('asha', { tree: { currentHomeScreenState: { homeSectionHeaders, selfDiscoverySection } } });
  await phone.sees('Our suggestions for you');
  expect(await phone.control('Self Discovery').count()).toBe(0);
  expect(await phone.control('Coping With Crisis').count()).toBe(1);
});

journey('without a token or a network the home page is whole and silent', async ({ phone, backend }) => {
  await backend.fail(calls.checkVersion, { status: 401 });
  await phone.openAs('asha');
  await phone.sees('Our suggestions for you');
  // The second case builds on the first: after a refused call the token goes, the call now fails
  // with status 0, and the restart makes the app begin again under these conditions.
  await phone.page.evaluate(() => localStorage.removeItem('googleToken'));
  await backend.fail(calls.checkVersion, { status: 0 });
  await phone.restart();
  await phone.sees('Resources');
  await phone.wait(1);
  expect(await phone.page.getByRole('alertdialog').count()).toBe(0);
  await phone.arrivesAt('home');
});
