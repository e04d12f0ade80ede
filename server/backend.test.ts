/*
 * Starts the backend on a free port with a throwaway folder for each test and speaks to it over
 * HTTP, to pin down which tokens open a record, which calls are refused with which status, and how
 * the files of a web app are served. The helpers read the address from `backend` at each call, so
 * a test may stop it and put a new one in its place: the next call reaches the new one, and the
 * teardown stops that one.
 */
import { spawn } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { afterEach, beforeEach, describe, expect, it } from 'vitest';

import { API_VERSION, headerNames, paths } from '../src/backend/protocol';
import { type Backend, type BackendOptions, startBackend } from './backend';

const HASHED = '/_expo/app-0123456789abcdef0123456789abcdef.js';
/**
 * 21 characters repeated 50 times make 1050, so the test of packing below wants fewer than 262.5
 * bytes on the wire.
 */
const SCRIPT = 'console.log("hello");'.repeat(50);

let folder: string;
let backend: Backend;

/**
 * The data folder stays the same within a test, so a second start finds what the first one stored.
 * Any option given here replaces the default.
 */
const start = (options: Partial<BackendOptions> = {}) =>
  startBackend({ port: 0, dataFolder: path.join(folder, 'data'), webFolder: path.join(folder, 'web'), ...options });

beforeEach(async () => {
  folder = mkdtempSync(path.join(tmpdir(), 'pelorin-server-'));
  mkdirSync(path.join(folder, 'web', '_expo'), { recursive: true });
  writeFileSync(path.join(folder, 'web', 'index.html'), '<title>Pelorin</title>');
  writeFileSync(path.join(folder, 'web', 'rain.mp3'), '0123456789');
  writeFileSync(path.join(folder, 'web', HASHED), SCRIPT);
  // Lies beside the web folder, one step up, so a path that climbs out of that folder would reach
  // it.
  writeFileSync(path.join(folder, 'secret.txt'), 'secret');
  backend = await start();
});

afterEach(async () => {
  await backend.stop();
  rmSync(folder, { recursive: true });
});

async function ask(method: string, place: string, options: { body?: unknown; token?: string } = {}) {
  const reply = await fetch(backend.address + place, {
    method,
    headers: {
      Origin: backend.address,
      [headerNames.apiVersion]: API_VERSION,
      ...(options.token && { [headerNames.token]: options.token }),
    },
    body: options.body === undefined ? undefined : JSON.stringify(options.body),
  });
  return { status: reply.status, body: await reply.json() };
}

async function identify(person: string): Promise<string> {
  return (await ask('POST', '/account/token', { body: { person } })).body.idToken;
}

async function signIn(person: string): Promise<string> {
  return (await ask('POST', paths.signIn, { body: { id_token: await identify(person) } })).body.authenticationToken;
}

/** Sends a path as it is written, without the tidying that fetch does. */
const askRaw = (place: string) =>
  new Promise<string>((resolve) => {
    const { port } = new URL(backend.address);
    request({ port, path: place }, async (reply) => resolve((await reply.toArray()).join(''))).end();
  });

describe('tokens', () => {
  it('open only the record of the person they were made for, and outlive a restart', async () => {
    const [asha, imran] = [await signIn('member-asha'), await signIn('member-imran')];
    await ask('PUT', paths.myState, { token: asha, body: { version: 3, data: '{"a":1}' } });
    // `isTherapist` is sent along to show that nobody can make themselves a therapist: it is still
    // false when the profile is read below.
    await ask('PUT', paths.me, { token: asha, body: { username: 'Ash', age: '18-25', isTherapist: true } });

    // The new backend reads its signing secret from the same database, so the tokens made before
    // the restart must still hold.
    await backend.stop();
    backend = await start();
    expect((await ask('GET', paths.myState, { token: asha })).body.response).toEqual({ version: 3, data: '{"a":1}' });
    expect((await ask('GET', paths.myState, { token: imran })).body.response).toEqual({ version: 0 });
    const { response } = (await ask('GET', paths.me, { token: asha })).body;
    expect(response).toMatchObject({ id: 'member-asha', userName: 'Ash', age: '18-25', isTherapist: false });
  });

  it.each<[string, () => Promise<string | undefined>]>([
    ['missing', async () => undefined],
    ['signed by somebody else', async () => (await signIn('member-asha')).replace(/.{4}$/, 'AAAA')],
    [
      'given another owner',
      async () => {
        const [header, payload, signature] = (await signIn('member-asha')).split('.') as [string, string, string];
        // Only the owner in the claims changes, while the signature stays the one made for the old
        // claims, so the two no longer match.
        const claims = Buffer.from(payload, 'base64url').toString().replace('member-asha', 'member-imran');
        return [header, Buffer.from(claims).toString('base64url'), signature].join('.');
      },
    ],
    ['for the sign-in only', () => identify('member-asha')],
    [
      'signed out',
      async () => {
        const token = await signIn('member-asha');
        await ask('POST', paths.signOut, { token });
        return token;
      },
    ],
    [
      'expired',
      async () => {
        await backend.stop();
        // With a lifetime of zero seconds, a session is over as soon as it is made.
        backend = await start({ sessionSeconds: 0 });
        return signIn('member-asha');
      },
    ],
  ])('that are %s open nothing', async (_, makeToken) => {
    // The token is made before `ask` looks up the address, so the case that restarts the backend
    // is asked at its new port.
    expect((await ask('GET', paths.me, { token: await makeToken() })).status).toBe(401);
  });
});

