import { showAlert } from '@/state/alerts';
import { Translation } from '@/locales';
import { closeApp } from '@/platform/closeApp';
import { store } from '@/state';
import { NavigationScenes as Scenes } from './NavigationScenes';
import { currentSceneName, router } from './router';

const askBeforeClosing = (): void =>
  showAlert({
    title: Translation('components_Home_Home_3'),
    message: Translation('components_Home_Home_9'),
    buttons: [
      { text: Translation('components_Home_Home_4') },
      { text: Translation('components_Home_Home_6'), onPress: closeApp },
    ],
  });

/** One scene down, from the last one to where the person's app begins, and from there out of the app. */
export const handleGenericBack = (): void => {
  const { isExpert } = store.getState().currentApplicationState;
  const first = isExpert ? Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD : Scenes.HOME;
  if (currentSceneName() === (isExpert ? first : `_${first}`)) askBeforeClosing();
  else if (router.count() > 1) router.pop();
  else if (isExpert) router.reset(first);
  else if (router.current()?.key === Scenes.ROOT) router.jump(first);
  else router.reset(Scenes.ROOT);
};

/** What leaving an exercise halfway can cost: the way so far, or only what is typed and not saved. */
export type Loss = 'way' | 'typed';

const warnings = {
  way: 'components_Common_BackAlertModal_BackAlertModal_2',
  typed: 'components_Common_BackAlertModal_BackAlertModal_3',
} as const;

/** The question before an exercise is left; `leave` runs only on a yes. */
export const askBeforeLeaving = (loss: Loss, leave: () => void): void =>
  showAlert({
    title: Translation('components_Common_BackAlertModal_BackAlertModal_1'),
    message: Translation(warnings[loss]),
    buttons: [{ text: Translation('component_key_YES'), onPress: leave }, { text: Translation('component_key_NO') }],
  });
