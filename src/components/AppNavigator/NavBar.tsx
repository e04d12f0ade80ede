/*
 * Draws the bar with back, title and home for scenes outside the drawer. What it shows is settled
 * from two sources: the table entry for its kind, and the props from the scene's row. The same
 * entry decides, by platform, whether there is a back button, whether leaving pauses the audio and
 * whether the person is asked first. Both buttons go through one wrapper, so these rules hold for
 * back and home alike.
 */
import { use, useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { ShownContext } from '@/navigation/useScreenFrame';
import { IconButton } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { GetCurrentLocale, Translation } from '@/locales';
import { trackPlayer } from '@/platform/audio';
import { logScreen } from '@/platform/crashLog';
import { platformName } from '@/platform/device';
import type { RootState } from '@/state';
import { Colors, Fonts, inkOn, relativeHeight, space, textSize } from '@/theme';
import { handleGenericBack } from '@/navigation/back';
import { goBack, leaveAll } from './pressBack';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import type { NavBarProps } from '@/navigation/sceneRow';
import type { Inputs } from '@/navigation/stack';
import { barOf, holds, type BarKind } from '@/navigation/bars';

interface Props extends NavBarProps {
  kind: BarKind;
  inputs: Inputs;
}

/** The home page is the members': no bar leads a therapist there. */
const isTherapist = (state: RootState): boolean => state.currentApplicationState.isExpert;

export const NavBar = ({ kind, inputs, title, subTitle, color, textColor, level }: Props) => {
  const bar = barOf(kind);
  const insets = useSafeAreaInsets();
  // Covered scenes stay mounted, and React Native merges the props of all mounted status bars.
  // Drawing one only while shown leaves the choice to the scene in sight.
  const shown = use(ShownContext);
  const therapist = useSelector(isTherapist);
  useEffect(() => logScreen('src/components/AppNavigator/NavBar'), []);

  // A colour fixed for the kind beats the row's, and grey serves where neither has one. The ink is
  // then chosen against this ground, and the status bar follows the ink.
  const ground = bar.color ?? color ?? Colors.GREY;
  const ink = inkOn(ground, bar.textColor ?? textColor ?? Colors.WHITE);
  // `selfDiscovery` always gives the same text key, any other set value lets the row's own
  // `subTitle` through, and an unset one leaves the line out.
  const under =
    bar.subTitle === 'selfDiscovery' ? 'components_AppNavigator_AppNavigator_101' : bar.subTitle && subTitle;
  // A function builds the name from the scene's inputs and its result is shown untranslated; a
  // plain title is a text key. Without a title there is no heading.
  const name = typeof title === 'function' ? title(inputs) : title && Translation(title);

  // Level three is left without a question. A row that names no level still asks if its kind does.
  const asks = holds(bar.asks, platformName) && level !== 'level3';
  // At its top, where the numbers to call are.
  const goHome = () => router.reset(Scenes.HOME);
  // Called while rendering, it returns the handler for the press. The audio pauses before `move`
  // runs, so also before any question that `move` may raise.
  const leaveBy = (move: () => void) => () => {
    if (holds(bar.stopsAudio, platformName)) trackPlayer.pause();
    move();
  };

  return (
    <View style={[styles.bar, { backgroundColor: ground, paddingTop: insets.top }]}>
      {shown && <StatusBar barStyle={ink === Colors.WHITE ? 'light-content' : 'dark-content'} />}
      <View style={styles.row}>
        {holds(bar.back, platformName) && (
          <IconButton
            icon="chevron-left"
            label={Translation('component_key_BACK')}
            color={ink}
            onPress={leaveBy(asks ? goBack : handleGenericBack)}
          />
        )}
        <View style={styles.texts}>
          {name ? (
            <Heading numberOfLines={2} style={[styles.title, { color: ink, ...sized(bar.titleSize) }]}>
              {name.trim()}
            </Heading>
          ) : null}
          {under ? (
            <AppText numberOfLines={1} style={{ color: ink, ...sized(bar.subTitleSize ?? 14) }}>
              {Translation(under)}
            </AppText>
          ) : null}
        </View>
        {!therapist && (
          <IconButton
            icon="home"
            label={Translation('component_key_HOME')}
            color={ink}
            onPress={leaveBy(asks ? () => leaveAll(goHome) : goHome)}
          />
        )}
      </View>
    </View>
  );
};

/** A cut line hides what hangs below it, and Kannada and Hindi letters hang low. */
const sized = (nominal: number) => {
  // The size never falls below 12. At a font size of 14 the line is 20 high in English (19.6
  // rounded) and 24 in the other languages (23.8 rounded).
  const fontSize = Math.max(textSize(nominal), 12);
  return { fontSize, lineHeight: Math.round(fontSize * (GetCurrentLocale() === 'en-in' ? 1.4 : 1.7)) };
};

const styles = StyleSheet.create({
  bar: {
    minHeight: relativeHeight(10),
    justifyContent: 'center',
    shadowColor: Colors.BLACK,
    shadowOpacity: 0.15,
    shadowRadius: 4,
    shadowOffset: { width: 0, height: 2 },
    elevation: 4,
    zIndex: 1,
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.s },
  texts: { flex: 1, paddingHorizontal: space.s, paddingVertical: space.xs },
  title: { fontFamily: Fonts.POPPINS_REGULAR, fontWeight: 'bold' },
});
