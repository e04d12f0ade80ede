/*
 * Shows a barrier in two screens, a text with a picture and then a film. The first pushes the
 * second scene, and the film's Next runs the function from useCountedEnd, so the end is counted
 * there and not on the text.
 */
import { BB2_1 } from '@/assets/images/BreakingBarriers/BarrierSecond';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes } from '@/state';
import { TextIntroComponent } from './Pages/TextIntroComponent';
import { VideoComponent } from './Pages/VideoComponent';
import { useCountedEnd } from './useBarrierEnd';

export const BarrierSecondFirst = () => (
  <TextIntroComponent
    pages={[
      { picture: BB2_1, html: Translation('components_BreakingBarriers_BarrierSecond_BarrierSecondFirst_data_1') },
    ]}
    next={{ push: Scenes.BARRIER_TWO_SECOND }}
  />
);

/**
 * The end hangs on Next and not on the film, so someone who skips the film still finishes the
 * barrier.
 */
export const BarrierSecondVideo = () => (
  <VideoComponent
    caption={Translation('components_BreakingBarriers_BarrierSecond_BarrierSecondVideo_data_1')}
    video="PREFER_FRIENDS_OR_FAMILY"
    next={useCountedEnd(BreakingBarrierTypes.BARRIER_TWO)}
  />
);
