import { cpSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import vm from 'node:vm';

import { TestBackend, type Person } from '../../server/TestBackend';
import type { Tree } from '../journeys/Phone';
import { NativePhone, nameOf, type Kept, type PhonePlatform } from './NativePhone';

export interface Outcome {
  faults: string[];
  /** What was pressed, in order. */
  trail: string[];
}

/** A phone and its backend at some moment, from which any number of visits can start. */
interface Past {
  kept: Kept;
  dataFolder?: string;
}

export type Visit = (phone: NativePhone, trail: string[]) => Promise<void>;

const FRAMES_SHOWN = 6;

/** Hands each visit a phone and a backend of its own, so that it goes the same way alone as among all others. */
export class Tester {
  private readonly folder = mkdtempSync(join(tmpdir(), 'pelorin-phones-'));
  private readonly app: vm.Script;
  private readonly signedIn = new Map<Person, Past>();
  private sources?: SourceMap;

  constructor(
    readonly platform: PhonePlatform,
    private readonly build: string,
  ) {
    this.app = new vm.Script(readFileSync(join(build, 'app.js'), 'utf8'), { filename: 'app.js' });
  }

  close(): void {
    rmSync(this.folder, { recursive: true });
  }

  /** From a new phone to the open app. Later visits start from what this leaves, so none knows how tokens are kept. */
  async firstRun(person: Person): Promise<Outcome> {
    const { past, ...outcome } = await this.run({ kept: { items: new Map(), secrets: new Map() } }, person, signIn);
    if (!outcome.faults.length) this.signedIn.set(person, past);
    return outcome;
  }

  /** A visit by somebody who is signed in, has filled in the profile form, and has done what `done` says; it may begin with the tap on a notification. */
  async visit(person: Person, done: Tree, visit: Visit, tapped?: string): Promise<Outcome> {
    const first = this.signedIn.has(person) ? undefined : await this.firstRun(person);
    if (first?.faults.length) return first;
    const past = structuredClone(this.signedIn.get(person)!);
    const tree = JSON.parse(past.kept.items.get('root')!);
    for (const [slice, part] of Object.entries(done)) tree[slice] = { ...tree[slice], ...part };
    tree.currentApplicationState.isUserDemographicSaved = true;
    past.kept.items.set('root', JSON.stringify(tree));
    const { faults, trail } = await this.run({ ...past, kept: { ...past.kept, tapped } }, person, visit);
    return { faults, trail };
  }

  private async run(from: Past, person: Person, visit: Visit): Promise<Outcome & { past: Past }> {
    const dataFolder = mkdtempSync(join(this.folder, 'data-'));
    if (from.dataFolder) cpSync(from.dataFolder, dataFolder, { recursive: true });
    const backend = await TestBackend.start(dataFolder);
    const kept = { ...from.kept, googleAccount: await backend.identityToken(person) };
    const phone = new NativePhone(this.platform, kept, backend);
    const trail: string[] = [];
    const fault = (error: unknown) => phone.fault(error);
    process.on('unhandledRejection', fault);
    try {
      await phone.start(this.app);
      if (!phone.faults.length) await visit(phone, trail);
    } catch (error) {
      fault(error);
    }
    await backend.stop();
    process.off('unhandledRejection', fault);
    const faults = [...new Set(phone.faults)].map((text) => this.withSources(text));
    return { faults, trail, past: { kept, dataFolder } };
  }

  /** Names the files and lines of a stack trace as they stand in the project. */
  private withSources(fault: string): string {
    const lines = fault.split('\n').slice(0, 1 + FRAMES_SHOWN);
    return lines.join('\n').replace(/app\.js:(\d+):(\d+)/g, (place, line: string, column: string) => {
      this.sources ??= new SourceMap(JSON.parse(readFileSync(join(this.build, 'app.map'), 'utf8')));
      const entry = this.sources.findEntry(Number(line) - 1, Number(column) - 1);
      return 'originalSource' in entry ? `${entry.originalSource.replace(/^\//, '')}:${entry.originalLine + 1}` : place;
    });
  }
}

const signIn: Visit = async (phone, trail) => {
  for (let step = 0; step < 20 && !phone.faults.length; step += 1) {
    if ((await phone.takeHandle()).router.count() > 0) {
      if (phone.showsSplash) phone.fault('The splash screen covers the open app');
      if (phone.platform === 'ios' && !phone.notBackedUp.includes('file:///documents/SQLite')) {
        phone.fault('The store goes into iCloud backups');
      }
      return phone.wait(5);
    }
    // A call leads no further into the app.
    const ways = phone.controls().filter((view) => !/112|14416/.test(nameOf(view)));
    const control = ways.find((view) => /Google/.test(nameOf(view))) ?? ways.at(-1);
    if (control) trail.push(nameOf(control).slice(0, 40));
    await (control ? phone.tap(control) : phone.wait(1));
  }
  if (!phone.faults.length) phone.fault(`The app did not open. It shows: ${phone.screen.words().join(' | ')}`);
};
