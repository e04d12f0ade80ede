/*
 * Shows one page with a paragraph, a word search in a DocumentView and a way on. The dataSource,
 * negative or positive, decides three things: the paragraph, the address of the puzzle and the
 * scene that follows. Nothing is handed back from the puzzle, so the step has no condition for
 * moving on.
 */
import { StyleSheet, View } from 'react-native';
import { ownWordSearch, type WordSearchName } from '@/backend/wordSearch';
import { DocumentView } from '@/components/Common/DocumentView';
import { Pages, Paragraph } from '@/components/Common/Pages';
import { config } from '@/config';
import { languageShown, Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { PageFrame } from '@/platform/pageFrame';
import { Themes, space } from '@/theme';

const paragraph = numberedTexts('components_BreakingBarriers_BarrierFive_BarrierFiveCrossword_data_');

/**
 * Looked up by dataSource, so a name that can reach the page needs an entry here.
 */
const sources = {
  negative: { paragraph: paragraph(3), goto: Scenes.BARRIER_FIVE_POST_NEGATIVE },
  positive: { paragraph: paragraph(4), goto: Scenes.BARRIER_RETHINK_MENTAL_HEALTH },
} as const;

/**
 * A configured address wins over the one built from the backend host, and only null or undefined
 * falls through to that. The first {language} is then filled in, so "a/{language}/b" becomes
 * "a/en/b" when en is shown; an address without it stays as it is.
 */
const addressOf = (name: WordSearchName) =>
  (config.wordSearches[name] ?? ownWordSearch(config.backendHost, name)).replace('{language}', languageShown());

/** A word search. Next never waits for it, and the app does not learn how it went. */
export const BarrierFiveCrossword = ({ dataSource }: { dataSource: WordSearchName }) => {
  const source = sources[dataSource];
  const content = (
    <View style={styles.page}>
      <Paragraph>{source.paragraph}</Paragraph>
      <DocumentView
        address={addressOf(dataSource)}
        title={Translation('components_BreakingBarriers_BarrierFive_BarrierFiveCrossword_title')}
        frame={PageFrame}
        unreachable={Translation('components_BreakingBarriers_BarrierFive_BarrierFiveCrossword_unreachable')}
      />
    </View>
  );
  // Nothing around the puzzle may scroll, or a finger that slides down a word would move the page.
  return (
    <Pages
      start="puzzle"
      color={Themes.BREAKING_BARRIERS.MAIN_COLOR}
      steps={{ puzzle: { content, scrollsItself: true, next: { push: source.goto } } }}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1, gap: space.s, paddingHorizontal: space.m, paddingTop: space.m } });
