const MOST_KEPT = 1000;
const MOST_AT_ONCE = 50;
const LONGEST_WAIT = 5 * 60_000;

/** Collects items and hands them on in batches. Whatever could not be handed on stays for a later try. */
export class Outbox<Item> {
  private items: Item[] = [];
  private timer: ReturnType<typeof setTimeout> | undefined;
  private failures = 0;
  private isSending = false;

  /** `send` says whether the items are dealt with; a failure counts as no. */
  constructor(
    private readonly send: (items: Item[]) => Promise<boolean>,
    private readonly wait = 5000,
  ) {}

  add(item: Item): void {
    this.items = [...this.items, item].slice(-MOST_KEPT);
    this.plan();
  }

  /** Sends at once what is waiting, as when the app is about to be put away. */
  async flush(): Promise<void> {
    if (this.isSending || this.items.length === 0) return;
    this.isSending = true;
    const batch = this.items.splice(0, MOST_AT_ONCE);
    const isDone = await this.send(batch).catch(() => false);
    this.isSending = false;
    this.failures = isDone ? 0 : this.failures + 1;
    if (!isDone) this.items = [...batch, ...this.items].slice(-MOST_KEPT);
    this.plan();
  }

  private plan() {
    if (this.timer !== undefined || this.items.length === 0) return;
    const send = () => {
      this.timer = undefined;
      void this.flush();
    };
    this.timer = setTimeout(send, Math.min(this.wait * 2 ** this.failures, LONGEST_WAIT));
  }
}
