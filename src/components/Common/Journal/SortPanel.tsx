import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocaleLookup, Translation } from '@/locales';
import { Colors, inkOn, radius, space, text } from '@/theme';
import { ChoiceList, type Choice } from '../ChoiceList';
import type { PageWith } from '../Pages';
import { Tap } from '../Tap';
import { AppText } from '../Text';
import type { Order } from './entries';

export type Sorting = { order?: Order; period?: string };

const orders: readonly Choice[] = [
  { key: 'latest', text: LocaleLookup('components_SelfCriticality_SelfCriticalityData_18') },
  { key: 'oldest', text: LocaleLookup('components_SelfCriticality_SelfCriticalityData_20') },
];

const periods: readonly Choice[] = [
  { key: 'sevenDays', text: LocaleLookup('components_SelfCriticality_SelfCriticalityData_21') },
  { key: 'threeMonths', text: LocaleLookup('components_SelfCriticality_SelfCriticalityData_22') },
  { key: 'fourWeeks', text: LocaleLookup('components_SelfCriticality_SelfCriticalityData_23') },
  { key: 'showAll', text: LocaleLookup('components_SelfCriticality_SelfCriticalityData_24') },
];

/** `atFirst` is marked until the person chooses. */
const tabs = [
  { name: 'order', title: 'component_key_SORT_BY', choices: orders, atFirst: 'latest' },
  {
    name: 'period',
    title: 'component_key_FILTER_BY',
    explained: 'components_SelfCriticality_SCLevel3_SCUnit6_SCLevel3_8',
    choices: periods,
    atFirst: 'showAll',
  },
] as const;

/** How the entries of the page are listed. The page keeps the choice while the person reads an entry. */
export const SortPanel = ({ page: { values, set, color } }: { page: PageWith<Sorting> }) => {
  const [open, setOpen] = useState<(typeof tabs)[number]>(tabs[0]);
  const chosen = values[open.name] ?? open.atFirst;
  return (
    <View style={styles.panel}>
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab) => {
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
        {'explained' in open && <AppText style={text.small}>{Translation(open.explained)}</AppText>}
        <ChoiceList
          look="pill"
          required
          label={Translation(open.title)}
          color={color}
          options={open.choices}
          chosen={[chosen]}
          onChange={([key]) => set({ [open.name]: key })}
        />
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
