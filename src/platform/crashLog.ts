import { GetCurrentLocale } from '@/locales';

import { bareError } from './bareError';
import { crashReporter } from './crashReporter';

/** Leaves a trace of the screens that led to a crash. */
export const logScreen = (source: string): void => crashReporter.log(`${GetCurrentLocale()} mode in ${source}`);

/** A drawing laid out without a size cannot be seen, and some phones crash on it. */
export const logZeroSize = (width: number, height: number, lineNumber: number, screen: string): void =>
  crashReporter.log(`SVG width: ${width}, height: ${height}, lineNumber: ${lineNumber} ${screen}`);

/** For an error that the app got over but its makers should know of. */
export const logError = (error: unknown): void => crashReporter.report(bareError(error));
