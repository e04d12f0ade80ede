/*
 * Runs sign-in, ordinary calls, backup and sign-out of the whole app against a test backend, with
 * Google sign-in, push, crash log and translations mocked. Before each test a fresh phone is
 * unpacked and the app opened on it, and the helpers read both from shared variables. A test sets
 * up a fault at the backend, the phone or the way between them, calls the app, and then judges by
 * the requests received, the store, the phone's storage and the alerts. Intervals run on a fake
 * clock, so the backup timer fires only when a test moves time, while setTimeout stays real unless
 * a test fakes it.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import { calls, type TestBackend } from '../../server/TestBackend';
import { TestPhone } from './testPhone';

/**
 * vi.mock is lifted above the imports, so what its factories use has to be hoisted as well.
 */
const google = vi.hoisted(() => ({ signOut: vi.fn(), renewTokens: vi.fn() }));
const renewPushAddress = vi.hoisted(() => vi.fn(async () => {}));

vi.mock('@/platform/googleSignIn', () => ({ googleSignIn: google }));
vi.mock('@/platform/push', () => ({ renewPushAddress, clearNotifications: async () => {} }));
vi.mock('@/platform/crashLog', () => ({ logError: vi.fn() }));
// Texts come back as their own keys, which lets the tests compare alerts by key.
vi.mock('@/locales', () => ({ LocaleLookup: (key: string) => key, Translation: (key: string) => key }));

type App = Awaited<ReturnType<TestPhone['openApp']>>;
let phone: TestPhone;
let backend: TestBackend;
/**
 * Tests that restart the app assign the new one here. The helpers read the variable at each call,
 * so they follow.
 */
let app: App;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  // The hoisted mocks outlive a test, with their calls and answers. renewPushAddress is not reset
  // here, so the tests that count its calls do that themselves.
  google.signOut.mockReset().mockResolvedValue(undefined);
  google.renewTokens.mockReset().mockResolvedValue(undefined);
  phone = await TestPhone.unpack();
  ({ backend } = phone);
  app = await phone.openApp();
});

afterEach(async () => {
  // Comes before the return to real timers, because the interval belongs to the fake clock and has
  // to be cleared there.
  app.stopBackupTimer();
  vi.useRealTimers();
  await phone.putAway();
});

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** An answer that counts as a change for the backup. */
async function answer(text: string) {
  // The creator returns a function that wants dispatch. The pause gives what the change sets off a
  // turn of the event loop.
  app.selfDiscovery.creators.setResponse('level1', { mood: { answer: text } })(app.store.dispatch);
  await pause(0);
}

/**
 * An id makes the tree somebody's own. mergeAndUpload takes a tree of nobody or of the person
 * signed in, and fails on one of anybody else.
 */
const backupWith = (text: string, id?: string) => ({
  selfDiscoveryState: { level1: { responses: { mood: { answer: text } } } },
  currentUserState: { loginState: { userInfo: { id, userName: 'stale' }, loginStatus: true, showLoginFre: false } },
});
const moodOf = (tree: unknown) =>
  (tree as ReturnType<typeof backupWith>).selfDiscoveryState.level1.responses.mood?.answer;
const moodNow = () => moodOf(app.store.getState());
const loginState = () => app.store.getState().currentUserState.loginState;

/**
 * Lists refused uploads too, so tests that mean successful ones look at the status. The tree is a
 * JSON string inside the JSON body, hence the two parses.
 */
async function uploads() {
  return (await backend.received(calls.saveBackup)).map(({ status, body }) => {
    const { version, data } = JSON.parse(body) as { version: number; data: string };
    return { status, version, mood: moodOf(JSON.parse(data)) };
  });
}

