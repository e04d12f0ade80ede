/*
 * Plays through what becomes of a person's stored tree when phones, networks and people change. A
 * journey puts a backup into the test backend or a tree into the phone, acts through `Phone`, and
 * reads the outcome from the screen, from `localStorage` or from the calls that the backend
 * received. `wait` moves the page's clock on so that timers fire, while `until` polls in real time
 * for what those timers set going; a check that follows a timer often needs both, in this order.
 */
import { expect, journey } from './journey';
import { atTheDoor, type Phone, type Tree } from './Phone';
import { calls } from '../../server/TestBackend';

/** What somebody had reached on the phone they used before. */
const earlier: Tree = {
  currentApplicationState: { shouldShowSelectLanguage: false, shouldShowFre: false, isUserDemographicSaved: true },
  currentUserState: { loginState: { showLoginFre: false } },
  selfDiscoveryState: { showIntro: false, level2: { isLocked: false } },
};

/**
 * Changes the self-discovery slice, so that there is something new to back up. It needs a page
 * with the menu button and a tree like `earlier`, whose intro is over.
 */
const answerFirstLevel = async (phone: Phone) => {
  await phone.press('Menu');
  await phone.press('Self Discovery');
  await phone.press(/Weight of my problem/);
  await phone.goOn(5);
  await phone.sees(/Report/);
  await phone.goOn();
  await phone.press('Okay');
  await phone.arrivesAt('selfDiscovery');
};

journey(
  'what was reached on another phone comes back, and what follows is backed up once',
  async ({ phone, backend }) => {
    backend.keepBackup('asha', 7, earlier);
    await phone.open(atTheDoor);
    await phone.signIn('asha');
    await phone.arrivesAt('home');
    // Restoring must not count as a change. The empty list also means that the single save counted
    // below comes from the level answered in between.
    expect(await backend.received(calls.saveBackup)).toEqual([]);

    await answerFirstLevel(phone);
    await phone.wait(1);
    await phone.until(() => backend.backupOf('asha')?.version !== 7);
    // The first save has arrived by now; this further minute gives a needless second one the time
    // to show itself.
    await phone.wait(1);
    expect(await backend.received(calls.saveBackup)).toHaveLength(1);
    expect(backend.backupOf('asha')?.version).toBe(Number(await phone.stored('currentReduxStateVersion')));
  },
);

journey('a backup that cannot be read is never overwritten', async ({ phone, backend }) => {
  backend.keepBackup('asha', 7, earlier);
  await backend.fail(calls.readBackup, { status: 500 });
  await phone.open(atTheDoor);
  await phone.signIn('asha');
  await phone.sees(/backup is not here yet/);
  await phone.press('Okay');
  // Counted before the clock moves, so that a larger number proves a new try and not the one made
  // at sign-in.
  const tries = (await backend.received(calls.readBackup)).length;
  await phone.wait(1);
  await phone.until(async () => (await backend.received(calls.readBackup)).length > tries);
  // The backup has still not been read, so a save here would have put a tree without its contents
  // over version 7.
  expect(await backend.received(calls.saveBackup)).toEqual([]);

  await backend.recover();
  await phone.wait(1);
  await phone.arrivesAt('home');
  // Seven or more: a save after the successful read may raise the version, but a phone that counts
  // from its own start would lower it.
  expect(backend.backupOf('asha')?.version).toBeGreaterThanOrEqual(7);
});

journey('a phone without a network and with an old token works again with one', async ({ phone, backend }) => {
  await phone.openAs('asha', { scene: 'userProfile' });
  await phone.loseNetwork();
  await phone.restart();
  await phone.sees(/could not load your details/);
  await phone.press('Okay');
  await phone.press('Female');
  await phone.press('18-25');
  await phone.press('Save');
  await phone.press('Stay here');
  await phone.regainNetwork();
  await phone.press('Save');
  await phone.sees('Saved');
  // Earlier calls may have failed; the last one has to get through.
  expect((await backend.received(calls.saveProfile)).at(-1)?.status).toBe(200);
});

journey('nothing of one person reaches the next on the same phone', async ({ phone, backend }) => {
  backend.keepBackup('asha', 7, earlier);
  // The same tree under another version, so that a mix-up of the two backups shows in the number.
  backend.keepBackup('imran', 3, earlier);
  await phone.open(atTheDoor);
  await phone.signIn('asha');
  await phone.arrivesAt('home');
  await answerFirstLevel(phone);
  // There is no restart between the two people, so what the app holds in memory is put to the test
  // along with what it has stored.
  await phone.handTo('imran');
  await phone.press('Menu');
  await phone.wait(1);
  expect(backend.backupOf('imran')).toEqual({ version: 3, tree: earlier });
  const { selfDiscoveryState } = JSON.parse((await phone.stored('root'))!) as Tree;
  expect(selfDiscoveryState).toMatchObject({ level1: { responses: {} } });
});

