/*
 * Shows the first report of Self Discovery under a small picture, as a single page that leads on
 * to the second part of the barrier.
 */
import { bb1FirstComp } from '@/assets/images/BreakingBarriers/BarrierOne';
import { Art } from '@/components/Common/Pages';
import { FirstReport } from '@/components/SelfDiscovery';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Colors } from '@/theme';
import { BarrierPages } from '../pages/BarrierPages';

export const BarrierOneFirstSD = () => {
  const page = (
    <>
      <Art of={bb1FirstComp} size="small" line={59} />
      <FirstReport color={Colors.SUMMER_SKY} />
    </>
  );
  return <BarrierPages fromTop pages={[page]} next={{ push: Scenes.BARRIER_ONE_SECOND }} />;
};
