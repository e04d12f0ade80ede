/*
 * Stands in for a video that could not be loaded, online or the app's own. It only reports the
 * tap: the caller's `onRetry` has to start the new attempt.
 */
import { StyleSheet } from 'react-native';
import { Translation } from '@/locales';
import { Colors, radius, space } from '@/theme';
import { Mishap } from '../Mishap';

export const Unreachable = ({ onRetry }: { onRetry: () => void }) => (
  <Mishap
    says={Translation('components_Common_CustomVideo_2')}
    button={Translation('components_Common_CustomVideo_3')}
    onPress={onRetry}
    style={styles.box}
  />
);

const styles = StyleSheet.create({
  box: { height: 220, padding: space.m, borderRadius: radius.m, backgroundColor: Colors.WHITE_SMOKE },
});
