import { AccessibilityInfo, Platform, type HostInstance } from 'react-native';

type Element = NonNullable<HostInstance['nextElementSibling']>;

const firstText = (within: Element): Element | undefined => {
  if (within.tagName === 'RN:Paragraph') return within;
  for (let child = within.firstElementChild; child; child = child.nextElementSibling) {
    const found = firstText(child);
    if (found) return found;
  }
  return undefined;
};

/** What a page without a text holds: a view with a drawing in it, which tells what it says. */
const picture = (within: Element): Element => {
  const inside = within.firstElementChild;
  return !inside || inside.tagName.startsWith('RN:RNSVG') ? within : picture(inside);
};

/**
 * Takes a screen reader to the beginning of what has just appeared. It would else stay on the button that was pressed,
 * and say nothing.
 */
export const moveReader = async (to: Element | null | undefined): Promise<void> => {
  if (!to || !(await AccessibilityInfo.isScreenReaderEnabled())) return;
  // VoiceOver takes the first thing inside for itself. TalkBack wants to be handed one that can have the focus.
  const place = (Platform.OS === 'ios' ? to : (firstText(to) ?? picture(to))) as HostInstance;
  if (Platform.OS === 'android') place.setNativeProps({ accessible: true });
  AccessibilityInfo.sendAccessibilityEvent(place, 'focus');
};