/** Lets a minute pass and what it sets off come to an end. */
describe('signing in', () => {
  it('brings back the backup of version 7, and one counted answer is uploaded once, as version 8', async () => {
    backend.keepBackup('asha', 7, backupWith('calm'));
    await app.signIn('asha');
    expect(moodNow()).toBe('calm');
    expect(loginState()).toMatchObject({ loginStatus: true, showLoginFre: false, userInfo: { id: 'member-asha' } });
    // The backup holds no managingWorryState, so this shows that merging keeps the parts of the
    // tree that a backup lacks.
    expect(app.store.getState().managingWorryState.level1.isLocked).toBeDefined();

    app.startBackupTimer();
    await phone.passMinute();
    // Reading version 7 put both counters at 7, so nothing is due until the answer.
    expect(await uploads()).toEqual([]);
    await answer('sad');
    await phone.passMinute();
    // A second minute would show an upload that is repeated although nothing has changed since.
    await phone.passMinute();
    expect(await uploads()).toEqual([{ status: 200, version: 8, mood: 'sad' }]);
  });

  it('works on a phone without free space, whose answers are safe at the backend', async () => {
    backend.keepBackup('asha', 7, backupWith('calm'));
    phone.isFull = true;
    expect((await app.signIn('asha')).ok).toBe(true);
    expect(app.readAlerts()).toEqual([]);
    expect(moodNow()).toBe('calm');

    app.startBackupTimer();
    await answer('sad');
    await phone.passMinute();
    // A full phone makes persistor.flush() fail. upload() swallows that and sends all the same,
    // but it takes longer, so the test waits up to four seconds.
    await vi.waitFor(async () => expect(await uploads()).toEqual([{ status: 200, version: 8, mood: 'sad' }]), 4000);
  });

  it('makes the tree of a new person the first backup', async () => {
    await app.signIn('asha');
    // With nothing kept, mergeAndUpload skips the merge, and the version is one beyond that of the
    // empty backup: 0 + 1.
    expect(await uploads()).toMatchObject([{ status: 200, version: 1 }]);
    // Equal counters mean that nothing is left to send; hasCountedChanges() asks for the first to
    // be greater.
    expect(phone.stored.get('currentReduxStateVersion')).toBe('1');
    expect(phone.stored.get('lastSentReduxStateVersion')).toBe('1');
  });

  // All three end in mergeAndUpload before upload() is reached: the first as a failed call, the
  // second because no tree can be made of it, the third because its owner is neither nobody nor
  // asha.
  it.each([
    { fault: 'cannot be fetched', plan: { status: 500 } },
    { fault: 'is no tree', plan: { status: 200, body: { response: { version: 9, data: 'garbled' } } } },
    {
      fault: 'is another person’s',
      plan: {
        status: 200,
        body: { response: { version: 9, data: JSON.stringify(backupWith('not hers', 'member-imran')) } },
      },
    },
  ])('never overwrites a backup that $fault, and joins it to what came since once it can', async ({ plan }) => {
    backend.keepBackup('asha', 7, backupWith('calm'));
    // A plan without times holds until recover(), through the sign-out and the second sign-in
    // below.
    await backend.fail(calls.readBackup, plan);
    await app.signIn('asha');
    // The version counter has no value while the backup is unread, and that is what
    // populateReduxFromServerOnLogin warns of.
    expect(app.readAlerts()).toEqual(['backend_backup_not_reached']);
    expect(loginState().loginStatus).toBe(true);

    app.startBackupTimer();
    // Eight changes are more than the backup's version 7, so a bare comparison of counts could
    // take the phone's tree for the newer one and overwrite what was never read.
    for (const text of ['sad', 'worse', 'tired', 'angry', 'lonely', 'numb', 'lost', 'better']) await answer(text);
    await phone.passMinute();
    app.stopBackupTimer();
    await app.logout();
    await app.signIn('asha');
    app.startBackupTimer();
    await phone.passMinute();
    expect(await uploads()).toEqual([]);

    await backend.recover();
    await phone.passMinute();
    expect(loginState().showLoginFre).toBe(false);
    expect(moodNow()).toBe('better');
    await phone.passMinute();
    // Version 8 is 7 + 1, from the backup that was read at last. The phone's later 'better' has
    // won over 'calm', and the extra minute brought no second upload.
    expect(await uploads()).toEqual([{ status: 200, version: 8, mood: 'better' }]);
  });

  it.each([
    { fault: 'a record without an id', call: calls.readProfile, plan: { status: 200, body: { response: {} } } },
    { fault: 'a failing backend', call: calls.readProfile, plan: { status: 500 } },
    { fault: 'a refused person', call: calls.readProfile, plan: { status: 403 } },
    { fault: 'a refused account', call: calls.signIn, plan: { status: 401 } },
    { fault: 'a lost connection', call: calls.signIn, plan: { status: 0 } },
  ])('fails with one alert on $fault, and can be tried again', async ({ call, plan }) => {
    // A choice made before the sign-in. Further down it must still stand, as a failed sign-in
    // takes back the login state and not the whole tree.
    app.setShowSelectLanguageScreen(false)(app.store.dispatch);
    await backend.fail(call, plan);
    expect((await app.signIn('asha')).ok).toBe(false);
    expect(app.readAlerts()).toHaveLength(1);
    expect(loginState()).toEqual(app.initialLoginState);
    expect(app.store.getState().currentApplicationState.shouldShowSelectLanguage).toBe(false);
    expect(phone.stored.has('googleToken')).toBe(false);

    await backend.recover();
    expect((await app.signIn('asha')).ok).toBe(true);
  });

  it('marks a therapist, whose tree stays on the phone', async () => {
    await app.signIn('meera');
    expect(app.store.getState().currentApplicationState.isExpert).toBe(true);
    await app.logout();
    // Asked after the sign-out, so the log covers both ends of the session.
    expect(await backend.received(calls.readBackup)).toEqual([]);
    expect(await backend.received(calls.saveBackup)).toEqual([]);
  });
});