journey('a full phone says so, and keeps the person in until there is room again', async ({ phone }) => {
  await phone.openAs('asha', { tree: earlier });
  await answerFirstLevel(phone);
  // Replacing the method on the prototype makes every later `setItem` of this page throw. The real
  // one lives on in the closure of `freeSpace`; a reload would undo the whole trick, so the
  // journey moves by buttons alone.
  await phone.page.evaluate(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = () => {
      throw new DOMException('The quota has been exceeded', 'QuotaExceededError');
    };
    Object.assign(window, { freeSpace: () => Object.assign(Storage.prototype, { setItem }) });
  });
  await phone.press('Home');
  await phone.press(/Breaking Barriers/);
  await phone.sees('This phone is not saving');
  await phone.press('Okay');
  await phone.press('Home');
  await phone.press('Menu');
  await phone.press('Sign out');
  await phone.sees('You are still signed in');
  await phone.press('Okay');

  // Passed as a string, since `freeSpace` exists on the page's `window` and not in this module.
  await phone.page.evaluate('freeSpace()');
  await phone.press('Sign out');
  await phone.sees('Your language preferences can be changed at any time.');
});

journey('a tree that another app has written breaks no page with a name that is none here', async ({ phone }) => {
  // Plain objects inherit a `constructor`, so looking this name up in a table gives a function
  // instead of `undefined`, unless own keys are checked.
  const name = 'constructor';
  const selfDiscoveryState = {
    ...earlier['selfDiscoveryState'],
    level3: { homeState: { homeTypeChosen: name } },
    savedPostersMySpace: { level1: [{ reportType: name }] },
  };
  await phone.openAs('asha', { scene: 'sdLevel3', tree: { selfDiscoveryState } });
  await phone.press(/^My result/);
  await phone.press('Okay');

  // Each `openAs` writes `root` anew and loads the page, so one opening does not build on the tree
  // of the one before.
  await phone.openAs('asha', { tree: { selfDiscoveryState } });
  await phone.press('My Space');
  await phone.press('My reports');
  await phone.control(/^Weight of my problem, Saved/).waitFor();

  const breakingBarrierState = { showIntro: false, showMenu: false, showSelectedBarriersList: [name] };
  await phone.openAs('asha', { scene: 'breakingBarriers', tree: { breakingBarrierState } });
  await phone.sees('One barrier at a time');
  // `count` does not wait, so the heading has to be seen first; otherwise a page still loading
  // would also give 0.
  expect(await phone.page.getByRole('menuitem').count()).toBe(0);
});

journey(
  'what another phone brings to an open list is there, and stays when it is saved',
  async ({ phone, backend }) => {
    const kitOf = (...answer: string[]) => ({
      calmingSoothingState: { level2: { responses: { 0: { answer, prev: null, next: null } } } },
    });
    backend.keepBackup('asha', 7, kitOf('Counting', 'Fist Power', 'Tea with Amma'));
    // The read fails at first, so that the list is already changed when the backup arrives.
    await backend.fail(calls.readBackup, { status: 500 });
    await phone.openAs('asha', { scene: 'CSUnit2GroundingKitEdit' });
    await phone.press('Grass Walk');
    await backend.recover();
    await phone.wait(1);
    await phone.until(async () => /Tea with Amma/.test((await phone.stored('root')) ?? ''));
    // A changed list stays as it is until the change is taken back.
    expect(await phone.canRead('Tea with Amma')).toBe(false);
    // The second press undoes the first, and an unchanged list may take in what has come.
    await phone.press('Grass Walk');
    await phone.sees('Tea with Amma');

    // What is not in sight may not be lost, even if the app ends before the save.
    await phone.press('Grass Walk');
    // Version 90 is far above 7, so the restarted app has something newer to fetch.
    backend.keepBackup('asha', 90, kitOf('Counting', 'Fist Power', 'Tea with Amma', 'My cat'));
    await phone.restart();
    await phone.sees('Grass Walk');
    await phone.wait(1);
    await phone.until(async () => /My cat/.test((await phone.stored('root')) ?? ''));
    // The stored tree has the new entry by now, so its absence from the screen means that the open
    // list held it back, not that it is late.
    expect(await phone.canRead('My cat')).toBe(false);
    await phone.press('Done');
    await phone.until(async () => /Grass Walk/.test((await phone.stored('root')) ?? ''));
    // Saving adds to what was stored: the two entries that the changed list did not show must
    // outlive it.
    for (const way of ['Tea with Amma', 'My cat']) expect(await phone.stored('root')).toContain(way);
  },
);

journey('what is taken out of a kit stays out, also when a sign-out comes before the save', async ({ phone }) => {
  // Without a person or a tree `open` writes nothing to storage, so the page starts from what the
  // phone has kept.
  const toKit = () => phone.open({ scene: 'CSUnit2GroundingKitEdit' });
  const isKept = async () => /Grass Walk/.test((await phone.stored('root')) ?? '');
  await phone.openAs('asha');
  await toKit();
  for (const way of ['Grass Walk', 'Fist Power', 'Counting', 'Chair Focus', 'Done']) await phone.press(way);
  await phone.until(isKept);
  await toKit();
  await phone.press('Grass Walk');
  await phone.handTo('asha');
  // The item is still in the stored kit, because `Done` has not been pressed since it was taken
  // out. Waiting for it here keeps the last check from passing on a tree that never had it.
  await phone.until(isKept);
  await toKit();
  // Only `Done` is pressed this time, so the removal has to come from the change left unsaved
  // before the sign-out.
  await phone.press('Done');
  await phone.until(async () => !(await isKept()));
});
