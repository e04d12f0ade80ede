import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { NavigationScenes as Scenes } from '@/components/AppNavigator/NavigationScenes';
import { router } from '@/components/AppNavigator/router';
import { LocaleLookup, Translation } from '@/locales';
import { openLink } from '@/platform/links';
import { Colors, inkOn, radius, space, text } from '@/theme';
import { Tap, TextButton } from './Tap';
import { AppText, EMERGENCY, TELE_MANAS, callAddress } from './Text';

/** Where to call, one tap away. `brief` leaves only the numbers, for pages that ask about danger. */
export const HelpNow = ({ brief }: { brief?: boolean }) => (
  <View style={styles.panel}>
    {!brief && (
      <AppText style={text.bold}>
        {LocaleLookup('components_SelfDiscovery_Levels_ThirdLevel_SuicideRiskAssesment_data_1')}
      </AppText>
    )}
    <View style={styles.numbers}>
      <CallButton number={EMERGENCY} />
      <CallButton number={TELE_MANAS} />
    </View>
    {!brief && (
      <TextButton
        outlined
        text={Translation('components_SelfDiscovery_Levels_ThirdLevel_SuicideRiskAssesment_SuicideRiskAssesment_1')}
        color={CALL}
        onPress={() => router.push(Scenes.COPING_CRISIS_FIRST)}
        style={styles.all}
      />
    )}
  </View>
);

const CallButton = ({ number }: { number: string }) => (
  <Tap role="link" aria-label={number} onPress={() => void openLink(callAddress(number))} style={styles.call}>
    <Icon name="phone" size={22} color={INK} />
    <AppText style={[text.button, { color: INK }]}>{number}</AppText>
  </Tap>
);

const CALL = Colors.GREEN_CRISIS_TEXT;
const INK = inkOn(CALL, Colors.WHITE);

const styles = StyleSheet.create({
  panel: { borderRadius: radius.m, padding: space.m, gap: space.m, backgroundColor: Colors.AERO_BLUE },
  numbers: { flexDirection: 'row', gap: space.m },
  call: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: 52,
    borderRadius: radius.round,
    backgroundColor: CALL,
  },
  all: { justifyContent: 'center' },
});
