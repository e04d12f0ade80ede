import { showAlert } from '@/state/alerts';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from './NavigationScenes';
import { router } from './router';

/** The back button of every bar: one scene down, and from the last one to the drawer. */
export const handleGenericBack = (): void => {
  if (router.count() > 1) router.pop();
  else router.reset(Scenes.ROOT);
};

/** The question before an exercise is left; `leave` runs only on a yes. */
export const askBeforeLeaving = (leave: () => void): void =>
  showAlert({
    title: Translation('components_Common_BackAlertModal_BackAlertModal_1'),
    message: Translation('components_Common_BackAlertModal_BackAlertModal_2'),
    buttons: [{ text: Translation('component_key_YES'), onPress: leave }, { text: Translation('component_key_NO') }],
  });
