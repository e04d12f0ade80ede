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

/** One step back from the scene in sight, by its own way where it has one. */
export const goBack = (): void => {
  const top = router.current();
  if (top && !handledByScene(top.id)) leaveOr(handleGenericBack);
};

/** The phone's back key, and the browser's back button. A question that is only just coming up is answered first. */
export const pressBack = (): void => {
  if (currentAlert()) return;
  if (drawer.isOpen()) drawer.close();
  else goBack();
};
