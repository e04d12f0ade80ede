import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { CrisisTipsHeaderImageBackground } from '@/assets/images/CopingWithCrisis/CrisisTipsHeaderImageBackground';
import { Translation } from '@/locales';
import { setSavedPostersState, type BreakingBarrierType, type RootState } from '@/state';
import { Colors, inkOn, radius, relativeHeight, space, surface, text, type FeatureTheme } from '@/theme';
import { FAB } from '../FAB';
import { Picture, type Drawing } from '../Picture';
import { Tap } from '../Tap';
import { AppText, Heading } from '../Text';
import { Toast } from '../Toast';

export interface NumberedListSource {
  headerTitle: string;
  headerImage: Drawing;
  themeColor: FeatureTheme;
  listData: readonly { key: string; num: number }[];
}

interface Props {
  dataSource: NumberedListSource;
  nextGoto: () => void;
  /** The barrier whose poster this page is: it can then be kept in My Space. */
  savePoster?: { posterDestination: BreakingBarrierType };
  addChange?: boolean;
  addChangeGoto?: () => void;
  colorFab?: string;
  isThisNotCrisis?: boolean;
}

const TOAST_TIME = 3000;

/** A card of numbered tips that fills the screen. */
export const NumberedList = ({
  dataSource: { headerTitle, headerImage, themeColor, listData },
  nextGoto,
  savePoster,
  addChange,
  addChangeGoto,
  colorFab = Colors.SUMMER_SKY,
  isThisNotCrisis,
}: Props) => {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const savedPosters = useSelector((state: RootState) => state.breakingBarrierState.savedPosters);
  const [saved, setSaved] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const save = (poster: BreakingBarrierType) => {
    setSavedPostersState([...savedPosters, poster])(dispatch);
    setSaved(true);
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      setSaved(false);
    }, TOAST_TIME);
  };

  const link = savePoster
    ? { words: Translation('component_key_SAVE_POSTER'), press: () => save(savePoster.posterDestination) }
    : addChange && { words: Translation('component_key_RESET_OPTIONS'), press: () => addChangeGoto?.() };

  return (
    <View style={[surface.page, surface.padded, styles.page, { paddingBottom: bottom + space.m }]}>
      {link && (
        <Tap role="link" aria-label={link.words} onPress={link.press} style={styles.link}>
          <AppText style={[text.small, styles.linkText]}>{link.words}</AppText>
        </Tap>
      )}
      <View style={styles.card}>
        {!isThisNotCrisis && (
          <Picture of={CrisisTipsHeaderImageBackground} screen="NumberedList" line={65} style={styles.behind} />
        )}
        <ScrollView contentContainerStyle={styles.inside}>
          <Picture of={headerImage} screen="NumberedList" line={69} style={styles.header} />
          <Heading style={[text.centred, { color: inkOn(Colors.WHITE_SMOKE, themeColor.MAIN_COLOR) }]}>
            {headerTitle}
          </Heading>
          {listData.map(({ key, num }) => (
            <View key={key} style={styles.row}>
              <View style={styles.circle}>
                <AppText style={[text.small, text.bold]}>{num}</AppText>
              </View>
              <AppText style={surface.fill}>{key}</AppText>
            </View>
          ))}
        </ScrollView>
      </View>
      <View style={styles.next}>
        <FAB color={colorFab} onPress={nextGoto} />
      </View>
      {savePoster && (
        <Toast
          isVisible={saved}
          dismissFunction={setSaved}
          message={Translation('components_BreakingBarriers_BarrierSeven_BarrierSevenVignette_BarrierSevenVignette_1')}
          button={{
            text: Translation('components_BreakingBarriers_BarrierSeven_BarrierSevenVignette_BarrierSevenVignette_2'),
            color: Colors.DEEP_SKY_BLUE,
          }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: space.s },
  link: { alignSelf: 'flex-end' },
  linkText: { color: inkOn(Colors.WHITE, Colors.MALIBU_BLUE), textDecorationLine: 'underline' },
  card: { flex: 1, backgroundColor: Colors.WHITE_SMOKE, borderRadius: radius.l, overflow: 'hidden' },
  behind: { position: 'absolute', top: 0, right: 0, width: '62%', height: relativeHeight(6) },
  inside: { padding: space.m, gap: space.m },
  header: { height: relativeHeight(6) },
  row: { flexDirection: 'row', gap: space.m },
  circle: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.LIGHT_GREY,
  },
  next: { alignItems: 'flex-end' },
});
