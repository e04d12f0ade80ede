import { menuLookUp } from '@/catalogue/barriers';
import { planned } from '@/components/Common/ComingSoon/planned';
import { NavigationScenes as Scenes, type SceneKey } from '@/navigation/NavigationScenes';
import type { SceneRow } from '@/navigation/sceneRow';
import { BreakingBarrierTypes as Barriers, type BreakingBarrierType } from '@/state/breakingBarriers';

const toCome = (barrier: BreakingBarrierType, keys: readonly SceneKey[]) =>
  keys.map((key) => planned(key, { kind: 'BarrierNavLevels', ...menuLookUp[barrier].bar }));

export const scenesOneToSeven: SceneRow[] = [
  ...toCome(Barriers.BARRIER_ONE, [Scenes.BARRIER_ONE, Scenes.BARRIER_ONE_FIRST_SD, Scenes.BARRIER_ONE_SECOND]),
  ...toCome(Barriers.BARRIER_TWO, [Scenes.BARRIER_TWO, Scenes.BARRIER_TWO_SECOND]),
  ...toCome(Barriers.BARRIER_THREE, [Scenes.BARRIER_THREE, Scenes.BARRIER_THIRD_THREE, Scenes.BARRIER_THIRD_VIDEO]),
  ...toCome(Barriers.BARRIER_FOUR, [
    Scenes.BARRIER_FOUR,
    Scenes.BARRIER_FOUR_VIDEO,
    Scenes.BARRIER_FOUR_THIRD,
    Scenes.BARRIER_FOUR_FEAR,
    Scenes.BARRIER_FOUR_POSITIVE_ROUTE,
    Scenes.BARRIER_FOUR_NEGATIVE_ROUTE,
    Scenes.BARRIER_FOUR_MULTIPLE_ROUTE,
    Scenes.BARRIER_FOUR_QUOTES,
    Scenes.BARRIER_FOUR_FEAR_POSTER,
  ]),
  ...toCome(Barriers.BARRIER_FIVE, [
    Scenes.BARRIER_FIVE,
    Scenes.BARRIER_CROSSWORD,
    Scenes.BARRIER_FIVE_PRE_CHAT,
    Scenes.BARRIER_FIVE_CHAT,
    Scenes.BARRIER_FIVE_POST_CHAT,
    Scenes.BARRIER_FIVE_POST_NEGATIVE,
    Scenes.BARRIER_RETHINK_MENTAL_HEALTH,
  ]),
  ...toCome(Barriers.BARRIER_SIX, [
    Scenes.BARRIER_SIX,
    Scenes.BARRIER_SIX_SUPPORT_INTRO,
    Scenes.BARRIER_SIX_SUPPORT_INTRO_NO,
    Scenes.BARRIER_SIX_POLAR,
    Scenes.BARRIER_SIX_SOCIAL_CIRCLE,
    Scenes.BARRIER_SIX_SUPPORT_START,
    Scenes.BARRIER_SIX_SUPPORT_INPUT,
    Scenes.BARRIER_SIX_SUPPORT_SCRIPT_LANDING_PAGE,
    Scenes.BARRIER_SIX_CHOOSE_STEP,
  ]),
  ...toCome(Barriers.BARRIER_SEVEN, [
    Scenes.BARRIER_SEVEN,
    Scenes.BARRIER_SEVEN_PUSHSTART_INTRO,
    Scenes.BARRIER_SEVEN_PUSHSTART,
    Scenes.BARRIER_SEVEN_VIGNETTE,
    Scenes.BARRIER_SEVEN_MOTIVATING,
    Scenes.BARRIER_SEVEN_GEM,
    Scenes.BARRIER_SEVEN_ENDING,
  ]),
];
