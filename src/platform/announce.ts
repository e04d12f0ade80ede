import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Has a phone's screen reader say something, after what it is saying or, if that would be too late, in its place. A
 * browser's learns the same from the markup.
 */
export const announce = (words: string, atOnce: boolean): void => {
  if (Platform.OS !== 'web') AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: !atOnce });
};
