import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { vi } from 'vitest';

import { type Backend, startBackend } from '../../server/backend';
import type { CallRecord } from '../../server/features/testControls';
import type { GoogleTokens } from '@/platform/googleSignIn.types';

import { version2APIHeaders } from './defineCall';
import { paths } from './protocol';

const realFetch = fetch;

export type PersonId = 'member-asha' | 'member-imran' | 'therapist-meera';

/** A phone in plain Node: its storage, its network, and the local backend at the other end. */
export class TestPhone {
  readonly stored = new Map<string, string>();
  isOnline = true;
  /** Without free space, so that nothing more can be stored. */
  isFull = false;
  private folder = mkdtempSync(path.join(tmpdir(), 'pelorin-test-'));
  private backend!: Backend;

  async start(): Promise<void> {
    this.backend = await startBackend({ port: 0, dataFolder: this.folder, forTests: true });
    vi.stubGlobal('fetch', (address: string, options?: RequestInit) =>
      this.isOnline ? realFetch(address, options) : Promise.reject(new TypeError('Network request failed')),
    );
    vi.stubGlobal('window', {
      location: { origin: this.backend.address },
      localStorage: {
        getItem: (key: string) => this.stored.get(key) ?? null,
        setItem: (key: string, value: string) => {
          if (this.isFull) throw new Error('The quota has been exceeded');
          this.stored.set(key, value);
        },
        removeItem: (key: string) => void this.stored.delete(key),
      },
    });
  }

  async stop(): Promise<void> {
    vi.unstubAllGlobals();
    await this.backend.stop();
    rmSync(this.folder, { recursive: true });
  }

  /** Starts the app anew, as after a restart of the phone. */
  async openApp() {
    vi.resetModules();
    const [backend, alerts, state] = await Promise.all([
      import('./index'),
      import('@/components/Common/alerts'),
      import('@/state'),
    ]);
    await state.persistor.restored;
    const { store } = state;
    return {
      ...backend,
      ...state,
      signIn: async (person: PersonId) =>
        backend.thingsToDoUponSuccessfulLogin(await this.chooseAccount(person), store.dispatch),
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

  async chooseAccount(person: PersonId): Promise<GoogleTokens> {
    const origin = this.backend.address;
    return this.ask('POST', '/account/token', { person }, { Origin: origin }) as Promise<GoogleTokens>;
  }

  /** Answers a call otherwise than usual; status 0 drops the connection. */
  async planAnswer(call: string, plan: { status?: number; times?: number; body?: unknown; delayMs?: number }) {
    await this.ask('POST', '/test/answers', { call, times: 100, ...plan });
  }

  async mendCalls(): Promise<void> {
    await this.ask('DELETE', '/test/answers');
  }

  /** The calls that reached the backend, such as "PUT /pelorin/api/states/mine". */
  async calls(name?: string): Promise<CallRecord[]> {
    const calls = (await this.ask('GET', '/test/calls')) as CallRecord[];
    return name ? calls.filter(({ call }) => call === name) : calls;
  }

  /** Leaves a copy of a tree at the backend, as another phone of the same person would. */
  async leaveCopy(person: PersonId, version: number, tree: object): Promise<void> {
    const { idToken } = await this.chooseAccount(person);
    const login = (await this.ask('POST', paths.signIn, { id_token: idToken })) as { authenticationToken: string };
    const headers = version2APIHeaders(login.authenticationToken);
    await this.ask('PUT', paths.myState, { version, data: JSON.stringify(tree) }, headers);
  }

  private async ask(method: string, place: string, body?: unknown, headers?: Record<string, string>) {
    const reply = await realFetch(this.backend.address + place, { method, headers, body: JSON.stringify(body) });
    const text = await reply.text();
    if (!reply.ok) throw new Error(`${method} ${place}: ${reply.status} ${text}`);
    return text ? (JSON.parse(text) as unknown) : undefined;
  }
}
