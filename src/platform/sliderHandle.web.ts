import type { SliderHandle } from './sliderHandle.types';

const ways: Record<string, 1 | -1> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** Makes a view one thing that the arrow keys move by steps, which is also how a screen reader does it. */
export const sliderHandle = ({ label, says, share, onStep }: SliderHandle) => ({
  role: 'slider' as const,
  tabIndex: 0 as const,
  'aria-label': label,
  'aria-valuenow': Math.round(share * 100),
  'aria-valuetext': says,
  onKeyDown: (event: KeyboardEvent) => {
    const way = ways[event.key];
    if (!way) return;
    // The page would scroll.
    event.preventDefault();
    onStep(way);
  },
});
