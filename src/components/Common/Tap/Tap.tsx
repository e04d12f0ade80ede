import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { noteButton, notePress } from '@/platform/moveReader';
import { TOUCH } from '@/theme';

interface Props extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** Anything that a finger presses: large enough to hit, and it dims while it is held. */
export const Tap = ({ style, disabled, onPress, ...rest }: Props) => (
  <Pressable
    ref={noteButton}
    role="button"
    {...rest}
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
