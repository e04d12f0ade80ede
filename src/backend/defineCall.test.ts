/*
 * Checks what a backend call makes of each kind of answer, and when it stops waiting for one. The
 * table tests replace the global `XMLHttpRequest` with one that gives a fixed body and status, so
 * each row runs through `exchange`, `outcomeOf` and the call's own reader or refusal rule. The
 * last test holds the answer back and moves only faked time and progress events.
 */
import { afterEach, expect, it, vi } from 'vitest';

import { postToGetTokenUserServices, PUTReduxtoServer, PUTUserProfile } from './calls';
import { defineCall } from './defineCall';
import { isText, listOf, maybe, recordOf, shaped } from './shapes';
import { requestsBy } from './testRequest';

vi.mock('@/config', () => ({ config: { backendHost: '' } }));
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * `exchange` looks the global up when a call begins, so this has to run before the call.
 */
const answerWith = (body: string, status: number) =>
  vi.stubGlobal(
    'XMLHttpRequest',
    requestsBy(async () => new Response(body, { status })),
  );

const isCity = recordOf({ city: isText, numbers: listOf(isText), hours: maybe(isText) });
/**
 * The outer `maybe` lets a bare null through as a value, which `outcomeOf` tells from the
 * undefined of a reply that does not fit.
 */
const getCities = defineCall({ method: 'GET', path: '/cities', takeBare: shaped(maybe(listOf(isCity))) });

/**
 * The outcome is compared with the whole record, so the undeclared `more` has to come through as
 * well.
 */
const pune = { city: 'Pune', numbers: ['112'], more: 1 };
const page = '\n<!doctype html><title>Welcome to our hotel</title>';
const because = (reason: string) => ({ ok: false, reason });
const failed = because('failed');

const backup = { before: { version: 0, data: '' }, backup: { version: 1, data: 'years' } };

it.each([
  ['a list', 200, JSON.stringify([pune]), { ok: true, value: [pune] }],
  ['an empty list', 200, '[]', { ok: true, value: [] }],
  ['null', 200, 'null', { ok: true, value: null }],
  ['a list with a broken entry', 200, JSON.stringify([pune, { ...pune, numbers: [112] }]), failed],
  ['a list with a hole', 200, JSON.stringify([pune, null]), failed],
  ['an error record', 200, '{"error":"no"}', failed],
  ['a page of a hotel network', 200, page, failed],
  ['nothing', 200, '', failed],
  ['a list with an error status', 500, '[]', failed],
])('a call without an envelope that is answered with %s', async (_, status, body, outcome) => {
  answerWith(body, status);
  expect(await getCities('token')).toEqual(outcome);
});

// Without a reader any 2xx reply gives null, unless it is a page. The status still counts for a
// page: 413 gives tooLarge, while 403 is not in the table of refusals and gives failed.
it.each([
  ['a record', 200, '{"response":{}}', { ok: true, value: null }],
  ['nothing', 200, '', { ok: true, value: null }],
  ['a word', 200, 'OK', { ok: true, value: null }],
  ['a page of a hotel network', 200, page, failed],
  ['a refusal', 401, page, because('refused')],
  ['a refusal of this call alone', 403, '{"message":"Forbidden"}', failed],
  ['a page that says it is too large', 413, page, because('tooLarge')],
])('an upload whose reply is not read is answered with %s', async (_, status, body, outcome) => {
  answerWith(body, status);
  expect(await PUTUserProfile('token', {})).toEqual(outcome);
});

// A 200 or 400 is a refusal only when its text parses as JSON, so the same status 400 is refused
// with a record and failed with a page.
it.each([
  ['a token', 200, '{"authenticationToken":"token"}', { ok: true, value: 'token' }],
  ['a refusal without a word', 401, '', because('refused')],
  ['a refusal as a page', 401, page, because('refused')],
  ['a record without a token', 200, '{"error":"invalid id token"}', because('refused')],
  ['the same as a bad request', 400, '{"error":"invalid id token"}', because('refused')],
  ['a page of a hotel network', 200, page, failed],
  ['a bad request, says a gateway', 400, page, failed],
  ['words of a backend that starts', 200, 'The service is starting', failed],
  ['a page of a filter on the way', 403, page, failed],
  ['too many calls', 429, '{"error":"slow down"}', failed],
  ['a fault of the backend', 500, '{"error":"no"}', failed],
])('the sign-in is answered with %s', async (_, status, body, outcome) => {
  answerWith(body, status);
  expect(await postToGetTokenUserServices('', { fcmToken: null })).toEqual(outcome);
});

it.each(['up', 'down'])('a slow call on its way %s is given up once it stands still, and not before', async (way) => {
  vi.useFakeTimers();
  const never = (_: string, { signal }: RequestInit) =>
    new Promise<Response>((_resolve, reject) => signal!.addEventListener('abort', reject));
  const Request = requestsBy(never);
  const request = new Request();
  vi.stubGlobal('XMLHttpRequest', function slowRequest() {
    return request;
  });
  const ended = vi.fn();
  void PUTReduxtoServer('token', backup).then(ended);
  // Each wait of 100 000 ms stays below the 120 000 of an upload, and the event after it starts
  // the count anew. So 2 000 000 ms pass without an end.
  for (let loaded = 1; loaded <= 20; loaded += 1) {
    await vi.advanceTimersByTimeAsync(100_000);
    (way === 'up' ? request.upload : request).onprogress!({ loaded, total: 20 });
  }
  expect(ended).not.toHaveBeenCalled();
  // Nothing has moved since the 20th event, so the patience now runs out in full.
  await vi.advanceTimersByTimeAsync(120_000);
  expect(ended).toHaveBeenCalledWith(because('offline'));
});
