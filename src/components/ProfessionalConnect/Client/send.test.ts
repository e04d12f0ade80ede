import { expect, it, vi } from 'vitest';

import { setUserInfo, store, type UserInfo } from '@/state';

import { sendMessage } from './send';

const APICaller = vi.hoisted(() => vi.fn<() => Promise<object>>());
const askToNotify = vi.hoisted(() => vi.fn(async () => true));
vi.mock('@/backend', () => ({ APICaller }));
vi.mock('@/platform/push', () => ({ askToNotify }));

it('everybody is asked to allow notifications at their first message on a phone', async () => {
  const stored = new Map<string, string>();
  vi.stubGlobal('window', {
    localStorage: {
      getItem: (key: string) => stored.get(key) ?? null,
      setItem: (key: string, value: string) => stored.set(key, value),
    },
  });
  const send = async (id: string, isTherapistMode: boolean) => {
    setUserInfo({ id } as UserInfo)(store.dispatch);
    await sendMessage(
      { key: id, text: 'Hello' },
      { type: 'text', conversationId: '1', isTherapistMode },
      undefined,
      vi.fn(),
    );
    await new Promise((resolve) => setTimeout(resolve, 5));
    return askToNotify.mock.calls.length;
  };
  APICaller.mockResolvedValueOnce({ ok: false, reason: 'failed' }).mockResolvedValue({ ok: true, value: null });
  expect(await send('asha', false)).toBe(0);
  expect(await send('asha', false)).toBe(1);
  expect(await send('asha', false)).toBe(1);
  expect(await send('meera', true)).toBe(2);
});
