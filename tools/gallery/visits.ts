/*
 * Builds the list of visits, each a name and a way to bring a phone to that screen, and the tree
 * of somebody who is far along. Visits come from three sources in turn: the steps before the app
 * opens, the table of scenes, and the samples of each feature. They are then reduced to one per
 * name. The tree starts with all levels open, and each feature's own tree is laid over it.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { NavigationScenes } from '../../src/navigation/NavigationScenes';
import type { Phone, Tree } from '../../tests/journeys/Phone';
import { together, type FeatureSamples, type Visit } from './samples';
import { sceneRows } from './sceneRows';

const folder = join(__dirname, 'features');
/**
 * Whatever lies in the folder is loaded, so each file there must export `samples`, if only an
 * empty object.
 */
const features = readdirSync(folder).map((file) => require(join(folder, file)).samples as FeatureSamples);

const languageChosen = { shouldShowSelectLanguage: false };
const tourSeen = { ...languageChosen, shouldShowFre: false };
const signedIn = { loginStatus: true, userInfo: { id: 'member-asha' } };
const asked = { currentApplicationState: tourSeen, currentUserState: { loginState: signedIn } };

const pressLast = async (phone: Phone, times: number) => {
  // The last button is looked up anew for each click, so a second press lands on whatever the
  // first brought up.
  for (let press = 0; press < times; press += 1) await phone.page.getByRole('button').last().click();
};

/**
 * The person is given only for the very object `asked`; an equal copy of it would open without
 * one.
 */
const before = (name: string, tree: Tree, presses = 0): Visit => ({
  name,
  async open(phone, { language }) {
    await phone.open({ language, tree, person: tree === asked ? 'asha' : undefined });
    await pressLast(phone, presses);
  },
});

/** The screens between the first start and the open app, each with what the phone remembers by then. */
const beforeTheApp: Visit[] = [
  before('languageChoice', {}),
  ...[0, 1, 2, 3].map((slide) => before(`tour${slide + 1}`, { currentApplicationState: languageChosen }, slide)),
  before('login', { currentApplicationState: tourSeen }),
  before('loginNotice', { currentApplicationState: tourSeen }, 1),
  before('motivation', asked),
  before('startMenu', asked, 1),
  { name: 'profileIsDue', open: (phone, { language }) => phone.openAs('asha', { language, profileIsDue: true }) },
  {
    name: 'drawer',
    async open(phone, { language }) {
      await phone.openAs('asha', { language });
      await phone.page.getByRole('button').first().click();
    },
  },
];

/**
 * The keys name slices of the tree, opened in `allOpen`; the values name scenes, which also get a
 * "-new" visit.
 */
const modules = {
  selfCriticalityState: NavigationScenes.SELFCRITICALITY,
  managingWorryState: NavigationScenes.MANAGINGWORRY,
  negativeThoughtsState: NavigationScenes.NEGATIVETHOUGHTS,
  calmingSoothingState: NavigationScenes.CALMINGSOOTHING,
  managingAngerState: NavigationScenes.MANAGINGANGER,
  behaviouralActivationState: NavigationScenes.BEHAVIOURALACTIVATION,
  managingAnxietyState: NavigationScenes.MANAGINGANXIETY,
};

/** These scenes show a newcomer something else than their menu. */
const withIntro = [
  NavigationScenes.SELF_DISCOVERY,
  NavigationScenes.BREAKINGBARRIERS,
  NavigationScenes.COPING_WITH_CRISIS,
  NavigationScenes.LITTLE_ACTS,
  ...Object.values(modules),
];

const inTheApp: Visit[] = sceneRows().flatMap(({ key: scene }): Visit[] => [
  ...(withIntro.some((key) => key === scene)
    ? [
        {
          name: `${scene}-new`,
          open: (phone, { language }) => phone.openAs('asha', { language, scene }),
        } satisfies Visit,
      ]
    : []),
  { name: scene, open: (phone, { language, tree }) => phone.openAs('asha', { language, scene, tree }) },
]);

const everyVisit = [...beforeTheApp, ...inTheApp, ...features.flatMap((feature) => feature.visits ?? [])];

/**
 * A later visit replaces an earlier one of the same name but keeps its place: a, b, then another a
 * gives the new a, then b.
 */
export const visits: readonly Visit[] = [...new Map(everyVisit.map((visit) => [visit.name, visit])).values()];

export const openings = features.flatMap((feature) => feature.openings ?? []);

const openLevels = (names: string[]) => Object.fromEntries(names.map((name) => [name, { isLocked: false }]));
/**
 * All modules share this one object, which works because `together` builds new objects instead of
 * changing its arguments.
 */
const openModule = { ...openLevels(['level1', 'level2', 'level3']), showMainIntro: false };

/**
 * A feature that adds entries to one of these slices keeps its open levels, since branches are
 * merged; where two give the same plain value, the later feature wins.
 */
const allOpen: Tree = {
  selfDiscoveryState: { ...openLevels(['level1', 'level2', 'level3']), showIntro: false },
  breakingBarrierState: { showIntro: false },
  copingWithCrisisState: { ...openLevels(['cclevel1', 'cclevel2', 'cclevel3']), showIntro: false },
  ...Object.fromEntries(Object.keys(modules).map((name) => [name, openModule])),
};

/** Somebody who has come far enough to see everything, and has written something everywhere. */
export const experienced = features.reduce((tree, feature) => together(tree, feature.tree ?? {}) as Tree, allOpen);
