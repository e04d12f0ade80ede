import { store } from '@/state';
import { NOBODY, ownerOf } from '@/state/keeping/owner';
import { drawer } from '@/navigation/drawer';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { navigation, router } from '@/navigation/router';

/** Whose tap still has nowhere to lead. */
let waitingFor = NOBODY;
const ownerNow = () => ownerOf(store.getState());

/** A tapped notification leads to the therapist's reply, and a therapist to the requests. */
export const openTappedNotification = (): void => {
  waitingFor = navigation.isReady() ? NOBODY : ownerNow();
  if (!navigation.isReady()) return;
  drawer.close();
  router.jump(
    store.getState().currentApplicationState.isExpert
      ? Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD
      : Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE,
  );
};

/** For the notification that started the app: it was tapped before there was anywhere to go. */
export const openWaitingNotification = (): void => {
  const isTheirs = waitingFor !== NOBODY && waitingFor === ownerNow();
  waitingFor = NOBODY;
  if (isTheirs) openTappedNotification();
};
