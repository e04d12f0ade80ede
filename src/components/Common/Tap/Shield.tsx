import { StyleSheet, View } from 'react-native';
import { useSettled } from './useSettled';

/** Takes the touch itself, since one that nobody takes puts the keyboard away. */
const take = () => true;

/**
 * Covers the view that holds it for a moment, so that the second tap of a shaking hand presses nothing there: when it
 * first appears, and whenever `after` has changed.
 *
 * It lies over the others because a phone would take them off the screen and put them back if the view around them
 * held off touches now and then. An open dialog closes by that, and a field loses the keyboard.
 */
export const Shield = ({ after = true }: { after?: unknown }) =>
  // A phone leaves out an empty view unless it is told not to.
  useSettled(after) ? null : <View collapsable={false} onStartShouldSetResponder={take} style={styles.cover} />;

const styles = StyleSheet.create({
  // Above a scene's bar.
  cover: { ...StyleSheet.absoluteFill, zIndex: 2 },
});
