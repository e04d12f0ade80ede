/*
 * Tests that nothing a person writes is lost or shown to somebody else, whatever the network, the
 * storage, a second tab or a second phone does. Each test drives a real app on a simulated phone
 * against a test backend, and then compares the screen, the phone's storage and the backups. `app`
 * is the tab in use and is replaced whenever the app is opened again, while `phone` and `backend`
 * last for the whole test. Many tests end in `expectOnlyAshaFinds`, which lets Imran use the phone
 * before Asha comes back for her letters.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import { calls, type Person, type TestBackend } from '../../server/TestBackend';
import { TestPhone } from './testPhone';

// No fresh Google tokens can be had here, so a test that stores a revoked one stays without a
// valid sign-in.
vi.mock('@/platform/googleSignIn', () => ({
  googleSignIn: { signOut: async () => undefined, renewTokens: async () => undefined },
}));
vi.mock('@/platform/crashLog', () => ({ logError: vi.fn() }));
// Texts stand for themselves as keys, so alerts can be compared with names such as
// `backend_sign_in_again`.
vi.mock('@/locales', () => ({ LocaleLookup: (key: string) => key, Translation: (key: string) => key }));

type App = Awaited<ReturnType<TestPhone['openApp']>>;
type Tree = App['initialState'];
let phone: TestPhone;
let backend: TestBackend;
let app: App;

beforeEach(async () => {
  // Only intervals are faked, and before the app opens. `setTimeout` stays real, so `pause` takes
  // actual time.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  phone = await TestPhone.unpack();
  ({ backend } = phone);
  app = await phone.openApp();
});

afterEach(async () => {
  vi.useRealTimers();
  await phone.putAway();
});

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const soon = (check: () => unknown) => vi.waitFor(check, { timeout: 4000, interval: 20 });

const letter = (text: string) => ({ answer: ['Sat Dec 26 2026', text], prev: null, next: null });
/**
 * Sorted, so that a test need not know in which order a join puts letters. Expected lists
 * therefore have to be in alphabetical order.
 */
const lettersOf = (tree: unknown) =>
  Object.values((tree as Tree).selfCriticalityState.level3.responses)
    .map(({ answer }) => answer[1]!)
    .sort();
const kitOf = (tree: unknown) => (tree as Tree).calmingSoothingState.level2.responses[0]?.answer;
/**
 * Letters are keyed by their place, so `['first', 'since']` gives the keys 0 and 1. Without a kit
 * the responses are empty, as on a phone where none was made.
 */
const backupWith = (letters: string[], kit?: string) => ({
  selfCriticalityState: { level3: { responses: Object.fromEntries(letters.map(letter).entries()) } },
  calmingSoothingState: { level2: { responses: kit ? { 0: { answer: [kit] } } : {} } },
});

/**
 * The default is evaluated at each call, so it follows `app` when a test opens the app again.
 */
const shown = (tab = app) => lettersOf(tab.store.getState());
const backedUp = (person: Person) => lettersOf(backend.backupOf(person)!.tree);
const isSignedIn = (tab = app) => tab.store.getState().currentUserState.loginState.loginStatus;
/**
 * Finds keys that begin with `setAside` or end in `unread`, such as `setAside.member-asha` and
 * `root.unread`: trees that have yet to find their way back to their owner.
 */
const waiting = () => [...phone.stored.keys()].filter((key) => /^setAside|unread$/.test(key));

/**
 * The new letter takes the next free place of its own tab. It is only in memory until the
 * persistor flushes.
 */
function write(text: string, tab = app) {
  tab.selfCriticality.creators.setResponse('level3', { [shown(tab).length]: letter(text) })(tab.store.dispatch);
}

/**
 * Replaces response 0, so unlike a letter a second kit takes the place of the first.
 */
const makeKit = (text: string) =>
  app.calmingSoothing.creators.setResponse('level2', { 0: { answer: [text] } })(app.store.dispatch);

