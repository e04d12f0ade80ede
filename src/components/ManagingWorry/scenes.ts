import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { Colors } from '@/theme';

export const managingWorryScenes = moduleScenes({
  root: Scenes.MANAGINGWORRY,
  bar: 'NavLevelsSelfHelp',
  color: Colors.PANTONE,
  textColor: Colors.LIGHT_BLACK,
  name: barText(90),
  levels: [
    { key: Scenes.MW_LEVEL1, title: barText(50) },
    {
      key: Scenes.MW_QUESTIONS,
      title: barText(50),
      screen: () => import('../Common/SelfHelp/SliderTest').then((module) => module.MWQuestionsSlider),
      source: 'src/components/Common/SelfHelp/SliderTest',
    },
    { key: Scenes.MW_LEVEL2, title: barText(48) },
    { key: Scenes.MW_WORRY_BY_THE_CLOCK, title: barText(48) },
    { key: Scenes.MW_WORRY_JOURNAL, title: barText(48) },
    { key: Scenes.MW_LEVEL3, title: barText(49), level3: true },
    { key: Scenes.MW_REPORT_CARD, title: barText(50), level3: true },
  ],
});
