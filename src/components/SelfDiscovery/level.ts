import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { PlainScene } from '@/navigation/sceneInputs';
import { router } from '@/navigation/router';
import { useLeaveGuard } from '@/navigation/useScene';
import { showAlert } from '@/state/alerts';
import { completeLevel, isVisitFromMySpace, resetLevels, tellCompleted } from '@/components/Common/Levels';
import { Translation } from '@/locales';
import {
  LEVEL_3_HOME,
  LEVEL_DONE,
  selfDiscovery,
  setSaveReportMySpace,
  type Dispatch,
  type ReportComponent,
  type RootState,
  type SavedReport,
  type SelfDiscoveryLevel,
} from '@/state';
import { levelCardsData } from './levelCards';
import { closeCards } from './ThirdLevel/useHomeType';

const levels: readonly SelfDiscoveryLevel[] = ['level1', 'level2', 'level3'];

const after = (level: SelfDiscoveryLevel) => levels.slice(levels.indexOf(level) + 1);

const useIsDone = (level: SelfDiscoveryLevel) =>
  useSelector((state: RootState) => state.selfDiscoveryState[level].progressValue === LEVEL_DONE);

const toMenu = (): void => router.popTo(Scenes.SELF_DISCOVERY);

/** Asks before a level is left halfway; it then counts as not done, and the one after it closes. */
export const useLevelGuard = (level: SelfDiscoveryLevel, to: PlainScene = Scenes.SELF_DISCOVERY): void => {
  const dispatch = useDispatch();
  const isDone = useIsDone(level);
  const hasOnlyLooked = useCallback(() => to === Scenes.SELF_DISCOVERY && isVisitFromMySpace(to), [to]);
  const leave = useCallback(() => {
    if (!hasOnlyLooked()) resetLevels(selfDiscovery.creators, dispatch, [level], after(level).slice(0, 1));
    router.popTo(to);
  }, [dispatch, level, to, hasOnlyLooked]);
  // The last level can be taken again card by card, so it is never quite over.
  useLeaveGuard(leave, level === 'level3' || !isDone, hasOnlyLooked);
};

/** Asks whoever opens a finished level whether to start again, which begins the later levels anew as well. */
export const useRetakeOffer = (level: SelfDiscoveryLevel, title: string, message: string): void => {
  const dispatch = useDispatch();
  const isDone = useIsDone(level);
  const [wasDone] = useState(isDone);
  useEffect(() => {
    if (!wasDone) return;
    const again = () => {
      resetLevels(selfDiscovery.creators, dispatch, [level, ...after(level)], after(level));
      closeCards(Object.values(LEVEL_3_HOME), dispatch);
    };
    showAlert({
      title,
      message,
      buttons: [
        { text: Translation('component_key_YES'), onPress: again },
        { text: Translation('component_key_NO'), onPress: toMenu },
      ],
    });
  }, [wasDone, dispatch, level, title, message]);
};

export const saveReport = (dispatch: Dispatch, reportType: ReportComponent, reportContent: SavedReport): void =>
  setSaveReportMySpace(reportContent.level, {
    reportType,
    reportContent,
    timeofUpdate: new Date().toISOString(),
  })(dispatch);

/** Ends a level, says what has opened or that it was the last, and leads back to the menu. */
export const finishLevel = (dispatch: Dispatch, level: SelfDiscoveryLevel): void => {
  const opened = completeLevel({ creators: selfDiscovery.creators, dispatch, level, cards: levelCardsData });
  tellCompleted(opened, Translation('components_Common_SelfDiscovery_Levels_ReportCard_ReportCard_1'), toMenu);
};
