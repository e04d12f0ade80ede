/*
 * Puts the steps offered last on `window`, but only if the address has a `scene` parameter.
 * Withdrawing them brings back those offered before, if any are left.
 */
import type { OfferSteps, StepsOnShow } from './stepsOnShow.types';

declare global {
  interface Window {
    pelorinSteps?: StepsOnShow;
  }
}

const isOpenedByTool = new URLSearchParams(window.location.search).has('scene');

let offered: readonly StepsOnShow[] = [];

const publish = (now: readonly StepsOnShow[]) => {
  offered = now;
  window.pelorinSteps = now.at(-1);
};

export const offerSteps: OfferSteps = (steps) => {
  if (!isOpenedByTool) return undefined;
  publish([...offered, steps]);
  return () => publish(offered.filter((other) => other !== steps));
};