describe('faulty calls', () => {
  it.each([
    { fault: 'an unusable version', place: paths.myState, body: { version: 0, data: '{}' }, status: 400 },
    { fault: 'a body beyond the limit', place: paths.me, body: { username: 'a'.repeat(70_000) }, status: 413 },
    { fault: 'an unknown place', place: '/pelorin/api/nothing', body: {}, status: 404 },
    { fault: 'a wrong method', place: paths.appVersion, body: {}, status: 405 },
    { fault: 'test controls outside a test', place: '/test/answers', body: {}, status: 404 },
  ])('with $fault get $status and a reason', async ({ place, body, status }) => {
    // Each case signs in first, so that the status comes from the fault named and not from a lack
    // of a token. The test controls are unknown here because `start` does not pass `forTests`.
    const reply = await ask('PUT', place, { token: await signIn('member-asha'), body });
    expect(reply).toEqual({ status, body: { error: expect.any(String) } });
  });
});

describe('the web app', () => {
  it('is packed, kept by the browser where its name holds its hash, and found from any address', async () => {
    // fetch unpacks the body but leaves the headers as they came, so the length checked is the
    // packed one, while the text is the whole script again.
    const script = await fetch(backend.address + HASHED, { headers: { 'Accept-Encoding': 'br' } });
    expect(script.headers.get('content-encoding')).toBe('br');
    expect(Number(script.headers.get('content-length'))).toBeLessThan(SCRIPT.length / 4);
    expect(script.headers.get('cache-control')).toContain('immutable');
    expect(await script.text()).toBe(SCRIPT);

    const page = await fetch(`${backend.address}/some/scene`);
    expect(page.headers.get('cache-control')).toBe('no-cache');
    expect(await page.text()).toContain('Pelorin');
    // The root and `/some/scene` both deliver index.html, so the tag of the one is good for the
    // other and the page need not be sent twice.
    const again = await fetch(backend.address, { headers: { 'If-None-Match': page.headers.get('etag')! } });
    expect(again.status).toBe(304);
  });

  // Each byte of the file is the digit of its own offset, so the text shows which part came. Both
  // ends count: 2-4 gives three bytes, -2 the last two, and 20 lies beyond the ten bytes there
  // are.
  it.each([
    { range: 'bytes=2-4', status: 206, text: '234' },
    { range: 'bytes=7-', status: 206, text: '789' },
    { range: 'bytes=-2', status: 206, text: '89' },
    { range: 'bytes=20-', status: 416, text: '' },
  ])('gives a player the part $range of a recording', async ({ range, status, text }) => {
    const reply = await fetch(`${backend.address}/rain.mp3`, { headers: { Range: range } });
    expect([reply.status, await reply.text()]).toEqual([status, text]);
  });

  // The dots come plain, then encoded, then with an encoded slash, which stays one segment until
  // it is decoded. The last path cannot be decoded at all.
  it.each(['/../secret.txt', '/%2e%2e/secret.txt', '/..%2fsecret.txt', '/%zz'])('keeps %s shut', async (place) => {
    expect(await askRaw(place)).not.toContain('secret');
  });
});

it('hands accounts only to an app on this machine', async () => {
  const page = (app: string) => fetch(`${backend.address}/account?app=${encodeURIComponent(app)}`);
  expect((await page('http://localhost:8081')).status).toBe(200);
  expect((await page('https://example.org')).status).toBe(400);
  // Asks for a token directly, without the page, so the origin has to be checked on this call as
  // well.
  const theft = await fetch(`${backend.address}/account/token`, {
    method: 'POST',
    headers: { Origin: 'https://example.org' },
    body: '{"person":"member-asha"}',
  });
  expect(theft.status).toBe(403);
});

it.each([
  ['localhost', 200],
  ['192.168.1.7:4649', 200],
  ['[::1]:4649', 200],
  ['rebound.example.org:4649', 421],
  ['127.0.0.1.example.org', 421],
])('answers a page that calls it %s with %i', async (host, status) => {
  // The connection goes to the local port in each case; only the name in Host and Origin differs.
  // A foreign name can be made to point to this machine, so a name is refused even when it begins
  // like a loopback address.
  const headers = { Host: host, Origin: `http://${host}` };
  const answered = await new Promise((resolve) => {
    request({ port: new URL(backend.address).port, path: '/account/token', method: 'POST', headers }, (reply) =>
      resolve(reply.resume().statusCode),
    ).end('{"person":"member-asha"}');
  });
  expect(answered).toBe(status);
});

it('takes a batch of reports, but no flood', async () => {
  // Each report is an empty object: 50 of them make 151 bytes of JSON, 20,000 make 60,001.
  const post = (length: number) => ask('POST', '/telemetry', { body: Array.from({ length }, () => ({})) });
  expect([(await post(50)).status, (await post(20_000)).status]).toEqual([200, 413]);
});

it('says plainly that its port is taken', async () => {
  const { port } = new URL(backend.address);
  // The second process gets a data folder of its own, so that the port is the one thing it has to
  // quarrel over.
  const env = { ...process.env, PORT: port, DATA_FOLDER: path.join(folder, 'other') };
  const main = spawn(process.execPath, ['--import', 'tsx', path.join(import.meta.dirname, 'main.ts')], { env });
  // Reading to the end of the stream waits until the process has closed it, so a process that kept
  // running would let this test time out.
  const said = (await main.stderr.toArray()).join('');
  expect(said).toContain(`Port ${port} is already in use`);
  // A single line means that no stack trace is printed with the message.
  expect(said.trim().split('\n')).toHaveLength(1);
});
