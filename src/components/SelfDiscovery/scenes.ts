import { NavigationScenes as Scenes } from '@/components/AppNavigator/NavigationScenes';
import { planned } from '@/components/AppNavigator/planned';
import { barText, type SceneRow } from '@/components/AppNavigator/sceneRow';
import { Colors } from '@/theme';

const levelBar = <Title extends 2 | 3 | 4 | 6 | 7>(title: Title): SceneRow['bar'] => ({
  kind: 'NavLevels',
  title: barText(title),
});

export const selfDiscoveryScenes: SceneRow[] = [
  planned(Scenes.SELF_DISCOVERY, { kind: 'NavMain', title: barText(101), color: Colors.TACAO }, 'SELF_DISCOVERY'),
  planned(Scenes.SD_LEVEL1, levelBar(2)),
  planned(Scenes.SD_LEVEL2, levelBar(3)),
  planned(Scenes.SD_LEVEL3, { kind: 'NavLevels', title: barText(4), level: 'level3' }),
  planned(Scenes.REPORT_CARD, levelBar(6)),
  planned(Scenes.SELF_DISCOVERY_VIGNETTE_HOME, levelBar(7)),
  planned(Scenes.SD_VIGNETTE_SCREENS, levelBar(7)),
  planned(Scenes.SD_VIGNETTE_SKIP, levelBar(7)),
  planned(Scenes.SD_SINGLE_CHOICE_COMPONENT, levelBar(4)),
  planned(Scenes.SD_WSAS, levelBar(4)),
  planned(Scenes.SD_SUICIDE_ASSESMENT, levelBar(4)),
  planned(Scenes.MY_SPACE_REPORT_CARD, { kind: 'PosterSDNavLevels', title: barText(5) }),
];
