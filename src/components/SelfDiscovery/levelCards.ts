/*
 * Builds the three cards of the level menu, joining for each level a text, an icon, the scene it
 * opens and its catalogue item.
 */
import { Level1IconSvg } from '@/assets/images/SelfDiscovery/Level1IconSvg';
import { Level2IconSvg } from '@/assets/images/SelfDiscovery/Level2IconSvg';
import { Level3IconSvg } from '@/assets/images/SelfDiscovery/Level3IconSvg';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { LevelCard } from '@/components/Common/Levels';
import { homeItemOf } from '@/catalogue/entries';
import { LocaleLookup } from '@/locales';

/**
 * The texts are looked up once, when this module first loads. The main table has to be in place by
 * then, or a card keeps "Fail: " and its key as its text for the whole run.
 */
export const levelCardsData: readonly LevelCard[] = [
  {
    level: 'level1',
    text: LocaleLookup('components_SelfDiscovery_Levels_Menu_data_1'),
    icon: Level1IconSvg,
    goto: Scenes.SD_LEVEL1,
    homeItem: homeItemOf('HOME_SD_LEVEL_1'),
  },
  {
    level: 'level2',
    text: LocaleLookup('components_SelfDiscovery_Levels_Menu_data_3'),
    icon: Level2IconSvg,
    goto: Scenes.SD_LEVEL2,
    homeItem: homeItemOf('HOME_SD_LEVEL_2'),
  },
  {
    level: 'level3',
    text: LocaleLookup('components_SelfDiscovery_Levels_Menu_data_5'),
    icon: Level3IconSvg,
    goto: Scenes.SD_LEVEL3,
    homeItem: homeItemOf('HOME_SD_LEVEL_3'),
  },
];
