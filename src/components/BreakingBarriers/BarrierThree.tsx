/*
 * Shows one barrier as three screens in a row: a text with a picture, a film, and a quote on a
 * card. Each screen only fills a page component and names the way on. The first pushes the film's
 * scene, the film replaces itself with the next scene, and the last hands over to the function
 * from useCountedEnd.
 */
import { BarrierThirdImage, PotatoThink } from '@/assets/images/BreakingBarriers/BarrierThree';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes } from '@/state';
import { Quotes } from './Pages/Quotes';
import { TextIntroComponent } from './Pages/TextIntroComponent';
import { VideoComponent } from './Pages/VideoComponent';
import { useCountedEnd } from './useBarrierEnd';

/**
 * With one page, index 0 is already the last, so the first Next makes the push.
 */
export const BarrierThreeFirst = () => (
  <TextIntroComponent
    pages={[
      {
        picture: BarrierThirdImage,
        html: Translation('components_BreakingBarriers_BarrierThree_BarrierThreeFirst_data_1'),
      },
    ]}
    next={{ push: Scenes.BARRIER_THIRD_VIDEO }}
  />
);

/**
 * Because this is a replace, the film does not stay on the stack beneath the quote.
 */
export const BarrierThreeVideo = () => (
  <VideoComponent
    caption={Translation('components_BreakingBarriers_BarrierThree_BarrierThreeVideo_data_1')}
    video="COUNSELLING_MEANS_WEAK"
    next={{ replace: Scenes.BARRIER_THIRD_THREE }}
  />
);

/**
 * useCountedEnd is a hook, so it has to run on every render; only the function it returns waits
 * for Next.
 */
export const BarrierThreeThird = () => (
  <Quotes
    title={Translation('components_BreakingBarriers_BarrierThree_BarrierThreeThird_data_1')}
    quote={Translation('components_BreakingBarriers_BarrierThree_BarrierThreeThird_data_2')}
    picture={PotatoThink}
    next={useCountedEnd(BreakingBarrierTypes.BARRIER_THREE)}
  />
);
