import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { showAlert } from '@/state/alerts';
import { endLevel, sayLevelEnded } from '@/components/Common/Levels';
import { Translation } from '@/locales';
import {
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

const toMenu = (): void => router.popTo(Scenes.SELF_DISCOVERY);

/** Asks whoever opens a finished level whether to do it again. Until the end is reached again, all stays as it is. */
export const useRetakeOffer = (level: SelfDiscoveryLevel, title: string, message: string): void => {
  const isDone = useSelector((state: RootState) => state.selfDiscoveryState[level].progressValue === LEVEL_DONE);
  const [wasDone] = useState(isDone);
  useEffect(() => {
    if (!wasDone) return;
    const buttons = [
      { text: Translation('component_key_YES') },
      { text: Translation('component_key_NO'), onPress: toMenu },
    ];
    showAlert({ title, message, buttons });
  }, [wasDone, title, message]);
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
