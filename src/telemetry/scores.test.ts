/*
 * Pins down which settings let a score leave the device.
 */
import { expect, test } from 'vitest';
import { mayReportScores } from './scores';

test('no score reaches a deployed backend unless a usage service is named', () => {
  expect(mayReportScores({ backendHost: 'https://backend.example.org' })).toBe(false);
  // The pattern wants a colon, a slash or the end right after `localhost`, so a longer host name
  // fails.
  expect(mayReportScores({ backendHost: 'https://localhost.example.org' })).toBe(false);
  expect(mayReportScores({ backendHost: 'https://backend.example.org', telemetryKey: 'key' })).toBe(true);
  expect(mayReportScores({ backendHost: 'http://localhost:4649' })).toBe(true);
});
