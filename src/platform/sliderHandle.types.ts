export interface SliderHandle {
  /** What it sets. */
  label: string;
  /** Where it stands, in words. */
  says: string;
  /** The same from 0 to 1, for browsers, which ask for a number. */
  share: number;
  onStep: (way: 1 | -1) => void;
}
