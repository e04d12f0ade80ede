import { Platform, type ViewProps } from 'react-native';
import type { SliderHandle } from './sliderHandle.types';

/**
 * VoiceOver reads the value alone after each step, and has the two actions by itself; named, it would offer them a
 * second time. TalkBack says what has changed only of a live region, and then all of it, so there the value comes first.
 */
const asHeard = ({ label, says }: SliderHandle): ViewProps =>
  Platform.OS === 'ios'
    ? { accessibilityLabel: label, accessibilityValue: { text: says } }
    : {
        accessibilityLabel: [says, label].filter(Boolean).join(', '),
        accessibilityLiveRegion: says ? 'polite' : 'none',
        accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
      };

/** Makes a view one thing that a screen reader moves by steps. An iPhone knows this role only by its older name. */
export const sliderHandle = (handle: SliderHandle): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  onAccessibilityAction: ({ nativeEvent }) => handle.onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
  ...asHeard(handle),
});
