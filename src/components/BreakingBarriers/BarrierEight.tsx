/*
 * Holds the three screens of one barrier: an introduction, a film and two closing texts. The
 * introduction and the film name the scene that follows them, and the closing texts end the
 * barrier.
 */
import { BB8FirstImg, BBEightLast, BBEightThird } from '@/assets/images/BreakingBarriers/BarrierEight';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes } from '@/state';
import { TextIntroComponent } from './Pages/TextIntroComponent';
import { VideoComponent } from './Pages/VideoComponent';
import { useBarrierCount, useBarrierEnd } from './useBarrierEnd';

const closing = numberedTexts('components_BreakingBarriers_BarrierEight_BarrierEightThird_data_');

export const BarrierEightFirst = () => (
  <TextIntroComponent
    pages={[
      { picture: BB8FirstImg, html: Translation('components_BreakingBarriers_BarrierEight_BarrierEightFirst_data_1') },
    ]}
    next={{ push: Scenes.BARRIER_EIGHT_SECOND }}
  />
);

/**
 * Going on replaces this scene instead of pushing a new one, so Back from the closing texts does
 * not return to the film.
 */
export const BarrierEightVideo = () => (
  <VideoComponent
    caption={Translation('components_BreakingBarriers_BarrierEight_BarrierEightVideo_data_1')}
    video="TALKING_MAY_MAKE_WORSE"
    next={{ replace: Scenes.BARRIER_EIGHT_THIRD }}
  />
);

/**
 * Counting and ending are separate here: one hook's result runs on exit, the other's is the way
 * onward. Both hooks are called during rendering although they stand inside props, so neither may
 * be made conditional.
 */
export const BarrierEightThird = () => (
  <TextIntroComponent
    pages={[
      { picture: BBEightThird, html: closing(1) },
      { picture: BBEightLast, html: closing(2) },
    ]}
    onExit={useBarrierCount()}
    next={useBarrierEnd(BreakingBarrierTypes.BARRIER_EIGHT)}
  />
);
