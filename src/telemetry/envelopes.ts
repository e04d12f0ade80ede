/*
 * Builds the items that the outbox sends, one builder for each kind of report. Each puts its own
 * content together and passes it to `envelope`, which adds the time, the name, the sender's tags
 * and the properties as texts.
 */
import type { BareError } from '@/platform/bareError';

export type Properties = Record<string, string | number | boolean | null>;

/** One item as the usage service takes it in. */
export interface Envelope {
  time: string;
  iKey: string;
  name: string;
  tags: Record<string, string>;
  data: { baseType: string; baseData: Record<string, unknown> & { ver: 2; properties: Record<string, string> } };
}

interface Sender {
  instrumentationKey: string;
  tags: Record<string, string>;
}

const textsOf = (properties: Properties) =>
  Object.fromEntries(Object.entries(properties).map(([name, value]) => [name, String(value)]));

/** "hh:mm:ss.fff", with the days in front when there are any. */
function timeSpan(milliseconds: number): string {
  const days = Math.floor(milliseconds / 86_400_000);
  // The rest of the day is read as a time just after the epoch in UTC, so the phone's time zone
  // has no effect. For 90061005 ms that leaves one day and 3661005 ms, giving "1.01:01:01.005".
  // The input must not be negative.
  const time = new Date(milliseconds % 86_400_000).toISOString().slice(11, 23);
  return days > 0 ? `${days}.${time}` : time;
}

/**
 * `kind` appears both in the name and in `baseType`, as in "Event" and "EventData". An empty key
 * is filtered out of the name, so no two dots meet. The tags are taken over without a copy, so the
 * caller must pass an object that it will not change.
 */
function envelope(kind: string, sender: Sender, content: Record<string, unknown>, properties: Properties): Envelope {
  const { instrumentationKey: iKey, tags } = sender;
  return {
    time: new Date().toISOString(),
    iKey,
    name: ['Microsoft.ApplicationInsights', iKey.replace(/-/g, ''), kind].filter(Boolean).join('.'),
    tags,
    data: { baseType: `${kind}Data`, baseData: { ver: 2, ...content, properties: textsOf(properties) } },
  };
}

export const envelopes = {
  event: (sender: Sender, name: string, properties: Properties) => envelope('Event', sender, { name }, properties),

  // A page without `milliseconds` was not timed. Its duration stays undefined, which JSON leaves
  // out, whereas 0 is sent as "00:00:00.000".
  pageView: (sender: Sender, page: { name?: string; url?: string; milliseconds?: number }, properties: Properties) =>
    envelope(
      'Pageview',
      sender,
      {
        name: page.name ?? 'not_specified',
        url: page.url,
        duration: page.milliseconds === undefined ? undefined : timeSpan(page.milliseconds),
      },
      properties,
    ),

  metric: (sender: Sender, name: string, value: number, count: number, properties: Properties) =>
    envelope('Metric', sender, { metrics: [{ name, kind: 0, value, count }] }, properties),

  // The error's name also fills `message`, so that no text of the error is needed. Empty `frames`
  // mean that there is no stack to show.
  exception: (sender: Sender, { name, frames }: BareError, properties: Properties) =>
    envelope(
      'Exception',
      sender,
      { exceptions: [{ typeName: name, message: name, hasFullStack: frames !== '', stack: frames }] },
      properties,
    ),
};
