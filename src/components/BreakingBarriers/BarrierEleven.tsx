/*
 * Holds two screens of one barrier: an introduction of two pages, and a numbered list of tips
 * whose way onward ends the barrier. The list also gets the barrier's type as its poster
 * destination.
 */
import { BB11Again, BB11Image } from '@/assets/images/BreakingBarriers/BarrierEleven';
import { TipsQuestion } from '@/assets/images/BreakingBarriers/TipsQuestion';
import { NumberedList, inNumbers, type NumberedListSource } from '@/components/Common/NumberedList';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { follow } from '@/navigation/router';
import { BreakingBarrierTypes } from '@/state';
import { Themes } from '@/theme';
import { TextIntroComponent } from './Pages/TextIntroComponent';
import { useCountedEnd } from './useBarrierEnd';

const { BARRIER_ELEVEN } = BreakingBarrierTypes;
const intro = numberedTexts('components_BreakingBarriers_BarrierEleven_BarrierElevenFirst_data_');
const tip = numberedTexts('components_BreakingBarriers_BarrierEleven_BarrierElevenSecond_data_');

export const BarrierElevenFirst = () => (
  <TextIntroComponent
    pages={[
      { picture: BB11Image, html: intro(1) },
      { picture: BB11Again, html: intro(2) },
    ]}
    next={{ push: Scenes.BARRIER_ELEVEN_SECOND }}
  />
);

/**
 * Text 1 is the heading and texts 2 to 6 are the five tips, in the order in which they are
 * numbered.
 */
const tips: NumberedListSource = {
  headerTitle: tip(1),
  headerImage: TipsQuestion,
  themeColor: Themes.BREAKING_BARRIERS,
  listData: inNumbers([tip(2), tip(3), tip(4), tip(5), tip(6)]),
};

export const BarrierElevenSecond = () => {
  // The hook runs on render, but `end` is called when the person goes on. The list takes a plain
  // callback instead of a way onward, so the result has to be passed to `follow` by hand.
  const end = useCountedEnd(BARRIER_ELEVEN);
  return (
    <NumberedList dataSource={tips} savePoster={{ posterDestination: BARRIER_ELEVEN }} nextGoto={() => follow(end())} />
  );
};
