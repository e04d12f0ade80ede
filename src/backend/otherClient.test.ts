/*
 * Plays a phone app and a second client against one backend, and checks which letters and kit
 * entries remain after both have uploaded. The second client reads the backup once and then
 * uploads its whole tree with each change, while the phone writes through its store and uploads
 * when the backup minute passes. Each scenario runs twice, once with the query cut from the
 * phone's uploads. `phone` and `app` are shared and set afresh before each test, and changing
 * phones replaces `app`.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import { Caller } from '../../server/Caller';
import type { TestBackend } from '../../server/TestBackend';
import { paths } from './protocol';
import { TestPhone } from './testPhone';

vi.mock('@/platform/googleSignIn', () => ({
  googleSignIn: { signOut: async () => undefined, renewTokens: async () => undefined },
}));
vi.mock('@/platform/crashLog', () => ({ logError: vi.fn() }));
vi.mock('@/locales', () => ({ LocaleLookup: (key: string) => key, Translation: (key: string) => key }));

type App = Awaited<ReturnType<TestPhone['openApp']>>;
type Tree = App['initialState'];

/** Takes the whole backup over at its sign-in, and from then on sends back all of it, without ever reading again. */
class OtherClient {
  private constructor(
    private readonly caller: Caller,
    private tree: Tree,
    private version: number,
  ) {}

  static async signIn(backend: TestBackend): Promise<OtherClient> {
    const caller = await Caller.signIn(backend, 'asha');
    const { response } = await caller.ask<{ version: number; data: string }>(paths.myState);
    return new OtherClient(caller, JSON.parse(response.data) as Tree, response.version);
  }

  async change(slice: 'selfCriticalityState' | 'calmingSoothingState', level: 'level2' | 'level3', responses: object) {
    const old = this.tree[slice][level];
    // Responses are laid over the old ones by key: a letter under a new key joins the others,
    // while a kit sits under key 0 and replaces the list before it.
    const changed = { ...old, responses: { ...old.responses, ...responses } };
    this.tree = { ...this.tree, [slice]: { ...this.tree[slice], [level]: changed } };
    // Counted up from the version read at sign-in, without asking the backend. Had that been 5,
    // the first two changes would send 6 and 7, whatever the phone uploaded in between.
    this.version += 1;
    const body = JSON.stringify({ data: JSON.stringify(this.tree), version: this.version });
    const { status } = await this.caller.ask(paths.myState, { method: 'PUT', body });
    if (status !== 200) throw new Error(`The other client’s upload was answered with ${status}`);
  }

  write = (key: number, text: string) => this.change('selfCriticalityState', 'level3', { [key]: letter(text) });
  makeKit = (...things: string[]) => this.change('calmingSoothingState', 'level2', kit(things));
}

const letter = (text: string) => ({ answer: ['Sat Dec 26 2026', text], prev: null, next: null });
const kit = (things: string[]) => ({ 0: { answer: things, prev: null, next: null } });

let phone: TestPhone;
let app: App;

beforeEach(async () => {
  // Faked before the app opens, so that the intervals it sets are under the test's control.
  // setTimeout and Date stay real.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  phone = await TestPhone.unpack();
  app = await phone.openApp();
});

afterEach(async () => {
  vi.useRealTimers();
  await phone.putAway();
});

/**
 * Reduces a tree, by default the app's current one, to what the tests compare. The letter texts
 * are sorted, as their order under the keys doesn't matter here; the kit keeps its order and is
 * undefined while there is none.
 */
const held = (tree: unknown = app.store.getState()) => {
  const { selfCriticalityState, calmingSoothingState } = tree as Tree;
  const letters = Object.values(selfCriticalityState.level3.responses).map(({ answer }) => answer[1]);
  return [letters.sort(), calmingSoothingState.level2.responses[0]?.answer];
};

function write(text: string) {
  // The number of letters serves as the next key, which holds only as long as the keys run from 0
  // without gaps.
  const key = Object.keys(app.store.getState().selfCriticalityState.level3.responses).length;
  app.selfCriticality.creators.setResponse('level3', { [key]: letter(text) })(app.store.dispatch);
}

/** Writes a letter, and lets the minute of the backup pass. */
async function backUpWith(text: string) {
  app.startBackupTimer();
  write(text);
  await phone.passMinute();
  const { version } = phone.backend.backupOf('asha')!;
  // The backup counts as done once the phone has noted as sent the version that the backend holds.
  await vi.waitFor(() => expect(phone.stored.get('lastSentReduxStateVersion')).toBe(`${version}`), { timeout: 4000 });
  // changePhones copies what is stored, so the state has to be written out before a phone is put
  // down.
  await app.persistor.flush();
}

