/*
 * Runs the ninth barrier in three screens: a chat whose bubbles fade in, a numbered list of tips
 * that can be saved as a poster, and a closing text that ends the barrier. The chat keeps a flag
 * outside the component, so a later visit shows the bubbles at once.
 */
import { useEffect, useState } from 'react';
import { BB9Img, BB9ImgSmall } from '@/assets/images/BreakingBarriers/BarrierNine';
import { NumberedList, inNumbers, type NumberedListSource } from '@/components/Common/NumberedList';
import { Art, Bubble, Title } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { BreakingBarrierTypes, createDraft } from '@/state';
import { Themes } from '@/theme';
import { BarrierPages } from './Pages/BarrierPages';
import { FadeIn } from './Pages/motion';
import { TextIntroComponent } from './Pages/TextIntroComponent';
import { useCountedEnd } from './useBarrierEnd';

const { BARRIER_NINE } = BreakingBarrierTypes;
const chat = numberedTexts('components_BreakingBarriers_BarrierNine_BarrierNineChat_data_');
const tip = numberedTexts('components_BreakingBarriers_BarrierNine_BarrierNineTips_data_');

/**
 * The durations grow down the list, so each bubble takes longer to appear than the one above it.
 * The words also serve as React keys and must differ.
 */
const bubbles = [
  { words: chat(2), duration: 2000 },
  { words: chat(3), duration: 6500 },
  { words: chat(4), duration: 9000 },
];

/** Whoever comes back to the chat need not wait for it again. */
const wasSeen = createDraft(() => false);

export const BarrierNineChat = () => {
  // The getter is passed uncalled, so React reads the flag once, on mount. A direct read on each
  // render would turn true after the effect below and cut the fading short.
  const [isKnown] = useState(wasSeen.get);
  // Runs after the first render, which is why the first visit still fades.
  useEffect(() => wasSeen.set(true), []);
  const page = (
    <>
      <Art of={BB9Img} line={52} />
      <Title>{chat(1)}</Title>
      {bubbles.map(({ words, duration }) => (
        <FadeIn key={words} over={isKnown ? 0 : duration}>
          <Bubble side="left" color={Themes.BREAKING_BARRIERS.PALE_COLOR}>
            {words}
          </Bubble>
        </FadeIn>
      ))}
    </>
  );
  return <BarrierPages pages={[page]} next={{ push: Scenes.BARRIER_NINE_TIPS }} />;
};

/**
 * Six tips, put into numbers in the order given here.
 */
const tips: NumberedListSource = {
  headerTitle: tip(1),
  headerImage: BB9ImgSmall,
  themeColor: Themes.BREAKING_BARRIERS,
  listData: inNumbers([tip(2), tip(3), tip(4), tip(5), tip(6), tip(7)]),
};

/**
 * NumberedList takes a callback for the way on, so the route is pushed here by hand.
 */
export const BarrierNineTips = () => (
  <NumberedList
    dataSource={tips}
    savePoster={{ posterDestination: BARRIER_NINE }}
    nextGoto={() => router.push(Scenes.BARRIER_NINE_THIRD)}
  />
);

export const BarrierNineThird = () => (
  <TextIntroComponent
    pages={[
      { picture: BB9ImgSmall, html: Translation('components_BreakingBarriers_BarrierNine_BarrierNineThird_data_1') },
    ]}
    next={useCountedEnd(BARRIER_NINE)}
  />
);
