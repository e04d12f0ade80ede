/*
 * Describes the drawer's language page to the navigator, with its key, bar and loader.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { SceneRow } from '@/navigation/sceneRow';
import { Colors } from '@/theme';

export const languageScenes: SceneRow[] = [
  {
    key: Scenes.SELECT_LANGUAGE_SIDEBAR,
    // The page is exported by name, so the loaded module is unwrapped to the component itself.
    screen: () => import('./SelectLanguageSidebar').then((module) => module.SelectLanguageSidebar),
    source: 'src/components/FRE/SelectLanguageSidebar',
    bar: {
      kind: 'NavMain',
      title: 'component_key_SELECT_YOUR_LANGUAGE',
      color: Colors.WHITE,
      textColor: Colors.BLACK,
    },
  },
];
