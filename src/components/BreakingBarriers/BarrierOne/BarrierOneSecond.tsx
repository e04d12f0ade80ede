/*
 * Shows five cards, one to a page, under a band that stays the same throughout. The cards are
 * plain data, turned into pages on each render, and after the last one the barrier ends through
 * useCountedEnd.
 */
import { View } from 'react-native';
import { BB1_5, BB1_6, BB1_7, BB1_8, BB1_9 } from '@/assets/images/BreakingBarriers/BarrierOne';
import { Art, Panel, Paragraph, Title } from '@/components/Common/Pages';
import { AppText } from '@/components/Common/Text';
import { numberedTexts } from '@/locales/numberedTexts';
import { BreakingBarrierTypes } from '@/state';
import { Colors, text } from '@/theme';
import { BarrierPages } from '../pages/BarrierPages';
import { useCountedEnd } from '../useBarrierEnd';

/**
 * The two fixed lines of the band.
 */
const band = numberedTexts('components_BreakingBarriers_BarrierOne_BarrierOneSecond_BarrierOneSecond_');
const card = numberedTexts('components_BreakingBarriers_BarrierOne_BarrierOneSecond_data_');

/**
 * Texts are numbered in pairs, header first: the second card takes 3 and 4.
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
  // The order of cards becomes the order of pages, and a new entry is enough to add one.
  const pages = cards.map(({ picture, headerText, contentText }) => (
    <>
      <Panel color={Colors.HOME_BARRIERS_BLUE}>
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
  // Must stay a plain call in the body, as useCountedEnd is a hook.
  return <BarrierPages fromTop pages={pages} next={useCountedEnd(BreakingBarrierTypes.BARRIER_ONE)} />;
};
