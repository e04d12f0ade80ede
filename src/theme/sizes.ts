import { GetCurrentLocale } from '@/locales';
import { windowSize } from './windowSize';

/** Sizes in the designs are drawn for a window this wide. */
const DESIGN_WIDTH = 380;

/** Kannada letters stand taller than Latin ones of the same size. */
const KANNADA_SCALE = 0.8;

/** In a wide browser window and on a tablet the app stands in a column as wide as a large phone. */
const COLUMN_WIDTH = 430;

export const WINDOW_DIMENSIONS = { WIDTH: Math.min(windowSize.width, COLUMN_WIDTH), HEIGHT: windowSize.height };

const scale = WINDOW_DIMENSIONS.WIDTH / DESIGN_WIDTH;

export const relativeFontSize = (nominal: number): number =>
  Math.round((GetCurrentLocale() === 'kn' ? KANNADA_SCALE : scale) * nominal);

/** Text in Kannada gets smaller than in English, but not so much that its body is no larger than its small print. */
const KANNADA_TEXT_SCALE = 0.92;

/** The size for words; `relativeFontSize` is for what stands beside them. */
export const textSize = (nominal: number): number =>
  GetCurrentLocale() === 'kn' ? Math.round(KANNADA_TEXT_SCALE * nominal) : relativeFontSize(nominal);

/** The window's width divided by `divisor`, not multiplied: 2 is half of it. */
export const relativeWidth = (divisor: number): number => Math.round(WINDOW_DIMENSIONS.WIDTH / divisor);

export const relativeHeight = (divisor: number): number => Math.round(WINDOW_DIMENSIONS.HEIGHT / divisor);
