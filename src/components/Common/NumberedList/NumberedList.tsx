/*
 * Lays out a full page with a scrolling card of a drawing, a heading and numbered rows, and a
 * round button below the card that leads on. The content comes in one `dataSource` object, while
 * the other props decide what stands around it. The page keeps no state: each press goes straight
 * to a callback of the caller.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CrisisTipsHeaderImageBackground } from '@/assets/images/CopingWithCrisis/CrisisTipsHeaderImageBackground';
import { Translation } from '@/locales';
import type { BreakingBarrierType } from '@/state';
import { Colors, Themes, inkOn, radius, relativeHeight, space, surface, text, type FeatureTheme } from '@/theme';
import { FAB } from '../FAB';
import { Picture, type Drawing } from '../Picture';
import { SavePoster } from '../SavePoster';
import { LinkButton } from '../Tap';
import { Heading } from '../Text';
import { NumberedRows, type NumberedRow } from './NumberedRows';

export interface NumberedListSource {
  headerTitle: string;
  headerImage: Drawing;
  /**
   * Its main colour passes through `inkOn` together with the card's background before it colours
   * the heading.
   */
  themeColor: FeatureTheme;
  /**
   * Drawn in the order given, each row with the number it carries; nothing is sorted or renumbered
   * here.
   */
  listData: readonly NumberedRow[];
}

interface Props {
  dataSource: NumberedListSource;
  nextGoto: () => void;
  /** The barrier whose poster this page is: it can then be kept in My Space. */
  savePoster?: { posterDestination: BreakingBarrierType };
  /**
   * Asks for the reset link above the card. It gives way to `savePoster`: with both set, only the
   * poster control is drawn.
   */
  addChange?: boolean;
  /**
   * Without it the reset link still appears, but pressing it does nothing.
   */
  addChangeGoto?: () => void;
  colorFab?: string;
  /**
   * Left out, it counts as false, and the crisis drawing is placed behind the header.
   */
  isThisNotCrisis?: boolean;
}

/** A card of numbered tips that fills the screen. */
export const NumberedList = ({
  dataSource: { headerTitle, headerImage, themeColor, listData },
  nextGoto,
  savePoster,
  addChange,
  addChangeGoto,
  colorFab = Themes.BREAKING_BARRIERS.MAIN_COLOR,
  isThisNotCrisis,
}: Props) => {
  // Added to the page's own padding, so that the round button stays above the system's bar at the
  // lower edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[surface.page, surface.padded, styles.page, { paddingBottom: bottom + space.m }]}>
      {savePoster && <SavePoster of={savePoster.posterDestination} />}
      {addChange && !savePoster && (
        <LinkButton
          aside
          text={Translation('component_key_RESET_OPTIONS')}
          color={Colors.MALIBU_BLUE}
          onPress={() => addChangeGoto?.()}
        />
      )}
      <View style={styles.card}>
        <ScrollView persistentScrollbar contentContainerStyle={styles.inside}>
          {!isThisNotCrisis && (
            <Picture of={CrisisTipsHeaderImageBackground} screen="NumberedList" line={65} style={styles.behind} />
          )}
          <Picture of={headerImage} screen="NumberedList" line={69} style={styles.header} />
          <Heading style={[text.centred, { color: inkOn(Colors.WHITE_SMOKE, themeColor.MAIN_COLOR) }]}>
            {headerTitle}
          </Heading>
          <NumberedRows rows={listData} />
        </ScrollView>
      </View>
      <View style={styles.next}>
        <FAB color={colorFab} onPress={nextGoto} />
      </View>
    </View>
  );
};

/**
 * `behind` is taken out of the layout, so it moves nothing, and it is as high as `header`, which
 * is drawn later and so lies over it. The card's hidden overflow cuts scrolling content at the
 * rounded corners.
 */
const styles = StyleSheet.create({
  page: { gap: space.s },
  card: { flex: 1, backgroundColor: Colors.WHITE_SMOKE, borderRadius: radius.l, overflow: 'hidden' },
  behind: { position: 'absolute', top: 0, right: 0, width: '62%', height: relativeHeight(6) },
  inside: { padding: space.m, gap: space.m },
  header: { height: relativeHeight(6) },
  next: { alignItems: 'flex-end' },
});
