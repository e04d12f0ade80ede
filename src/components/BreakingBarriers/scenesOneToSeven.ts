/*
 * Builds the scene rows for barriers one to seven and declares the inputs that three of their
 * scenes take. The rows are grouped by barrier, passed through barrierRows and spread into one
 * array, with screens loaded on demand. The three scenes with inputs appear twice: once in the
 * SceneInputs block, which gives the type, and once in the list, where the row carries a sample of
 * that shape. Change the two together. Some rows have no telemetry name, and one has a title of
 * its own.
 */
import type { WordSearchName } from '@/backend/wordSearch';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText, type SceneRow } from '@/navigation/sceneRow';
import { BreakingBarrierTypes as Barriers } from '@/state/breakingBarriers';
import { BreakingBarriersTelemetryPageTime as Pages } from '@/telemetry/names';
import { barrierRows } from './barrierRows';

/**
 * As this file has imports, the block adds to the existing module and does not replace it. It is
 * erased when compiled, so it checks types and does nothing at run time.
 */
declare module '@/navigation/sceneInputs' {
  // An interface of the same name merges with the one already there, which lets the inputs be
  // declared beside the scenes that take them. The computed keys must have literal types, or the
  // compiler refuses them.
  interface SceneInputs {
    /**
     * The crossword needs to be told its data source, and WordSearchName limits which names will
     * do. The import is type-only, so this list does not pull in the word search module.
     */
    [Scenes.BARRIER_CROSSWORD]: { dataSource: WordSearchName };
    /**
     * Any string fits this type, the empty one included, so the screen cannot count on there being
     * text.
     */
    [Scenes.BARRIER_SIX_SUPPORT_SCRIPT_LANDING_PAGE]: { answerOne: string };
    /**
     * Just these two identifiers compile. A third question has to be added to this union before a
     * caller can pass it.
     */
    [Scenes.BARRIER_SEVEN_MOTIVATING]: { questionIdentifier: 'quid1' | 'quid2' };
  }
}

/**
 * The order of the list is barrier by barrier, and within a barrier it is the order written here.
 * It is not always the order of a visit: barrier four, for instance, lists three routes side by
 * side.
 */