describe('calls', () => {
  // A call that has nothing to do with backups, to watch how APICaller deals with tokens.
  const checkVersion = () => app.APICaller(app.checkAppVersion, '4.49');

  it('work again after the app was opened without a network and with an expired token', async () => {
    await app.signIn('asha');
    // Expires at this very moment, so the reopened app finds a token that it has to renew first.
    phone.stored.set('authTokenExpiry', String(Date.now()));
    // The reopened app starts from what is stored, so the signed-in state has to be written
    // before.
    await app.persistor.flush();
    phone.isOnline = false;
    app = await phone.openApp();
    // The renewal can't reach anyone either. That must count as being offline and not as a
    // refusal, which would sign the person out.
    expect(await checkVersion()).toEqual({ ok: false, reason: 'offline' });
    expect(loginState().loginStatus).toBe(true);
    phone.isOnline = true;
    expect(await checkVersion()).toEqual({ ok: true, value: { isValidappVersion: true } });
  });

  // Two tries are the call itself and one more with a renewed token. A 500 says nothing about the
  // token, so it is not repeated.
  it.each([
    { title: 'a token refused once is renewed', plan: { status: 401, times: 1 }, ok: true, tries: 2, staysIn: true },
    { title: 'a person refused twice is signed out', plan: { status: 401 }, ok: false, tries: 2, staysIn: false },
    { title: 'a failing backend signs nobody out', plan: { status: 500 }, ok: false, tries: 1, staysIn: true },
  ])('$title', async ({ plan, ok, tries, staysIn }) => {
    await app.signIn('asha');
    await backend.fail(calls.checkVersion, plan);
    expect((await checkVersion()).ok).toBe(ok);
    expect(await backend.received(calls.checkVersion)).toHaveLength(tries);
    expect(app.readAlerts()).toHaveLength(ok ? 0 : 1);
    // The call returns before the sign-out it sets off is through, so that one is waited for.
    if (!staysIn) await vi.waitFor(() => expect(loginState().loginStatus).toBe(false));
    expect(loginState().loginStatus).toBe(staysIn);
  });

  it.each([{}, '<p>You may not view this page.</p>'])(
    'asks Google for new tokens when the old ones get %j',
    async (body) => {
      await app.signIn('asha');
      // Without this token the next call has to sign in again with Google's. That one is refused
      // once, with the body of the case, and only then is Google asked for another.
      phone.stored.delete('authToken');
      google.renewTokens.mockResolvedValue({ idToken: await backend.identityToken('asha') });
      await backend.fail(calls.signIn, { status: 401, times: 1, body });
      expect((await checkVersion()).ok).toBe(true);
      expect(google.renewTokens).toHaveBeenCalledOnce();
    },
  );
});