/**
 * Starting the timer comes first, as a minute does nothing for a tab without one. The backup
 * itself may still be under way on return, which is why callers go on with `soon`.
 */
async function passMinute(tab = app) {
  tab.startBackupTimer();
  await pause(0);
  await phone.passMinute();
}

/**
 * Without a network nothing can be uploaded, so the tree has to be set aside on the phone.
 */
async function signOutOffline() {
  phone.isOnline = false;
  await app.logout();
  phone.isOnline = true;
}

/**
 * Flushed, so that the letter is in the storage too and outlives a closed app.
 */
async function ashaWrites(text = 'private') {
  await app.signIn('asha');
  write(text);
  await app.persistor.flush();
}

/** Imran uses the phone and finds nothing of Asha's; then she comes back and finds it all. */
async function expectOnlyAshaFinds(...letters: string[]) {
  // Some tests come here with Imran already signed in. Asha must not be, or her letters would be
  // taken for a leak.
  if (!isSignedIn()) await app.signIn('imran');
  expect(shown()).toEqual([]);
  await app.logout();
  expect(backedUp('imran')).toEqual([]);
  await app.signIn('asha');
  expect(shown()).toEqual(letters);
  expect(backedUp('asha')).toEqual(letters);
  // Once Asha's letters are in her backup, no copy of hers may still wait on the phone.
  expect(waiting().filter((key) => !key.includes('imran'))).toEqual([]);
}

describe('two people on one phone', () => {
  it('an app closed while the backup loads leaves nothing for the next person', async () => {
    await ashaWrites();
    await signOutOffline();
    await backend.delay(calls.readBackup, 1);
    // Not awaited, since the app is to be closed in the middle of it.
    void app.signIn('asha');
    // By now the tree that was set aside is back in the storage, while the delayed backup has not
    // been read.
    await soon(() => expect(phone.stored.get('root')).toContain('private'));
    app = await phone.openApp();
    expect(shown()).toEqual([]);
    // Gives the abandoned sign-in time to finish, in case its late answer still writes something.
    await pause(1000);
    await expectOnlyAshaFinds('private');
  });

  it.each([{ next: undefined }, { next: 'imran' as const }])(
    'a tree that a sign-out could not clear does not open again (signed in since: $next)',
    async ({ next }) => {
      await ashaWrites();
      // The sign-out goes through, but Asha's tree stays under `root`. The next start has to
      // recognise that it belongs to nobody who is signed in.
      phone.stuck.add('root');
      await app.logout();
      if (next) await app.signIn(next);
      phone.stuck.clear();
      app = await phone.openApp();
      expect([isSignedIn(), shown()]).toEqual([false, []]);
      await expectOnlyAshaFinds('private');
    },
  );

  it.each([
    { deed: 'saves', act: (tab: App) => tab.persistor.flush() },
    { deed: 'backs up', act: passMinute },
    { deed: 'calls the backend', act: (tab: App) => tab.APICaller(tab.getUserInfo, undefined) },
    { deed: 'signs out', act: (tab: App) => tab.logout() },
  ])('an old tab that $deed harms neither person', async ({ act }) => {
    await ashaWrites();
    const oldTab = app;
    app = await phone.openApp({ inNewTab: true });
    await app.logout();
    await app.signIn('imran');
    await app.persistor.flush();

    // The old tab still has Asha's tree in memory while the storage they share is already Imran's.
    // What it writes now is hers.
    write('late', oldTab);
    await act(oldTab);
    expect([isSignedIn(oldTab), shown(oldTab)]).toEqual([false, []]);
    // One more flush, to show that the emptied old tab does not write over Imran's tree either.
    await oldTab.persistor.flush();
    app = await phone.openApp();
    expect(app.store.getState().currentUserState.loginState.userInfo.id).toBe('member-imran');
    await expectOnlyAshaFinds('late', 'private');
  });

  it('tokens that do not say whose they are carry no tree before the backend has', async () => {
    await ashaWrites();
    // What remains is Asha's tree beside a Google token that is Imran's, with nothing on the phone
    // to say so. Uploading before the backend has named the person would put her letters into his
    // backup.
    for (const key of ['tokenOwner', 'authToken']) phone.stored.delete(key);
    phone.stored.set('googleToken', JSON.stringify({ id_token: await backend.identityToken('imran') }));
    app = await phone.openApp();
    await passMinute();
    await soon(() => expect(isSignedIn()).toBe(false));
    expect(backend.backupOf('imran')).toBeUndefined();
    await expectOnlyAshaFinds('private');
  });

  it('a token that cannot be removed opens nothing for the next person', async () => {
    await ashaWrites();
    phone.stuck.add('authToken');
    await signOutOffline();
    // With Asha's token still in place the sign-in has to fail as a whole. Otherwise Imran could
    // go on under her name.
    await expect(app.signIn('imran')).rejects.toThrow();
    app = await phone.openApp();
    expect([isSignedIn(), shown()]).toEqual([false, []]);
  });
});

