/*
 * Shows a centred page with two texts, the block of helplines and a button that goes back through
 * `handleGenericBack`. It takes no props, because `planned` loads it as the screen of whichever
 * scene it is given and passes nothing about that scene.
 */
import { StyleSheet, View } from 'react-native';
import { HelpNow } from '../HelpNow';
import { TextButton } from '../Tap';
import { AppText, Heading } from '../Text';
import { LocaleLookup } from '@/locales';
import { space, surface, text } from '@/theme';
import { handleGenericBack } from '@/navigation/back';

/** Links to the helplines lead here too, so whoever is in danger finds whom to call. */
export const ComingSoon = () => (
  <View style={[surface.page, surface.padded, styles.page]}>
    <Heading style={text.centred}>{LocaleLookup('components_AppNavigator_ComingSoon_1')}</Heading>
    <AppText style={text.centred}>{LocaleLookup('components_AppNavigator_ComingSoon_2')}</AppText>
    <HelpNow />
    <TextButton text={LocaleLookup('components_AppNavigator_ComingSoon_3')} onPress={handleGenericBack} />
  </View>
);

const styles = StyleSheet.create({ page: { justifyContent: 'center', gap: space.m } });
