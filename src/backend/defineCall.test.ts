import { afterEach, expect, it, vi } from 'vitest';

import { defineCall } from './defineCall';
import { isText, listOf, maybe, recordOf, shaped } from './shapes';

vi.mock('@/config', () => ({ config: { backendHost: '' } }));
afterEach(() => vi.unstubAllGlobals());

const isCity = recordOf({ city: isText, numbers: listOf(isText), hours: maybe(isText) });
const getCities = defineCall({ method: 'GET', path: '/cities', takeBare: shaped(maybe(listOf(isCity))) });

const pune = { city: 'Pune', numbers: ['112'], more: 1 };
const failed = { ok: false, reason: 'failed' };

it.each([
  ['a list', 200, JSON.stringify([pune]), { ok: true, value: [pune] }],
  ['an empty list', 200, '[]', { ok: true, value: [] }],
  ['null', 200, 'null', { ok: true, value: null }],
  ['a list with a broken entry', 200, JSON.stringify([pune, { ...pune, numbers: [112] }]), failed],
  ['a list with a hole', 200, JSON.stringify([pune, null]), failed],
  ['an error record', 200, '{"error":"no"}', failed],
  ['a page of a hotel network', 200, '<html>', failed],
  ['nothing', 200, '', failed],
  ['a list with an error status', 500, '[]', failed],
])('a call without an envelope that is answered with %s', async (_, status, body, outcome) => {
  vi.stubGlobal('fetch', async () => new Response(body, { status }));
  expect(await getCities('token')).toEqual(outcome);
});
