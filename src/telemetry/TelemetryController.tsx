/*
 * Gives the screens the telemetry client, keeps its person in step with the sign-in state, and
 * flushes the outbox when the app stops being active.
 */
import { createContext, useEffect, useLayoutEffect, type ReactNode } from 'react';
import { AppState } from 'react-native';
import { useSelector } from 'react-redux';

import type { RootState } from '@/state';

import { outbox, telemetry } from './client';
import type { Telemetry } from './Telemetry';

/**
 * The default has no methods, so a component must stand below the provider to report anything.
 */
export const telemetryContext = createContext<Telemetry>({} as Telemetry);

const signedInId = ({ currentUserState: { loginState } }: RootState) =>
  loginState.loginStatus ? loginState.userInfo.id : undefined;

export function TelemetryController({ children }: { children: ReactNode }) {
  const userId = useSelector(signedInId);

  // Before the effects of the screens below, whose first reports are already the person's own.
  useLayoutEffect(() => {
    if (userId) telemetry.setAuthenticatedUserContext(userId);
    else telemetry.clearAuthenticatedUserContext();
  }, [userId]);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // Any state but "active" flushes, since the app may be ended once it is out of sight.
      if (state !== 'active') void outbox.flush();
    });
    return () => subscription.remove();
  }, []);

  return <telemetryContext.Provider value={telemetry}>{children}</telemetryContext.Provider>;
}
