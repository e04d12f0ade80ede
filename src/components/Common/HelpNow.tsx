/*
 * Draws a tappable line for each of two phone numbers and, if asked, a button to the crisis scene.
 * Number, words and ground colour come from one table, and a tap hands the number through
 * `callAddress` to `openOutside`. Before a language is chosen, the number itself and words in
 * three languages replace the translated ones.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { Translation } from '@/locales';
import { Colors, inkOn, radius, space, surface, text } from '@/theme';
import { openOutside } from './openOutside';
import { Tap, TextButton } from './Tap';
import { AppText, EMERGENCY, TELE_MANAS, callAddress } from './Text';

/**
 * The order here is the order on the screen. `number` is also the React key, so no two rows may
 * share one. `color` is the ground of the line, and the icon's ink is worked out against it with
 * `inkOn`, so a new colour needs no second change. `inAll` does not go through `Translation`: it
 * has to be readable whatever the locale is. `as const` keeps the translation keys as literal
 * types instead of plain strings.
 */
const lines = [
  {
    number: TELE_MANAS,
    what: 'components_Home_Home_talk_1',
    whom: 'components_Home_Home_talk_2',
    inAll: 'Talk · ಮಾತಾಡಿ · बात करें',
    color: Colors.AERO_BLUE,
  },
  {
    number: EMERGENCY,
    what: 'components_Home_Home_danger_1',
    whom: 'components_Home_Home_danger_2',
    inAll: 'Danger · ಅಪಾಯ · ख़तरा',
    color: Colors.MISTY_ROSE,
  },
] as const;

/**
 * Two numbers that answer at any hour, one tap away; a call needs no internet. `others` leads to all helplines
 * as well, and `anyLanguage` is for somebody who has not chosen theirs yet.
 */
export const HelpNow = ({ others, anyLanguage }: { others?: boolean; anyLanguage?: boolean }) => (
  <View style={styles.lines}>
    {lines.map(({ number, what, whom, inAll, color }) => (
      <Tap
        key={number}
        role="link"
        onPress={() => void openOutside(callAddress(number))}
        style={[styles.line, { backgroundColor: color }]}
      >
        <Icon name="phone" size={20} color={inkOn(color, Colors.GREY_24)} />
        <View style={surface.fill}>
          <AppText style={[text.small, styles.what]}>{anyLanguage ? number : Translation(what)}</AppText>
          <AppText style={text.small}>{anyLanguage ? inAll : Translation(whom)}</AppText>
        </View>
      </Tap>
    ))}
    {others && (
      <TextButton
        outlined
        text={Translation('components_SelfDiscovery_Levels_ThirdLevel_SuicideRiskAssesment_SuicideRiskAssesment_1')}
        color={Colors.GREEN_CRISIS_TEXT}
        onPress={() => router.push(Scenes.COPING_CRISIS_FIRST)}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: space.s },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    borderRadius: radius.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  what: { color: Colors.GREY_24, fontWeight: 'bold' },
});
