/*
 * Shows a card for each of the five stories with the answer given and a ring for its strength.
 * Tapping a card opens that story without a route, so after its report the person comes back here.
 * Moving on ends the round: the answers are stored first, then one report combined from all of
 * them is shown and saved.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { Pages, Paragraph } from '@/components/Common/Pages';
import { RingCard } from '@/components/Common/RingCard';
import { numberedTexts } from '@/locales/numberedTexts';
import { storedLabel } from '@/locales/storedLabels';
import type { VignetteId } from '@/locales/vignetteRoutes';
import { ReportComponents } from '@/state';
import { Themes, space } from '@/theme';
import { saveReport } from '../level';
import { characters } from './characters';
import { combinedReport, similarity } from './stories';
import { useRound } from './useRound';

const words = numberedTexts('components_SelfDiscovery_Levels_SecondLevel_VignetteHome_data_');

/**
 * Texts 2 to 11 come in pairs, the title before the number, in the order of the stories. The
 * number shown is fixed here and may differ from the story's place on the person's route.
 */
const cards: readonly { id: VignetteId; title: string; number: string }[] = [
  { id: 'quid1', title: words(2), number: words(3) },
  { id: 'quid2', title: words(4), number: words(5) },
  { id: 'quid3', title: words(6), number: words(7) },
  { id: 'quid4', title: words(8), number: words(9) },
  { id: 'quid5', title: words(10), number: words(11) },
];

/** All five stories with the answers given, each open to be read and answered again. */
export const VignetteHome = () => {
  const dispatch = useDispatch();
  const { answers, keep } = useRound();

  // Storing clears the open draft, but answers still holds what this render read, so the combined
  // report is built from the same answers that were stored.
  const showReport = () => {
    keep();
    const report = combinedReport(answers);
    router.push(Scenes.REPORT_CARD, { ...report, next: { complete: true } });
    saveReport(dispatch, ReportComponents.LEVEL_2_COMBINED_VIGNETTE_REPORT, report);
  };

  const content = (
    <>
      <Paragraph align="left">{words(1)}</Paragraph>
      <View style={styles.cards}>
        {cards.map(({ id, title, number }) => {
          // The ring fills by the answer's position among the four labels: 'somewhat similar' has
          // index 2, hence (2 + 1) / 4 = 75 percent. A story without an answer is not found, and
          // -1 + 1 leaves the ring empty.
          const answer = answers[id]?.answer ?? '';
          return (
            <RingCard
              key={id}
              picture={characters[id]}
              title={`${number}. ${title}`}
              status={storedLabel(answer)}
              progress={((similarity.findIndex((label) => label === answer) + 1) / similarity.length) * 100}
              color={Themes.SELF_DISCOVERY.MAIN_COLOR}
              trackColor={Themes.SELF_DISCOVERY.PALE_COLOR}
              style={styles.card}
              onPress={() => router.push(Scenes.SD_VIGNETTE_SCREENS, { story: id })}
            />
          );
        })}
      </View>
    </>
  );
  // A single step that sets no ready condition, so stories left unanswered are no obstacle here.
  return (
    <Pages
      start="stories"
      color={Themes.SELF_DISCOVERY.MAIN_COLOR}
      steps={{ stories: { content, next: showReport, fromTop: true } }}
    />
  );
};

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.m },
  card: { width: '46%' },
});