describe('one person on two phones', () => {
  it('a tree set aside is joined with a backup that went ahead, and waits until that is uploaded', async () => {
    await ashaWrites('here');
    await signOutOffline();
    backend.keepBackup('asha', 12, backupWith(['there']));
    await backend.fail(calls.saveBackup, { status: 500 });
    await app.signIn('asha');
    expect(shown()).toEqual(['here', 'there']);
    // The join is already on the screen, but the upload has failed, so the copy set aside is still
    // needed.
    expect(waiting()).toHaveLength(1);

    await backend.recover();
    await passMinute();
    await soon(() => expect(waiting()).toEqual([]));
    expect(backedUp('asha')).toEqual(['here', 'there']);
  });

  it('sign-ins without the backup never add up to a tree that replaces it', async () => {
    backend.keepBackup('asha', 1, backupWith(['years'], 'old kit'));
    await backend.fail(calls.readBackup, { status: 503 });
    // The second visit leaves three letters against one in the backup. If the larger tree simply
    // won, `years` and the old kit would be gone.
    for (const letters of [[], ['one', 'two', 'three']]) {
      await app.signIn('asha');
      for (const text of letters) write(text);
      await app.logout();
    }
    await backend.recover();
    await app.signIn('asha');
    expect(backedUp('asha')).toEqual(['one', 'three', 'two', 'years']);
    expect(kitOf(backend.backupOf('asha')!.tree)).toEqual(['old kit']);
  });

  // The drawer phone knows version 3. The other backup is ahead at 40, level at 3 or behind at 2,
  // so comparing versions alone can't show in each case that it has changed. Where both sides have
  // a different kit, both are kept.
  it.each([
    { title: 'went far ahead', version: 40, kit: 'new kit', kept: ['new kit', 'old kit'] },
    { title: 'counted to the same version', version: 3, kit: undefined, kept: ['old kit'] },
    { title: 'wrote an older version over ours', version: 2, kit: undefined, kept: ['old kit'] },
  ])('the phone from the drawer joins a backup that $title', async ({ version, kit, kept }) => {
    backend.keepBackup('asha', 3, backupWith(['first'], 'old kit'));
    await ashaWrites('drawer');
    app = await phone.openApp();
    // Put in place after the app has opened again, so the sign-out has to notice it and join.
    backend.keepBackup('asha', version, backupWith(['first', 'since'], kit));
    await app.logout();
    // The upload has to count past what it found: after version 40 it must be at least 41.
    expect(backend.backupOf('asha')!.version).toBeGreaterThan(version);
    expect(backedUp('asha')).toEqual(['drawer', 'first', 'since']);
    expect(kitOf(backend.backupOf('asha')!.tree)).toEqual(kept);
  });

  it('of two phones that upload in the same instant neither loses anything, also at a sign-out', async () => {
    await ashaWrites('here');
    await backend.delay(calls.saveBackup, 0.6);
    const leaving = app.logout();
    // The sign-in made the first read and the sign-out the second. The upload is slowed down, so
    // the other phone's backup comes in between the two.
    await soon(async () => expect(await backend.received(calls.readBackup)).toHaveLength(2));
    backend.keepBackup('asha', 2, backupWith(['there'], 'their kit'));
    await leaving;
    expect(backedUp('asha')).toEqual(['here', 'there']);
    expect(kitOf(backend.backupOf('asha')!.tree)).toEqual(['their kit']);
    // The conflict is settled within the sign-out itself: nothing stays behind, and nobody is
    // told.
    expect([waiting(), app.readAlerts()]).toEqual([[], []]);
  });

  it('a kit that another phone wrote over blindly comes back, where a backend lets the last upload win', async () => {
    backend.keepBackup('asha', 3, backupWith([], 'old kit'));
    await app.signIn('asha');
    // Taken before the new kit is made, so the backup that carries it below shows no knowledge of
    // that kit.
    const { history } = app.store.getState().currentApplicationState;
    makeKit('new kit');
    await passMinute();
    // The backup was at version 3, so 4 means that the new kit has been uploaded before the other
    // phone writes over it.
    await soon(() => expect(phone.stored.get('lastSentReduxStateVersion')).toBe('4'));
    backend.keepBackup('asha', 40, { ...backupWith(['there'], 'old kit'), currentApplicationState: { history } });
    await app.logout();
    // Only the new kit remains. The old one is known to have been replaced, so here the two are
    // not put side by side.
    expect([backedUp('asha'), kitOf(backend.backupOf('asha')!.tree)]).toEqual([['there'], ['new kit']]);
  });

  it('a phone whose sign-in has run out says once that it cannot back up, and loses nothing', async () => {
    await ashaWrites();
    phone.stored.delete('authToken');
    // Without a backend token the app has to sign in with Google's, and this one is refused.
    phone.stored.set('googleToken', JSON.stringify({ id_token: 'revoked' }));
    await passMinute();
    await soon(() => expect(app.readAlerts()).toEqual(['backend_sign_in_again']));
    await passMinute();
    // Reading the alerts also empties them, so this covers the second minute alone.
    expect(app.readAlerts()).toEqual([]);
    await app.logout();
    await expectOnlyAshaFinds('private');
  });

  it('a letter goes up within the minute, and a join leaves the one being written alone', async () => {
    const draft = app.createDraft(() => '');
    await ashaWrites('saved');
    // The draft is set before the join and has to be the same after it, though the join changes
    // the tree around it.
    draft.set('half a');
    backend.keepBackup('asha', 5, backupWith(['there']));
    await passMinute();
    await soon(() => expect(backedUp('asha')).toEqual(['saved', 'there']));
    expect(draft.get()).toBe('half a');
  });

  it('an open phone learns what another one has changed, though nothing is written on it', async () => {
    await app.signIn('asha');
    await app.persistor.flush();
    app = await phone.openApp();
    backend.keepBackup('asha', 5, backupWith(['there'], 'new kit'));
    await passMinute();
    // The change has to reach the store of the running app, without a new start or sign-in.
    await soon(() => expect([shown(), kitOf(app.store.getState())]).toEqual([['there'], ['new kit']]));
  });

  it('of two tabs in one browser neither loses a note when an upload fails', async () => {
    await ashaWrites('first');
    await passMinute();
    app = await phone.openApp();
    await passMinute();
    const other = await phone.openApp({ inNewTab: true });
    await backend.fail(calls.saveBackup, { status: 500 });
    // `write` counts the letters of its own tab, so `here` and `there` can both land at place 1.
    // Joining by place alone would drop one of them.
    write('here');
    await passMinute();
    await backend.recover();
    write('there', other);
    for (const tab of [other, app]) await passMinute(tab);
    await soon(() => expect(backedUp('asha')).toEqual(['first', 'here', 'there']));
  });

  it('nor when the other one takes its turn first, and counts all that is written as sent', async () => {
    // The timer is stopped again, so that a turn belongs to one tab and the order of the turns is
    // certain.
    const takeTurn = async (tab: App) => {
      await passMinute(tab);
      tab.stopBackupTimer();
    };
    await ashaWrites('first');
    await takeTurn(app);
    const other = await phone.openApp({ inNewTab: true });
    await takeTurn(other);
    write('here');
    // Now the shared storage holds `here`, while the other tab's memory may not. If that tab notes
    // everything as sent, this one must still upload its letter.
    await app.persistor.flush();
    for (const tab of [other, app]) await takeTurn(tab);
    await soon(() => expect(backedUp('asha')).toEqual(['first', 'here']));
  });

  it('whoever only reads is neither signed out nor warned when the backup can’t be read', async () => {
    await ashaWrites();
    // Uploads the letter first, so that nothing waits for a backup when reading begins to fail.
    // That is the difference from a phone that does have to warn.
    await passMinute();
    app = await phone.openApp();
    await backend.fail(calls.readBackup, { status: 401 });
    for (let minute = 0; minute < 3; minute += 1) await passMinute();
    expect([isSignedIn(), app.readAlerts()]).toEqual([true, []]);
  });

  it('a tap is answered between two steps of a backup', async () => {
    await ashaWrites();
    backend.keepBackup('asha', 5, backupWith(['there']));
    let isAnswered = false;
    const atUpload: boolean[] = [];
    // Stands for a tap: a task queued when the join changes the store. It can run only if the
    // backup lets go of the thread before it uploads.
    app.store.subscribe(() => setTimeout(() => (isAnswered = true)));
    phone.onTheWay = (address, options, ask) => {
      if (options.method === 'PUT') atUpload.push(isAnswered);
      return ask(address, options);
    };
    await passMinute();
    // Exactly one upload went out, and the queued task had run before it.
    await soon(() => expect(atUpload).toEqual([true]));
  });

  it('a letter does not wait for the minute when the phone is put away, where Android stops all timers', async () => {
    await ashaWrites();
    app = await phone.openApp();
    app.startBackupTimer();
    // Timers are accepted but do not fire, so any step of the backup that waits for one would hang
    // here. `soon` still works, as Vitest keeps timers of its own.
    vi.stubGlobal('setTimeout', () => ({ unref() {}, refresh() {} }));
    (await import('@/platform/pause')).noteAway(true);
    app.backUpNow();
    await soon(() => expect(backedUp('asha')).toEqual(['private']));
  });

  it.each([
    ['they pause', () => pause(2000)],
    ['the phone is put away', async () => (await import('@/platform/pause')).noteAway(true)],
  ])('the backup waits while somebody types, until %s', async (_, stop) => {
    const { handleKeystroke } = await import('@/platform/typing');
    await ashaWrites();
    handleKeystroke(() => {});
    await passMinute();
    // Long enough for a backup that does not wait for the typing to show itself.
    await pause(400);
    expect(backedUp('asha')).toEqual([]);
    await stop();
    await vi.waitFor(() => expect(backedUp('asha')).toEqual(['private']), { timeout: 1200, interval: 20 });
  });

  it('what is written while the last upload is under way is kept too', async () => {
    await ashaWrites('early');
    await backend.delay(calls.signOut, 0.5);
    const leaving = app.logout();
    // The upload has arrived, but the slowed sign-out call has not been answered, so `late` is
    // written to a tree whose last backup seems done.
    await soon(() => expect(backedUp('asha')).toEqual(['early']));
    write('late');
    await leaving;
    await expectOnlyAshaFinds('early', 'late');
  });

  it('a tree set aside that cannot be removed does not undo later changes', async () => {
    await app.signIn('asha');
    makeKit('old kit');
    await signOutOffline();
    // Added once the tree has been set aside, so it can be read but not removed.
    phone.stuck.add('setAside.member-asha');
    await app.signIn('asha');
    makeKit('new kit');
    await passMinute();
    await soon(() => expect(kitOf(backend.backupOf('asha')!.tree)).toEqual(['new kit']));
    // The old copy is still there at the second minute. Joining it again would bring the old kit
    // back.
    await passMinute();
    expect(kitOf(app.store.getState())).toEqual(['new kit']);
  });
});

