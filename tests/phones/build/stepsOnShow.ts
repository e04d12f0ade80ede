/*
 * Keeps the steps that pages offer, newest last, until they are withdrawn.
 */
import type { OfferSteps, StepsOnShow } from '@/platform/stepsOnShow.types';

export const offered = new Set<StepsOnShow>();

export const offerSteps: OfferSteps = (steps) => {
  offered.add(steps);
  return () => offered.delete(steps);
};
