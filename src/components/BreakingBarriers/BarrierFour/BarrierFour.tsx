/*
 * Supplies four screens of the fourth barrier, each one a shared page component filled with its
 * pictures, texts and next scene. They run from the intro to the video and a third page, which
 * leads to the page about the fear. That page in turn leads to the quotes, where the barrier ends
 * through useCountedEnd.
 */
import { BB4_6, BB4Intro } from '@/assets/images/BreakingBarriers/BarrierFour';
import { PotatoThink } from '@/assets/images/BreakingBarriers/BarrierThree';
import { HtmlText } from '@/components/Common/HtmlText';
import { Art } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes } from '@/state';
import { BarrierPages } from '../Pages/BarrierPages';
import { Quotes } from '../Pages/Quotes';
import { TextIntroComponent } from '../Pages/TextIntroComponent';
import { VideoComponent } from '../Pages/VideoComponent';
import { useCountedEnd } from '../useBarrierEnd';

export const BarrierFourIntro = () => (
  <TextIntroComponent
    pages={[
      { picture: BB4Intro, html: Translation('components_BreakingBarriers_BarrierFour_BarrierFourIntro_data_1') },
    ]}
    next={{ push: Scenes.BARRIER_FOUR_VIDEO }}
  />
);

/**
 * Leads on with replace where its neighbours push, so that the way back from the third page does
 * not run through the video.
 */
export const BarrierFourVideo = () => (
  <VideoComponent
    caption={Translation('components_BreakingBarriers_BarrierFour_BarrierFourVideo_data_1')}
    video="SCARED_AFFECT_JOB_FAMILY"
    next={{ replace: Scenes.BARRIER_FOUR_THIRD }}
  />
);

export const BarrierFourThird = () => {
  // A single element, since BarrierPages takes a list of pages and this screen has just one.
  const page = (
    <>
      <Art of={BB4_6} />
      <HtmlText align="center" html={Translation('components_BreakingBarriers_BarrierFour_BarrierFourThird_data_1')} />
    </>
  );
  return <BarrierPages pages={[page]} next={{ push: Scenes.BARRIER_FOUR_FEAR }} />;
};

/**
 * useCountedEnd is a hook although it is called among the props. It has to run on every render, so
 * it must not move behind a condition or into a callback.
 */
export const BarrierFourQuotes = () => (
  <Quotes
    title={Translation('components_BreakingBarriers_BarrierFour_BarrierFourQuotes_data_1')}
    quote={Translation('components_BreakingBarriers_BarrierFour_BarrierFourQuotes_data_2')}
    picture={PotatoThink}
    next={useCountedEnd(BreakingBarrierTypes.BARRIER_FOUR)}
  />
);
