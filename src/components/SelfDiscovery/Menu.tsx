import { useSelector } from 'react-redux';
import { HelpNow } from '@/components/Common/HelpNow';
import { LevelMenu } from '@/components/Common/Levels';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { Translation } from '@/locales';
import type { RootState } from '@/state';
import { SelfDiscoveryTelemetryPageTime as Pages } from '@/telemetry';
import { Themes } from '@/theme';
import { mayBeInDanger } from './ThirdLevel/questionnaires';
import { levelCardsData } from './levelCards';

export const Menu = () => {
  useScreenFrame({
    source: 'src/components/SelfDiscovery/Menu',
    page: Pages.SELFDISCOVERY_LEVELS_PAGE_TIME,
    event: 'Self Discovery Levels Page Visited',
  });
  const levels = useSelector((state: RootState) => state.selfDiscoveryState);
  return (
    <LevelMenu
      heading={Translation('components_SelfDiscovery_Levels_Menu_Menu_3')}
      cards={levelCardsData}
      states={levelCardsData.map(({ level }) => levels[level])}
      color={Themes.SELF_DISCOVERY.MAIN_COLOR}
      trackColor={Themes.SELF_DISCOVERY.PALE_COLOR}
      locked={{
        title: Translation('components_SelfDiscovery_Levels_Menu_Menu_1'),
        message: Translation('components_SelfDiscovery_Levels_Menu_Menu_2'),
      }}
    >
      {mayBeInDanger(levels.level3) && <HelpNow />}
    </LevelMenu>
  );
};