describe('a letter that is being written', () => {
  const draftOf = (tab: App) => tab.createDraft(() => ({ letter: '' }), 'letterToMyself');
  // Each entry becomes one string, with the key, a comma and the stored text.
  const stored = () => [...phone.stored].filter(([key]) => key.startsWith('drafts')).map(String);

  it('waits for its writer alone, when the app ends and when they sign out, and never leaves the phone', async () => {
    await app.signIn('asha');
    draftOf(app).set({ letter: 'half a' });
    await app.persistor.flush();
    app = await phone.openApp();
    expect(draftOf(app).get()).toEqual({ letter: 'half a' });

    await app.logout();
    // A draft is not part of the backup, so the person is told that something stays on this phone
    // alone.
    expect(app.readAlerts()).toEqual(['backend_signed_out_alone']);
    await app.signIn('imran');
    const draft = draftOf(app);
    expect(draft.get()).toEqual({ letter: '' });
    draft.set({ letter: 'of Imran' });
    await app.logout();
    await app.signIn('asha');
    // The handle was made while Imran was signed in, yet gives Asha's draft: it follows whoever is
    // signed in.
    expect(draft.get()).toEqual({ letter: 'half a' });
    draft.clear();
    await app.persistor.flush();
    expect(stored()).toEqual(['drafts.member-imran,{"letterToMyself":{"letter":"of Imran"}}']);
    // Drops earlier alerts, so that the next reading shows only what this sign-out says. With no
    // draft left it has nothing to tell.
    app.readAlerts();
    await app.logout();
    expect(app.readAlerts()).toEqual([]);
    expect(JSON.stringify([backend.backupOf('asha'), backend.backupOf('imran')])).not.toMatch(/half a|of Imran/);
  });

  it('stays when a tab comes into sight that was open before somebody else wrote it', async () => {
    await app.signIn('asha');
    draftOf(app).set({ letter: 'half a' });
    const oldTab = app;
    app = await phone.openApp({ inNewTab: true });
    await app.logout();
    await app.signIn('imran');
    draftOf(app).set({ letter: 'of Imran' });
    await app.logout();
    // The old tab still has Asha's draft of an earlier state in memory. Neither this nor the flush
    // may put it in place of what was stored since.
    await oldTab.custody.confirm();
    await oldTab.persistor.flush();
    expect(stored().sort()).toEqual([expect.stringContaining('half a'), expect.stringContaining('of Imran')]);
  });

  it('is stored once the typing pauses', async () => {
    const { handleKeystroke } = await import('@/platform/typing');
    await app.signIn('asha');
    // What the sign-in has changed is stored first.
    await pause(400);
    const draft = draftOf(app);
    // The gaps of 600 ms are still taken for typing, so nothing is stored in between, and only the
    // last text is awaited.
    for (const letter of ['D', 'De', 'Dear']) {
      handleKeystroke(() => {});
      draft.set({ letter });
      await pause(600);
      expect(stored()).toEqual([]);
    }
    await vi.waitFor(() => expect(String(stored())).toContain('"letter":"Dear"'), { timeout: 4000, interval: 20 });
  });

  it('is never lost on its way into the tree, at whatever moment the phone gives out', async () => {
    await app.signIn('asha');
    draftOf(app).set({ letter: 'Dear me' });
    await app.persistor.flush();
    const isThere: boolean[] = [];
    for (const change of ['set', 'delete'] as const) {
      // Bound before the spy takes its place, or the spy would call itself.
      const plainly = phone.stored[change].bind(phone.stored) as (...given: string[]) => never;
      vi.spyOn(phone.stored, change).mockImplementation((...given: string[]) => {
        const done = plainly(...given);
        // Looks at the whole storage after each single change, as if the phone had stopped right
        // there.
        isThere.push([...phone.stored.values()].some((text) => text.includes('Dear me')));
        return done;
      });
    }
    // The letter enters the tree before the draft is cleared, and the storage has to keep that
    // order: the other way round it would be nowhere for a moment.
    write('Dear me');
    draftOf(app).clear();
    await app.persistor.flush();
    // An empty list would fail too, so this also proves that something was stored.
    expect(new Set(isThere)).toEqual(new Set([true]));
    app = await phone.openApp();
    expect([shown(), draftOf(app).get()]).toEqual([['Dear me'], { letter: '' }]);
  });
});

