import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { showAlert } from '@/state/alerts';
import { endLevel, sayLevelEnded } from '@/components/Common/Levels';
import { Translation } from '@/locales';
import {
  LEVEL_3_HOME,
  LEVEL_DONE,
  LEVEL_OPEN,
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

const { setLockedState, setProgressValue } = selfDiscovery.creators;

const levels: readonly SelfDiscoveryLevel[] = ['level1', 'level2', 'level3'];

const toMenu = (): void => router.popTo(Scenes.SELF_DISCOVERY);

/** Asks whoever opens a finished level whether to start again, which begins the later levels anew as well. */
export const useRetakeOffer = (level: SelfDiscoveryLevel, title: string, message: string): void => {
  const dispatch = useDispatch();
  const isDone = useSelector((state: RootState) => state.selfDiscoveryState[level].progressValue === LEVEL_DONE);
  const [wasDone] = useState(isDone);
  useEffect(() => {
    if (!wasDone) return;
    const again = () => {
      const later = levels.slice(levels.indexOf(level) + 1);
      [level, ...later].forEach((one) => setProgressValue(one, LEVEL_OPEN)(dispatch));
      later.forEach((one) => setLockedState(one, true)(dispatch));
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

/** Ends a level, without a word and without a move. */
export const end = (dispatch: Dispatch, level: SelfDiscoveryLevel): void =>
  endLevel(level, levelCardsData, selfDiscovery.creators, dispatch);

/** Says what the level has opened or that it was the last, and leads back to the menu. */
export const sayEnded = (level: SelfDiscoveryLevel): void =>
  sayLevelEnded(
    level,
    levelCardsData,
    Translation('components_Common_SelfDiscovery_Levels_ReportCard_ReportCard_1'),
    toMenu,
  );
