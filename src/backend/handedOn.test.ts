/*
 * Plays random rounds in which two people share one phone, and compares the app with a small model
 * of what must be true. Each step draws a deed, a network state and a moment at which the app may
 * end; `holder` and `written` are the model's side, and `check` holds them against the screen, the
 * storage and both backups. After the last step each person signs in once more and has to find
 * every text that counted as stored. The seed settles all draws, so a failing round can be
 * repeated from its number and trail.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import type { Person } from '../../server/TestBackend';
import { TestPhone } from './testPhone';

vi.mock('@/platform/googleSignIn', () => ({
  googleSignIn: { signOut: async () => undefined, renewTokens: async () => undefined },
}));
vi.mock('@/platform/crashLog', () => ({ logError: vi.fn() }));
vi.mock('@/locales', () => ({ LocaleLookup: (key: string) => key, Translation: (key: string) => key }));

const PEOPLE = ['asha', 'imran'] as const;
const STEPS = 24;

let phone: TestPhone;
beforeEach(async () => {
  phone = await TestPhone.unpack();
});
afterEach(() => phone.putAway());

/** The same numbers for the same seed. */
function numbersFrom(seed: number) {
  // A seed of 0 would give nothing but zeros. The product stays below 2^53, so it is exact. Seed 1
  // gives 48271 first, which is odd, so `below(2)` is 1 and Imran signs in first.
  let state = seed;
  return (below: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % below;
  };
}

/**
 * The digits are required, so an id such as `member-asha` does not count as a text.
 */
const textsIn = (value: unknown): string[] => [...new Set(JSON.stringify(value ?? '').match(/(asha|imran)-\d+/g))];

/** Two people use one phone in turn, and it may end the app at any step: nobody sees, inherits or loses anything. */
async function handRound(seed: number) {
  const below = numbersFrom(seed);
  /** What an app that ends takes with it before it was stored, nobody has been promised. */
  const written = new Map<string, 'stored' | 'unsure' | 'given up'>();
  let app = await phone.openApp();
  let holder: Person | undefined;
  const trail: string[] = [];

  const login = () => app.store.getState().currentUserState.loginState;
  const draft = () => app.createDraft(() => '', 'letter');
  const unsent = async (person: Person) => (await import('@/state/keeping/unsent')).findUnsent(`member-${person}`);
  const newText = () => {
    // Nothing is removed from `written`, so its size makes each text unique, and the prefix tells
    // whose it is.
    const text = `${holder}-${written.size}`;
    written.set(text, 'unsure');
    return text;
  };
  const saveLetter = (text: string) => {
    const at = Object.keys(app.store.getState().selfCriticalityState.level3.responses).length;
    const letter = { answer: ['Sat Dec 26 2026', text], prev: null, next: null };
    app.selfCriticality.creators.setResponse('level3', { [at]: letter })(app.store.dispatch);
  };
  const store = async () => {
    // Listed before the flush, so that a text written while it runs is not taken for stored.
    const before = [...written].filter(([, state]) => state === 'unsure');
    await app.persistor.flush();
    for (const [text] of before) written.set(text, 'stored');
  };

  // These run only while somebody is signed in, so `holder` is set. A letter is begun only where
  // no draft is open, as it would replace a text that may already count as stored.
  const deeds: Record<string, () => Promise<unknown>> = {
    'saves a letter': async () => saveLetter(newText()),
    'begins a letter': async () => (draft().get() ? undefined : draft().set(newText())),
    'ends the letter': async () => {
      if (draft().get()) saveLetter(draft().get());
      draft().clear();
      await store();
    },
    'writes a note': async () => {
      const text = newText();
      const { keepUnsent } = await import('@/state/keeping/unsent');
      await keepUnsent(`member-${holder!}`, [...(await unsent(holder!)), [text, { key: text, text }]]);
    },
    'puts the phone away': async () => {
      await store();
      app.backUpNow();
    },
    'signs out': async () => {
      await app.logout();
      holder = undefined;
    },
  };

  async function check() {
    const { loginStatus, userInfo } = login();
    // The draft and the unsent notes lie outside the tree, so they are looked at separately.
    const found = [app.store.getState(), loginStatus && draft().get(), holder && (await unsent(holder))];
    const context = `seed ${seed}: ${trail.join(' › ')}`;
    expect(loginStatus ? userInfo.id : undefined, context).toBe(holder && `member-${holder}`);
    expect(
      textsIn(found).filter((text) => !holder || !text.startsWith(holder)),
      context,
    ).toEqual([]);
    for (const person of PEOPLE) {
      const foreign = textsIn(phone.backend.backupOf(person)?.tree).filter((text) => !text.startsWith(person));
      expect(foreign, context).toEqual([]);
    }
    return textsIn(found);
  }

  async function signIn(person: Person) {
    await app.signIn(person);
    await app.persistor.flush();
    app.startBackupTimer();
    holder = person;
  }

  for (let step = 0; step < STEPS; step += 1) {
    // A sign-in has a network in every case; with somebody signed in, one step in four is offline.
    phone.isOnline = !holder || below(4) > 0;
    const names = Object.keys(deeds);
    const person = PEOPLE[below(2)]!;
    const before = holder;
    const name = before ? names[below(names.length)]! : `${person} signs in`;
    trail.push(`${name}${phone.isOnline ? '' : ' offline'}`);
    let hasEnded = false;
    const end = new Promise<void>((resolve) => {
      // Two steps in three run undisturbed. Otherwise the count is between 1 and 60, with small
      // ones likelier: an inner draw of 9 leaves 1 to 10.
      phone.endAppAfter(below(3) > 0 ? Infinity : 1 + below(1 + below(60)), () => {
        hasEnded = true;
        resolve();
      });
    });
    // A deed cut short may not settle, so the end of the app also lets the loop go on.
    await Promise.race([before ? deeds[name]!() : signIn(person), end]);
    if (hasEnded || below(8) === 0) {
      trail.push('the app ends');
      // Read before the app opens again, since the start may change what is stored.
      const isGone = !!phone.stored.get('leaving');
      app = await phone.openApp();
      app.startBackupTimer();
      for (const [text, state] of written) if (state === 'unsure') written.set(text, 'given up');
      // In the middle of a sign-in or a sign-out, either will do, but who has pressed Sign out is never let back in.
      const isIn = login().loginStatus;
      if (hasEnded && !before) holder = isIn ? person : undefined;
      if (hasEnded && name === 'signs out') holder = isIn && !isGone ? before : undefined;
    }
    // Disarms what is left of the count, so that it can't strike during the checks.
    phone.endAppAfter(Infinity);
    const hasTokens = phone.stored.has('googleToken') || phone.stored.has('authToken');
    expect(hasTokens, trail.join(' › ')).toBe(holder !== undefined);
    await check();
  }

  phone.isOnline = true;
  for (const person of PEOPLE) {
    if (holder) await deeds['signs out']!();
    await signIn(person);
    const found = await check();
    // Texts that are unsure or given up may turn up or not; only stored ones are owed.
    const owed = [...written].filter(([text, state]) => state === 'stored' && text.startsWith(person));
    expect(
      owed.map(([text]) => text).filter((text) => !found.includes(text)),
      trail.join(' › '),
    ).toEqual([]);
  }
}

// Seeds run from 1 to 12.
it.each(Array.from({ length: 12 }, (_, at) => at + 1))('round %i of a phone that two people share', handRound);
