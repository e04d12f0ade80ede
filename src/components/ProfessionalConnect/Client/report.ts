import { useSelector } from 'react-redux';
import { levelThreeReport } from '@/components/SelfDiscovery';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import type { SceneMove } from '@/navigation/sceneInputs';
import type { RootState } from '@/state';
import { showAlert } from '@/state/alerts';
import { isText, recordOf } from '@/backend/shapes';

const isAttachment = recordOf({ firstPageReport: isText, secondPageReport: isText });

/** The person's latest Self Discovery report as it travels with a message, if they have one. */
export const useOwnReport = (): string | undefined =>
  useSelector(({ selfDiscoveryState: { firstPageReport, secondPageReport } }: RootState) =>
    firstPageReport && secondPageReport ? JSON.stringify({ firstPageReport, secondPageReport }) : undefined,
  );

function readAttachment(report: string) {
  try {
    const content: unknown = JSON.parse(report);
    return isAttachment(content) ? content : undefined;
  } catch {
    return undefined;
  }
}

/** Opens the two pages of a report; the second leads back to the scene that is in sight now. */
export function showSelfDiscoveryReport(report: string): void {
  const pages = readAttachment(report);
  if (!pages) return showAlert({ title: Translation('connect_report_broken') });
  const back = { popTo: router.current()?.key } as SceneMove;
  router.push(Scenes.REPORT_CARD, levelThreeReport(pages.firstPageReport, pages.secondPageReport, back));
}