export const scenesOneToSeven: SceneRow[] = [
  ...barrierRows(Barriers.BARRIER_ONE, [
    {
      key: Scenes.BARRIER_ONE,
      // The arrow function delays the import until the screen is asked for. The file value below
      // names the same module without "./" and has to change along with it.
      screen: () => import('./BarrierOne').then((module) => module.BarrierOneFirst),
      file: 'BarrierOne',
      page: Pages.BARRIER_ONE_TIME,
    },
    {
      key: Scenes.BARRIER_ONE_FIRST_SD,
      screen: () => import('./BarrierOne').then((module) => module.BarrierOneFirstSD),
      file: 'BarrierOne',
      page: Pages.BARRIER_ONE_TIME_SD,
    },
    {
      key: Scenes.BARRIER_ONE_SECOND,
      // This row has no page, unlike the two before it, so it supplies no telemetry name. The
      // field is optional in a row.
      screen: () => import('./BarrierOne').then((module) => module.BarrierOneSecond),
      file: 'BarrierOne',
    },
  ]),
  ...barrierRows(Barriers.BARRIER_TWO, [
    {
      key: Scenes.BARRIER_TWO,
      // Both exports of barrier two say BarrierSecond and not BarrierTwo, while the keys and the
      // telemetry names say TWO.
      screen: () => import('./BarrierTwo').then((module) => module.BarrierSecondFirst),
      file: 'BarrierTwo',
      page: Pages.BARRIER_TWO_TIME_FIRST,
    },
    {
      key: Scenes.BARRIER_TWO_SECOND,
      screen: () => import('./BarrierTwo').then((module) => module.BarrierSecondVideo),
      file: 'BarrierTwo',
      page: Pages.BARRIER_TWO_TIME_VIDEO,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_THREE, [
    {
      key: Scenes.BARRIER_THREE,
      screen: () => import('./BarrierThree').then((module) => module.BarrierThreeFirst),
      file: 'BarrierThree',
      page: Pages.BARRIER_THREE_TIME_FIRST,
    },
    {
      key: Scenes.BARRIER_THIRD_VIDEO,
      // The keys of this row and the next begin with BARRIER_THIRD, yet both belong to barrier
      // three, as the surrounding call says. A search for BARRIER_THREE in the keys finds only the
      // intro row.
      screen: () => import('./BarrierThree').then((module) => module.BarrierThreeVideo),
      file: 'BarrierThree',
      page: Pages.BARRIER_THREE_TIME_VIDEO,
    },
    {
      key: Scenes.BARRIER_THIRD_THREE,
      screen: () => import('./BarrierThree').then((module) => module.BarrierThreeThird),
      file: 'BarrierThree',
      page: Pages.BARRIER_THREE_TIME_THIRD,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_FOUR, [
    {
      key: Scenes.BARRIER_FOUR,
      // Four rows of this barrier draw on this module: the intro, the video, the third page and,
      // further down, the quotes. Loading one loads the code of the others.
      screen: () => import('./BarrierFour/BarrierFour').then((module) => module.BarrierFourIntro),
      file: 'BarrierFour/BarrierFour',
      page: Pages.BARRIER_FOUR_TIME_INTRO,
    },
    {
      key: Scenes.BARRIER_FOUR_VIDEO,
      screen: () => import('./BarrierFour/BarrierFour').then((module) => module.BarrierFourVideo),
      file: 'BarrierFour/BarrierFour',
      page: Pages.BARRIER_FOUR_TIME_VIDEO,
    },
    {
      key: Scenes.BARRIER_FOUR_THIRD,
      screen: () => import('./BarrierFour/BarrierFour').then((module) => module.BarrierFourThird),
      file: 'BarrierFour/BarrierFour',
      page: Pages.BARRIER_FOUR_TIME_THIRD,
    },
    {
      key: Scenes.BARRIER_FOUR_FEAR,
      // The fear page shares its module with the fear poster at the end of the group, so both come
      // in with one load.
      screen: () => import('./BarrierFour/BarrierFourFear').then((module) => module.BarrierFourFear),
      file: 'BarrierFour/BarrierFourFear',
      page: Pages.BARRIER_FOUR_TIME_FEAR,
    },
    {
      key: Scenes.BARRIER_FOUR_NEGATIVE_ROUTE,
      // The negative, positive and multiple routes each have a module of their own and no
      // telemetry name, so opening one route does not fetch the code of the other two.
      screen: () => import('./BarrierFour/NegativeRoute').then((module) => module.NegativeRoute),
      file: 'BarrierFour/NegativeRoute',
    },
    {
      key: Scenes.BARRIER_FOUR_POSITIVE_ROUTE,
      screen: () => import('./BarrierFour/PositiveRoute').then((module) => module.PositiveRoute),
      file: 'BarrierFour/PositiveRoute',
    },
    {
      key: Scenes.BARRIER_FOUR_MULTIPLE_ROUTE,
      // The export is MultiRouteScreen although the file is MultiRoute, so the name cannot be
      // derived from the path.
      screen: () => import('./BarrierFour/MultiRoute').then((module) => module.MultiRouteScreen),
      file: 'BarrierFour/MultiRoute',
    },
    {
      key: Scenes.BARRIER_FOUR_QUOTES,
      screen: () => import('./BarrierFour/BarrierFour').then((module) => module.BarrierFourQuotes),
      file: 'BarrierFour/BarrierFour',
      page: Pages.BARRIER_FOUR_TIME_QUOTES,
    },
    {
      key: Scenes.BARRIER_FOUR_FEAR_POSTER,
      // The one row in this list that sets a title. It comes from barText with the number 19, so
      // the wording is kept outside this list.
      screen: () => import('./BarrierFour/BarrierFourFear').then((module) => module.BarrierFourFearPoster),
      file: 'BarrierFour/BarrierFourFear',
      page: Pages.BARRIER_FOUR_TIME_FEAR_POSTER,
      title: barText(19),
    },
  ]),
  ...barrierRows(Barriers.BARRIER_FIVE, [
    {
      key: Scenes.BARRIER_FIVE,
      screen: () => import('./BarrierFive/BarrierFive').then((module) => module.BarrierFiveIntro),
      file: 'BarrierFive/BarrierFive',
      page: Pages.BARRIER_FIVE_TIME_INTRO,
    },
    {
      key: Scenes.BARRIER_CROSSWORD,
      // The key has no number, but the row belongs to barrier five. Its sample gives dataSource as
      // 'negative', which is the shape declared for this key in SceneInputs above.
      screen: () => import('./BarrierFive/BarrierFiveCrossword').then((module) => module.BarrierFiveCrossword),
      file: 'BarrierFive/BarrierFiveCrossword',
      page: Pages.BARRIER_FIVE_TIME_CROSSWORD,
      sample: { dataSource: 'negative' },
    },
    {
      key: Scenes.BARRIER_FIVE_POST_NEGATIVE,
      // The export leaves out the number: BarrierPostNegative, not BarrierFivePostNegative. The
      // rethink row below does the same in both its key and its export.
      screen: () => import('./BarrierFive/BarrierFive').then((module) => module.BarrierPostNegative),
      file: 'BarrierFive/BarrierFive',
      page: Pages.BARRIER_FIVE_TIME_NEGATIVE,
    },
    {
      key: Scenes.BARRIER_RETHINK_MENTAL_HEALTH,
      screen: () => import('./BarrierFive/BarrierFive').then((module) => module.BarrierRethinkMental),
      file: 'BarrierFive/BarrierFive',
      page: Pages.BARRIER_FIVE_TIME_RETHINK,
    },
    {
      key: Scenes.BARRIER_FIVE_PRE_CHAT,
      screen: () => import('./BarrierFive/BarrierFive').then((module) => module.BarrierFivePreChat),
      file: 'BarrierFive/BarrierFive',
      page: Pages.BARRIER_FIVE_TIME_PRECHAT,
    },
    {
      key: Scenes.BARRIER_FIVE_CHAT,
      // The chat stands in a module of its own, while the pages before and after it come from the
      // shared BarrierFive module.
      screen: () => import('./BarrierFive/BarrierFiveChat').then((module) => module.BarrierFiveChat),
      file: 'BarrierFive/BarrierFiveChat',
      page: Pages.BARRIER_FIVE_TIME_CHAT,
    },
    {
      key: Scenes.BARRIER_FIVE_POST_CHAT,
      screen: () => import('./BarrierFive/BarrierFive').then((module) => module.BarrierFivePostChat),
      file: 'BarrierFive/BarrierFive',
      page: Pages.BARRIER_FIVE_TIME_POSTCHAT,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_SIX, [
    {
      key: Scenes.BARRIER_SIX,
      screen: () => import('./BarrierSix/BarrierSix').then((module) => module.BarrierSixIntro),
      file: 'BarrierSix/BarrierSix',
      page: Pages.BARRIER_SIX_TIME_INTRO,
    },
    {
      key: Scenes.BARRIER_SIX_POLAR,
      screen: () => import('./BarrierSix/BarrierSix').then((module) => module.BarrierSixPolarQuestion),
      file: 'BarrierSix/BarrierSix',
      page: Pages.BARRIER_SIX_TIME_POLARQUESTION,
    },
    {
      key: Scenes.BARRIER_SIX_SUPPORT_INTRO,
      screen: () => import('./BarrierSix/BarrierSix').then((module) => module.BarrierSixSupportIntro),
      file: 'BarrierSix/BarrierSix',
      page: Pages.BARRIER_SIX_TIME_SUPPORTINTRO,
    },
    {
      key: Scenes.BARRIER_SIX_SUPPORT_INTRO_NO,
      // This is the variant of the support intro with NO in its key. It has its own scene but no
      // telemetry name, so the two variants differ in that as well.
      screen: () => import('./BarrierSix/BarrierSix').then((module) => module.BarrierSixSupportIntroNo),
      file: 'BarrierSix/BarrierSix',
    },
    {
      key: Scenes.BARRIER_SIX_SOCIAL_CIRCLE,
      screen: () => import('./BarrierSix/BarrierSixSocialCircle').then((module) => module.BarrierSixSocialCircle),
      file: 'BarrierSix/BarrierSixSocialCircle',
      page: Pages.BARRIER_SIX_TIME_SOCIALCIRCLE,
    },
    {
      key: Scenes.BARRIER_SIX_SUPPORT_START,
      screen: () => import('./BarrierSix/BarrierSix').then((module) => module.BarrierSixSupportStart),
      file: 'BarrierSix/BarrierSix',
      page: Pages.BARRIER_SIX_TIME_SUPPORTSTART,
    },
    {
      key: Scenes.BARRIER_SIX_SUPPORT_INPUT,
      screen: () => import('./BarrierSix/BarrierSixSupportInput').then((module) => module.BarrierSixSupportInput),
      file: 'BarrierSix/BarrierSixSupportInput',
      page: Pages.BARRIER_SIX_TIME_SUPPORTINPUT,
    },
    {
      key: Scenes.BARRIER_SIX_SUPPORT_SCRIPT_LANDING_PAGE,
      // The scene takes answerOne, so the row brings an example sentence as its sample. It is
      // literal text in this list and does not come from the translations.
      screen: () => import('./BarrierSix/endings').then((module) => module.BarrierSixSupportScriptLandingPage),
      file: 'BarrierSix/endings',
      page: Pages.BARRIER_SIX_TIME_SUPPORTSCRIPT,
      sample: { answerOne: 'Do you have a few minutes? I have not been feeling well.' },
    },
    {
      key: Scenes.BARRIER_SIX_CHOOSE_STEP,
      screen: () => import('./BarrierSix/endings').then((module) => module.BarrierSixChooseStep),
      file: 'BarrierSix/endings',
      page: Pages.BARRIER_SIX_TIME_CHOOSESTEP,
    },
  ]),
  ...barrierRows(Barriers.BARRIER_SEVEN, [
    {
      key: Scenes.BARRIER_SEVEN,
      screen: () => import('./BarrierSeven/BarrierSeven').then((module) => module.BarrierSevenIntro),
      file: 'BarrierSeven/BarrierSeven',
      page: Pages.BARRIER_SEVEN_TIME_INTRO,
    },
    {
      key: Scenes.BARRIER_SEVEN_PUSHSTART,
      // The two push start rows are easily swapped. This key opens PushStart and reports
      // PUSHSTARTTWO, while the INTRO key below opens BarrierSevenPushStart and reports plain
      // PUSHSTART.
      screen: () => import('./BarrierSeven/BarrierSeven').then((module) => module.PushStart),
      file: 'BarrierSeven/BarrierSeven',
      page: Pages.BARRIER_SEVEN_TIME_PUSHSTARTTWO,
    },
    {
      key: Scenes.BARRIER_SEVEN_PUSHSTART_INTRO,
      screen: () => import('./BarrierSeven/BarrierSeven').then((module) => module.BarrierSevenPushStart),
      file: 'BarrierSeven/BarrierSeven',
      page: Pages.BARRIER_SEVEN_TIME_PUSHSTART,
    },
    {
      key: Scenes.BARRIER_SEVEN_VIGNETTE,
      screen: () => import('./BarrierSeven/BarrierSeven').then((module) => module.BarrierSevenVignette),
      file: 'BarrierSeven/BarrierSeven',
      page: Pages.BARRIER_SEVEN_TIME_VIGNETTE,
    },
    {
      key: Scenes.BARRIER_SEVEN_MOTIVATING,
      // The sample uses 'quid1', one of the two identifiers that the type above allows.
      screen: () => import('./BarrierSeven/BarrierSevenMotivating').then((module) => module.BarrierSevenMotivating),
      file: 'BarrierSeven/BarrierSevenMotivating',
      page: Pages.BARRIER_SEVEN_TIME_MOTIVATING,
      sample: { questionIdentifier: 'quid1' },
    },
    {
      key: Scenes.BARRIER_SEVEN_GEM,
      // The ending is listed after this row but comes from the shared BarrierSeven module, which
      // the intro also uses.
      screen: () => import('./BarrierSeven/GEM').then((module) => module.GEM),
      file: 'BarrierSeven/GEM',
      page: Pages.BARRIER_SEVEN_TIME_GEM,
    },
    {
      key: Scenes.BARRIER_SEVEN_ENDING,
      screen: () => import('./BarrierSeven/BarrierSeven').then((module) => module.BarrierSevenEnding),
      file: 'BarrierSeven/BarrierSeven',
      page: Pages.BARRIER_SEVEN_TIME_ENDING,
    },
  ]),
];
