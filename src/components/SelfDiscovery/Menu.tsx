/*
 * Shows the level cards of Self Discovery with each level's state from the store. Opening a card
 * goes through showOnHomePage, which updates what the home page lists before the explore refresh
 * is run. A help card joins the menu when the third level's answers suggest danger.
 */
import { useDispatch, useSelector } from 'react-redux';
import { HelpNow } from '@/components/Common/HelpNow';
import { LevelMenu, type LevelCard } from '@/components/Common/Levels';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { sdExploreRefresh } from '@/catalogue/explore';
import { beginFeature, selfDiscoveryActiveItem } from '@/catalogue/startCards';
import { Translation } from '@/locales';
import { addToSDActiveSection, type Dispatch, type RootState } from '@/state';
import { SelfDiscoveryTelemetryPageTime as Pages } from '@/telemetry';
import { Themes } from '@/theme';
import { mayBeInDanger } from './ThirdLevel/questionnaires';
import { levelCardsData } from './levelCards';

/** The home page shows what has been opened, and stops suggesting what has been begun. */
const showOnHomePage = ({ level, homeItem }: LevelCard, dispatch: Dispatch) => {
  // Each opened card adds its own home item, whichever level it belongs to.
  addToSDActiveSection(homeItem)(dispatch);
  // Only the first level counts as beginning the feature.
  if (level === 'level1') beginFeature(selfDiscoveryActiveItem, dispatch);
  // Comes last, after the changes above have been dispatched.
  sdExploreRefresh(dispatch);
};

export const Menu = () => {
  useScreenFrame({
    source: 'src/components/SelfDiscovery/Menu',
    page: Pages.SELFDISCOVERY_LEVELS_PAGE_TIME,
    event: 'Self Discovery Levels Page Visited',
  });
  const dispatch = useDispatch();
  // Read by level name below, so the states come out in the same order as the cards. The two lists
  // must stay aligned, and each card's level must be a key of this slice.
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
      onOpen={(card) => showOnHomePage(card, dispatch)}
    >
      {mayBeInDanger(levels.level3) && <HelpNow />}
    </LevelMenu>
  );
};
