import { handleGenericBack } from '@/navigation/back';
import { drawer } from '@/navigation/drawer';
import { guardOf, handledByScene } from '@/navigation/leaving';
import { openScenes, router } from '@/navigation/router';
import { currentAlert } from '@/state/alerts';
import { exerciseOf } from './sceneTable';

/** Asks the guard that covers the scene in sight, or simply goes where none stands. */
export const leaveOr = (go: () => void): void => {
  const guard = guardOf(openScenes(), exerciseOf);
  if (guard) guard.ask();
  else go();
};

/** The phone's back key, and the browser's back button. A question on the screen is answered first. */
export const pressBack = (): void => {
  const top = router.current();
  if (!top || currentAlert()) return;
  if (drawer.isOpen()) drawer.close();
  else if (!handledByScene(top.id)) leaveOr(handleGenericBack);
};
