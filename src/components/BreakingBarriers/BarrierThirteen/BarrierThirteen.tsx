/*
 * Holds the two-page intro and the three-page story of barrier thirteen. The intro hands over to
 * the route scene, and the story closes the barrier. Texts and story pages are prepared as the
 * module loads, while the counting and ending functions come from hooks and are fetched on each
 * render.
 */
import {
  BB13IntroImage,
  BB13Rights,
  BB13Vig1,
  BB13Vig2,
  BB13Vig3,
} from '@/assets/images/BreakingBarriers/BarrierThirteen';
import { NumberedRows, inNumbers } from '@/components/Common/NumberedList';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes } from '@/state';
import { TextIntroComponent } from '../pages/TextIntroComponent';
import { Vignette } from '../pages/Vignette';
import { useBarrierCount, useBarrierEnd } from '../useBarrierEnd';

const { BARRIER_THIRTEEN } = BreakingBarrierTypes;
const intro = numberedTexts('components_BreakingBarriers_BarrierThirteen_BarrierThirteenIntro_data');
const line = numberedTexts('components_BreakingBarriers_BarrierThirteen_BarrierThirteenVignette_data_');

export const BarrierThirteenIntro = () => (
  <TextIntroComponent
    pages={[
      { picture: BB13IntroImage, html: intro(1) },
      { picture: BB13Rights, html: intro(2) },
    ]}
    onExit={useBarrierCount()}
    next={{ push: Scenes.BARRIER_THIRTEEN_ROUTE }}
  />
);

const story = [
  { picture: BB13Vig1, lines: [line(1)] },
  { picture: BB13Vig2, lines: [line(2), line(3)] },
  { picture: BB13Vig3, lines: [line(4), line(5), line(6)] },
].map(({ picture, lines }) => ({
  title: Translation('components_BreakingBarriers_BarrierThirteen_BarrierThirteenVignette_BarrierThirteenVignette_1'),
  picture,
  content: <NumberedRows rows={inNumbers(lines)} />,
}));

/**
 * The barrier is named twice: once for the story component and once for the hook that supplies its
 * next step.
 */
export const BarrierThirteenVignette = () => (
  <Vignette of={BARRIER_THIRTEEN} pages={story} next={useBarrierEnd(BARRIER_THIRTEEN)} />
);
