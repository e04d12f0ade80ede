/*
 * Collects the envelopes in an array instead of sending them and checks what they carry:
 * properties, durations, the person's id and errors. Creating the client already reports a page
 * view, so `sent[0]` is that one and a test's own items start at index 1.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { CompletionCounter } from './CompletionCounter';
import type { Envelope } from './envelopes';
import { Telemetry } from './Telemetry';

/**
 * Stores nothing. The client needs a counter, but no test here reports a module.
 */
const storage = { get: async () => null, set: async () => {}, remove: async () => {} };

function setUp() {
  const sent: Envelope[] = [];
  const telemetry = new Telemetry(
    { instrumentationKey: '11112222-3333', defaultProperties: { appName: 'Pelorin', apiLevel: 34 } },
    { outbox: { add: (item) => sent.push(item) }, completions: new CompletionCounter(storage, async () => {}) },
  );
  return { sent, telemetry };
}

// The faked clock also drives `Date.now()`, so a page can stay open for a day without waiting.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('every item carries the default properties, whatever the caller says', () => {
  const { sent, telemetry } = setUp();
  telemetry.trackEvent({ name: 'SELFCRITICALITY_UNIT3_TEST visited' }, { appName: 'other', extra: 1 });
  telemetry.trackMetric({ name: 'Worry', average: 12 }, { 'Component Name': 'Managing Worry' });
  // The fixed front of the name has a dot of its own and so makes two pieces. Dropping them leaves
  // the key without its hyphens, and the kind.
  expect(sent.map(({ name }) => name.split('.').slice(2).join('.'))).toEqual([
    '111122223333.Pageview',
    '111122223333.Event',
    '111122223333.Metric',
  ]);
  for (const { data } of sent) expect(data.baseData.properties).toMatchObject({ appName: 'Pelorin', apiLevel: '34' });
  expect(sent[1]!.data.baseData.properties.extra).toBe('1');
  expect(sent[2]!.data.baseData.metrics).toEqual([{ name: 'Worry', kind: 0, value: 12, count: 1 }]);
});

test('a page is timed from its last showing, once', () => {
  const { sent, telemetry } = setUp();
  telemetry.startTrackPage('BARRIER_ONE_TIME');
  vi.advanceTimersByTime(60_000);
  telemetry.startTrackPage('BARRIER_ONE_TIME');
  // 26 hours and 61.005 seconds are one day, 2 hours, 1 minute and 1.005 seconds. The minute
  // before the second start is not in it.
  vi.advanceTimersByTime(26 * 3_600_000 + 61_005);
  telemetry.stopTrackPage('BARRIER_ONE_TIME');
  telemetry.stopTrackPage('BARRIER_ONE_TIME');
  expect(sent.slice(1).map(({ data }) => data.baseData)).toMatchObject([
    { name: 'BARRIER_ONE_TIME', duration: '1.02:01:01.005' },
  ]);
});

test('after a sign-out nothing names the person, and what was sent before still does', () => {
  const { sent, telemetry } = setUp();
  telemetry.setAuthenticatedUserContext('person-1');
  telemetry.trackEvent({ name: 'before' });
  telemetry.clearAuthenticatedUserContext();
  telemetry.trackEvent({ name: 'after' });
  // All three are read after the sign-out, so this also shows that an envelope keeps the tags it
  // had when it was made.
  expect(sent.map(({ tags }) => tags['ai.user.authUserId'])).toEqual([undefined, 'person-1', undefined]);
});

test("an error's message, which may quote a person, stays on the phone", () => {
  const { sent, telemetry } = setUp();
  telemetry.trackException({ exception: new TypeError('Unexpected "I feel so alone"\nat night') });
  const { exceptions } = sent[1]!.data.baseData as { exceptions?: [{ typeName: string; stack: string }] };
  expect(exceptions?.[0]).toMatchObject({ typeName: 'TypeError', hasFullStack: true });
  // Searches everything that was sent, not just the message field, since a stack can quote the
  // message too.
  expect(JSON.stringify(sent)).not.toMatch(/alone|night/);
});
