/*
 * Checks that a notification tapped before navigation is ready leads on only if the same person is
 * signed in when it is opened.
 */
import { expect, it, vi } from 'vitest';

import { setUserInfo, store, type UserInfo } from '@/state';

import { openTappedNotification, openWaitingNotification } from './notifications';

/**
 * Mocks of modules are hoisted above ordinary constants, so the functions they use must be hoisted
 * as well.
 */
const app = vi.hoisted(() => ({ isReady: vi.fn<() => boolean>(), jump: vi.fn() }));
vi.mock('@/navigation/router', () => ({ navigation: { isReady: app.isReady }, router: { jump: app.jump } }));

it.each([
  { title: 'leads on once there is somewhere to go', tappedBy: 'asha', openedBy: 'asha', jumps: 1 },
  { title: 'leads nobody who signs in later', tappedBy: undefined, openedBy: 'imran', jumps: 0 },
  { title: 'does not lead the next person', tappedBy: 'asha', openedBy: 'imran', jumps: 0 },
])('a notification tapped before the app is open $title', ({ tappedBy, openedBy, jumps }) => {
  // The mock is shared by all cases, and calls left from an earlier one would spoil the count.
  app.jump.mockReset();
  const signIn = (id?: string) => setUserInfo({ id } as UserInfo)(store.dispatch);
  signIn(tappedBy);
  app.isReady.mockReturnValue(false);
  openTappedNotification();
  signIn(openedBy);
  app.isReady.mockReturnValue(true);
  openWaitingNotification();
  expect(app.jump).toHaveBeenCalledTimes(jumps);
});
