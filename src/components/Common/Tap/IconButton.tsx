/*
 * Draws a lone icon as a button on top of Tap, which brings the touch size and the dimming.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/assets/images/icons/Icon';
import { Colors } from '@/theme';
import { Tap } from './Tap';

interface Props {
  icon: IconName;
  /**
   * Names the button for a screen reader, as nothing on it is written out.
   */
  label: string;
  onPress: () => void;
  color?: string;
  size?: number;
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const IconButton = ({ icon, label, onPress, color = Colors.GREY, size = 26, selected, style }: Props) => (
  <Tap aria-label={label} aria-selected={selected} onPress={onPress} style={[styles.box, style]}>
    <Icon name={icon} size={size} color={color} />
  </Tap>
);

const styles = StyleSheet.create({ box: { alignItems: 'center' } });
