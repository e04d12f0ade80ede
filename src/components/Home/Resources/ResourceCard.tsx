/*
 * Draws one resource as a tappable tile, its picture above its text, and leaves the opening to
 * onPress.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Colors, radius, space, text } from '@/theme';
import type { ResourceItem } from './resources';

interface Props {
  resource: ResourceItem;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Reads only icon and bottomText, which every kind of resource has, so no case per type is needed
 * here. The caller sets the width through style; the picture fills it up to 84 and stays square.
 */
export const ResourceCard = ({ resource: { icon, bottomText }, onPress, style }: Props) => (
  <Tap aria-label={bottomText} onPress={onPress} style={[styles.card, style]}>
    <Picture of={icon} screen="ResourceCard" line={78} style={styles.picture} />
    <AppText style={[text.small, text.centred, styles.label]}>{bottomText}</AppText>
  </Tap>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'flex-start', gap: space.s },
  picture: { width: '100%', maxWidth: 84, aspectRatio: 1, borderRadius: radius.l, overflow: 'hidden' },
  label: { color: Colors.GREY_24 },
});
