/*
 * Registers the scenes of self-discovery with the navigation, in two halves that have to agree.
 * The type half adds to SceneInputs what some scenes must be given; the value half is a table that
 * ties each key to a screen, its source path and its bar, and in some rows to a page timer, a
 * start event or sample inputs. A scene that cannot open without inputs has a sample in its row.
 * The modules of the screens are imported at the top for their types alone, so reading the table
 * loads none of their code.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText, type SceneRow } from '@/navigation/sceneRow';
import { SelfDiscoveryTelemetryEvents as Events, SelfDiscoveryTelemetryPageTime as Timers } from '@/telemetry/names';
import { Themes } from '@/theme';
import type { VignetteInputs } from './SecondLevel/Vignette';
import type { QuestionnaireName } from './ThirdLevel/questionnaires';
import type { ReportCardContent } from './reportPages';

/**
 * Merges with the SceneInputs of the navigation, so a new scene that takes inputs is typed here
 * and the shared file stays as it is. This exists for the type checker only; nothing of it is left
 * at run time.
 */
declare module '@/navigation/sceneInputs' {
  interface SceneInputs {
    [Scenes.SD_VIGNETTE_SCREENS]: VignetteInputs;
    [Scenes.SD_VIGNETTE_SKIP]: VignetteInputs;
    [Scenes.SD_SINGLE_CHOICE_COMPONENT]: { name: QuestionnaireName };
    /**
     * The reason may be left out, so this scene can open with empty inputs and its row has no
     * sample.
     */
    [Scenes.SD_SUICIDE_ASSESMENT]: { reason?: string };
    /**
     * The content can hold a further report: levelThreeReport puts its second page into the inputs
     * of the first page's `next`, which pushes this same scene again.
     */
    [Scenes.REPORT_CARD]: ReportCardContent;
    [Scenes.MY_SPACE_REPORT_CARD]: ReportCardContent;
  }
}

/** A scene inside a level: its bar asks before anything is lost. */
const inLevel = (title: 2 | 3 | 4 | 6 | 7) => ({ bar: { kind: 'NavLevels', title: barText(title) } as const });

/**
 * Serves both vignette scenes, since they take the same inputs.
 */
const sampleStory: VignetteInputs = { route: 'firstRoute', story: 'quid1' };

/**
 * Has no `next`, so it stands for a report that is only read. Its statement is markup, with a
 * scene's name as the target of the link.
 */
const sampleReport: ReportCardContent = {
  level: 'level1',
  statement: '<p>A short report with a <a href=NavigationScenes.HELPLINE>link</a>, and 14416 to call.</p>',
  descriptionText: 'What comes next.',
};

