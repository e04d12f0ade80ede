/*
 * Draws the bar beneath a page from what it is handed: a round button at either side if there is a
 * handler for it, and text buttons in the space between. It decides nothing about where a press
 * leads or whether a step is complete; the caller passes both in.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { space } from '@/theme';
import { FAB } from '../FAB';
import { TextButton } from '../Tap';

interface Props {
  color: string;
  previous?: () => void;
  next?: () => void;
  /**
   * Disables the round button that leads on, and nothing else: the way back stays open, and each
   * text button has its own `disabled`.
   */
  blocked: boolean;
  /**
   * The text doubles as the React key, so two buttons of one page must not read alike.
   */
  buttons?: readonly { text: string; onPress: () => void; disabled: boolean; quiet?: true }[];
}

/** What leads on from a page: the round buttons at the sides, buttons with words between them. */
export const Footer = ({ color, previous, next, blocked, buttons = [] }: Props) => {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.footer, { paddingBottom: insets.bottom + space.m }]}>
      {previous && <FAB reverseIcon color={color} onPress={previous} />}
      <View style={styles.buttons}>
        {buttons.map(({ text, onPress, disabled, quiet }) => (
          <TextButton
            key={text}
            text={text}
            color={color}
            outlined={quiet}
            disabled={disabled}
            onPress={onPress}
            style={styles.button}
          />
        ))}
      </View>
      {next && <FAB color={color} disabled={blocked} onPress={next} />}
    </View>
  );
};

/**
 * The middle part takes the free width even when it is empty, which keeps the forward button at
 * the right edge.
 */
const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingHorizontal: space.l, paddingTop: space.s },
  buttons: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  button: { flexGrow: 1, flexBasis: 104, justifyContent: 'center', paddingHorizontal: space.s },
});
