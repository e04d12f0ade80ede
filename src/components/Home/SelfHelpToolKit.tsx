/*
 * Lists the self-help modules as tiles, in the order set here rather than that of the catalogue; a
 * tap pushes the module's own scene.
 */
import { StyleSheet } from 'react-native';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { PlainScene } from '@/navigation/sceneInputs';
import { router } from '@/navigation/router';
import { ScrollPage } from '@/components/Common/Screen';
import { AppText } from '@/components/Common/Text';
import { TileList } from '@/components/Common/TileList';
import { Translation } from '@/locales';
import { nameOf } from '@/locales/storedLabels';
import { space, text } from '@/theme';
import { selfHelpCardsData } from '@/catalogue/entries';
import { modulePictures } from './pictures';

/** The gentlest ways in come first. */
const order: readonly PlainScene[] = [
  Scenes.SELFCRITICALITY,
  Scenes.MANAGINGWORRY,
  Scenes.BEHAVIOURALACTIVATION,
  Scenes.CALMINGSOOTHING,
  Scenes.NEGATIVETHOUGHTS,
  Scenes.MANAGINGANGER,
  Scenes.MANAGINGANXIETY,
];

/**
 * The spread makes a copy, since sort works in place and pictures.ts reads selfHelpCardsData too.
 * MANAGINGWORRY has place 1 and NEGATIVETHOUGHTS place 4, so 1 - 4 = -3 puts the former first. A
 * module absent from order gets -1 and lands before all the listed ones.
 */
const modules = [...selfHelpCardsData].sort((one, other) => order.indexOf(one.goto) - order.indexOf(other.goto));

export const SelfHelpToolKit = () => (
  <ScrollPage contentContainerStyle={styles.page}>
    <AppText style={text.centred}>{Translation('components_Home_SelfHelpToolKit_SelfHelpToolKit_2')}</AppText>
    <TileList
      tiles={modules.map((module) => ({
        title: nameOf(module),
        color: module.tile,
        picture: modulePictures[module.componentKey],
        onPress: () => router.push(module.goto),
      }))}
    />
  </ScrollPage>
);

const styles = StyleSheet.create({ page: { padding: space.l, gap: space.l } });