describe('a message to or from a therapist', () => {
  const note = ['text', { key: '1', text: 'Hello' }] as const;

  it('that is on its way holds the sign-out up until it has arrived', async () => {
    const { keepUnsent, noteSending } = await import('@/state/keeping/unsent');
    await app.signIn('asha');
    await keepUnsent('member-asha', [note]);
    // The note counts as unsent until the half second is over. A sign-out that did not wait would
    // warn of it.
    noteSending(pause(500).then(() => void keepUnsent('member-asha', [])));
    await app.logout();
    expect([isSignedIn(), app.readAlerts()]).toEqual([false, []]);
  });

  // Unlike a note on its way, nothing here promises to send it, so the sign-out goes ahead and
  // says that it stays on the phone.
  it.each(['asha', 'meera'] as const)('that is not sent is told of when %s signs out', async (person) => {
    await app.signIn(person);
    const { id } = app.store.getState().currentUserState.loginState.userInfo;
    await (await import('@/state/keeping/unsent')).keepUnsent(String(id), [note]);
    await app.logout();
    expect([isSignedIn(), app.readAlerts()]).toEqual([false, ['backend_signed_out_alone']]);
  });
});

describe('a line that gives no answer', () => {
  it('holds up neither a sign-out for more than ten seconds nor whoever comes next, and costs nothing', async () => {
    await ashaWrites();
    const ended: string[] = [];
    phone.onTheWay = (address, { signal }) =>
      new Promise((_, fail) => {
        // Only an abort ends such a call, and the list shows which ones were broken off.
        signal!.addEventListener('abort', () => fail(ended.push(address)));
      });
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const leaving = app.logout();
    // Together 10 100 ms, just past the ten seconds. By themselves the calls would wait 30 000 ms,
    // or 120 000 for an upload, so the sign-out has to break them off.
    await vi.advanceTimersByTimeAsync(9900);
    expect([isSignedIn(), ended]).toEqual([true, []]);
    await vi.advanceTimersByTimeAsync(200);
    // Real time is back before the rest of the sign-out is awaited, as it would stand still on a
    // faked timer.
    vi.useRealTimers();
    await leaving;
    expect([isSignedIn(), ended.length > 0]).toEqual([false, true]);
    phone.onTheWay = (address, options, ask) => ask(address, options);
    await expectOnlyAshaFinds('private');
  });
});

