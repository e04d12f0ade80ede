/*
 * Lists the feature's scenes for the navigation and declares which inputs some of them take. The
 * entry scene is written out in full, the barriers' own scenes are spread in from two lists, and
 * the poster and the scenes after a barrier pass through barrierRows, which adds the source path,
 * the visit flag and the bar. Screens are loaded by dynamic import.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText, type SceneRow } from '@/navigation/sceneRow';
import { BreakingBarrierTypes as Barriers } from '@/state/breakingBarriers';
import { BreakingBarriersTelemetryPageTime as Pages } from '@/telemetry/names';
import { Themes } from '@/theme';
import { barrierRows } from './barrierRows';
import type { BarrierPosterRecord } from './Pages/BarrierPoster';
import { scenesEightToSeventeen } from './scenesEightToSeventeen';
import { scenesOneToSeven } from './scenesOneToSeven';
import type { AfterBarrierInputs } from './whatsNext';

/**
 * Merges into the interface of the navigation module, so these scenes get typed inputs without
 * that module knowing the feature.
 */
declare module '@/navigation/sceneInputs' {
  interface SceneInputs {
    [Scenes.BB_FEEDBACK]: AfterBarrierInputs;
    [Scenes.BB_EXPERT_VIDEO]: AfterBarrierInputs;
    [Scenes.BB_CLIENT_VIDEO]: AfterBarrierInputs;
    [Scenes.BB_QUESTION_1]: AfterBarrierInputs;
    [Scenes.BB_QUESTION_2]: AfterBarrierInputs;
    /**
     * Differs from the rest: the poster gets its texts and a complete move to go on with.
     */
    [Scenes.BB_POSTER]: BarrierPosterRecord;
  }
}

/**
 * Shared by the five scenes after a barrier: nothing left in the chain, and one barrier to come.
 */
const sample: AfterBarrierInputs = { nextSceneResult: { chain: [], nextBarrier: Barriers.BARRIER_NINE } };

export const breakingBarriersScenes: SceneRow[] = [
  {
    key: Scenes.BREAKINGBARRIERS,
    // The row sets no page or visited here, since the welcome passes both to useScreenFrame
    // itself.
    screen: () => import('./BreakingBarriers').then((module) => module.BreakingBarriers),
    source: 'src/components/BreakingBarriers/BreakingBarriers',
    bar: { kind: 'NavMain', title: barText(82), color: Themes.BREAKING_BARRIERS.MAIN_COLOR },
  },
  ...scenesOneToSeven,
  ...scenesEightToSeventeen,
  ...barrierRows(Barriers.BARRIER_SIX, [
    {
      key: Scenes.BB_POSTER,
      // Being listed under BARRIER_SIX gives the poster that barrier's bar titles.
      screen: () => import('./Pages/BarrierPoster').then((module) => module.BarrierPoster),
      file: 'Pages/BarrierPoster',
      sample: {
        destination: {
          replace: Scenes.BB_QUESTION_1,
          inputs: { nextSceneResult: { chain: [], nextBarrier: undefined } },
        },
        title: 'My own words',
        category: 'To ask for support',
        posterTitle: 'What I want to say',
        answerOne: 'Can we talk for a few minutes? I have not been sleeping well. Will you come to the doctor with me?',
      },
    },
  ]),
  ...barrierRows(undefined, [
    {
      key: Scenes.BB_FEEDBACK,
      title: barText(39),
      // With no barrier given, the bar is only its kind plus the row's title, here barText(39).
      screen: () => import('./AfterBarrier/BarrierFeedback').then((module) => module.BarrierFeedback),
      file: 'AfterBarrier/BarrierFeedback',
      page: Pages.BARRIER_FEEDBACK_TIME,
      sample,
    },
    {
      key: Scenes.BB_EXPERT_VIDEO,
      title: barText(40),
      screen: () => import('./AfterBarrier/videos').then((module) => module.BarrierExpertVideo),
      file: 'AfterBarrier/videos',
      page: Pages.BARRIER_EXPERT_VIDEO_TIME,
      sample,
    },
    {
      key: Scenes.BB_CLIENT_VIDEO,
      title: barText(41),
      // Comes from the same module as the expert film, under another export, so both rows name one
      // file.
      screen: () => import('./AfterBarrier/videos').then((module) => module.BarrierClientVideo),
      file: 'AfterBarrier/videos',
      page: Pages.BARRIER_CLIENT_TIME_VIDEO,
      sample,
    },
    {
      key: Scenes.BB_QUESTION_1,
      // Neither a barrier nor a title is given, so the bar carries its kind alone.
      screen: () => import('./AfterBarrier/BarrierQuestionOne').then((module) => module.BarrierQuestionOne),
      file: 'AfterBarrier/BarrierQuestionOne',
      page: Pages.BARRIER_QUESTION_ONE_TIME,
      sample,
    },
    {
      key: Scenes.BB_QUESTION_2,
      screen: () => import('./AfterBarrier/BarrierQuestionTwo').then((module) => module.BarrierQuestionTwo),
      file: 'AfterBarrier/BarrierQuestionTwo',
      page: Pages.BARRIER_QUESTION_TWO_TIME,
      sample,
    },
  ]),
];
