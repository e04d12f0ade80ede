import { NavigationScenes as Scenes } from '@/components/AppNavigator/NavigationScenes';
import { planned } from '@/components/AppNavigator/planned';
import { barText, type SceneRow } from '@/components/AppNavigator/sceneRow';
import { Colors } from '@/theme';

const light = { kind: 'NavMain', color: Colors.GREY_WHITE, textColor: Colors.DARK_GREY } as const;
const resources = { kind: 'NavMain', color: Colors.GREY } as const;

export const homeScenes: SceneRow[] = [
  planned(Scenes.HOME, { kind: 'NavHome' }, 'HOME'),
  planned(Scenes.SELF_HELP_TOOLKIT, { ...light, title: barText(73) }, 'SELF_HELP_TOOLKIT'),
  planned(Scenes.EULA, { ...light, title: barText(74) }, 'EULA'),
  planned(Scenes.ABOUT, { ...light, title: barText(75) }, 'ABOUT'),
  planned(Scenes.RESOURCES, { ...resources, title: barText(76) }),
  planned(Scenes.RESOURCES_POEM, { ...resources, title: barText(77) }),
  planned(Scenes.RESOURCES_POSTERS, { ...resources, title: barText(100) }),
  planned(Scenes.RESOURCES_EXTERNAL_LINKS, { ...resources, title: () => 'External Links' }),
  planned(Scenes.RESOURCES_VIDEOS, { ...resources, title: barText(79) }),
  planned(Scenes.MYTH_OR_FACT, { ...resources, title: barText(80) }),
  planned(Scenes.RESOURCES_VIDEOS_YOUTUBE, { ...resources, title: ({ title }) => String(title ?? '') }),
];
