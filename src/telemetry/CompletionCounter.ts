/*
 * Keeps a flag for each completed module and two running counts in the phone's storage, and asks
 * for a review when the count of modules reaches certain numbers. Every completion runs as a step
 * in one queue, because each reads a value, waits and then writes it. Callers get no promise, and
 * a failed step is only noted.
 */
import { noteFailure } from '@/platform/debugLog';
import { createQueue } from '@/platform/queue';
import type { TextStorage } from '@/platform/storage.types';

const COMPLETED_KEY = 'module_completed';
const BARRIERS_KEY = 'barrier_count';
const REVIEWED_COUNTS = [2, 6, 9];
const BARRIERS_FOR_THE_MODULE = 2;

export type ModuleKey =
  | 'SELF_DISCOVERY'
  | 'SELF_CRITICALITY'
  | 'MASTERING_WORRY'
  | 'NEGATIVE_THOUGHTS'
  | 'CALMING_SOOTHING'
  | 'MASTERING_ANGER'
  | 'BEHAVIOURAL_ACTIVATION'
  | 'SOCIAL_ANXIETY'
  | 'COPING_WITH_CRISIS'
  | 'BREAKING_BARRIER';

/** Counts what has been completed for the first time on this phone, to ask for a review at a good moment. */
export class CompletionCounter {
  /** Two completions close together would otherwise read the same number. */
  private readonly inTurn = createQueue();

  constructor(
    private readonly storage: TextStorage,
    private readonly requestReview: () => Promise<void>,
  ) {}

  module(key: ModuleKey): void {
    this.count(() => this.countModule(key));
  }

  barrier(): void {
    this.count(async () => {
      // Equality lets just the second barrier complete the module. `countModule` is called
      // directly because this step already has its turn in the queue.
      if ((await this.raise(BARRIERS_KEY)) === BARRIERS_FOR_THE_MODULE) await this.countModule('BREAKING_BARRIER');
    });
  }

  private count(step: () => Promise<void>) {
    this.inTurn(step).catch(noteFailure('A completion was not counted'));
  }

  private async countModule(key: ModuleKey) {
    if (await this.storage.get(key)) return;
    // The flag goes in before the count, so a failure between the two leaves a module uncounted
    // rather than counted twice.
    await this.storage.set(key, 'true');
    if (REVIEWED_COUNTS.includes(await this.raise(COMPLETED_KEY))) await this.requestReview();
  }

  private async raise(key: string): Promise<number> {
    // A missing key counts as 0, so the first raise stores "1". The read and the write are
    // separate waits, so call this only from within a queued step.
    const count = Number((await this.storage.get(key)) ?? 0) + 1;
    await this.storage.set(key, String(count));
    return count;
  }
}
