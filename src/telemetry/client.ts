import { localPaths } from '@/platform/localBackend';
import { config } from '@/config';
import { device } from '@/platform/device';
import { Outbox } from '@/platform/Outbox';
import { requestReview } from '@/platform/review';
import { storage } from '@/platform/storage';

import { CompletionCounter } from './CompletionCounter';
import type { Envelope } from './envelopes';
import { Telemetry } from './Telemetry';

const address = config.telemetryKey ? `${config.telemetryHost}/v2/track` : config.backendHost + localPaths.telemetry;

/** A service that is busy or down gets the batch again; one that refuses it would refuse it again. */
const isWorthRetrying = (status: number) => status === 408 || status === 429 || status >= 500;

export const outbox = new Outbox<Envelope>(async (items) => {
  const reply = await fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(items),
    keepalive: true,
  });
  return !isWorthRetrying(reply.status);
});

/** The one client of a run. Screens take it from `telemetryContext`. */
export const telemetry = new Telemetry(
  {
    instrumentationKey: config.telemetryKey ?? '',
    defaultProperties: {
      appName: 'Pelorin',
      deviceModel: device.model,
      androidVersion: device.systemVersion,
      apiLevel: device.apiLevel ?? 'none',
    },
  },
  { outbox, completions: new CompletionCounter(storage, requestReview) },
);
