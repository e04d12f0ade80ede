import { useEffect, useEffectEvent } from 'react';
import { noteFailure } from '@/platform/debugLog';
import { threadOf, useOutbox, type Address } from './outbox';
import { settle } from './send';

/** Looks again for what seemed not to be sent, whenever the list comes on which it is marked so. */
export function useSettled(addresses: readonly Address[], list: unknown): void {
  const [box, isWaiting] = useOutbox((waiting) => addresses.some((one) => waiting[threadOf(one)]?.after !== undefined));
  const settleAll = useEffectEvent(() => {
    for (const one of addresses) settle(box, one).catch(noteFailure('An unsent message was not looked for'));
  });
  useEffect(() => {
    if (isWaiting && list) settleAll();
  }, [isWaiting, list]);
}