describe('answers of somebody else', () => {
  const page = '<!doctype html><title>Welcome to this network</title>';

  // Each arrives with status 200, so the status alone must not pass for a receipt. Only an answer
  // that fits the upload may let the phone drop its copy.
  it.each([
    ['a web page', page],
    ['nothing', ''],
    ['another record', { response: { isOnline: true } }],
  ])('%s in answer to the upload is no backup, so nothing is lost with the sign-out', async (_, body) => {
    await app.signIn('asha');
    await answer('only here');
    await backend.fail(calls.saveBackup, { status: 200, body });
    // The upload seems to work but is not confirmed, so the sign-out has to set the tree aside.
    // The next sign-in brings it back.
    await app.logout();
    await backend.recover();
    await app.signIn('asha');
    expect(moodNow()).toBe('only here');
  });

  // As LocaleLookup returns its key, this is the title that the alert carries.
  const missing = 'components_ProfessionalConnect_UserSide_TherapistServerUtilities_TherapistServerUtilities_13';
  it.each([
    { by: 'a filter on the way', status: 403, body: page, says: missing },
    { by: 'a hotel network', status: 200, body: page, says: missing },
    { by: 'a backend that starts', status: 503, body: {}, says: missing },
    { by: 'a backend that no longer knows them', status: 401, body: page, says: 'backend_sign_in_again' },
  ])('nobody is signed out by $by, and only the last asks for a new sign-in', async ({ status, body, says }) => {
    await app.signIn('asha');
    // Forces the call through the sign-in as well, and both are made to fail alike.
    phone.stored.delete('authToken');
    for (const call of [calls.readProfile, calls.signIn]) await backend.fail(call, { status, body });
    await app.APICaller(app.getUserInfo, undefined);
    // That something does not happen can't be waited for, so a late sign-out gets 50 ms to show
    // itself.
    await pause(50);
    expect([loginState().loginStatus, app.readAlerts()]).toEqual([true, [says]]);
  });

  it('a gateway that says how old its answers are keeps nobody out', async () => {
    phone.onTheWay = async (address, options, ask) => {
      const { status, body } = await ask(address, options);
      // The reply is fresh and only bears the header that caches add, so Age alone must not make
      // the app reject it.
      return new Response(body, { status, headers: { Age: '1' } });
    };
    expect((await app.signIn('asha')).ok).toBe(true);
  });

  // Kept by full address, the replies for two people stay apart and imran gets in. Kept by path,
  // the query is lost and he is handed asha's reply; the app must turn it down, which leaves no id
  // at all.
  it.each([
    { by: 'address', keyOf: String, next: 'member-imran' },
    { by: 'path', keyOf: (address: string) => address.split('?')[0]!, next: undefined },
  ])('a cache on the way that goes by $by gives nobody what was meant for another', async ({ keyOf, next }) => {
    const kept = new Map<string, string>();
    phone.onTheWay = async (address, options, ask) => {
      if (options.method !== 'GET') return ask(address, options);
      const key = keyOf(address);
      const old = kept.get(key);
      if (old !== undefined) return new Response(old, { headers: { Age: '300' } });
      const reply = await ask(address, options);
      // A body can be read only once, so the cache reads a clone and the app gets the original.
      kept.set(key, await reply.clone().text());
      return reply;
    };
    await app.signIn('asha');
    await answer('for nobody else');
    await app.logout();
    await app.signIn('imran');
    expect([loginState().userInfo.id, moodNow()]).toEqual([next, undefined]);
  });
});

