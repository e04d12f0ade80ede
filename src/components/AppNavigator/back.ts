import { currentAlert, showAlert } from '@/components/Common/alerts';
import { Translation } from '@/locales';
import { drawer } from './drawer';
import { guardOf, handledByScene } from './leaving';
import { NavigationScenes as Scenes } from './NavigationScenes';
import { openScenes, router } from './router';
import { exerciseOf } from './sceneTable';

/** Asks the guard that covers the scene in sight, or simply goes where none stands. */
export const leaveOr = (go: () => void): void => {
  const guard = guardOf(openScenes(), exerciseOf);
  if (guard) guard.ask();
  else go();
};

/** The back button of every bar: one scene down, and from the last one to the drawer. */
export const handleGenericBack = (): void => {
  if (router.count() > 1) router.pop();
  else router.reset(Scenes.ROOT);
};

/** The phone's back key, and the browser's back button. A question on the screen is answered first. */
export const pressBack = (): void => {
  const top = router.current();
  if (!top || currentAlert()) return;
  if (drawer.isOpen()) drawer.close();
  else if (!handledByScene(top.id)) leaveOr(handleGenericBack);
};

/** The question before an exercise is left; `leave` runs only on a yes. */
export const askBeforeLeaving = (leave: () => void): void =>
  showAlert({
    title: Translation('components_Common_BackAlertModal_BackAlertModal_1'),
    message: Translation('components_Common_BackAlertModal_BackAlertModal_2'),
    buttons: [{ text: Translation('component_key_YES'), onPress: leave }, { text: Translation('component_key_NO') }],
  });
