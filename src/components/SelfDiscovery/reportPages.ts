import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { SceneMove } from '@/navigation/sceneInputs';
import type { SavedReport } from '@/state';

/** Where the button under a report leads. `complete` ends the report's level. */
type ReportNext = SceneMove | { complete: true };

/** A report on its card: what is kept of it, and the way on. Without one it is there to be read again. */
export interface ReportCardContent extends SavedReport {
  next?: ReportNext;
}

/** The result of level three: what was found, then what to do. */
export const levelThreeReport = (
  firstPage: string,
  secondPage: string,
  next: ReportNext,
  urgent?: boolean,
): ReportCardContent => {
  const page = { descriptionText: '', level: 'level3', urgent } as const;
  const second: ReportCardContent = { ...page, statement: secondPage, next };
  return { ...page, statement: firstPage, next: { push: Scenes.REPORT_CARD, inputs: second } };
};
