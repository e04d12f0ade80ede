import { StyleSheet, View } from 'react-native';
import { Translation } from '@/locales';
import { Colors, radius, space, surface, text } from '@/theme';
import { TextButton } from '../Tap';
import { AppText } from '../Text';

export const Unreachable = ({ onRetry }: { onRetry: () => void }) => (
  <View style={[surface.centred, styles.box]}>
    <AppText style={text.centred}>{Translation('components_Common_CustomVideo_2')}</AppText>
    <TextButton text={Translation('components_Common_CustomVideo_3')} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  box: { height: 220, gap: space.m, padding: space.m, borderRadius: radius.m, backgroundColor: Colors.WHITE_SMOKE },
});
