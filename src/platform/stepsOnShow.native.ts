import type { OfferSteps } from './stepsOnShow.types';

/** No tool looks into a phone. */
export const offerSteps: OfferSteps = () => undefined;
