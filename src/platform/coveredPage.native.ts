import type { Ref } from 'react';
import type { View } from 'react-native';

/** Hides from a screen reader what lies beneath an open panel. */
export const coveredPage = (isCovered: boolean, ref?: Ref<View>) => ({ ref, 'aria-hidden': isCovered || undefined });

/** Phones have the back key for it. */
export const closedByEscape = (_close: () => void) => ({});
