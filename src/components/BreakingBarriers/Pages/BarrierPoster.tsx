/*
 * Shows a finished poster as a single page: title and category, then a panel with the person's
 * answer. Everything comes in as scene inputs, including the move that follows, so the screen
 * reads no store.
 */
import { StyleSheet, View } from 'react-native';
import { PosterIcon } from '@/assets/images/MySpace/PosterIcon';
import { Art, Panel, Title } from '@/components/Common/Pages';
import { AppText, Heading } from '@/components/Common/Text';
import { Colors, text } from '@/theme';
import type { AfterBarrierMove } from '../whatsNext';
import { BarrierPages } from './BarrierPages';

/**
 * Also serves as the input type of the BB_POSTER scene, so a new required field here must be
 * supplied by whoever navigates there.
 */
export interface BarrierPosterRecord {
  title: string;
  category: string;
  posterTitle: string;
  /** The person's own words. They are shown as they are, never as markup. */
  answerOne: string;
  /** The barrier has ended already; this is what follows it. */
  destination: AfterBarrierMove;
}

export const BarrierPoster = ({ title, category, posterTitle, answerOne, destination }: BarrierPosterRecord) => {
  const poster = (
    <>
      <View>
        <Title>{title}</Title>
        <AppText style={[text.small, text.centred]}>{category}</AppText>
      </View>
      <Panel color={Colors.WHITE_SMOKE}>
        <Art of={PosterIcon} size="small" />
        <Heading style={styles.heading}>{posterTitle}</Heading>
        <AppText selectable>{answerOne}</AppText>
      </Panel>
    </>
  );
  // The destination is a ready move and not a function, so BarrierPages returns it unchanged at
  // Next.
  return <BarrierPages pages={[poster]} next={destination} />;
};

const styles = StyleSheet.create({ heading: { textAlign: 'center', color: Colors.ROYAL_BLUE } });
