import { menuLookUp } from '@/catalogue/barriers';
import type { NavBarProps, SceneRow, SceneScreen } from '@/navigation/sceneRow';
import type { BreakingBarrierType } from '@/state/breakingBarriers';

type Row = SceneScreen &
  Pick<NavBarProps, 'title'> & {
    /** The file that holds the screen, from this folder. */
    file: string;
    /** The name under which the page is timed and its visits are counted. */
    page?: string;
  };

/** Scenes under the feature's blue bar. Those of a barrier carry its two titles, unless a row has one of its own. */
export const barrierRows = (barrier: BreakingBarrierType | undefined, rows: readonly Row[]): SceneRow[] =>
  rows.map(({ file, title, ...row }) => ({
    ...row,
    source: `src/components/BreakingBarriers/${file}`,
    visited: true,
    bar: { kind: 'BarrierNavLevels', ...(barrier && menuLookUp[barrier].bar), ...(title && { title }) },
  }));
