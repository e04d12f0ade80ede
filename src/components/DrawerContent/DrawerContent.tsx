/*
 * Draws the side panel: a greeting, the groups of links from `drawerSections`, and a foot that
 * depends on the login state. That state comes from the store and also supplies the name in the
 * greeting. A link closes the drawer and jumps to its scene, whereas signing out is left to
 * `useSignOut`, which also hands back something to draw while it is at work.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { drawer } from '@/navigation/drawer';
import { router } from '@/navigation/router';
import { Picture, type Drawing } from '@/components/Common/Picture';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { Tap } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { useSignOut } from '@/components/Common/useSignOut';
import { BBFeedback } from '@/assets/images/BreakingBarriers/BBFeedback';
import { SBLogout } from '@/assets/images/DrawerContent/SBLogout';
import { PC_CONSTANTS } from '@/backend';
import { Translation } from '@/locales';
import type { RootState } from '@/state';
import { Colors, space, textSize } from '@/theme';
import { drawerSections, type DrawerEntry } from './entries';

/**
 * Returns the stored object itself. `useSelector` compares by identity, so the panel renders again
 * only when that object is replaced; building a new object here would make it render after every
 * action.
 */
const userOf = (state: RootState) => state.currentUserState.loginState;

export const DrawerContent = () => {
  useScreenFrame({ source: 'src/components/DrawerContent/DrawerContent' });
  const { loginStatus, userInfo } = useSelector(userOf);
  // `signingOut` is drawn as the last child of the panel and outside the scroll view, so it does
  // not move with the list.
  const { signOut, signingOut } = useSignOut();
  // The top inset pads the whole panel. The bottom one pads the scrolled content instead, so the
  // list can run to the edge and its last row can still be scrolled clear of it.
  const insets = useSafeAreaInsets();
  // Whoever has no name yet is greeted with the word of their language.
  const hasName = userInfo.userName && userInfo.userName !== PC_CONSTANTS.DUMMY_USERNAME;
  // A missing name, an empty one and `DUMMY_USERNAME` all end in the `FRIEND` text. `userInfo` has
  // to be an object even when nobody is signed in, because its `userName` is read without a check.
  const name = hasName ? userInfo.userName : Translation('component_key_FRIEND');

  return (
    <View style={[styles.panel, { paddingTop: insets.top + space.m }]}>
      <View style={styles.header}>
        <Picture of={BBFeedback} screen="DrawerContent" line={72} style={styles.portrait} />
        <Heading numberOfLines={3} style={styles.greeting}>
          {`${Translation('components_DrawerContent_DrawerContent_2')}, ${name}`}
        </Heading>
      </View>
      <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom + space.l }}>
        {drawerSections.map(({ heading, entries }) => (
          <View key={heading}>
            <Heading style={styles.heading}>{Translation(heading)}</Heading>
            {entries.map((entry) => (
              <Entry key={entry.goto} {...entry} />
            ))}
          </View>
        ))}
        {loginStatus ? (
          <Row icon={SBLogout} label={Translation('components_DrawerContent_DrawerContent_9')} onPress={signOut} />
        ) : (
          <AppText style={styles.signedOut}>{Translation('components_DrawerContent_DrawerContent_10')}</AppText>
        )}
      </ScrollView>
      {signingOut}
    </View>
  );
};

const Entry = ({ icon, label, goto }: DrawerEntry) => {
  // `goto` is a `PlainScene`, so the key alone is enough for the jump.
  const go = () => {
    drawer.close();
    router.jump(goto);
  };
  return <Row icon={icon} label={Translation(label)} onPress={go} />;
};

/**
 * Serves the links and the sign-out row alike. It takes words already translated and uses them
 * twice, as the visible text and as the accessible name, so the two cannot drift apart.
 */
const Row = ({ icon, label, onPress }: { icon: Drawing; label: string; onPress: () => void }) => (
  <Tap aria-label={label} onPress={onPress} style={styles.row}>
    <Picture of={icon} screen="DrawerContent" line={80} style={styles.icon} />
    <AppText style={styles.label}>{label}</AppText>
  </Tap>
);

/**
 * The portrait is round because its radius of 30 is half of its 60 by 60 size, and the hidden
 * overflow clips the picture to that circle; change them together. In `greeting`, `minWidth: 0`
 * lets a long name shrink to the room beside the portrait and wrap, up to the three lines allowed.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    width: '90%',
    alignSelf: 'center',
    paddingBottom: space.m,
    borderBottomWidth: 1,
    borderBottomColor: Colors.LIGHT_GREY,
  },
  portrait: {
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: Colors.LIGHT_GREY,
    overflow: 'hidden',
  },
  greeting: { flex: 1, minWidth: 0 },
  heading: { fontSize: textSize(17), marginTop: space.m, marginBottom: space.xs, marginHorizontal: space.m },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.m, gap: space.m },
  icon: { width: 28, height: 28 },
  label: { flex: 1 },
  signedOut: { margin: space.m },
});
