import { AccessibilityInfo, Platform, type GestureResponderEvent, type HostInstance } from 'react-native';

type Element = NonNullable<HostInstance['nextElementSibling']>;

const buttons = new WeakSet<object>();

/** To be given every button as its `ref`: a screen reader stops at it, and not at the words in it. */
export const noteButton = (button: object | null): void => {
  if (button) buttons.add(button);
};

/** The first text, or the button that it is in. */
const firstWords = (within: Element): Element | undefined => {
  if (within.tagName === 'RN:Paragraph') return within;
  for (let child = within.firstElementChild; child; child = child.nextElementSibling) {
    const found = firstWords(child);
    if (found) return buttons.has(within) ? within : found;
  }
  return undefined;
};

/** What a page without a text holds: a view with a drawing in it, which tells what it says. */
const picture = (within: Element): Element => {
  const inside = within.firstElementChild;
  return !inside || inside.tagName.startsWith('RN:RNSVG') ? within : picture(inside);
};

let latest: Element | undefined;

const send = async (to: Element, placeIn: (to: Element) => Element): Promise<void> => {
  // The way back can have gone, and must not stand in the way of what came in its place.
  if (!to.isConnected) return;
  latest = to;
  if (!(await AccessibilityInfo.isScreenReaderEnabled())) return;
  // A dialog that closes and the page to which its answer leads both ask, and two voices would run into each other.
  if (latest !== to || !to.isConnected) return;
  const place = placeIn(to) as HostInstance;
  if (Platform.OS === 'android') place.setNativeProps({ accessible: true });
  AccessibilityInfo.sendAccessibilityEvent(place, 'focus');
};

/**
 * Takes a screen reader to the beginning of what has just appeared. It would else stay on the button that was pressed,
 * and say nothing.
 */
export const moveReader = async (to: Element | null | undefined): Promise<void> => {
  // VoiceOver takes the first thing inside for itself. TalkBack wants to be handed one that can have the focus.
  if (to) await send(to, (page) => (Platform.OS === 'ios' ? page : (firstWords(page) ?? picture(page))));
};

/** Neither phone tells where its screen reader stands, but whatever it presses is there. */
let pressed: Element | undefined;
export const notePress = ({ currentTarget }: GestureResponderEvent): void => {
  pressed = currentTarget as unknown as Element;
};

/** To be called when something opens over the page. Gives the way back to where the screen reader was. */
export const keepReadersPlace = (): (() => void) => {
  const place = pressed;
  return () => {
    pressed = place;
    if (place) void send(place, (button) => button);
  };
};
