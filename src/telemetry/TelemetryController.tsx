import { createContext, useEffect, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { outbox, telemetry } from './client';
import type { Telemetry } from './Telemetry';

export const telemetryContext = createContext<Telemetry>({} as Telemetry);

export function TelemetryController({ children }: { children: ReactNode }) {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') void outbox.flush();
    });
    return () => subscription.remove();
  }, []);
  return <telemetryContext.Provider value={telemetry}>{children}</telemetryContext.Provider>;
}
