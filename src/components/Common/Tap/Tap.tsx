import { Platform, Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { noteButton, notePress } from '@/platform/moveReader';
import { TOUCH } from '@/theme';

interface Props extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** VoiceOver is told nothing of these, and would not say that they can be pressed. */
const unknown = Platform.OS === 'ios' ? ['tab', 'menuitem'] : [];

/** Anything that a finger presses: large enough to hit, and it dims while it is held. */
export const Tap = ({ style, disabled, onPress, role = 'button', ...rest }: Props) => (
  <Pressable
    ref={noteButton}
    {...rest}
    role={unknown.includes(role) ? 'button' : role}
    disabled={disabled}
    onPress={
      onPress &&
      ((event) => {
        notePress(event);
        onPress(event);
      })
    }
    aria-disabled={disabled ?? undefined}
    style={({ pressed }) => [styles.target, style, pressed && styles.held]}
  />
);

const styles = StyleSheet.create({
  target: { minHeight: TOUCH, minWidth: TOUCH, justifyContent: 'center' },
  held: { opacity: 0.6 },
});
