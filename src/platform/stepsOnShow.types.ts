/** The steps of a screen, as the gallery needs them to take a picture of each. */
export interface StepsOnShow {
  ids: string[];
  show: (id: string) => void;
  /** Puts the text into every value that is an empty text. */
  fill: (text: string) => void;
}

/** Gives back the way to withdraw them. */
export type OfferSteps = (steps: StepsOnShow) => (() => void) | undefined;
