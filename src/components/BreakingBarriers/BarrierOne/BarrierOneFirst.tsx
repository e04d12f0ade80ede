import { useState } from 'react';
import { useSelector } from 'react-redux';
import { bb1FirstComp } from '@/assets/images/BreakingBarriers/BarrierOne';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { type RootState } from '@/state';
import { TextIntroComponent } from '../pages/TextIntroComponent';

const page = numberedTexts('components_BreakingBarriers_BarrierOne_BarrierOneFirst_data_');

/** Whoever has finished Self Discovery is shown their own report; everybody else is told of it. */
export const BarrierOneFirst = () => {
  const hasReport = useSelector((state: RootState) => state.selfDiscoveryState.level3.progressValue === 100);
  // A link on the last page leads to Self Discovery, and the pages must be the same on the way back.
  const [opensReport] = useState(hasReport);
  const texts = opensReport ? [page(3)] : [page(2), page(4), page(5)];
  return (
    <TextIntroComponent
      pages={texts.map((html) => ({ picture: bb1FirstComp, html }))}
      next={opensReport ? { push: Scenes.BARRIER_ONE_FIRST_SD } : { push: Scenes.BARRIER_ONE_SECOND }}
    />
  );
};
