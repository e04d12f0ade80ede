/** The app's own backup on a phone without a screen, against a backend that answers at once. */
import { readFileSync } from 'node:fs';
import { performance } from 'node:perf_hooks';

import { requestsBy } from '../../../src/backend/testRequest';
import type { RootState } from '../../../src/state/tree';
import type { BackupTimes } from '.';

const ROUNDS = 61;

const stored = new Map<string, string>();
const localStorage = {
  getItem: (key: string) => stored.get(key) ?? null,
  setItem: (key: string, value: string) => void stored.set(key, value),
  removeItem: (key: string) => void stored.delete(key),
};
const location = { origin: '', search: '' };
Object.assign(globalThis, {
  window: { location, localStorage, addEventListener() {} },
  document: { addEventListener() {} },
  navigator: { userAgent: '', language: 'en-IN' },
});

let kept = JSON.stringify({ response: { version: 0 } });
/** An answer comes in one piece; a text that was just put together would still cost its reader the gluing. */
const keep = (version: number, data: string) =>
  (kept = Buffer.from(JSON.stringify({ response: { version, data } })).toString());
let uploaded = '';
const answer = ({ method, body }: RequestInit): string => {
  if (method !== 'PUT') return kept;
  uploaded = String(body);
  // The upload is not read here, as the phone would pay for it.
  return `{"response":{"version":${stored.get('currentReduxStateVersion')}}}`;
};
const backend = async (_address: string, asked: RequestInit) => {
  const text = answer(asked);
  // Node's own `Headers` would not live for a second turn without a compiler.
  return { status: 200, headers: [], text: async () => text } as unknown as Response;
};
Object.assign(globalThis, { XMLHttpRequest: requestsBy(backend) });

/** Without what a backup waits between its steps, when the screen has its turn. */
async function time(work: () => unknown): Promise<number> {
  const start = performance.eventLoopUtilization();
  await work();
  return performance.eventLoopUtilization(start).active;
}

const middle = (times: number[]) => times.sort((one, other) => one - other)[Math.floor(times.length / 2)]!;

async function main() {
  const tree = readFileSync(process.argv[2]!, 'utf8');
  const { id } = (JSON.parse(tree) as RootState).currentUserState.loginState.userInfo;
  for (const [key, value] of Object.entries({ root: tree, tokenOwner: id!, authToken: 'token' }))
    stored.set(key, value);

  const [{ meetBackup }, { persistor, store }, { selfCriticality }] = await Promise.all([
    import('../../../src/backend/backup'),
    import('../../../src/state/keeping/store'),
    import('../../../src/state/selfCriticality'),
  ]);
  await persistor.restored;

  const notesOf = ({ selfCriticalityState }: RootState) => selfCriticalityState.level3.responses;
  const note = (text: string) => ({ answer: ['Sat Dec 26 2026', text], prev: null, next: null });
  const backUp = () =>
    time(async () => {
      if (!(await meetBackup()).ok) throw new Error('The backup failed');
    });
  const takeUpload = () => {
    const { version, data } = JSON.parse(uploaded) as { version: number; data: string };
    keep(version, data);
    return { version, backup: JSON.parse(data) as RootState };
  };

  await backUp();
  takeUpload();
  const times: Record<keyof BackupTimes, number[]> = { packing: [], afterNote: [], joining: [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.packing.push(await time(() => JSON.parse(JSON.stringify(store.getState()))));

    const key = Object.keys(notesOf(store.getState())).length;
    selfCriticality.creators.setResponse('level3', { [key]: note(`ours ${round}`) })(store.dispatch);
    times.afterNote.push(await backUp());

    const { version, backup } = takeUpload();
    Object.assign(notesOf(backup), { [key + 1]: note(`theirs ${round}`) });
    keep(version + 1, JSON.stringify(backup));
    times.joining.push(await backUp());
    if (!notesOf(store.getState())[key + 1]) throw new Error('The other phone’s note has not arrived');
  }
  const middles = Object.entries(times).map(([name, all]) => [name, middle(all)]);
  process.stdout.write(JSON.stringify(Object.fromEntries(middles)), () => process.exit());
}

void main();
