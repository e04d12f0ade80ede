/*
 * Stages the home screen and the pages reached from it: a home already in use, two alerts, and
 * resource and myth pages opened by pressing texts. The catalogue supplies the cards of the used
 * home, so that state follows the catalogue's entries. The alert visits first arrange how the
 * backend answers, then open the app, and end only when the alert is there.
 */
import { calls } from '../../../server/TestBackend';
import {
  barrierEntries,
  copingCrisisEntries,
  homeItemOf,
  selfDiscoveryEntries,
  selfHelpCardsData,
  type HomeEntry,
} from '../../../src/catalogue/entries';
import { currentHomeSectionHeaders, currentInActiveCards } from '../../../src/state/homeCards';
import { textsIn } from '../../../tests/journeys/texts';
import type { FeatureSamples, Visit } from '../samples';

/**
 * Turns catalogue entries into home items by their componentKey. The slices below decide how many
 * there are: slice(3, 7) takes the four barriers at 3, 4, 5 and 6.
 */
const cards = (entries: readonly HomeEntry[]) => entries.map(({ componentKey }) => homeItemOf(componentKey));

/** Something of every feature has been opened, and the first level of Self Discovery is done. */
const begun = {
  selfDiscoveryState: { level1: { progressValue: 100 }, level2: { isLocked: false } },
  currentHomeScreenState: {
    homeSectionHeaders: [
      ...currentInActiveCards.map((card) => card.sectionHeaderRepresentative),
      ...currentHomeSectionHeaders,
    ],
    selfDiscoverySection: { SelfDiscoveryCards: cards(selfDiscoveryEntries.slice(0, 1)) },
    barrierSection: { BarrierCards: cards(barrierEntries.slice(3, 7)) },
    copingCrisisSection: { CopingCrisisCards: cards(copingCrisisEntries.slice(0, 2)) },
    selfHelpSection: { SelfHelpCards: cards(selfHelpCardsData.flatMap(({ levels }) => levels.slice(0, 1))) },
  },
};

/** The visit "scene.what", by the keys of the texts that are pressed. */
const pressing = (name: string, ...keys: string[]): Visit => ({
  name,
  async open(phone, { language }) {
    // The scene is what stands before the dot: 'mythorFact.answer' opens 'mythorFact', and the
    // rest only tells the visits apart.
    await phone.openAs('asha', { language, scene: name.split('.')[0] });
    // The volunteers' folders are called like the app's own, and stand after them.
    for (const key of keys) await phone.control(textsIn(language)(key)).last().click();
  },
});

/**
 * data(147) gives 'components_Home_data_147'.
 */
const data = (number: number) => `components_Home_data_${number}`;

/**
 * There is no shared tree here; the two visits that need a used home pass `begun` themselves.
 */
export const samples: FeatureSamples = {
  visits: [
    { name: 'home.begun', open: (phone, { language }) => phone.openAs('asha', { language, tree: begun }) },
    {
      name: 'home.outdated',
      async open(phone, { language, backend }) {
        // The answer has status 200 but an empty response, so this stages a reply that says
        // nothing rather than an error.
        await backend.fail(calls.checkVersion, { status: 200, body: { response: {} } });
        await phone.openAs('asha', { language });
        await phone.page.getByRole('alertdialog').waitFor();
      },
    },
    {
      name: 'home.stillSignedIn',
      async open(phone, { language, backend }) {
        await backend.fail(calls.readBackup, { status: 500 });
        await phone.openAs('asha', { language, tree: begun });
        await phone.press(textsIn(language)('component_key_MENU'));
        // From here on, writing to localStorage or sessionStorage throws in the page. It comes
        // after the opening and the menu, because set earlier it would also strike whatever is
        // stored on the way there.
        await phone.page.evaluate('Storage.prototype.setItem = () => { throw "The phone is full"; }');
        await phone.press(textsIn(language)('components_DrawerContent_DrawerContent_9'));
        // Without this wait the visit could end before the press has brought up the alert.
        await phone.page.getByRole('alertdialog').waitFor();
      },
    },
    pressing('resources.poemsToShare', data(147)),
    pressing('resources.postersToShare', data(159)),
    pressing('resources.videosToShare', data(161)),
    pressing('mythorFact.question', data(80)),
    pressing('mythorFact.answer', data(80), 'components_Home_MythFact_MythFact_3'),
  ],
};
