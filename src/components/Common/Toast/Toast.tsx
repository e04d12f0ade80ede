/*
 * Lays a dark bar with a message over the page, and beside it a button if one is given. It has no
 * timer or state of its own, so whoever renders it decides how long it stays.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, inkOn, radius, space, text } from '@/theme';
import { Announced } from '../Announced';
import { Tap } from '../Tap';
import { AppText } from '../Text';

export interface ToastWords {
  message: string;
  /**
   * Its tap only calls `dismissFunction`. Without a button the message is centred.
   */
  button?: { text: string; color: string };
}

/** The round buttons of a page stay free under it. */
const ABOVE_BUTTONS = 84;

/** A short confirmation near the bottom of the screen. */
export const Toast = ({ message, button, dismissFunction }: ToastWords & { dismissFunction: () => void }) => {
  // Added to the distance from the edge: an inset of 34 puts the bar at 34 + 84 = 118.
  const { bottom } = useSafeAreaInsets();
  return (
    <Announced says={message} style={[styles.bar, { bottom: bottom + ABOVE_BUTTONS }]}>
      <AppText style={[styles.message, !button && text.centred]}>{message}</AppText>
      {button && (
        <Tap aria-label={button.text} onPress={dismissFunction} style={styles.button}>
          <AppText style={{ color: inkOn(Colors.GREY_24, button.color), letterSpacing: 1.2 }}>{button.text}</AppText>
        </Tap>
      )}
    </Announced>
  );
};

/**
 * Message and button share the row two to one; alone, the message fills it.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    alignSelf: 'center',
    width: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.GREY_24,
    borderRadius: radius.l,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  message: { flex: 2, color: Colors.WHITE },
  button: { flex: 1, alignItems: 'flex-end' },
});
