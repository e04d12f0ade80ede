/*
 * Leads through the first barrier: an opening, for some a report, and then five cards that end it.
 * Progress in the third level of Self Discovery decides the way. Those who are done read one page
 * and go on to their report; the others read three pages and go straight to the cards. Both ways
 * meet at the cards.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { BB1_5, BB1_6, BB1_7, BB1_8, BB1_9, bb1FirstComp } from '@/assets/images/BreakingBarriers/BarrierOne';
import { Art, Panel, Paragraph, Title } from '@/components/Common/Pages';
import { AppText } from '@/components/Common/Text';
import { FirstReport } from '@/components/SelfDiscovery';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes, LEVEL_DONE, type RootState } from '@/state';
import { Themes, text } from '@/theme';
import { BarrierPages } from './Pages/BarrierPages';
import { TextIntroComponent } from './Pages/TextIntroComponent';
import { useCountedEnd } from './useBarrierEnd';

const page = numberedTexts('components_BreakingBarriers_BarrierOne_BarrierOneFirst_data_');

/** Whoever has finished Self Discovery is shown their own report; everybody else is told of it. */
export const BarrierOneFirst = () => {
  // Only the exact value LEVEL_DONE counts as finished.
  const hasReport = useSelector((state: RootState) => state.selfDiscoveryState.level3.progressValue === LEVEL_DONE);
  // A link on the last page leads to Self Discovery, and the pages must be the same on the way back.
  const [opensReport] = useState(hasReport);
  // Finished gives one page with text 3; otherwise there are three pages with texts 2, 4 and 5, in
  // that order. The next scene below must follow the same flag, or the report would open for
  // someone who has none.
  const texts = opensReport ? [page(3)] : [page(2), page(4), page(5)];
  return (
    <TextIntroComponent
      pages={texts.map((html) => ({ picture: bb1FirstComp, html }))}
      next={opensReport ? { push: Scenes.BARRIER_ONE_FIRST_SD } : { push: Scenes.BARRIER_ONE_SECOND }}
    />
  );
};

export const BarrierOneFirstSD = () => {
  // Inside this function the name means the element, and hides the text lookup of the same name
  // above.
  const page = (
    <>
      <Art of={bb1FirstComp} size="small" line={59} />
      <FirstReport color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />
    </>
  );
  return <BarrierPages fromTop pages={[page]} next={{ push: Scenes.BARRIER_ONE_SECOND }} />;
};

/**
 * These two lines stand at the top of each card, whereas the texts of card change from one to the
 * next.
 */
const band = numberedTexts('components_BreakingBarriers_BarrierOne_BarrierOneSecond_BarrierOneSecond_');
const card = numberedTexts('components_BreakingBarriers_BarrierOne_BarrierOneSecond_data_');

/**
 * Odd numbers are headers and the even number after each is its text, so the third card has 5 and
 * 6. The order is the order of the pages.
 */
const cards = [
  { picture: BB1_5, headerText: card(1), contentText: card(2) },
  { picture: BB1_6, headerText: card(3), contentText: card(4) },
  { picture: BB1_7, headerText: card(5), contentText: card(6) },
  { picture: BB1_8, headerText: card(7), contentText: card(8) },
  { picture: BB1_9, headerText: card(9), contentText: card(10) },
];

/** Four signs that it is more than a phase, and what to do then. */
export const BarrierOneSecond = () => {
  // One page for each card, so a sixth entry in cards would add a sixth page with nothing else to
  // change.
  const pages = cards.map(({ picture, headerText, contentText }) => (
    <>
      <Panel color={Themes.BREAKING_BARRIERS.PALE_COLOR}>
        <View>
          <AppText style={[text.subheading, text.centred]}>{band(1)}</AppText>
          <AppText style={[text.small, text.centred]}>{band(2)}</AppText>
        </View>
      </Panel>
      <Art of={picture} line={68} />
      <Title>{headerText}</Title>
      <Paragraph>{contentText}</Paragraph>
    </>
  ));
  // The hook is called on each render, and its result is the way on from the last card.
  return <BarrierPages fromTop pages={pages} next={useCountedEnd(BreakingBarrierTypes.BARRIER_ONE)} />;
};
