/*
 * Offers shortcuts into single exercises as coloured boxes. The table `units` is built once on
 * import, and `useLines` picks the rows whose level is done in the current state. If none is, a
 * sentence takes the place of the boxes, while the link to the whole toolkit stays in the heading.
 */
import { StyleSheet, View } from 'react-native';
import type { ModuleEntry } from '@/catalogue/entries';
import { LinkButton, Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { numberedTexts, type NumberOf } from '@/locales/numberedTexts';
import { nameOf } from '@/locales/storedLabels';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import type { PlainScene } from '@/navigation/sceneInputs';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import type { SelfHelpLevel } from '@/state';
import { radius, space, text } from '@/theme';
import { isDone, moduleOf, useLines, type Line } from './lines';
import { Section } from './Section';

const says = numberedTexts('components_MySpace_PracticeUnits_PracticeUnits_');

type Unit = Line & { module: ModuleEntry; to: PlainScene };

/**
 * Finds the module once and keeps it in the row, where it serves three ends: its `state` key tells
 * `when` which slice to read, and its tile colour and name dress the box. The first row below, for
 * example, shows when `level3` in the slice of `HOME_SC` is done.
 */
const unit = (
  key: ModuleEntry['componentKey'],
  after: SelfHelpLevel,
  name: NumberOf<typeof says>,
  to: PlainScene,
): Unit => {
  const module = moduleOf(key);
  return { when: (tree) => isDone(tree[module.state][after]), text: says(name), module, to };
};

/**
 * Rows with the same module and level appear together, as the three of `HOME_SC` do. The scene is
 * also the React key of the box, so a scene may stand here only once.
 */
const units = [
  unit('HOME_SC', 'level3', 3, Scenes.SC_UNIT5),
  unit('HOME_SC', 'level3', 5, Scenes.SC_LEVEL3),
  unit('HOME_SC', 'level3', 6, Scenes.SC_UNIT7),
  unit('HOME_MA', 'level1', 7, Scenes.MA_ANGERICEBERG),
  unit('HOME_MA', 'level2', 9, Scenes.MA_BUBBLEPOP),
  unit('HOME_MA', 'level2', 10, Scenes.MA_DEEPBREATHING),
];

/** Short ways back into exercises that are worth doing more than once. */
export const PracticeUnits = () => {
  useScreenFrame({ source: 'src/components/MySpace/PracticeUnits' });
  const open = useLines(units);
  const toAll = <LinkButton aside text={says(2)} onPress={() => router.push(Scenes.SELF_HELP_TOOLKIT)} />;
  return (
    <Section title={says(1)} link={toAll}>
      {open.length === 0 ? (
        <AppText style={text.small}>{says(11)}</AppText>
      ) : (
        <View style={styles.boxes}>
          {open.map(({ text: name, module, to }) => (
            <Tap
              key={to}
              aria-label={`${name}, ${nameOf(module)}`}
              onPress={() => router.push(to)}
              style={[styles.box, { backgroundColor: module.tile }]}
            >
              <AppText style={text.bold}>{name}</AppText>
              <AppText style={text.small}>{nameOf(module)}</AppText>
            </Tap>
          ))}
        </View>
      )}
    </Section>
  );
};

/**
 * Two bases of 40% fit on a line and a third would make 120%, so it wraps. Growing fills the line,
 * and an odd last box takes the full width.
 */
const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  box: { flexGrow: 1, flexBasis: '40%', padding: space.s, borderRadius: radius.m },
});