export const selfDiscoveryScenes: SceneRow[] = [
  {
    key: Scenes.SELF_DISCOVERY,
    // The import runs when `screen` is called, not when the table is read. Modules export their
    // screens by name, so `then` picks the one to show.
    screen: () => import('./SelfDiscovery').then((module) => module.SelfDiscovery),
    source: 'src/components/SelfDiscovery/SelfDiscovery',
    bar: { kind: 'NavMain', title: barText(101), color: Themes.SELF_DISCOVERY.BAR_COLOR },
  },
  {
    key: Scenes.SD_LEVEL1,
    screen: () => import('./FirstLevel/FirstLevel').then((module) => module.FirstLevel),
    source: 'src/components/SelfDiscovery/FirstLevel/FirstLevel',
    event: Events.SELFDISCOVERY_LEVEL1_STARTED,
    ...inLevel(2),
  },
  {
    key: Scenes.SD_LEVEL2,
    screen: () => import('./SecondLevel/SecondLevel').then((module) => module.SecondLevel),
    source: 'src/components/SelfDiscovery/SecondLevel/SecondLevel',
    page: Timers.SELFDISCOVERY_LEVEL2_TIME,
    event: Events.SELFDISCOVERY_LEVEL2_STARTED,
    ...inLevel(3),
  },
  {
    key: Scenes.SD_VIGNETTE_SCREENS,
    screen: () => import('./SecondLevel/Vignette').then((module) => module.Vignette),
    source: 'src/components/SelfDiscovery/SecondLevel/Vignette',
    page: Timers.SELFDISCOVERY_LEVEL2_VIGNETTES_TIME,
    sample: sampleStory,
    ...inLevel(7),
  },
  {
    key: Scenes.SD_VIGNETTE_SKIP,
    screen: () => import('./SecondLevel/VignetteSkip').then((module) => module.VignetteSkip),
    source: 'src/components/SelfDiscovery/SecondLevel/VignetteSkip',
    page: Timers.SELFDISCOVERY_LEVEL2_VIGNETTE_SKIP_TIME,
    sample: sampleStory,
    ...inLevel(7),
  },
  {
    key: Scenes.SELF_DISCOVERY_VIGNETTE_HOME,
    screen: () => import('./SecondLevel/VignetteHome').then((module) => module.VignetteHome),
    source: 'src/components/SelfDiscovery/SecondLevel/VignetteHome',
    page: Timers.SELFDISCOVERY_VIGNETTE_HOME_TIME,
    event: Events.SELFDISCOVERY_LEVEL2_VIGNETTE_HOME_VISITED,
    ...inLevel(7),
  },
  {
    key: Scenes.SD_LEVEL3,
    // The bar is written out because inLevel takes only a title. Spreading inLevel and adding
    // `level` beside it would put the level on the row, not inside the bar.
    screen: () => import('./ThirdLevel/ThirdLevel').then((module) => module.ThirdLevel),
    source: 'src/components/SelfDiscovery/ThirdLevel/ThirdLevel',
    page: Timers.SELFDISCOVERY_LEVEL3_TIME,
    bar: { kind: 'NavLevels', title: barText(4), level: 'level3' },
  },
  {
    key: Scenes.SD_SINGLE_CHOICE_COMPONENT,
    // This module serves two rows through different exports, so `source` does not identify a
    // scene; only `key` does.
    screen: () => import('./ThirdLevel/ScreeningQuestions').then((module) => module.SingleChoice),
    source: 'src/components/SelfDiscovery/ThirdLevel/ScreeningQuestions',
    page: Timers.SELFDISCOVERY_LEVEL3_SINGLE_CHOICE_COMPONENT_TIME,
    sample: { name: 'phq' },
    ...inLevel(4),
  },
  {
    key: Scenes.SD_WSAS,
    screen: () => import('./ThirdLevel/ScreeningQuestions').then((module) => module.WSAS),
    source: 'src/components/SelfDiscovery/ThirdLevel/ScreeningQuestions',
    page: Timers.SELFDISCOVERY_LEVEL3_WSAS_TIME,
    ...inLevel(4),
  },
  {
    key: Scenes.SD_SUICIDE_ASSESMENT,
    screen: () => import('./ThirdLevel/SuicideRiskAssesment').then((module) => module.SuicideRiskAssesment),
    source: 'src/components/SelfDiscovery/ThirdLevel/SuicideRiskAssesment',
    page: Timers.SELFDISCOVERY_LEVEL3_SUICIDE_RISK_ASSESSMENT_TIME,
    ...inLevel(4),
  },
  {
    key: Scenes.REPORT_CARD,
    screen: () => import('./ReportCard').then((module) => module.ReportCard),
    source: 'src/components/SelfDiscovery/ReportCard',
    sample: sampleReport,
    ...inLevel(6),
  },
  {
    key: Scenes.MY_SPACE_REPORT_CARD,
    // The same screen and the same kind of content as the row before, under another key so that it
    // can have another bar.
    screen: () => import('./ReportCard').then((module) => module.ReportCard),
    source: 'src/components/SelfDiscovery/ReportCard',
    sample: sampleReport,
    bar: { kind: 'PosterSDNavLevels', title: barText(5) },
  },
];
