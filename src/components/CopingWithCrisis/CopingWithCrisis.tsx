/*
 * Draws the menu of crisis levels from a fixed table of cards. The store tells how each level
 * stands, and the menu hands the opened card back so that its home item can be noted. Between the
 * two, `level` is the link: it names the card and is the key of its state.
 */
import { useDispatch, useSelector } from 'react-redux';
import { CCLevel1Icon } from '@/assets/images/CopingWithCrisis/CCLevel1Icon';
import { CCLevel2Icon } from '@/assets/images/CopingWithCrisis/CCLevel2Icon';
import { CCLevel3Icon } from '@/assets/images/CopingWithCrisis/CCLevel3Icon';
import { homeItemOf } from '@/catalogue/entries';
import { ccExploreRefresh } from '@/catalogue/explore';
import { beginFeature, copingCrisisActiveItem } from '@/catalogue/startCards';
import { HelpNow } from '@/components/Common/HelpNow';
import { LevelMenu, type LevelCard } from '@/components/Common/Levels';
import { TextButton } from '@/components/Common/Tap';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { addToCopingCrisisActiveSection, type CrisisLevel, type RootState } from '@/state';
import { Themes, surface } from '@/theme';
import { hasPlan } from './Plan/steps';

/**
 * Called with a number, each of these gives one text of its group. The table below calls them
 * once, as the module loads; the calls inside the component run at each drawing.
 */
const titles = numberedTexts('components_CopingWithCrisis_Levels_Menu_data_');
const words = numberedTexts('components_CopingWithCrisis_Levels_Menu_Menu_');

/**
 * The order here is the order of `states` too, which is mapped from this table, so the two lists
 * keep in step when a card is added or moved. A new `level` must be a key of the crisis state.
 * Only the first card brings a `status` of its own.
 */
const levelCardsData: readonly LevelCard<CrisisLevel>[] = [
  {
    level: 'cclevel1',
    text: titles(1),
    status: words(1),
    icon: CCLevel1Icon,
    goto: Scenes.COPING_CRISIS_FIRST,
    homeItem: homeItemOf('Helpline Numbers'),
  },
  {
    level: 'cclevel2',
    text: titles(3),
    icon: CCLevel2Icon,
    goto: Scenes.COPING_CRISIS_SECOND_INTRO,
    homeItem: homeItemOf('Understanding Crisis States'),
  },
  {
    level: 'cclevel3',
    text: titles(5),
    icon: CCLevel3Icon,
    goto: Scenes.COPING_CRISIS_THIRD_INTRO,
    homeItem: homeItemOf('Crisis Response Plan'),
  },
];

/** The three levels. Whoever comes here in a crisis finds the numbers, and their own plan, above them. */
export const CopingWithCrisis = () => {
  const dispatch = useDispatch();
  const crisis = useSelector((state: RootState) => state.copingWithCrisisState);
  const isPlanThere = useSelector(hasPlan);
  return (
    <LevelMenu
      cards={levelCardsData}
      states={levelCardsData.map(({ level }) => crisis[level])}
      color={Themes.COPING_WITH_CRISIS.MAIN_COLOR}
      trackColor={Themes.COPING_WITH_CRISIS.PALE_COLOR}
      locked={{ title: Translation('components_Common_SelfHelp_Menu_Menu_1'), message: words(3) }}
      openStatus={words(2)}
      onOpen={({ homeItem }) => {
        // These functions take `dispatch` as an argument and are not dispatched themselves. The
        // first is curried: without the second pair of brackets it would only make a function and
        // note nothing.
        addToCopingCrisisActiveSection(homeItem)(dispatch);
        beginFeature(copingCrisisActiveItem, dispatch);
        ccExploreRefresh(dispatch);
      }}
    >
      <HelpNow />
      {isPlanThere && (
        <TextButton
          text={words(4)}
          color={Themes.COPING_WITH_CRISIS.MAIN_COLOR}
          onPress={() => router.push(Scenes.COPING_CRISIS_RESPONSE_PLAN)}
          style={surface.centred}
        />
      )}
    </LevelMenu>
  );
};
