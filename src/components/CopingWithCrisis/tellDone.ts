import type { Tidings } from '@/components/Common/Levels';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { moveLater, router } from '@/navigation/router';
import { showAlert } from '@/state/alerts';
import { Themes } from '@/theme';

/** Says that a level is done, and returns to the menu when the person has read it. */
export const tellDone = (tidings: Tidings): void => {
  const onPress = () => moveLater(() => router.popTo(Scenes.COPING_WITH_CRISIS));
  showAlert({
    ...tidings,
    buttons: [{ text: Translation('component_key_OKAY'), color: Themes.COPING_WITH_CRISIS.DEEP_COLOR, onPress }],
  });
};
