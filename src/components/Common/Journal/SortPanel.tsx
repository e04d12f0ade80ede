/*
 * Draws two tabs, one for the order and one for the filter, above the choices of the tab that is
 * open. Only the open tab is the panel's own state: a pick goes straight to the page through
 * `set`, under the tab's name, and EntryList reads it there to turn or narrow its entries. The
 * periods and a feature's own filters share the one `filter` value, so picking one replaces the
 * other.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Translation } from '@/locales';
import { Colors, inkOn, radius, space, text } from '@/theme';
import { ChoiceList, type Choice } from '../ChoiceList';
import type { PageWith } from '../Pages';
import { Tap } from '../Tap';
import { AppText } from '../Text';
import type { Entry, Order } from './entries';

export type Sorting = { order?: Order; filter?: string };

/** A feature's own ways to narrow its list, beside the periods. One filter holds at a time. */
export interface OwnFilters {
  title: string;
  /** What the list says when one of them leaves nothing. */
  none: string;
  /**
   * A key must differ from those of the periods: EntryList looks here first, so a choice called
   * 'sevenDays' would be applied in place of the period.
   */
  choices: readonly (Choice & { fits: (entry: Entry) => boolean })[];
}

/**
 * The key serves twice, as the end of the translation's name and as the value kept in the page.
 * `isWithin` knows the periods by the same keys; 'showAll' has no days there and so leaves out
 * nothing.
 */
const choice = (key: Order | 'sevenDays' | 'threeMonths' | 'fourWeeks' | 'showAll'): Choice => ({
  key,
  text: Translation(`components_Common_Journal_${key}`),
});

type Group = { title?: string; choices: readonly Choice[] };

const orders: Group = { choices: [choice('latest'), choice('oldest')] };

const periods: Group = {
  title: Translation('components_Common_Journal_period'),
  choices: [choice('sevenDays'), choice('threeMonths'), choice('fourWeeks'), choice('showAll')],
};

/** `atFirst` is marked until the person chooses. */
const tabs = [
  { name: 'order', title: 'component_key_SORT_BY', atFirst: 'latest' },
  { name: 'filter', title: 'component_key_FILTER_BY', atFirst: 'showAll' },
] as const;

interface Props {
  page: PageWith<Sorting>;
  filters?: OwnFilters;
}

/** How the entries of the page are listed. The page keeps the choice while the person reads an entry. */
export const SortPanel = ({ page: { values, set, color }, filters }: Props) => {
  const [open, setOpen] = useState<(typeof tabs)[number]>(tabs[0]);
  const chosen = values[open.name] ?? open.atFirst;
  // Own filters have a title and choices, so they stand as a second group below the periods. Both
  // groups get the same `chosen`, which marks a choice in one of them.
  const groups: readonly Group[] = open.name === 'order' ? [orders] : filters ? [periods, filters] : [periods];
  return (
    <View style={styles.panel}>
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab) => {
          // Compared by identity, which holds because `open` is always an element of `tabs`
          // itself.
          const ground = tab === open ? color : Colors.WHITE_SMOKE;
          const title = Translation(tab.title);
          return (
            <Tap
              key={tab.name}
              role="tab"
              aria-label={title}
              aria-selected={tab === open}
              onPress={() => setOpen(tab)}
              style={[styles.tab, { backgroundColor: ground }]}
            >
              <AppText style={[text.centred, text.bold, { color: inkOn(ground, Colors.GREY_24) }]}>{title}</AppText>
            </Tap>
          );
        })}
      </View>
      <View style={styles.choices}>
        {groups.map(({ title, choices }, at) => (
          <Fragment key={at}>
            {title && <AppText style={text.small}>{title}</AppText>}
            <ChoiceList
              look="pill"
              required
              label={title ?? Translation(open.title)}
              color={color}
              options={choices}
              chosen={[chosen]}
              onChange={([key]) => set({ [open.name]: key })}
            />
          </Fragment>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { borderRadius: radius.m, borderWidth: 1, borderColor: Colors.WHISPER, overflow: 'hidden' },
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, paddingHorizontal: space.s },
  choices: { padding: space.m, gap: space.s },
});