describe('a storage that fails', () => {
  it('a sign-out that can neither upload nor set aside does not happen', async () => {
    await app.signIn('asha');
    // With the network gone as well, the letter would exist nowhere after a sign-out, so the
    // person has to stay signed in.
    phone.stuck.add('setAside.member-asha');
    write('only here');
    await signOutOffline();
    expect([isSignedIn(), shown()]).toEqual([true, ['only here']]);
    expect(app.readAlerts()).toEqual(['backend_still_signed_in']);

    // The copy still can't be set aside, but the upload works now, and one of the two is enough.
    await app.logout();
    expect([isSignedIn(), backedUp('asha')]).toEqual([false, ['only here']]);
  });

  it('a sign-out that the next start would know nothing of does not happen either', async () => {
    await ashaWrites();
    // The network works, so the letter could be uploaded. What has no room is the note that the
    // person has left, without which the next start could let them in again.
    phone.isFull = true;
    await app.logout();
    expect([isSignedIn(), app.readAlerts()]).toEqual([true, ['backend_still_signed_in']]);

    phone.isFull = false;
    await app.logout();
    app = await phone.openApp();
    expect([isSignedIn(), shown()]).toEqual([false, []]);
  });

  // Neither kind is part of the backup, so the network is no help: signing out would lose what
  // exists only in memory.
  it.each(['unsent', 'drafts'])('has no room for %s, which is a reason to stay, also with a network', async (what) => {
    const { keepUnsent } = await import('@/state/keeping/unsent');
    await app.signIn('asha');
    await app.persistor.flush();
    phone.stuck.add(`${what}.member-asha`);
    if (what === 'unsent') await keepUnsent('member-asha', [['text', { key: '1', text: 'Hello' }]]);
    else app.createDraft(() => '', 'letter').set('half a');
    await app.logout();
    expect([isSignedIn(), app.readAlerts()]).toEqual([true, ['backend_still_signed_in']]);
    app = await phone.openApp();
    expect(isSignedIn()).toBe(true);
  });

  it('an unsent note, or that it was sent since, is written down once there is room, and is no less a reason to stay', async () => {
    const note = ['text', { key: '1', text: 'Hello' }] as const;
    const messages = () => import('@/state/keeping/unsent');
    await app.signIn('asha');
    phone.isFull = true;
    // False says that the note was not stored. It is still known to the running app, which
    // therefore refuses to sign out.
    expect(await (await messages()).keepUnsent('member-asha', [note])).toBe(false);
    await signOutOffline();
    expect([isSignedIn(), app.readAlerts()]).toEqual([true, ['backend_still_signed_in']]);

    const foundOnceThereIsRoom = async () => {
      phone.isFull = false;
      // As whenever the phone is put away.
      await app.persistor.flush();
      app = await phone.openApp();
      return (await messages()).findUnsent('member-asha');
    };
    expect(await foundOnceThereIsRoom()).toEqual([note]);

    phone.isFull = true;
    // The emptied list can't be stored either. If it were not written later, the note would come
    // back as unsent after a new start.
    await (await messages()).keepUnsent('member-asha', []);
    expect(await foundOnceThereIsRoom()).toEqual([]);
  });

  it('a tree that could not be read at the start comes back to its owner', async () => {
    await ashaWrites();
    // The start can't read the tree, so it opens signed out. It must not treat the tree as absent
    // and store an empty one over it.
    phone.unreadable.add('root');
    app = await phone.openApp();
    phone.unreadable.clear();
    await expectOnlyAshaFinds('private');
  });

  it('a tree set aside that cannot be read is neither forgotten nor written over', async () => {
    await ashaWrites('first');
    await signOutOffline();
    phone.unreadable.add('setAside.member-asha');
    // The first letter lies in a copy that can't be read now, so setting the second aside must not
    // replace it.
    await ashaWrites('second');
    await signOutOffline();
    // With the network back. Whatever became of the attempt offline, Asha has to be out before
    // Imran's turn below.
    await app.logout();
    phone.unreadable.clear();
    await expectOnlyAshaFinds('first', 'second');
  });

  it('a damaged tree is kept as it is', async () => {
    phone.stored.set('root', '{"cut off');
    app = await phone.openApp();
    await app.signIn('asha');
    // Compared letter by letter, after a start and a sign-in that both store a tree of their own
    // under `root`.
    expect(phone.stored.get('root.unread')).toBe('{"cut off');
  });
});
