/*
 * Builds the table of named checks that are tried on a phone. Most come from the gallery's scenes:
 * `through` opens one, lets `explore` press its way around, and then shows the offered steps one
 * by one with the screen reader on. The others are first runs, the scripted visits and the planted
 * faults, which prove that a fault of that kind is noticed. Faults gather on the phone during a
 * visit, and `through` stops early once there is one.
 */
import { NavigationScenes as Scenes, type SceneKey } from '../../src/navigation/NavigationScenes';
import { LONG } from '../../tools/gallery/samples';
import { sceneRows } from '../../tools/gallery/sceneRows';
import { experienced, visits } from '../../tools/gallery/visits';
import type { Handle } from './build/entry';
import { byEar } from './byEar';
import { explore, isField, type Return } from './explore';
import type { PhonePlatform } from './NativePhone';
import { onlyOnPhones } from './onlyOnPhones';
import type { Outcome, Tester, Visit } from './Tester';

type Check = (tester: Tester) => Promise<Outcome>;

/**
 * The names are tested but the keys are kept, because the scene rows are compared by key.
 */
const therapistScenes: string[] = Object.entries(Scenes).flatMap(([name, key]) =>
  name.startsWith('PROFESSIONAL_CONNECT_EXPERT') ? [key] : [],
);

/** Opens the scene with its sample, presses its way through, and then shows every step that pressing did not reach. */
const through =
  (key: SceneKey): Visit =>
  async (phone, trail) => {
    const { router, openScenes, drawerPages, rowOf, steps } = await phone.takeHandle();
    const move = router as Record<'push' | 'reset', (key: SceneKey, inputs?: object) => void>;
    let id: string | undefined;
    const isDrawerPage = drawerPages.includes(key);

    const closeAbove = async (at: number) => {
      // Pops down to the scene at this index. With four scenes open and `at` 1, that is 4 - 1 - 1
      // = 2 pops; with 0 only the lowest scene stays.
      for (let above = router.count() - 1 - at; above > 0; above -= 1) await phone.act(router.pop);
    };
    const open = async () => {
      await closeAbove(0);
      // A drawer page replaces the whole stack and takes no sample; any other scene is pushed with
      // the inputs of its row.
      await phone.act(() => (isDrawerPage ? move.reset(key) : move.push(key, rowOf(key)!.sample)));
      id = router.current()?.id;
    };
    const comeBack = async (): Promise<Return> => {
      // Somebody who has signed out has no scenes.
      if (router.count() === 0) return 'gone';
      // For a drawer page the id is not enough, as the scene may have the same id and show another
      // page by now; its `page` input must match too.
      const at = openScenes().findIndex((scene) => scene.id === id && (!isDrawerPage || scene.inputs['page'] === key));
      await (at < 0 ? open() : closeAbove(at));
      return at < 0 ? 'reopened' : 'stayed';
    };

    if (router.count() === 0) throw new Error(`The app did not open. It shows: ${phone.screen.words().join(' | ')}`);
    await open();
    await explore(phone, comeBack, trail);
    if (phone.faults.length > 0 || (await comeBack()) === 'gone') return;
    // Pressing may have led to a part of the scene that offers no steps, so it is opened afresh
    // once.
    if (!steps()) await open();
    // Each step must begin with something that it can say.
    phone.screenReader.isOn = true;
    phone.screenReader.check();
    for (const step of steps()?.ids ?? []) {
      if (phone.faults.length > 0 || (await comeBack()) === 'gone') return;
      // A scene may have put other pages in their place meanwhile, as it does after its introduction.
      if (!steps()?.ids.includes(step)) continue;
      trail.push(`(step ${step})`);
      // The long text is filled in before the step is shown, so the step is checked with its
      // fields already full.
      await phone.act(() => (steps()?.fill(LONG), steps()?.show(step)));
      phone.screenReader.check();
      // Tapping brings up the keyboard for each field in turn, which is how a field hidden behind
      // it comes to light.
      for (const field of phone.screen.inSight().filter(isField)) await phone.tap(field);
    }
    if (phone.platform === 'android') await phone.pressBackKey();
    await closeAbove(0);
    if (phone.sounding.size > 0) phone.fault('A recording plays on after its page was left');
  };

const sceneChecks = sceneRows().flatMap(({ key }): [string, Check][] => {
  const person = therapistScenes.includes(key) ? 'meera' : 'asha';
  // A newcomer has no stored state at all, unlike the experienced visitor.
  const asNewcomer: [string, Check] = [`${key}-new`, (tester) => tester.visit(person, {}, through(key))];
  // The newcomer's check is added only for scenes that the gallery also visits under that name.
  return [
    [key, (tester) => tester.visit(person, experienced, through(key))],
    ...(visits.some(({ name }) => name === asNewcomer[0]) ? [asNewcomer] : []),
  ];
});

const leadsToTheReply: Visit = async (phone) => {
  const scene = (await phone.takeHandle()).router.current()?.key;
  if (scene !== Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE) phone.fault(`The tap on a notification led to ${scene}`);
};

/** Passes only if a scene with the planted fault fails, and for that reason. Some are faults on one kind of phone. */
const finds =
  (fault: keyof Handle['planted'], said: RegExp, only?: PhonePlatform): Check =>
  async (tester) => {
    // On the other kind of phone there is nothing to find, so the check passes without a visit.
    if (only && tester.platform !== only) return { trail: [], faults: [] };
    const { faults, trail } = await tester.visit('asha', {}, async (phone, trail) => {
      const { rowOf, planted } = await phone.takeHandle();
      // Puts the faulty screen in place of the About scene's own before `through` opens it, so it
      // is found by the ordinary way of exploring.
      Object.assign(rowOf(Scenes.ABOUT)!, { screen: async () => planted[fault] });
      await through(Scenes.ABOUT)(phone, trail);
    });
    // Only the first fault counts. If it has another cause, or there is none, the check fails and
    // lists what was found instead.
    return { trail, faults: said.test(faults[0] ?? '') ? [] : [`The planted fault was not found`, ...faults] };
  };

/** All that is tried on each phone, by name. */
export const checks = new Map<string, Check>([
  ['firstRun', (tester) => tester.firstRun('asha')],
  ['firstRun-therapist', (tester) => tester.firstRun('meera')],
  ...sceneChecks,
  ...Object.entries({ ...onlyOnPhones, ...byEar }).map(([name, visit]): [string, Check] => [
    name,
    (tester) => tester.visit('asha', experienced, visit),
  ]),
  // Its question was open when the app was closed, so it is there from the first moment.
  [
    'selfCriticality-asking',
    (tester) =>
      tester.visit('asha', { selfCriticalityState: { showBackButtonModal: true } }, through(Scenes.SELFCRITICALITY)),
  ],
  ['notificationThatStartsTheApp', (tester) => tester.visit('asha', experienced, leadsToTheReply, 'a reply')],
  ['planted-rawText', finds('rawText', /raw text "0"/)],
  ['planted-browserCall', finds('browserCall', /localStorage is not defined.*\n.*entry\.tsx:\d+/)],
  ['planted-unsafeBuiltIn', finds('unsafeBuiltIn', /toSorted is not a function/)],
  ['planted-fieldBehindKeyboard', finds('fieldBehindKeyboard', /keyboard hides "Planted"/, 'ios')],
  ['planted-pageUnderKeyboard', finds('pageUnderKeyboard', /keyboard covers 100 points/)],
  ['planted-unfakedModule', finds('unfakedModule', /'Planted'.*nativeModules\.ts/)],
  ['planted-tornDialog', finds('tornDialog', /ModalHostView is taken off the screen.*pointerEvents/)],
]);
