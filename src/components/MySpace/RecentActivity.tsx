/*
 * Lists what the person has finished, grouped under the names of features. One flat table holds
 * headings and lines alike, each with its own test, and `useLines` keeps those that hold now, in
 * table order. The list scrolls inside a limited height. Its measured content height decides
 * whether a fade is laid over the lower edge.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { menuLookUp } from '@/catalogue/barriers';
import { copingCrisisEntries, selfDiscoveryEntries, type HomeEntry } from '@/catalogue/entries';
import { homeFeatures } from '@/catalogue/features';
import { Gradient } from '@/components/Common/Gradient';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { nameOf, storedLabel } from '@/locales/storedLabels';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { BreakingBarrierTypes, type LevelState, type RootState } from '@/state';
import { Colors, relativeHeight, space, surface, text } from '@/theme';
import { isDone, moduleOf, useLines, type Line } from './lines';
import { Section } from './Section';

/** A feature's name opens a group; what was finished in it stands underneath. */
type Activity = Line & { opensGroup?: true };

/**
 * Makes a heading. `opensGroup` leaves out the check mark, keeps the text at normal size and sets
 * a gap above unless the heading is the first line shown.
 */
const feature = (name: string, when: Line['when']): Activity => ({ text: name, when, opensGroup: true });

/**
 * Makes a line under a heading. The name is looked up at once, when the table is built, whereas
 * `of` picks the level from the tree anew each time the test runs.
 */
const level = (entry: HomeEntry | undefined, of: (tree: RootState) => LevelState): Activity => ({
  text: nameOf(entry!),
  when: (tree) => isDone(of(tree)),
});

/**
 * Nothing but order ties a line to its heading, so a new line belongs directly below its own
 * group. The words are also the React keys in the list, and no two rows that can show together may
 * read the same.
 */
const activities: readonly Activity[] = [
  feature(storedLabel(homeFeatures.selfDiscovery.name), (tree) => isDone(tree.selfDiscoveryState.level1)),
  ...(['level1', 'level2', 'level3'] as const).map((name, at) =>
    level(selfDiscoveryEntries[at], (tree) => tree.selfDiscoveryState[name]),
  ),

  // The helplines count as done from the first day, so this line must be true of somebody who has done nothing yet.
  feature(Translation('components_MySpace_RecentActivity_RecentActivity_11'), (tree) =>
    isDone(tree.copingWithCrisisState.cclevel1),
  ),
  level(copingCrisisEntries[1], (tree) => tree.copingWithCrisisState.cclevel2),
  level(copingCrisisEntries[2], (tree) => tree.copingWithCrisisState.cclevel3),

  feature(storedLabel(homeFeatures.barriers.name), (tree) => tree.breakingBarrierState.completedBarriers.length > 0),
  ...(['FOUR', 'SIX', 'NINE', 'TEN', 'ELEVEN', 'THIRTEEN'] as const).map((number): Activity => {
    // `FOUR` becomes `BARRIER_FOUR`, whose entry gives both the name to show and the `type` that
    // is looked for among the completed barriers.
    const { type, name } = menuLookUp[BreakingBarrierTypes[`BARRIER_${number}`]];
    return { text: Translation(name), when: (tree) => tree.breakingBarrierState.completedBarriers.includes(type) };
  }),

  ...(['HOME_SC', 'HOME_MA', 'HOME_MW', 'HOME_MX', 'HOME_BA', 'HOME_CS', 'HOME_NT'] as const)
    .map(moduleOf)
    .map((module) => feature(nameOf(module), (tree) => isDone(tree[module.state].level1))),
];

/**
 * Both the limit of the list's height and the mark for the fade. The two must stay equal, or the
 * fade would cover a list that fits, or fail to show on one that is cut off.
 */
const TALLEST = relativeHeight(1 / 0.3);

/** What the person has taken up and finished. However much it is, it leaves room for what stands below. */
export const RecentActivity = () => {
  useScreenFrame({ source: 'src/components/MySpace/RecentActivity' });
  const lines = useLines(activities);
  // Starts at 0, so there is no fade before the content has been measured.
  const [height, setHeight] = useState(0);
  return (
    <Section title={Translation('components_MySpace_RecentActivity_RecentActivity_22')}>
      <ScrollView
        role="list"
        nestedScrollEnabled
        persistentScrollbar
        onContentSizeChange={(_, all) => setHeight(all)}
        style={styles.list}
        contentContainerStyle={styles.lines}
      >
        {lines.map(({ text: words, opensGroup }, at) => (
          <View key={words} role="listitem" style={[styles.line, opensGroup && at > 0 && styles.apart]}>
            {!opensGroup && <Icon name="check" size={16} color={Colors.GREEN_CRISIS_TEXT} />}
            <AppText style={[surface.fill, !opensGroup && text.small]}>{words}</AppText>
          </View>
        ))}
      </ScrollView>
      {height > TALLEST && (
        <Gradient down colors={[Colors.WHITE, Colors.WHITE]} opacities={[0, 1]} style={styles.more} />
      )}
    </Section>
  );
};

/**
 * Without `flexGrow: 0` a short list could stretch beyond its lines. The fade lies on top of the
 * list, and `pointerEvents: 'none'` lets touches through to it.
 */
const styles = StyleSheet.create({
  list: { maxHeight: TALLEST, flexGrow: 0 },
  lines: { paddingBottom: space.m },
  // The last line in sight fades away, which tells that the list goes on.
  more: { position: 'absolute', left: 0, right: 0, bottom: 0, height: space.l, pointerEvents: 'none' },
  line: { ...surface.row, gap: space.s },
  apart: { marginTop: space.s },
});
