import { store } from '@/state';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { navigation, router } from '@/navigation/router';

let waiting = false;

/** A tapped notification leads to the therapist's reply, and a therapist to the requests. */
export const openTappedNotification = (): void => {
  waiting = !navigation.isReady();
  if (waiting) return;
  router.jump(
    store.getState().currentApplicationState.isExpert
      ? Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD
      : Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE,
  );
};

/** For the notification that started the app: it was tapped before there was anywhere to go. */
export const openWaitingNotification = (): void => {
  if (waiting) openTappedNotification();
};
