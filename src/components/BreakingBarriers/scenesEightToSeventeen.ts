import { menuLookUp } from '@/catalogue/barriers';
import { planned } from '@/components/Common/ComingSoon/planned';
import { NavigationScenes as Scenes, type SceneKey } from '@/navigation/NavigationScenes';
import type { SceneRow } from '@/navigation/sceneRow';
import { BreakingBarrierTypes as Barriers, type BreakingBarrierType } from '@/state/breakingBarriers';

const toCome = (barrier: BreakingBarrierType, keys: readonly SceneKey[]) =>
  keys.map((key) => planned(key, { kind: 'BarrierNavLevels', ...menuLookUp[barrier].bar }));

export const scenesEightToSeventeen: SceneRow[] = [
  ...toCome(Barriers.BARRIER_EIGHT, [Scenes.BARRIER_EIGHT, Scenes.BARRIER_EIGHT_SECOND, Scenes.BARRIER_EIGHT_THIRD]),
  ...toCome(Barriers.BARRIER_NINE, [Scenes.BARRIER_NINE, Scenes.BARRIER_NINE_TIPS, Scenes.BARRIER_NINE_THIRD]),
  ...toCome(Barriers.BARRIER_TEN, [
    Scenes.BARRIER_TEN,
    Scenes.BARRIER_TEN_MULTICHOICE,
    Scenes.BARRIER_TEN_TIPS,
    Scenes.BARRIER_TEN_TIPS_ADD,
    Scenes.BARRIER_TEN_THIRD,
    Scenes.BARRIER_TEN_EXPERT_VIDEO,
  ]),
  ...toCome(Barriers.BARRIER_ELEVEN, [Scenes.BARRIER_ELEVEN, Scenes.BARRIER_ELEVEN_SECOND]),
  ...toCome(Barriers.BARRIER_TWELVE, [Scenes.BARRIER_TWELVE, Scenes.BARRIER_TWELVE_SECOND]),
  ...toCome(Barriers.BARRIER_THIRTEEN, [
    Scenes.BARRIER_THIRTEEN,
    Scenes.BARRIER_THIRTEEN_ROUTE,
    Scenes.BARRIER_THIRTEEN_VIGNETTE,
    Scenes.BARRIER_THIRTEEN_MEDICATION_TIPS,
    Scenes.BARRIER_THIRTEEN_PSYCHOTHERAPY_TIPS,
  ]),
  ...toCome(Barriers.BARRIER_FOURTEEN, [Scenes.BARRIER_FOURTEEN]),
  ...toCome(Barriers.BARRIER_FIFTEEN, [Scenes.BARRIER_FIFTEEN]),
  ...toCome(Barriers.BARRIER_SIXTEEN, [
    Scenes.BARRIER_SIXTEEN,
    Scenes.BARRIER_SIXTEEN_ACTIVITY,
    Scenes.BARRIER_SIXTEEN_THIRD,
  ]),
  ...toCome(Barriers.BARRIER_SEVENTEEN, [Scenes.BARRIER_SEVENTEEN]),
];
