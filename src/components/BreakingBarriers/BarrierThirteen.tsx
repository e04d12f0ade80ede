/*
 * Holds the whole of barrier thirteen: an intro, a choice between two lists of tips, the lists
 * themselves and a short story. The intro leads to the choice, each card there opens its list, and
 * both lists go on to the story, whose end is the end of the barrier. Texts, story pages and tips
 * are put together once, as the module loads, so the components only place them.
 */
import { StyleSheet, View } from 'react-native';
import {
  BB13IntroImage,
  BB13Nav1,
  BB13Nav2,
  BB13Rights,
  BB13Vig1,
  BB13Vig2,
  BB13Vig3,
} from '@/assets/images/BreakingBarriers/BarrierThirteen';
import { Icon } from '@/assets/images/icons/Icon';
import { NumberedList, NumberedRows, inNumbers, type NumberedListSource } from '@/components/Common/NumberedList';
import { Title } from '@/components/Common/Pages';
import { Picture } from '@/components/Common/Picture';
import { ScrollPage } from '@/components/Common/Screen';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import type { PlainScene } from '@/navigation/sceneInputs';
import { BreakingBarrierTypes } from '@/state';
import { Colors, Themes, radius, relativeHeight, space, surface, text } from '@/theme';
import { TextIntroComponent } from './Pages/TextIntroComponent';
import { Vignette } from './Pages/Vignette';
import { useBarrierCount, useBarrierEnd } from './useBarrierEnd';

const { BARRIER_THIRTEEN } = BreakingBarrierTypes;
const intro = numberedTexts('components_BreakingBarriers_BarrierThirteen_BarrierThirteenIntro_data');
const line = numberedTexts('components_BreakingBarriers_BarrierThirteen_BarrierThirteenVignette_data_');

/**
 * The hook is called during the render, and the function it gives back is handed over as onExit,
 * not run here.
 */
export const BarrierThirteenIntro = () => (
  <TextIntroComponent
    pages={[
      { picture: BB13IntroImage, html: intro(1) },
      { picture: BB13Rights, html: intro(2) },
    ]}
    onExit={useBarrierCount()}
    next={{ push: Scenes.BARRIER_THIRTEEN_ROUTE }}
  />
);

/**
 * The pages have one, two and three lines. The numbering gets one page's lines at a time, so
 * line(4) is the first row of the third page, not the fourth row of the story. The title is the
 * same on each page.
 */
const story = [
  { picture: BB13Vig1, lines: [line(1)] },
  { picture: BB13Vig2, lines: [line(2), line(3)] },
  { picture: BB13Vig3, lines: [line(4), line(5), line(6)] },
].map(({ picture, lines }) => ({
  title: Translation('components_BreakingBarriers_BarrierThirteen_BarrierThirteenVignette_BarrierThirteenVignette_1'),
  picture,
  content: <NumberedRows rows={inNumbers(lines)} />,
}));

/**
 * Unlike the intro, which only counts, the story takes its next step from the barrier's end.
 */
export const BarrierThirteenVignette = () => (
  <Vignette of={BARRIER_THIRTEEN} pages={story} next={useBarrierEnd(BARRIER_THIRTEEN)} />
);

/**
 * One numbered series serves three places: text 1 heads the choice, 2 to 5 are the psychotherapy
 * tips and 6 to 10 the medication tips. Moving a text within the series therefore changes which
 * list it appears in.
 */
const words = numberedTexts('components_BreakingBarriers_BarrierThirteen_BarrierThirteenTipsRoute_data_');

/**
 * The card on the choice screen and the list behind it read the same object, so title and picture
 * agree in both places. The card's border takes its colour from here too.
 */
const psychotherapyTips: NumberedListSource = {
  headerTitle: Translation('component_key_PSYCHOTHERAPY'),
  headerImage: BB13Nav1,
  themeColor: { MAIN_COLOR: Colors.MEDIUM_ORCHID },
  listData: inNumbers([words(2), words(3), words(4), words(5)]),
};

const medicationTips: NumberedListSource = {
  headerTitle: Translation('component_key_MEDICATION'),
  headerImage: BB13Nav2,
  themeColor: { MAIN_COLOR: Colors.LIGHT_SEA_GREEN },
  listData: inNumbers([words(6), words(7), words(8), words(9), words(10)]),
};

/**
 * The whole card is one button, named by its title for screen readers. The scene is pushed without
 * inputs, so goto has to be one that needs none.
 */
const Route = ({ tips, goto }: { tips: NumberedListSource; goto: PlainScene }) => (
  <Tap
    aria-label={tips.headerTitle}
    onPress={() => router.push(goto)}
    style={[styles.route, { borderColor: tips.themeColor.MAIN_COLOR }]}
  >
    <Picture of={tips.headerImage} screen="BarrierThirteenTipsRoute" line={42} style={styles.picture} />
    <View style={surface.row}>
      <AppText style={[text.heading, surface.fill]}>{tips.headerTitle}</AppText>
      <Icon name="chevron-right" size={30} color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />
    </View>
  </Tap>
);

/** Two lists of what to look out for. Both lead on to the same story. */
export const BarrierThirteenTipsRoute = () => (
  <ScrollPage contentContainerStyle={styles.page}>
    <Title>{words(1)}</Title>
    <Route tips={psychotherapyTips} goto={Scenes.BARRIER_THIRTEEN_PSYCHOTHERAPY_TIPS} />
    <Route tips={medicationTips} goto={Scenes.BARRIER_THIRTEEN_MEDICATION_TIPS} />
  </ScrollPage>
);

/**
 * Shared by both lists, so the story opens the same way from either and isn't told which list came
 * before it.
 */
const toStory = () => router.push(Scenes.BARRIER_THIRTEEN_VIGNETTE);

export const PsychotherapyTips = () => <NumberedList dataSource={psychotherapyTips} nextGoto={toStory} />;

export const MedicationTips = () => <NumberedList dataSource={medicationTips} nextGoto={toStory} />;

/**
 * The border's colour is missing here on purpose of the layout: each card adds its own from the
 * tips it shows.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'center', padding: space.l, gap: space.m },
  route: { borderWidth: 2, borderRadius: radius.l, padding: space.m, gap: space.s },
  picture: { height: relativeHeight(5.5) },
});
