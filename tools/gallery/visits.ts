import { NavigationScenes } from '../../src/navigation/NavigationScenes';
import type { Language, Phone, Tree } from '../../tests/journeys/Phone';

/** A way to one screen. */
export interface Visit {
  name: string;
  /** The scene that is then in sight, once the person is in the app. */
  scene?: string;
  open: (phone: Phone) => Promise<void>;
}

/** The screens between the first start and the open app, each with what the phone remembers by then. */
export function beforeTheApp(language: Language): Visit[] {
  const languageChosen = { shouldShowSelectLanguage: false };
  const tourSeen = { ...languageChosen, shouldShowFre: false };
  const signedIn = { loginStatus: true, userInfo: { id: 'member-asha' } };
  const pressLast = (phone: Phone) => phone.page.getByRole('button').last().click();
  const at =
    (tree: Tree, presses = 0) =>
    async (phone: Phone) => {
      await phone.open({ language, tree });
      for (let press = 0; press < presses; press += 1) await pressLast(phone);
    };
  const question = { currentApplicationState: tourSeen, currentUserState: { loginState: signedIn } };
  return [
    { name: 'languageChoice', open: at({}) },
    ...[0, 1, 2, 3].map((slide) => ({
      name: `tour${slide + 1}`,
      open: at({ currentApplicationState: languageChosen }, slide),
    })),
    { name: 'login', open: at({ currentApplicationState: tourSeen }) },
    { name: 'loginNotice', open: at({ currentApplicationState: tourSeen }, 1) },
    { name: 'motivation', open: at(question) },
    { name: 'startMenu', open: at(question, 1) },
    {
      name: 'drawer',
      async open(phone) {
        await phone.openAs('asha', { language });
        await phone.page.getByRole('button').first().click();
      },
    },
  ];
}

export const inTheApp = (language: Language, tree: Tree): Visit[] =>
  Object.values(NavigationScenes).map((scene) => ({
    name: scene,
    scene,
    open: (phone) => phone.openAs('asha', { language, scene, tree }),
  }));

const openLevels = (names: string[]) => Object.fromEntries(names.map((name) => [name, { isLocked: false }]));
const openModule = { ...openLevels(['level1', 'level2', 'level3']), showMainIntro: false };

/** Somebody who has come far enough to see everything. */
export const experienced: Tree = {
  selfDiscoveryState: { ...openLevels(['level1', 'level2', 'level3']), showIntro: false },
  breakingBarrierState: { showIntro: false },
  copingWithCrisisState: { ...openLevels(['cclevel1', 'cclevel2', 'cclevel3']), showIntro: false },
  ...Object.fromEntries(
    [
      'selfCriticality',
      'managingWorry',
      'negativeThoughts',
      'calmingSoothing',
      'managingAnger',
      'behaviouralActivation',
      'managingAnxiety',
    ].map((name) => [`${name}State`, openModule]),
  ),
};
