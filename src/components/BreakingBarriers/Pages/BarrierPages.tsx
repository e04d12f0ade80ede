import type { ReactNode } from 'react';
import { Pages, type Step } from '@/components/Common/Pages';
import type { SceneMove } from '@/navigation/sceneInputs';
import { Themes } from '@/theme';

/** How every screen of a barrier is left. */
export interface Onward {
  /** Where its last page leads: a move, or what `useBarrierEnd` gives. */
  next: SceneMove | (() => SceneMove | void);
  /** Runs at every Next, also at one that only turns a page. */
  onExit?: () => void;
}

interface Props extends Onward, Pick<Step, 'fromTop'> {
  /** The blocks of each page. */
  pages: readonly ReactNode[];
}

const idOf = (at: number) => `quid${at + 1}`;

/** Pages that are only read. Next turns them; Back leaves the whole screen. */
export const BarrierPages = ({ pages, next, onExit, fromTop }: Props) => {
  const steps = pages.map((content, at): [string, Step] => [
    idOf(at),
    {
      content,
      fromTop,
      next: () => {
        onExit?.();
        if (at < pages.length - 1) return { step: idOf(at + 1) };
        return typeof next === 'function' ? next() : next;
      },
    },
  ]);
  return <Pages steps={Object.fromEntries(steps)} start={idOf(0)} color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />;
};
