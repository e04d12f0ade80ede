interface Timer {
  due: number;
  every?: number;
  work: () => void;
  isApps?: boolean;
}

/** Few frames to the second: what an animation does at all, it does in them too. */
const FRAME = 100;

/** A phone's timers. Its time passes only when told to, so a minute of waiting costs next to nothing. */
export class Clock {
  now = Date.now();
  /** Android stops the app's timers while the app is away. What the phone itself has begun goes on. */
  isStoppedForApp = false;
  private readonly timers = new Map<number, Timer>();
  private lastId = 0;

  after(milliseconds: number, work: () => void, how: Pick<Timer, 'every' | 'isApps'> = {}): number {
    this.timers.set(++this.lastId, { ...how, due: this.now + Math.max(milliseconds || 0, 1), work });
    return this.lastId;
  }

  /** What the app finds in place of the engine's own. */
  globals(OwnDate: DateConstructor) {
    const start = this.now;
    const clear = (id: number) => void this.timers.delete(id);
    const now = () => this.now;
    return {
      setTimeout: (work: (...given: unknown[]) => void, wait: number, ...given: unknown[]) =>
        this.after(wait, () => work(...given), { isApps: true }),
      setInterval: (work: () => void, wait: number) =>
        this.after(wait, work, { isApps: true, every: Math.max(wait || 0, FRAME) }),
      requestAnimationFrame: (work: (time: number) => void) =>
        this.after(FRAME, () => work(now() - start), { isApps: true }),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
      nativePerformanceNow: () => now() - start,
      Date: new Proxy(OwnDate, {
        construct: (target, given, kind) => Reflect.construct(target, given.length ? given : [now()], kind),
        get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
      }),
    };
  }

  /** Moves on to the next timer and gives its work, or to `end` if none is due by then. */
  next(end: number): (() => void) | undefined {
    let first: [number, Timer] | undefined;
    for (const entry of this.timers) {
      const [, { due, isApps }] = entry;
      if (isApps && this.isStoppedForApp) continue;
      if (due <= end && due < (first?.[1].due ?? Infinity)) first = entry;
    }
    // What has waited for the app to come back is late.
    this.now = Math.max(this.now, first?.[1].due ?? end);
    if (!first) return undefined;
    const [id, timer] = first;
    if (timer.every) timer.due = this.now + timer.every;
    else this.timers.delete(id);
    return timer.work;
  }
}
