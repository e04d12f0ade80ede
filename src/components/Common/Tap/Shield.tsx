import { StyleSheet, View } from 'react-native';
import { useSettled } from './useSettled';

/** Takes the touch itself, since one that nobody takes puts the keyboard away. */
const take = () => true;

/**
 * Covers the view that holds it for a moment, so that the second tap of a shaking hand presses nothing there: when it
 * first appears, and whenever `after` has changed.
 *
 * It is a view of its own, and not a style of the view that it covers. A phone would take all that is in there off the
 * screen and put it back whenever such a style changed, by which an open dialog closes and a field loses the keyboard.
 */
export const Shield = ({ after = true }: { after?: unknown }) =>
  // A phone leaves out an empty view unless it is told not to.
  useSettled(after) ? null : <View collapsable={false} onStartShouldSetResponder={take} style={styles.cover} />;

const styles = StyleSheet.create({
  // Above a scene's bar.
  cover: { ...StyleSheet.absoluteFill, zIndex: 2 },
});
