/*
 * What both platforms' reporters offer; an error arrives here already without its message.
 */
import type { BareError } from './bareError';

export interface CrashReporter {
  log(line: string): void;
  report(error: BareError): void;
}
