/*
 * Offers the next barrier by name: yes opens it, and no resets to the scene that lists the
 * barriers. When the inputs hold no next barrier, the closing page is shown in its place.
 */
import { BBQuestion2 } from '@/assets/images/BreakingBarriers/BBQuestion2';
import { menuLookUp } from '@/catalogue/barriers';
import { Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { useOpenBarrier } from '../Menu/useOpenBarrier';
import { PolarQuestionComponent } from '../Pages/PolarQuestionComponent';
import type { AfterBarrierInputs } from '../whatsNext';
import { BarrierQuestionOne } from './BarrierQuestionOne';

/** Offers the next barrier that is still to do. Nothing leads here at present. */
export const BarrierQuestionTwo = ({ nextSceneResult: { nextBarrier } }: AfterBarrierInputs) => {
  // Called before the early return, because React needs the same hooks in the same order on each
  // render, with or without a next barrier.
  const open = useOpenBarrier('replace');
  if (!nextBarrier) return <BarrierQuestionOne />;
  // The check above has ruled out a missing key, so the lookup always has one to work with.
  const barrier = menuLookUp[nextBarrier];
  const question = Translation('components_BreakingBarriers_BarrierQuestionTwo_data_1');
  return (
    <PolarQuestionComponent
      text={arrangeString(question, Translation(barrier.name))}
      picture={BBQuestion2}
      yes={() => open(barrier)}
      no={() => router.reset(Scenes.BREAKINGBARRIERS)}
    />
  );
};
