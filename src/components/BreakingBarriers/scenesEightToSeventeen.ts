/*
 * Builds the scene rows for barriers eight to seventeen as one flat array. The rows of a barrier
 * go through barrierRows together with its type from the store, and the result is spread into the
 * list, so the barriers follow one another in numeric order. A row ties a navigation key to a
 * loader for the screen, the path of the module it comes from and a telemetry name. Nothing is
 * rendered here, and no screen module is loaded until its loader is called.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { SceneRow } from '@/navigation/sceneRow';
import { BreakingBarrierTypes as Barriers } from '@/state/breakingBarriers';
import { BreakingBarriersTelemetryPageTime as Pages } from '@/telemetry/names';
import { barrierRows } from './barrierRows';

/**
 * The SceneRow[] annotation makes the compiler check what barrierRows gives back. A row has to
 * stand in the call for its own barrier, because that first argument is the one thing here that
 * links it to a barrier type.
 */
export const scenesEightToSeventeen: SceneRow[] = [
  ...barrierRows(Barriers.BARRIER_EIGHT, [
    {
      key: Scenes.BARRIER_EIGHT,
      // The import sits inside an arrow function, so building the list does not load the screen.
      // The promise gives the module, and then() picks one named export from it. The file value
      // repeats the import path without the leading "./", so moving a module means changing both.
      screen: () => import('./BarrierEight').then((module) => module.BarrierEightFirst),
      file: 'BarrierEight',
      page: Pages.BARRIER_EIGHT_TIME_FIRST,
    },
    {
      key: Scenes.BARRIER_EIGHT_SECOND,
      // The key says SECOND while the export and the telemetry name say VIDEO, so match rows by
      // their key and not by similar endings.
      screen: () => import('./BarrierEight').then((module) => module.BarrierEightVideo),
      file: 'BarrierEight',
      page: Pages.BARRIER_EIGHT_TIME_VIDEO,
    },
    {
      key: Scenes.BARRIER_EIGHT_THIRD,
      // This is the same module as in the two rows above. A dynamic import is evaluated once and
      // then served from the module cache, so the three screens share any state at its top level.
      screen: () => import('./BarrierEight').then((module) => module.BarrierEightThird),
      file: 'BarrierEight',
      page: Pages.BARRIER_EIGHT_TIME_THIRD,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_NINE, [
    {
      key: Scenes.BARRIER_NINE,
      // The bare barrier key belongs to the first row of the group, here the chat.
      screen: () => import('./BarrierNine').then((module) => module.BarrierNineChat),
      file: 'BarrierNine',
      page: Pages.BARRIER_NINE_TIME_CHAT,
    },
    {
      key: Scenes.BARRIER_NINE_TIPS,
      screen: () => import('./BarrierNine').then((module) => module.BarrierNineTips),
      file: 'BarrierNine',
      page: Pages.BARRIER_NINE_TIME_TIPS,
    },
    {
      key: Scenes.BARRIER_NINE_THIRD,
      screen: () => import('./BarrierNine').then((module) => module.BarrierNineThird),
      file: 'BarrierNine',
      page: Pages.BARRIER_NINE_TIME_THIRD,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_TEN, [
    {
      key: Scenes.BARRIER_TEN,
      // Barrier ten lives in a folder, so the file value carries the folder name too:
      // './BarrierTen/BarrierTen' becomes 'BarrierTen/BarrierTen'.
      screen: () => import('./BarrierTen/BarrierTen').then((module) => module.BarrierTenIntro),
      file: 'BarrierTen/BarrierTen',
      page: Pages.BARRIER_TEN_TIME_INTRO,
    },
    {
      key: Scenes.BARRIER_TEN_MULTICHOICE,
      // The multiple choice has a module of its own, so it can load apart from the other five
      // screens of this barrier.
      screen: () => import('./BarrierTen/BarrierTenMultiChoice').then((module) => module.BarrierTenMultiChoice),
      file: 'BarrierTen/BarrierTenMultiChoice',
      page: Pages.BARRIER_TEN_TIME_MULTICHOICE,
    },
    {
      key: Scenes.BARRIER_TEN_THIRD,
      screen: () => import('./BarrierTen/BarrierTen').then((module) => module.BarrierTenThird),
      file: 'BarrierTen/BarrierTen',
      page: Pages.BARRIER_TEN_TIME_THIRD,
    },
    {
      key: Scenes.BARRIER_TEN_TIPS_ADD,
      // Two keys begin with BARRIER_TEN_TIPS. This one opens the add and change screen and the
      // next one the tips themselves, each with its own telemetry name.
      screen: () => import('./BarrierTen/BarrierTen').then((module) => module.BarrierTenTipsAddChange),
      file: 'BarrierTen/BarrierTen',
      page: Pages.BARRIER_TEN_TIME_ADDCHANGE,
    },
    {
      key: Scenes.BARRIER_TEN_TIPS,
      screen: () => import('./BarrierTen/BarrierTen').then((module) => module.BarrierTenTips),
      file: 'BarrierTen/BarrierTen',
      page: Pages.BARRIER_TEN_TIME_TIPS,
    },
    {
      key: Scenes.BARRIER_TEN_EXPERT_VIDEO,
      screen: () => import('./BarrierTen/BarrierTen').then((module) => module.BarrierTenExpertVideo),
      file: 'BarrierTen/BarrierTen',
      page: Pages.BARRIER_TEN_TIME_VIDEO,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_ELEVEN, [
    {
      key: Scenes.BARRIER_ELEVEN,
      screen: () => import('./BarrierEleven').then((module) => module.BarrierElevenFirst),
      file: 'BarrierEleven',
      page: Pages.BARRIER_ELEVEN_TIME_FIRST,
    },
    {
      key: Scenes.BARRIER_ELEVEN_SECOND,
      screen: () => import('./BarrierEleven').then((module) => module.BarrierElevenSecond),
      file: 'BarrierEleven',
      page: Pages.BARRIER_ELEVEN_TIME_SECOND,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_TWELVE, [
    {
      key: Scenes.BARRIER_TWELVE,
      screen: () => import('./BarrierTwelve').then((module) => module.BarrierTwelveFirst),
      file: 'BarrierTwelve',
      page: Pages.BARRIER_TWELVE_TIME_FIRST,
    },
    {
      key: Scenes.BARRIER_TWELVE_SECOND,
      screen: () => import('./BarrierTwelve').then((module) => module.BarrierTwelveSecond),
      file: 'BarrierTwelve',
      page: Pages.BARRIER_TWELVE_TIME_SECOND,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_THIRTEEN, [
    {
      key: Scenes.BARRIER_THIRTEEN,
      // Five exports of a single module follow, so the first of them to be opened loads the code
      // of all five.
      screen: () => import('./BarrierThirteen').then((module) => module.BarrierThirteenIntro),
      file: 'BarrierThirteen',
      page: Pages.BARRIER_THIRTEEN_TIME_INTRO,
    },
    {
      key: Scenes.BARRIER_THIRTEEN_ROUTE,
      screen: () => import('./BarrierThirteen').then((module) => module.BarrierThirteenTipsRoute),
      file: 'BarrierThirteen',
      page: Pages.BARRIER_THIRTEEN_TIME_TIPS,
    },
    {
      key: Scenes.BARRIER_THIRTEEN_PSYCHOTHERAPY_TIPS,
      // This export and MedicationTips carry no barrier number, so a search for BarrierThirteen
      // finds them only through the path.
      screen: () => import('./BarrierThirteen').then((module) => module.PsychotherapyTips),
      file: 'BarrierThirteen',
      page: Pages.BARRIER_THIRTEEN_TIME_PSYCOTHERAPY,
    },
    {
      key: Scenes.BARRIER_THIRTEEN_MEDICATION_TIPS,
      screen: () => import('./BarrierThirteen').then((module) => module.MedicationTips),
      file: 'BarrierThirteen',
      page: Pages.BARRIER_THIRTEEN_TIME_MEDICATION,
    },
    {
      key: Scenes.BARRIER_THIRTEEN_VIGNETTE,
      screen: () => import('./BarrierThirteen').then((module) => module.BarrierThirteenVignette),
      file: 'BarrierThirteen',
      page: Pages.BARRIER_THIRTEEN_TIME_VIGNETTE,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_FOURTEEN, [
    {
      key: Scenes.BARRIER_FOURTEEN,
      // With one screen in the barrier, neither the export nor the telemetry name needs a suffix.
      // The row still goes in as an array of one.
      screen: () => import('./BarrierFourteen').then((module) => module.BarrierFourteen),
      file: 'BarrierFourteen',
      page: Pages.BARRIER_FOURTEEN_TIME,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_FIFTEEN, [
    {
      key: Scenes.BARRIER_FIFTEEN,
      screen: () => import('./BarrierFifteen').then((module) => module.BarrierFifteen),
      file: 'BarrierFifteen',
      page: Pages.BARRIER_FIFTEEN_TIME,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_SIXTEEN, [
    {
      key: Scenes.BARRIER_SIXTEEN,
      screen: () => import('./BarrierSixteen/BarrierSixteen').then((module) => module.BarrierSixteenIntro),
      file: 'BarrierSixteen/BarrierSixteen',
      page: Pages.BARRIER_SIXTEEN_TIME_INTRO,
    },
    {
      key: Scenes.BARRIER_SIXTEEN_ACTIVITY,
      // The activity is split off from the intro and the third page, which share the other module
      // in this folder.
      screen: () => import('./BarrierSixteen/BarrierSixteenActivity').then((module) => module.BarrierSixteenActivity),
      file: 'BarrierSixteen/BarrierSixteenActivity',
      page: Pages.BARRIER_SIXTEEN_TIME_ACTIVITY,
    },
    {
      key: Scenes.BARRIER_SIXTEEN_THIRD,
      screen: () => import('./BarrierSixteen/BarrierSixteen').then((module) => module.BarrierSixteenThird),
      file: 'BarrierSixteen/BarrierSixteen',
      page: Pages.BARRIER_SIXTEEN_TIME_THIRD,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_SEVENTEEN, [
    {
      key: Scenes.BARRIER_SEVENTEEN,
      screen: () => import('./BarrierSeventeen').then((module) => module.BarrierSeventeen),
      file: 'BarrierSeventeen',
      page: Pages.BARRIER_SEVENTEEN_TIME,
    },
  ]),
];
