import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { APICaller } from '@/backend';
import type { BackendCall } from '@/backend/defineCall';
import { ConnectivityCheck } from '@/platform/networkState';

type Freshness = 'loading' | 'fresh' | 'offline' | 'failed';

async function refresh<Input, Value>(
  call: BackendCall<Input, Value>,
  input: Input,
  keep: (value: Value) => void,
): Promise<Freshness> {
  // A phone that cannot tell whether it has a network may well have one.
  if ((await ConnectivityCheck.isNetworkAvailable().catch(() => undefined)) === false) return 'offline';
  const outcome = await APICaller(call, input);
  if (!outcome.ok) return outcome.reason === 'offline' ? 'offline' : 'failed';
  keep(outcome.value);
  return 'fresh';
}

/**
 * For a screen that shows a stored list: asks the backend for a newer one as it opens. Only a good reply reaches
 * `keep`, also after the screen was left; whatever else happens, what is stored stays and the loading ends.
 * Without a network there is no call, and so no alert.
 */
export function useRefresh<Input, Value>(call: BackendCall<Input, Value>, input: Input, keep: (value: Value) => void) {
  const [freshness, setFreshness] = useState<Freshness>('loading');
  const isLoading = freshness === 'loading';

  const ask = useEffectEvent(() => refresh(call, input, keep).then(setFreshness, () => setFreshness('failed')));
  useEffect(() => {
    if (isLoading) void ask();
  }, [isLoading]);

  return { freshness, tryAgain: useCallback(() => setFreshness('loading'), []) };
}
