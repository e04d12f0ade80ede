import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, inkOn, radius, space, text } from '@/theme';
import { AppText } from '../Text';
import { Tap } from './Tap';

interface Props {
  text: string;
  /** A promise keeps the button busy until it ends: a second tap is ignored, and it shows that it works. */
  onPress: () => void | Promise<unknown>;
  /** For work that outlasts the page, so that a return finds the button busy, too. */
  isBusy?: boolean;
  color?: string;
  /** The quiet look, for the second choice beside a filled button. */
  outlined?: boolean;
  disabled?: boolean;
  label?: string;
  style?: StyleProp<ViewStyle>;
}

export const TextButton = ({
  text: words,
  onPress,
  isBusy = false,
  color = Colors.CHETWODE_BLUE,
  outlined,
  disabled,
  label,
  style,
}: Props) => {
  const [isRunning, setRunning] = useState(false);
  const running = useRef(false);
  const busy = isBusy || isRunning;
  const ground = disabled ? Colors.WHISPER : outlined ? Colors.WHITE : color;
  const ink = disabled ? Colors.GREY_44 : outlined ? inkOn(Colors.WHITE, color) : inkOn(color, Colors.WHITE);

  const press = async () => {
    if (busy || running.current) return;
    const work = onPress();
    if (!(work instanceof Promise)) return;
    running.current = true;
    setRunning(true);
    try {
      await work;
    } finally {
      running.current = false;
      setRunning(false);
    }
  };

  return (
    <Tap
      aria-label={label ?? words}
      aria-busy={busy || undefined}
      disabled={disabled}
      onPress={() => void press()}
      style={[styles.button, { backgroundColor: ground, borderColor: outlined && !disabled ? ink : ground }, style]}
    >
      {busy && <ActivityIndicator color={ink} style={styles.spinner} />}
      <AppText style={[text.button, text.centred, { color: ink }, styles.words]}>{words}</AppText>
    </Tap>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.round,
    borderWidth: 1.5,
    paddingHorizontal: space.l,
    paddingVertical: space.s + 2,
    minHeight: 48,
  },
  words: { flexShrink: 1 },
  spinner: { marginRight: space.s },
});
