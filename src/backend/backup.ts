import { showAlert } from '@/state/alerts';
import { LocaleLookup } from '@/locales';
import { logError } from '@/platform/crashLog';
import { hasTabs } from '@/platform/tabs';
import { nextTurn, untilTypingPauses } from '@/platform/typing';
import { parseJson } from '@/state/layOver';
import { withHistory } from '@/state/merging/history';
import { lookAhead } from '@/state/merging/items';
import { hasGrown, mergeBackup, mergeKept, signed } from '@/state/merging/merge';
import { NOBODY, ownerOf, setTokenOwner, tokenOwner } from '@/state/keeping/owner';
import { findSetAside, forgetSetAside } from '@/state/keeping/setAside';
import { changeStateVersion } from '@/state/keeping/stateVersion';
import { changeTree, custody, persistor, store } from '@/state/keeping/store';
import { treeFrom } from '@/state/tree';

import { GETReduxFromServer, getUserInfo, PUTReduxtoServer, type Backup } from './calls';
import { failure, type Outcome } from './defineCall';
import { ASYNC_KEYS, retrieveNumber, storeData } from './phoneStorage';
import { createSessionQueue, currentSession } from './session';
import { withToken } from './withToken';

const { currentReduxStateVersion: COUNTED, lastSentReduxStateVersion: SENT } = ASYNC_KEYS;

const done: Outcome<null> = { ok: true, value: null };

/** Waits for a step, and throws when the phone has changed hands meanwhile, so that nothing follows it. */
type Step = <Value>(work: Promise<Value>) => Promise<Value>;

function stepsOfThisSession(): Step {
  const session = currentSession();
  return async (work) => {
    const value = await work;
    // To read, merge or pack the tree of years takes a cheap phone longer than a frame.
    await nextTurn();
    await untilTypingPauses();
    if (session !== currentSession()) throw new Error('The session is over');
    return value;
  };
}

/** Of tokens that do not say whose they are, the backend is asked. */
async function nameTokens(step: Step): Promise<Outcome<null>> {
  if ((await step(tokenOwner())) !== undefined) return done;
  const reply = await step(withToken(getUserInfo, undefined));
  if (!reply.ok) return reply;
  await step(setTokenOwner(String(reply.value.id)));
  return done;
}

async function hasCountedChanges(): Promise<boolean> {
  return ((await retrieveNumber(COUNTED)) ?? 0) > ((await retrieveNumber(SENT)) ?? 0);
}

/** The last backup that was sent or merged here: while the backend still has this one, there is nothing to merge. */
let met: (Backup & { session: string }) | undefined;

const remember = (backup: Backup) => {
  met = { ...backup, session: currentSession() };
};

const lastMet = () => (met?.session === currentSession() ? met : undefined);

/** Uploads the tree as it is now, under a version beyond the backup's. */
async function upload(step: Step, before: Backup): Promise<Outcome<null>> {
  const version = await step(changeStateVersion((counted) => Math.max(counted, before.version + 1)));
  changeTree(signed);
  const data = JSON.stringify(store.getState());
  // After a restart, too, the phone must know what it has signed. A full one backs up all the same.
  await step(persistor.flush().catch(() => undefined));
  const reply = await step(withToken(PUTReduxtoServer, { before, backup: { version, data } }));
  if (!reply.ok) return reply;
  if (reply.value !== version) {
    const kept = await step(withToken(GETReduxFromServer, undefined));
    if (!kept.ok) return kept;
    if (kept.value.data !== data) return failure('overtaken');
  }
  remember({ version, data });
  changeTree((now) => withHistory(now, { isAhead: false }));
  await step(storeData(SENT, String(version)));
  return done;
}

/** The backup is read before every upload: it may hold years that this phone knows nothing of. */
async function mergeAndUpload(step: Step): Promise<Outcome<null>> {
  const reply = await step(withToken(GETReduxFromServer, undefined));
  if (!reply.ok) return reply;
  const { version, data } = reply.value;
  if (version <= 0) return upload(step, reply.value);

  if (data !== lastMet()?.data) {
    const backup = treeFrom(parseJson(data));
    if (!backup || ![NOBODY, ownerOf(store.getState())].includes(ownerOf(backup))) return failure('failed');
    changeTree((tree) => mergeBackup(tree, backup));
    remember(reply.value);
  }
  if ((await step(hasCountedChanges())) || hasGrown(store.getState())) return upload(step, reply.value);
  await step(changeStateVersion((counted) => Math.max(counted, version)));
  await step(storeData(SENT, String(version)));
  return done;
}

/** An older tree that arrives late would win, so meetings wait for one another. */
const inTurn = createSessionQueue();

/** Makes one tree of the open one, the one set aside and the backup. When it works, the backend has it. */
export function meetBackup(): Promise<Outcome<null>> {
  const session = currentSession();
  const step = stepsOfThisSession();

  async function meet(): Promise<Outcome<null>> {
    const confirmed = await step(custody.confirm());
    const owner = confirmed ? ownerOf(confirmed) : NOBODY;
    if (owner === NOBODY) return failure('signedOut');
    if (!hasMet()) {
      await step(lookAhead(store.getState()));
      // Each tab begins with the stored name, and of two changes under one name the second passes for seen.
      if (hasTabs) changeTree((tree) => withHistory(tree, { author: '' }));
    }
    // One that cannot be read now stays where it is, for the next meeting.
    const aside = await step(findSetAside(owner).catch(() => undefined));
    if (aside) changeTree((tree) => mergeKept(tree, aside.tree));

    const named = await nameTokens(step);
    let outcome = named.ok ? await mergeAndUpload(step) : named;
    // Another phone's upload came between the reading and ours.
    if (!outcome.ok && outcome.reason === 'overtaken') outcome = await mergeAndUpload(step);
    if (outcome.ok && aside) await forgetSetAside(owner, aside).catch(logError);
    return outcome;
  }

  return inTurn(meet).catch((error: unknown) => {
    // What breaks off because the phone has changed hands is no fault.
    if (session === currentSession()) logError(error);
    return failure('failed');
  });
}

/** At the sign-in of a member: brings back what this phone set aside and what the backend keeps. */
export async function populateReduxFromServerOnLogin(): Promise<void> {
  await meetBackup();
  // The counter begins once the backup is read. An upload that failed after that is the timer's to repeat.
  if (await retrieveNumber(COUNTED).catch(() => undefined)) return;
  showAlert({
    title: LocaleLookup('backend_backup_not_reached'),
    message: LocaleLookup('backend_backup_not_reached_message'),
  });
}

/** Whether the phone has seen since its start what others have put into the backup. */
export const hasMet = (): boolean => lastMet() !== undefined;

/** Whether the phone has something for the backup. */
export async function isMeetingDue(): Promise<boolean> {
  const tree = await custody.confirm();
  if (!tree) return false;
  const sent = await retrieveNumber(SENT);
  if (sent === undefined || (await hasCountedChanges())) return true;
  // Another tab has sent its own changes, and with them counted ours as sent.
  if (hasMet() && lastMet()?.version !== sent) return true;
  return (await findSetAside(ownerOf(tree))) !== undefined;
}
