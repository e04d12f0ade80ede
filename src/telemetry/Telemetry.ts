/*
 * Turns calls from the screens into envelopes and hands them to the outbox, each with the current
 * tags and the default properties. The tags change at sign-in and sign-out, so the order of those
 * calls and the reports decides whom an item names. Completed modules and barriers take another
 * path: they go to the completion counter and produce no envelope here.
 */
import { bareError } from '@/platform/bareError';

import type { CompletionCounter, ModuleKey } from './CompletionCounter';
import { envelopes, type Envelope, type Properties } from './envelopes';

interface TelemetryOptions {
  instrumentationKey: string;
  /** Go with every item, over a property of the same name. */
  defaultProperties: Properties;
}

interface TelemetryServices {
  outbox: { add(item: Envelope): void };
  completions: CompletionCounter;
}

/**
 * Reports how the app is used: which pages, for how long, and scores. Names and numbers only; nothing that
 * a person wrote may be handed to it.
 */
export class Telemetry {
  /**
   * When each open page was last shown, in milliseconds, by page name.
   */
  private readonly shownSince = new Map<string, number>();
  /**
   * The session id is drawn once for each client; `slice(2)` cuts off the leading "0.".
   */
  private readonly tags: Record<string, string> = { 'ai.session.id': Math.random().toString(36).slice(2) };

  constructor(
    private readonly options: TelemetryOptions,
    private readonly services: TelemetryServices,
  ) {
    // Creating a client reports a page view without a name, before any person can be set.
    this.trackPageView();
  }

  setAuthenticatedUserContext(userId: string, accountId?: string): void {
    // Clearing first keeps an earlier person's account id from staying when the new one comes
    // without an `accountId`.
    this.clearAuthenticatedUserContext();
    this.tags['ai.user.authUserId'] = userId;
    if (accountId) this.tags['ai.user.accountId'] = accountId;
  }

  /** Whatever follows a sign-out belongs to nobody. */
  clearAuthenticatedUserContext(): void {
    delete this.tags['ai.user.authUserId'];
    delete this.tags['ai.user.accountId'];
  }

  trackEvent(event: { name: string }, properties?: Properties): void {
    this.send(envelopes.event(this.sender, event.name, this.withDefaults(properties)));
  }

  trackPageView(page: { name?: string; uri?: string } = {}): void {
    this.send(envelopes.pageView(this.sender, { name: page.name, url: page.uri }, this.withDefaults()));
  }

  startTrackPage(page: string): void {
    // A second start of the same page overwrites the first, so the time runs from the latest
    // showing.
    this.shownSince.set(page, Date.now());
  }

  stopTrackPage(page: string, url?: string, properties?: Properties): void {
    const since = this.shownSince.get(page);
    // A stop without a start sends nothing, and neither does a second stop, since the first
    // removes the entry.
    if (since === undefined) return;
    this.shownSince.delete(page);
    // The phone's clock may be set back while a page is open. Without the floor of 0, a difference
    // of -5 ms would be written as "23:59:59.995".
    const milliseconds = Math.max(Date.now() - since, 0);
    this.send(envelopes.pageView(this.sender, { name: page, url, milliseconds }, this.withDefaults(properties)));
  }

  trackMetric(metric: { name: string; average: number; sampleCount?: number }, properties?: Properties): void {
    const { name, average, sampleCount = 1 } = metric;
    this.send(envelopes.metric(this.sender, name, average, sampleCount, this.withDefaults(properties)));
  }

  trackException({ exception }: { exception: Error }): void {
    // The error is reduced by `bareError` before an envelope is built, so the exception itself
    // does not reach the outbox.
    this.send(envelopes.exception(this.sender, bareError(exception), this.withDefaults()));
  }

  trackModule(key: ModuleKey): void {
    this.services.completions.module(key);
  }

  trackBreakingBarrier(): void {
    this.services.completions.barrier();
  }

  private get sender() {
    // The tags are copied for each item. A shared object would let a later sign-in or sign-out
    // change items that are still waiting to be sent.
    return { instrumentationKey: this.options.instrumentationKey, tags: { ...this.tags } };
  }

  private withDefaults(properties?: Properties): Properties {
    // The defaults are spread last and so win over a caller's property of the same name.
    return { ...properties, ...this.options.defaultProperties };
  }

  private send(item: Envelope) {
    this.services.outbox.add(item);
  }
}
