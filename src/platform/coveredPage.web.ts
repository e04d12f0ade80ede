import type { View } from 'react-native';

/** Keeps the keyboard too from what lies beneath an open panel, which hiding it from a screen reader would not. */
export const coveredPage = (isCovered: boolean, _ref?: unknown) => ({
  'aria-hidden': isCovered || undefined,
  ref: (page: View | null) => {
    if (page) (page as unknown as HTMLElement).inert = isCovered;
  },
});

export const closedByEscape = (close: () => void) => ({
  onKeyDown: ({ key }: KeyboardEvent) => {
    if (key === 'Escape') close();
  },
});
