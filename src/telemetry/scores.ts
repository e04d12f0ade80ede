import { config } from '@/config';
import type { Telemetry } from './Telemetry';

const OWN_COMPUTER = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:|\/|$)/;

/**
 * Scores say something about a person's health. They go to a usage service that a build names on purpose, or
 * to a backend on the same computer; a deployed backend never gets them by default.
 */
export const mayReportScores = (settings: { telemetryKey?: string; backendHost: string }): boolean =>
  !!settings.telemetryKey || OWN_COMPUTER.test(settings.backendHost);

export const trackScore = (telemetry: Telemetry, name: string, score: number, component: string): void => {
  if (mayReportScores(config)) telemetry.trackMetric({ name, average: score }, { 'Component Name': component });
};
