/*
 * Runs the phone's local sign-in against a running test backend in a temporary folder, with the
 * native alert and the config replaced. One test presses a person's button and posts the resulting
 * token to the backend; the other dismisses the choice and expects a cancelled outcome.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { afterAll, expect, test, vi } from 'vitest';

import { TestBackend } from '../../server/TestBackend';
import { paths } from './protocol';

const folder = mkdtempSync(join(tmpdir(), 'pelorin-sign-in-'));
const backend = await TestBackend.start(folder);
afterAll(() => backend.stop().then(() => rmSync(folder, { recursive: true })));

type Button = { text: string; onPress: () => void };
const alert = vi.fn<(title: string, message: string, buttons: Button[], options: { onDismiss: () => void }) => void>();
// Unlike vi.mock, doMock is not hoisted, so its factories can use `alert` and the address of the
// backend started above. The module under test has to be imported dynamically after both calls, or
// it would load the real modules.
vi.doMock('react-native', () => ({ Alert: { alert }, Platform: { OS: 'android' } }));
vi.doMock('@/config', () => ({ config: { backendHost: backend.address } }));
const { localSignIn } = await import('@/platform/localAccount.native');

test('a phone gets a token for a made-up person, and the local backend takes it', async () => {
  alert.mockImplementation((_title, _message, buttons) => buttons.find(({ text }) => text === 'Asha Rao')!.onPress());
  const answer = await localSignIn.signIn();
  const body = JSON.stringify({ id_token: answer.outcome === 'signedIn' && answer.tokens.idToken });
  const headers = { 'Content-Type': 'application/json' };
  expect((await fetch(backend.address + paths.signIn, { method: 'POST', headers, body })).status).toBe(200);
});

test('a choice that is closed signs nobody in', async () => {
  alert.mockImplementation((_title, _message, _buttons, { onDismiss }) => onDismiss());
  expect(await localSignIn.signIn()).toEqual({ outcome: 'cancelled' });
});
