/*
 * Draws the top bar for the scenes that belong to the drawer. A table gives each kind its buttons,
 * and the component lays them out after the menu button and the logo. The menu button opens the
 * drawer through its shared state, while the others jump to their page through the router.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconName } from '@/assets/images/icons/Icon';
import { LogoScreen } from '@/assets/images/Logo/LogoScreen';
import { Picture } from '@/components/Common/Picture';
import { IconButton } from '@/components/Common/Tap';
import { Translation, type LocaleKey } from '@/locales';
import { logScreen } from '@/platform/crashLog';
import { Colors, space } from '@/theme';
import { drawer } from '@/navigation/drawer';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { PlainScene } from '@/navigation/sceneInputs';
import type { DrawerBarKind } from '@/navigation/bars';
import { router } from '@/navigation/router';

interface PageButton {
  icon: IconName;
  label: LocaleKey;
  /**
   * Also serves as the React key of the button, so no two buttons of one bar may share a target.
   */
  goto: PlainScene;
  /** Marks the page that the person is on. */
  current?: true;
}

/**
 * `satisfies` makes a kind without buttons a compile error, while `as const` keeps the exact keys
 * and targets.
 */
const pages = {
  NavHome: [
    { icon: 'user', label: 'components_DrawerContent_DrawerContent_11', goto: Scenes.MY_SPACE },
    {
      icon: 'chat',
      label: 'components_DrawerContent_DrawerContent_12',
      goto: Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE,
    },
  ],
  MySpaceNavMain: [
    { icon: 'home', label: 'component_key_HOME', goto: Scenes.HOME },
    { icon: 'user', label: 'components_DrawerContent_DrawerContent_11', goto: Scenes.MY_SPACE, current: true },
  ],
} as const satisfies Record<DrawerBarKind, readonly PageButton[]>;

/**
 * Narrows the type as well as answering: `NavHome` is in the table and gets this bar, `NavMain` is
 * not and goes to the other one.
 */
export const isDrawerBar = (kind: string): kind is DrawerBarKind => kind in pages;

/** The bar of the home page and of My Space: menu, logo and two ways on. */
export const DrawerPageBar = ({ kind }: { kind: DrawerBarKind }) => {
  // The wider type lets `current` be read from every button, though most entries of the table
  // leave it out.
  const buttons: readonly PageButton[] = pages[kind];
  const insets = useSafeAreaInsets();
  useEffect(() => logScreen('src/components/AppNavigator/DrawerPageBar'), []);
  return (
    <View style={[styles.bar, { paddingTop: insets.top + space.xs }]}>
      <IconButton icon="menu" label={Translation('component_key_MENU')} onPress={drawer.open} />
      <Picture of={LogoScreen} screen={kind} line={31} style={styles.logo} />
      {buttons.map(({ icon, label, goto, current }) => (
        <IconButton
          key={goto}
          icon={icon}
          label={Translation(label)}
          selected={current}
          color={current ? Colors.CHETWODE_BLUE : Colors.GREY}
          onPress={() => router.jump(goto)}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.WHITE,
    paddingHorizontal: space.s,
    paddingBottom: space.xs,
  },
  logo: { flex: 1, height: 40 },
});
