/*
 * Holds the screens around a crossword and a chat, each naming the scene that comes after it. The
 * crossword scene is opened from two of them and told apart by its input alone. The later screens
 * run from rethinking through the texts before the chat to the one after it, which ends the
 * barrier.
 */
import { BB5IntroImg, rethinkMental, bb5PreChat1, bb5PreChat2 } from '@/assets/images/BreakingBarriers/BarrierFive';
import { HtmlText } from '@/components/Common/HtmlText';
import { Art, Title } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes } from '@/state';
import { BarrierPages } from '../Pages/BarrierPages';
import { TextIntroComponent } from '../Pages/TextIntroComponent';
import { useCountedEnd } from '../useBarrierEnd';

const rethink = numberedTexts('components_BreakingBarriers_BarrierFive_BarrierRethinkMental_data_');
const preChat = numberedTexts('components_BreakingBarriers_BarrierFive_BarrierFivePreChat_data_');

/**
 * Opens the crossword with the `negative` source; the scene key is the same for both rounds, so
 * this input must be passed.
 */
export const BarrierFiveIntro = () => (
  <TextIntroComponent
    pages={[
      { picture: BB5IntroImg, html: Translation('components_BreakingBarriers_BarrierFive_BarrierFiveIntro_data_1') },
    ]}
    next={{ push: Scenes.BARRIER_CROSSWORD, inputs: { dataSource: 'negative' } }}
  />
);

/**
 * Opens the same crossword scene again, now with the `positive` source.
 */
export const BarrierPostNegative = () => (
  <TextIntroComponent
    pages={[
      { picture: BB5IntroImg, html: Translation('components_BreakingBarriers_BarrierFive_BarrierPostNegative_data_1') },
    ]}
    next={{ push: Scenes.BARRIER_CROSSWORD, inputs: { dataSource: 'positive' } }}
  />
);

/**
 * Lays out its own page, because it has a title between the picture and the text. The neighbouring
 * screens give `TextIntroComponent` just a picture and a text for each page.
 */
export const BarrierRethinkMental = () => {
  const page = (
    <>
      <Art of={rethinkMental} line={68} />
      <Title align="left">{rethink(1)}</Title>
      <HtmlText html={rethink(2)} />
    </>
  );
  return <BarrierPages pages={[page]} next={{ push: Scenes.BARRIER_FIVE_PRE_CHAT }} />;
};

export const BarrierFivePreChat = () => (
  <TextIntroComponent
    pages={[
      { picture: bb5PreChat1, html: preChat(1) },
      { picture: bb5PreChat2, html: preChat(2) },
    ]}
    next={{ push: Scenes.BARRIER_FIVE_CHAT }}
  />
);

/**
 * Of the screens here, this one alone ends the barrier; the others just push the next scene. The
 * hook is called on each render, and its result serves as the way onward.
 */
export const BarrierFivePostChat = () => (
  <TextIntroComponent
    pages={[
      { picture: bb5PreChat2, html: Translation('components_BreakingBarriers_BarrierFive_BarrierFivePostChat_data_1') },
    ]}
    next={useCountedEnd(BreakingBarrierTypes.BARRIER_FIVE)}
  />
);
