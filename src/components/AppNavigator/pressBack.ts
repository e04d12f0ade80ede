import { handleGenericBack } from '@/navigation/back';
import { drawer } from '@/navigation/drawer';
import { guardOf, handledByScene } from '@/navigation/leaving';
import { openScenes, router } from '@/navigation/router';
import type { Stack } from '@/navigation/stack';
import { currentAlert } from '@/state/alerts';

/** Asks first if something would be lost with the scenes that close, or else simply goes. */
export const leaveOr = (go: () => void, closing: Stack = openScenes()): void => {
  const guard = guardOf(closing);
  if (guard) guard.ask();
  else go();
};

/** One step back from the scene in sight, by its own way where it has one. */
export const goBack = (): void => {
  const top = router.current();
  if (top && !handledByScene(top.id)) leaveOr(handleGenericBack, [top]);
};

/** The phone's back key, and the browser's back button. A question that is only just coming up is answered first. */
export const pressBack = (): void => {
  if (currentAlert()) return;
  if (drawer.isOpen()) drawer.close();
  else goBack();
};
