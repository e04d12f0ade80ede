/*
 * Shows a barrier in two screens: two pages of text, then the film that FollowingVideo picks for
 * "client". The count is made when the first screen is left, and the barrier's end is reached from
 * the second.
 */
import { BB12Image } from '@/assets/images/BreakingBarriers/BarrierTwelve';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes } from '@/state';
import { FollowingVideo } from './AfterBarrier/videos';
import { TextIntroComponent } from './Pages/TextIntroComponent';
import { useBarrierCount, useBarrierEnd } from './useBarrierEnd';

const words = numberedTexts('components_BreakingBarriers_BarrierTwelve_BarrierTwelveFirst_data_');

export const BarrierTwelveFirst = () => {
  // The hook runs at render, and the function it returns is kept for the press.
  const count = useBarrierCount();
  return (
    <TextIntroComponent
      pages={[{ picture: BB12Image, html: words(1) }, { html: words(2) }]}
      next={() => {
        // BarrierPages calls this function on the last page only: Next at index 0 turns to index
        // 1, and Next at index 1 counts once and then pushes.
        count();
        return { push: Scenes.BARRIER_TWELVE_SECOND };
      }}
    />
  );
};

export const BarrierTwelveSecond = () => (
  <FollowingVideo of="client" next={useBarrierEnd(BreakingBarrierTypes.BARRIER_TWELVE)} />
);
