import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';

import { vi } from 'vitest';

import { type Person, TestBackend } from '../../server/TestBackend';
import { requestsBy } from './testRequest';

const realFetch = fetch;

/** A phone in plain Node: its storage, its network, and the local backend at the other end. */
export class TestPhone {
  readonly stored = new Map<string, string>();
  isOnline = true;
  /** Without free space: nothing can be stored, and nothing that is there removed, as the database writes for that too. */
  isFull = false;
  /** Keys that can be neither written nor removed. */
  readonly stuck = new Set<string>();
  /** Keys that cannot be read. */
  readonly unreadable = new Set<string>();
  /** Stands between the phone and the backend, as a proxy does. */
  onTheWay = (address: string, options: RequestInit, ask: typeof fetch): Promise<Response> => ask(address, options);
  private callsUnderWay = 0;
  private stepsLeft = Infinity;
  private tellOfEnd = () => {};
  private readonly closers: (() => void)[] = [];

  private constructor(
    private readonly folder: string,
    readonly backend: TestBackend,
  ) {
    const ask = (address: string, options: RequestInit = {}) =>
      this.isOnline ? this.ask(address, options) : Promise.reject(new TypeError('Network request failed'));
    vi.stubGlobal('fetch', ask);
    vi.stubGlobal('XMLHttpRequest', requestsBy(ask));
    vi.stubGlobal('window', {
      location: { origin: backend.address },
      localStorage: {
        getItem: (key: string) => {
          this.takeStep();
          if (this.unreadable.has(key)) throw new Error('The disk does not answer');
          return this.stored.get(key) ?? null;
        },
        setItem: (key: string, value: string) => {
          this.takeStep();
          if (this.isFull || this.stuck.has(key)) throw new Error('The quota has been exceeded');
          this.stored.set(key, value);
        },
        removeItem: (key: string) => {
          this.takeStep();
          if (this.stuck.has(key) || (this.isFull && this.stored.has(key))) throw new Error('The database is locked');
          this.stored.delete(key);
        },
      },
    });
  }

  private async ask(address: string, options: RequestInit): Promise<Response> {
    this.callsUnderWay += 1;
    try {
      const reply = await this.onTheWay(address, options, realFetch);
      await reply.clone().arrayBuffer();
      return reply;
    } finally {
      this.callsUnderWay -= 1;
    }
  }

  /**
   * Lets the minute of the backup pass, and waits for the calls that it brings. It counts turns, of which the app takes
   * one for each step, and not time, in which a busy machine may do nothing.
   */
  async passMinute(): Promise<void> {
    vi.advanceTimersByTime(60_000);
    for (let quiet = 0; quiet < 40; quiet = this.callsUnderWay > 0 ? 0 : quiet + 1) await pause(1);
  }

  static async unpack(): Promise<TestPhone> {
    const folder = mkdtempSync(path.join(tmpdir(), 'pelorin-test-'));
    return new TestPhone(folder, await TestBackend.start(folder));
  }

  async putAway(): Promise<void> {
    this.closeApp();
    vi.unstubAllGlobals();
    await this.backend.stop();
    rmSync(this.folder, { recursive: true });
  }

  /** Stops the app in the middle of what it does: at the so-manieth use of its storage from now on. */
  endAppAfter(steps: number, tellOfEnd = () => {}): void {
    Object.assign(this, { stepsLeft: steps, tellOfEnd });
  }

  private takeStep() {
    this.stepsLeft -= 1;
    if (this.stepsLeft !== 0) return;
    this.closeApp();
    this.tellOfEnd();
  }

  /** Stops the app wherever it is: nothing that it began reaches the storage any more. */
  private closeApp() {
    for (const close of this.closers.splice(0)) close();
  }

  /** Starts the app anew, as after a restart of the phone, or beside the running one, as a browser can. */
  async openApp({ inNewTab = false } = {}) {
    if (!inNewTab) this.closeApp();
    this.endAppAfter(Infinity);
    vi.resetModules();
    vi.doMock('@/platform/networkState', () => ({
      ConnectivityCheck: { isNetworkAvailable: async () => this.isOnline },
    }));
    const [backend, alerts, state] = await Promise.all([
      import('./index'),
      import('@/state/alerts'),
      import('@/state'),
    ]);
    const { storage } = await import('@/platform/storage');
    const never = () => new Promise<never>(() => {});
    this.closers.push(backend.stopBackupTimer, () => Object.assign(storage, { get: never, set: never, remove: never }));
    await state.persistor.restored;
    const { store } = state;
    return {
      ...backend,
      ...state,
      signIn: async (person: Person) => {
        const idToken = await this.backend.identityToken(person);
        return backend.thingsToDoUponSuccessfulLogin({ idToken }, store.dispatch);
      },
      /** The titles of the alerts on the screen, closed as they are read. */
      readAlerts(): string[] {
        const titles: string[] = [];
        for (let alert = alerts.currentAlert(); alert; alert = alerts.currentAlert()) {
          titles.push(alert.title);
          alerts.closeAlert();
        }
        return titles;
      },
    };
  }
}
