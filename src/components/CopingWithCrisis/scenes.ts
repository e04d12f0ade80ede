/*
 * Lists the scenes of this section for the navigation, each row tying a scene key to its screen,
 * its source path and its bar. Screens are given as functions that import on demand, so reading
 * the list loads none of them. `inLevel` supplies the bar and path of the scenes inside a level,
 * while the menu writes out its own.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText, type SceneRow } from '@/navigation/sceneRow';
import { CopingWithCrisisTelemetryPageTime as Timers, HelplineNuberPageTime } from '@/telemetry/names';
import { Themes } from '@/theme';

/** A scene inside a level, and the file that holds it. */
const inLevel = (title: 9 | 11 | 102, file: string) => ({
  bar: { kind: 'CCNavLevels', title: barText(title), subTitle: barText(10) } as const,
  source: `src/components/CopingWithCrisis/${file}`,
});

/**
 * The rows follow the way through the section: the menu, the helplines, level two from welcome to
 * ending, then the plan from intro to ending.
 */
export const copingWithCrisisScenes: SceneRow[] = [
  {
    key: Scenes.COPING_WITH_CRISIS,
    // The type checker follows the import and the export's name, but `source` is a plain string,
    // so it has to be changed by hand when the file moves.
    screen: () => import('./CopingWithCrisis').then((module) => module.CopingWithCrisis),
    source: 'src/components/CopingWithCrisis/CopingWithCrisis',
    page: Timers.COPINGWITHCRISIS_MENU_PAGE_TIME,
    bar: { kind: 'CCNavMain', title: barText(10), color: Themes.COPING_WITH_CRISIS.MAIN_COLOR },
  },
  {
    key: Scenes.COPING_CRISIS_FIRST,
    // Here `inLevel` makes the source `src/components/CopingWithCrisis/Helplines/Helplines`; its
    // second argument should stay in step with the import path.
    screen: () => import('./Helplines/Helplines').then((module) => module.CCFirstLevel),
    page: HelplineNuberPageTime.HELPLINE_NUMBER_LIST_PAGE_TIME,
    visited: true,
    ...inLevel(102, 'Helplines/Helplines'),
  },
  {
    key: Scenes.COPING_CRISIS_SECOND_INTRO,
    // Four rows draw on this module. It is loaded once, by whichever of them is opened first, and
    // the others then get the same module.
    screen: () => import('./Understanding').then((module) => module.CCIntro),
    page: Timers.COPINGWITHCRISIS_LEVEL2_INTRO_TIME,
    ...inLevel(9, 'Understanding'),
  },
  {
    key: Scenes.COPING_CRISIS_TIPS,
    screen: () => import('./Understanding').then((module) => module.CCSecondLevelTips),
    page: Timers.COPINGWITHCRISIS_LEVEL2_TIPS_TIME,
    ...inLevel(11, 'Understanding'),
  },
  {
    key: Scenes.COPING_CRISIS_PLAN,
    // Despite its key, this scene shows the reading pages of level two. The plan is written under
    // `COPING_CRISIS_THIRD_CREATE` and shown under `COPING_CRISIS_RESPONSE_PLAN`.
    screen: () => import('./Understanding').then((module) => module.CCSecondInfo),
    page: Timers.COPINGWITHCRISIS_LEVEL2_SECOND_INFO_TIME,
    ...inLevel(11, 'Understanding'),
  },
  {
    key: Scenes.COPING_CRISIS_SECOND_ENDING,
    screen: () => import('./Understanding').then((module) => module.CCSecondEnding),
    page: Timers.COPINGWITHCRISIS_LEVEL2_SECOND_ENDING_TIME,
    ...inLevel(11, 'Understanding'),
  },
  {
    key: Scenes.COPING_CRISIS_THIRD_INTRO,
    screen: () => import('./Plan/Intro').then((module) => module.CCThirdIntro),
    page: Timers.COPINGWITHCRISIS_LEVEL3_INTRO_TIME,
    ...inLevel(11, 'Plan/Intro'),
  },
  {
    key: Scenes.COPING_CRISIS_THIRD_CREATE,
    screen: () => import('./Plan/ChoiceSteps').then((module) => module.CreateCrisisPlan),
    page: Timers.COPINGWITHCRISIS_LEVEL3_CREATE_CRISIS_PLAN_TIME,
    ...inLevel(11, 'Plan/ChoiceSteps'),
  },
  {
    key: Scenes.COPING_CRISIS_THIRD_CONTACT,
    screen: () => import('./Plan/Contacts').then((module) => module.CreateCrisisContact),
    page: Timers.COPINGWITHCRISIS_LEVEL3_CREATE_CRISIS_CONTACT_TIME,
    ...inLevel(11, 'Plan/Contacts'),
  },
  {
    key: Scenes.COPING_CRISIS_THIRD_MESSAGE,
    // Has no `page`, unlike the other rows, and shares its module with the scene that creates the
    // plan.
    screen: () => import('./Plan/ChoiceSteps').then((module) => module.CreateCrisisSendMessage),
    ...inLevel(11, 'Plan/ChoiceSteps'),
  },
  {
    key: Scenes.COPING_CRISIS_RESPONSE_PLAN,
    // The intro can push this scene directly once something is stored, so its screen cannot count
    // on the steps before it having been opened.
    screen: () => import('./Plan/Summary').then((module) => module.CrisisResponsePlan),
    page: Timers.COPINGWITHCRISIS_LEVEL3_CRISIS_RESPONSE_PLAN_TIME,
    ...inLevel(11, 'Plan/Summary'),
  },
  {
    key: Scenes.COPING_CRISIS_ENDING,
    screen: () => import('./Plan/Ending').then((module) => module.CopingCrisisEnding),
    page: Timers.COPINGWITHCRISIS_LEVEL3_COPING_CRISIS_ENDING_TIME,
    ...inLevel(11, 'Plan/Ending'),
  },
];
