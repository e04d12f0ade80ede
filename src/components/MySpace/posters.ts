/*
 * Holds the table of posters for My Space, each with its test, its two texts and the scene it
 * opens. The rows are made once on import, so the shallow comparison in `useLines` meets the same
 * objects again and sees a change only when the choice of rows changes.
 */
import { menuLookUp } from '@/catalogue/barriers';
import { homeFeatures } from '@/catalogue/features';
import { Translation } from '@/locales';
import { storedLabel } from '@/locales/storedLabels';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { PlainScene } from '@/navigation/sceneInputs';
import { BreakingBarrierTypes as Barriers, type BreakingBarrierType } from '@/state';
import type { Line } from './lines';

type Poster = Line & { subtext: string; to: PlainScene };

/**
 * The barrier's key serves twice: it finds the title now, and later `when` looks for it among the
 * saved posters.
 */
const ofBarrier = (rootBarrier: BreakingBarrierType, to: PlainScene): Poster => ({
  when: (tree) => tree.breakingBarrierState.savedPosters.includes(rootBarrier),
  text: Translation(menuLookUp[rootBarrier].name),
  subtext: storedLabel(homeFeatures.barriers.name),
  to,
});

export const posters: readonly Poster[] = [
  ofBarrier(Barriers.BARRIER_FOUR, Scenes.BARRIER_FOUR_FEAR_POSTER),
  ofBarrier(Barriers.BARRIER_SEVEN, Scenes.BARRIER_SEVEN_VIGNETTE),
  ofBarrier(Barriers.BARRIER_NINE, Scenes.BARRIER_NINE_TIPS),
  ofBarrier(Barriers.BARRIER_TEN, Scenes.BARRIER_TEN_TIPS),
  ofBarrier(Barriers.BARRIER_ELEVEN, Scenes.BARRIER_ELEVEN_SECOND),
  ofBarrier(Barriers.BARRIER_THIRTEEN, Scenes.BARRIER_THIRTEEN_VIGNETTE),
  // Nobody should have had to save these before they need them.
  {
    // Since this row holds for everybody, the list has at least one row and its card does without
    // an `empty` text.
    when: () => true,
    text: Translation('components_MySpace_data_26'),
    subtext: storedLabel(homeFeatures.crisis.name),
    to: Scenes.COPING_CRISIS_TIPS,
  },
];
