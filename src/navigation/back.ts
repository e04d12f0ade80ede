import { showAlert } from '@/state/alerts';
import { Translation } from '@/locales';
import { closeApp } from '@/platform/closeApp';
import { store } from '@/state';
import { NavigationScenes as Scenes } from './NavigationScenes';
import { currentSceneName, openScenes, router } from './router';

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

/** Whether another page than home or the toolkit led to the module in sight, such as a report with a link to it. */
export const cameByLink = (): boolean => {
  const beneath = openScenes().at(-2);
  const page = beneath?.key === Scenes.ROOT ? beneath.inputs['page'] : beneath?.key;
  return page !== undefined && page !== Scenes.HOME && page !== Scenes.SELF_HELP_TOOLKIT;
};

/** From a module's first screen: home, or to the page with the link. */
export const leaveModule = (): void => (cameByLink() ? router.pop() : router.jump(Scenes.HOME));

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
