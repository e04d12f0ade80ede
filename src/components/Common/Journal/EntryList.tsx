import { StyleSheet, View } from 'react-native';
import { GetCurrentLocale, Translation } from '@/locales';
import { space, text } from '@/theme';
import { Art, Paragraph, type Page, type PageWith } from '../Pages';
import type { Drawing } from '../Picture';
import { Tap } from '../Tap';
import { AppText } from '../Text';
import { dayOf, entriesOf, type Entry, type Journal, type Order } from './entries';
import { Note, type Paper } from './Note';
import { SortPanel, type Sorting } from './SortPanel';

/** What a page with a list of entries keeps for it. */
export type Listing = Sorting & { opened: readonly string[] };

interface Props<Id extends string> {
  page: PageWith<Listing> & Pick<Page<Listing, Id>, 'step' | 'go'>;
  journal: Journal;
  paper: Paper;
  /** The step of the page that shows an entry; it finds the entry's texts under `opened`. */
  opens: NoInfer<Id>;
  /** Stands in the place of the first entry until it is written. */
  empty: Drawing;
  /** One journal may hold several kinds of entries; a list shows one. */
  kind?: (entry: Entry) => boolean;
  /** Fixed, or left to the person, who then gets the panel as soon as there is something to sort. */
  order?: Order;
}

/** Dated entries, each as its day and the beginning of what was written. */
export const EntryList = <Id extends string>({
  page,
  journal,
  paper,
  opens,
  empty,
  kind = () => true,
  order,
}: Props<Id>) => {
  const { values, set, go } = page;
  const open = ({ texts }: Entry) => {
    set({ opened: texts });
    go({ step: opens });
  };
  const arranged = order ? entriesOf(journal, order) : entriesOf(journal, values.order ?? 'latest', values.period);
  const entries = arranged.filter(kind);
  const isFilteredOut = entries.length === 0 && entriesOf(journal).some(kind);
  return (
    <View style={styles.list}>
      {!order && Object.keys(journal).length > 1 && <SortPanel page={page} />}
      {isFilteredOut && <Paragraph>{Translation('components_SelfCriticality_SCLevel3_SCUnit6_SCLevel3_14')}</Paragraph>}
      {entries.length === 0 && <Art of={empty} />}
      {entries.map((entry) => {
        const day = dayOf(entry.date, GetCurrentLocale());
        const note = entry.texts[0] ?? '';
        return (
          <Tap key={entry.key} aria-label={`${day}. ${note}`} onPress={() => open(entry)} style={styles.entry}>
            <AppText style={text.small}>{day}</AppText>
            <Note lines={2} paper={paper}>
              {note}
            </Note>
          </Tap>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: space.m, alignSelf: 'stretch' },
  entry: { gap: space.xs },
});