/** Puts this phone down and takes another one, which remembers what it did before. */
async function changePhones(other: ReadonlyMap<string, string> = new Map()) {
  // Copied first, because the same map is emptied and refilled for the next phone.
  const left = new Map(phone.stored);
  phone.stored.clear();
  for (const [key, value] of other) phone.stored.set(key, value);
  app = await phone.openApp();
  return left;
}

/** Keeps whatever was uploaded last. */
function makeBackendPlain() {
  // Without its query an upload no longer carries GREW_FROM, so the phone has to manage without
  // the backend knowing which backup it had read. Other requests keep their query.
  phone.onTheWay = (address, options, ask) => ask(options.method === 'PUT' ? address.split('?')[0]! : address, options);
}

describe.each(['the local backend', 'a backend that keeps the last upload'])('with %s', (kind) => {
  it('another client and two phones go on from one backup, and nobody undoes what another did', async () => {
    if (kind !== 'the local backend') makeBackendPlain();
    await app.signIn('asha');
    app.calmingSoothing.creators.setResponse('level2', kit(['tea', 'music']))(app.store.dispatch);
    await backUpWith('a');

    const client = await OtherClient.signIn(phone.backend);
    // This meets the phone's next letter: the phone holds only 'a' under key 0, so it writes 'b'
    // under key 1 too. Both texts must survive.
    await client.write(1, 'theirs');
    await client.makeKit('tea', 'sun');
    await backUpWith('b');
    expect(held()).toEqual([
      ['a', 'b', 'theirs'],
      ['tea', 'sun'],
    ]);

    const first = await changePhones();
    await app.signIn('asha');
    expect(held()).toEqual([
      ['a', 'b', 'theirs'],
      ['tea', 'sun'],
    ]);
    app.calmingSoothing.creators.setResponse('level2', kit(['tea', 'sun', 'my cat']))(app.store.dispatch);
    await backUpWith('c');

    // It knows nothing of the cat, and does not touch the kit.
    await client.write(2, 'more');
    // The client's upload has just left out 'c' and the cat. The first phone was put down before
    // either was written, so it can't supply them; the second still holds both when it returns.
    const second = await changePhones(first);
    await backUpWith('d');
    await changePhones(second);
    await backUpWith('e');
    expect(held()).toEqual([
      ['a', 'b', 'c', 'd', 'e', 'more', 'theirs'],
      ['tea', 'sun', 'my cat'],
    ]);
    expect(held(phone.backend.backupOf('asha')!.tree)).toEqual(held());
  });

  it('what the other client added and took away again is gone', async () => {
    if (kind !== 'the local backend') makeBackendPlain();
    await app.signIn('asha');
    app.calmingSoothing.creators.setResponse('level2', kit(['tea']))(app.store.dispatch);
    await backUpWith('a');
    const client = await OtherClient.signIn(phone.backend);
    // The phone backs up after each step, so it has already taken 'sun' over when the client drops
    // it. Simply uniting the two lists would bring it back.
    for (const things of [['tea', 'sun'], ['tea']]) {
      await client.makeKit(...things);
      await backUpWith(things.join());
      expect(held()[1]).toEqual(things);
    }
  });

  it('what it took out of a list stays out, though we changed that list meanwhile', async () => {
    if (kind !== 'the local backend') makeBackendPlain();
    await app.signIn('asha');
    const makeKit = (...things: string[]) =>
      app.calmingSoothing.creators.setResponse('level2', kit(things))(app.store.dispatch);
    makeKit('tea', 'music');
    await backUpWith('a');
    const client = await OtherClient.signIn(phone.backend);

    makeKit('tea', 'music', 'my cat');
    await backUpWith('b');
    await client.makeKit('tea', 'sun');
    await backUpWith('c');
    // Since its sign-in the client has swapped 'music' for 'sun', and the phone has added 'my
    // cat'. All three changes count, though the client's upload lacked the cat.
    expect(held()[1]).toEqual(['sun', 'tea', 'my cat']);

    makeKit('sun', 'tea', 'my cat', 'a walk');
    await client.makeKit('tea');
    await backUpWith('d');
    // The client took 'sun' out while the phone added 'a walk', so the phone's own list, which
    // still had 'sun', must not restore it.
    expect(held()[1]).toEqual(['tea', 'my cat', 'a walk']);

    // Its kit looks as it did before.
    await client.makeKit('tea', 'sun');
    await backUpWith('e');
    // An earlier removal must not keep 'sun' away once the client adds it again.
    expect(held()[1]).toEqual(['sun', 'tea', 'my cat', 'a walk']);
    expect(held(phone.backend.backupOf('asha')!.tree)).toEqual(held());
  });
});
