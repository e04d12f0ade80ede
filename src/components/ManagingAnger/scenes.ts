import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { Colors } from '@/theme';

export const managingAngerScenes = moduleScenes({
  root: Scenes.MANAGINGANGER,
  bar: 'NavLevelsSelfHelpNoBack',
  color: Colors.SALMON,
  name: barText(59),
  levels: [
    { key: Scenes.MA_LEVEL1, title: barText(58) },
    {
      key: Scenes.MA_QUESTIONS,
      title: barText(58),
      screen: () => import('../Common/SelfHelp/SliderTest').then((module) => module.MAQuestionsSlider),
      source: 'src/components/Common/SelfHelp/SliderTest',
    },
    { key: Scenes.MA_ANGERICEBERG, title: barText(58) },
    { key: Scenes.MA_REPORT_CARD, title: barText(58) },
    { key: Scenes.MA_LEVEL2, title: barText(60) },
    { key: Scenes.MA_BUBBLEPOP, title: barText(60) },
    { key: Scenes.MA_DEEPBREATHING, title: barText(60) },
    { key: Scenes.MA_UNIT7, title: barText(60) },
    { key: Scenes.MA_LEVEL3, title: barText(61), level3: true },
  ],
});