describe('signing out', () => {
  it('uploads the tree beyond the counter, tells the backend and clears the phone', async () => {
    await app.signIn('asha');
    app.visitCounterUtility();
    // The sign-in left the backup at version 1. With the counter at 4 the upload has to go out as
    // 5, and not as 1 + 1.
    phone.stored.set('currentReduxStateVersion', '4');
    await app.logout();

    const received = (await backend.received()).map(({ call }) => call);
    // The order matters: the tree has to go up while the backend still takes the person for signed
    // in.
    expect(received.slice(-2)).toEqual([calls.saveBackup, calls.signOut]);
    expect((await uploads()).at(-1)).toMatchObject({ status: 200, version: 5 });
    // Tokens, owner and version counters must be gone. The count of visits belongs to the phone
    // and stays.
    expect([...phone.stored.keys()].sort()).toEqual(['root', 'visitNum']);
    expect(phone.stored.get('visitNum')).toBe('1');
    expect(app.store.getState()).toEqual(app.initialState);
  });

  it.each([
    { google: 'fails', signOut: () => Promise.reject(new Error('no network')) },
    { google: 'hangs', signOut: () => new Promise(() => undefined) },
  ])('goes through when Google $google', async ({ signOut }) => {
    await app.signIn('asha');
    google.signOut.mockImplementation(signOut);
    // Only a time limit gets past a promise that never settles. setTimeout is faked after the
    // sign-in, so that ten seconds pass at once and the sign-in is not held up.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const done = app.logout();
    // A limit that is set after the jump in time would not run out, so Google has to have been
    // asked first.
    await vi.waitFor(() => expect(google.signOut).toHaveBeenCalled());
    await vi.advanceTimersByTimeAsync(10_000);
    vi.useRealTimers();
    await done;
    expect(loginState().loginStatus).toBe(false);
  });

  it.each([
    { reason: 'there is no network', isOnline: false, plan: undefined },
    { reason: 'the backend fails', isOnline: true, plan: { status: 500 } },
    { reason: 'the backend refuses the person', isOnline: true, plan: { status: 401 } },
  ])('sets the tree aside when $reason, for its owner alone', async ({ isOnline, plan }) => {
    await app.signIn('asha');
    await answer('for nobody else');
    phone.isOnline = isOnline;
    if (plan) await backend.fail(calls.saveBackup, plan);
    await app.logout();
    expect(moodNow()).toBeUndefined();
    expect(app.readAlerts()).toEqual(['backend_signed_out_alone']);
    phone.isOnline = true;
    await backend.recover();

    await app.signIn('imran');
    // Searches the whole tree, as the answer might turn up in another place than the mood.
    expect(JSON.stringify(app.store.getState())).not.toContain('for nobody else');
    await app.logout();
    // Asha's own failed upload may be in the log with her mood, so only those that were accepted
    // count here.
    expect((await uploads()).filter(({ status, mood }) => status === 200 && mood)).toEqual([]);

    await app.signIn('asha');
    expect(moodNow()).toBe('for nobody else');
    expect((await uploads()).at(-1)).toMatchObject({ status: 200, mood: 'for nobody else' });
    // The copy may go only once the backend has the tree, so meetBackup forgets it after a
    // successful outcome.
    expect([...phone.stored.keys()].filter((key) => key.startsWith('setAside'))).toEqual([]);
  });

  it('troubles nobody, the next person neither, when only the backend never hears of it', async () => {
    phone.stored.set('FCM_Token', 'this phone');
    await app.signIn('asha');
    expect(backend.announcedAt('this phone')).toEqual(['member-asha']);
    await backend.fail(calls.signOut, { status: 500 });
    await app.logout();
    expect(app.readAlerts()).toEqual([]);
    await app.signIn('imran');
    // The backend never heard that asha left, so imran's sign-in has to take the address over from
    // her.
    expect(backend.announcedAt('this phone')).toEqual(['member-imran']);
  });

  it.each(['sign-out', 'sign-in that came to nothing'])(
    'gives up the address for push messages after a %s, as soon as there is a network',
    async (what) => {
      phone.stored.set('FCM_Token', 'hers');
      // Either way the backend may go on sending asha's messages to this address: it missed the
      // sign-out, or the sign-in broke off halfway.
      await backend.fail(what === 'sign-out' ? calls.signOut : calls.readProfile, { status: 500 });
      renewPushAddress.mockReset().mockRejectedValue(new Error('No network'));
      await app.signIn('asha');
      await app.logout();
      // The address could not be renewed, and the app must still know after a restart that this is
      // left to do.
      app = await phone.openApp();
      renewPushAddress.mockReset().mockImplementation(async () => void phone.stored.set('FCM_Token', 'free'));
      await app.settlePushAddress();
      expect(renewPushAddress).toHaveBeenCalledOnce();
      await backend.recover();
      await app.signIn('imran');
      await app.settlePushAddress();
      // Still one call in all: a debt once settled must not cost imran the address that was just
      // announced for him.
      expect(renewPushAddress).toHaveBeenCalledOnce();
      expect(backend.announcedAt('free')).toEqual(['member-imran']);
    },
  );

  it('announces nothing to whoever was signing in when the app ended', async () => {
    phone.stored.set('FCM_Token', 'hers');
    await backend.delay(calls.readProfile, 5);
    void app.signIn('asha');
    // The token is stored but the profile is still on its way, so the app ends in the middle of
    // the sign-in.
    await vi.waitFor(() => expect(phone.stored.has('authToken')).toBe(true));
    app = await phone.openApp();
    // As on a phone, where the app tells of each new address.
    renewPushAddress.mockReset().mockImplementation(async () => {
      phone.stored.set('FCM_Token', 'free');
      await app.tellPushAddress();
    });
    await app.settlePushAddress();
    expect(renewPushAddress).toHaveBeenCalledOnce();
    expect(backend.announcedAt('free')).toEqual([]);
  });

  it('tells the backend at once of an address that changes after a sign-in', async () => {
    phone.stored.set('FCM_Token', 'old address');
    await app.signIn('asha');
    phone.stored.set('FCM_Token', 'new address');
    await app.tellPushAddress();
    expect(backend.announcedAt('new address')).toEqual(['member-asha']);
  });

  it('cuts off an upload that is under way, so that it never reaches the next person', async () => {
    await app.signIn('asha');
    app.startBackupTimer();
    await answer('for nobody else');
    // The upload now needs a new token first, and the delayed sign-in holds it up until the phone
    // has changed hands.
    phone.stored.delete('authToken');
    await backend.delay(calls.signIn, 0.3);
    // Fires the timer without waiting for what it starts, so the sign-out meets the backup under
    // way.
    vi.advanceTimersByTime(60_000);
    await app.logout(false);
    await app.signIn('imran');
    await pause(400);
    // Refused uploads count too: the answer must not even be sent once asha is signed out.
    expect((await uploads()).filter(({ mood }) => mood)).toEqual([]);
    const whoAmI = await app.APICaller(app.getUserInfo, undefined);
    // Asha's delayed sign-in may be answered by now, and its token must not have taken the place
    // of imran's.
    expect(whoAmI).toMatchObject({ ok: true, value: { id: 'member-imran' } });
  });
});
