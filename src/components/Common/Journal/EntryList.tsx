import { useMemo, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { languageShown, Translation } from '@/locales';
import { space, text } from '@/theme';
import { Art, Paragraph, type Page, type PageWith } from '../Pages';
import type { Drawing } from '../Picture';
import { RemoveButton, Tap, useSettled } from '../Tap';
import { dayOf, isWithin, type Entry, type Order } from './entries';
import { Day, Note } from './Note';
import { SortPanel, type OwnFilters, type Sorting } from './SortPanel';
import type { useJournal } from './useJournal';

/** What a page with a list of entries keeps for it. */
export type Listing = Sorting & { opened?: Entry };

interface Props<Id extends string> {
  page: PageWith<Listing> & Pick<Page<Listing, Id>, 'step' | 'go'>;
  journal: ReturnType<typeof useJournal>;
  /** The step that a tap on an entry leads to; it finds the entry under `opened`. */
  opens?: NoInfer<Id> | ((entry: Entry) => NoInfer<Id>);
  /** Every entry gets a cross that deletes it. */
  removable?: true;
  /** An entry's note as the person reads it, where that is not its first text as it is kept. */
  noteOf?: (entry: Entry) => string;
  /** What stands under an entry's day, in place of the beginning of its note. */
  row?: (entry: Entry) => ReactNode;
  /** Stands in the place of the first entry until it is written. */
  empty?: Drawing;
  /** One journal may hold several kinds of entries; a list shows one. */
  kind?: (entry: Entry) => boolean;
  /** Fixed, or left to the person, who then gets the panel as soon as there is something to sort. */
  order?: Order;
  filters?: OwnFilters;
  /** The blocks above the list, which scroll with it. */
  children?: ReactNode;
}

/**
 * Dated entries, of which only those in sight are drawn. For that it has to do the scrolling: it is the whole
 * content of a step that `scrollsItself`.
 */
export const EntryList = <Id extends string>(props: Props<Id>) => {
  const { page, journal, opens, removable, noteOf, row, empty, kind, order, filters, children } = props;
  const hasPanel = !order && journal.size > 1;
  const turned = order ?? page.values.order ?? 'latest';
  const filter = (hasPanel && page.values.filter) || '';
  const fits = filters?.choices.find(({ key }) => key === filter)?.fits;

  const all = useMemo(() => (kind ? journal.entries.filter(kind) : journal.entries), [journal.entries, kind]);
  const entries = useMemo(() => {
    const fitting = all.filter(fits ?? ((entry) => isWithin(filter, entry)));
    return turned === 'latest' ? fitting.reverse() : fitting;
  }, [all, fits, filter, turned]);

  // The next entry moves under the finger that has just deleted one.
  const settled = useSettled(all.length);

  const draw = ({ item: entry }: { item: Entry }) => {
    const note = noteOf?.(entry) ?? entry.texts[0] ?? '';
    const shown = (
      <>
        <Day date={entry.date} />
        {row?.(entry) ?? (
          <Note color={page.color} lines={opens ? 2 : undefined}>
            {note}
          </Note>
        )}
      </>
    );
    const open = (step: NonNullable<typeof opens>) => {
      page.set({ opened: entry });
      page.go({ step: typeof step === 'function' ? step(entry) : step });
    };
    return (
      <View style={styles.row}>
        {opens ? (
          <Tap
            aria-label={`${dayOf(entry.date, languageShown())}. ${note}`}
            onPress={() => open(opens)}
            style={styles.entry}
          >
            {shown}
          </Tap>
        ) : (
          <View style={styles.entry}>{shown}</View>
        )}
        {removable && (
          <RemoveButton of={note} size={22} style={styles.cross} onPress={() => settled && journal.remove(entry)} />
        )}
      </View>
    );
  };

  return (
    <FlatList
      data={entries}
      renderItem={draw}
      initialNumToRender={10}
      windowSize={3}
      // Android would take a field above the list from the screen while it scrolls, and its keyboard with it.
      removeClippedSubviews={false}
      keyboardShouldPersistTaps="handled"
      style={styles.view}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <View style={styles.above}>
          {children}
          {hasPanel && <SortPanel page={page} filters={filters} />}
          {all.length > 0 && entries.length === 0 && (
            <Paragraph>{fits ? filters.none : Translation('components_Common_Journal_none')}</Paragraph>
          )}
          {empty && entries.length === 0 && <Art of={empty} />}
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({
  view: { flex: 1 },
  list: { padding: space.l },
  above: { gap: space.m },
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: space.m },
  entry: { flex: 1, gap: space.xs },
  // Beside the note, not beside the day above it.
  cross: { marginTop: text.small.lineHeight + space.xs },
});
