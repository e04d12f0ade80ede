import { showAlert } from '@/state/alerts';
import { LocaleLookup } from '@/locales';
import { logError } from '@/platform/crashLog';
import { createQueue } from '@/platform/queue';
import { nextTurn, untilTypingPauses } from '@/platform/typing';
import { aheadOf, hasGrown, joinBackup, lineageAs, lineageOf, withLineage } from '@/state/joinTrees';
import type { Marks } from '@/state/application';
import { parseJson } from '@/state/layOver';
import { markJournals } from '@/state/marks';
import { NOBODY, ownerOf, setTokenOwner, tokenOwner } from '@/state/owner';
import { findSetAside, forgetSetAside, setUnreadTreeAside, takeIn } from '@/state/setAside';
import { changeStateVersion } from '@/state/stateVersion';
import { changeTree, custody, persistor, store } from '@/state/store';
import { treeFrom } from '@/state/tree';

import { GETReduxFromServer, getUserInfo, PUTReduxtoServer } from './calls';
import { failure, type Outcome } from './defineCall';
import { ASYNC_KEYS, retrieveNumber, storeData } from './phoneStorage';
import { currentSession } from './session';
import { withToken } from './withToken';

const { currentReduxStateVersion: COUNTED, lastSentReduxStateVersion: SENT } = ASYNC_KEYS;

const done: Outcome<null> = { ok: true, value: null };

/** Waits for a step, and throws when the phone has changed hands meanwhile, so that nothing follows it. */
type Step = <Value>(work: Promise<Value>) => Promise<Value>;

function stepsOfThisSession(): Step {
  const session = currentSession();
  return async (work) => {
    const value = await work;
    // To read, join or pack the tree of years takes a cheap phone longer than a frame.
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

/** The last backup that was sent or joined here: while the backend still has this one, it need not be taken apart. */
let met: { session: string; data: string; marks: Marks; isSent: boolean } | undefined;

const remember = (data: string, marks: Marks, isSent: boolean) => {
  met = { session: currentSession(), data, marks, isSent };
};

const hasMet = (data: string) =>
  met?.data === data && met.session === currentSession() && met.marks === lineageOf(store.getState()).marks;

const settleOn = (version: number) =>
  changeTree((tree) => {
    const { version: known, ahead } = lineageOf(tree);
    return known === version && Object.keys(ahead).length === 0 ? tree : withLineage(tree, { version, ahead: {} });
  });

/** Uploads the tree as it is now, under a version beyond the backup's. */
async function upload(step: Step, backupVersion: number, backupData = ''): Promise<Outcome<null>> {
  const version = await step(changeStateVersion((counted) => Math.max(counted, backupVersion + 1)));
  const tree = store.getState();
  const lineage = lineageAs(tree, version);
  const data = JSON.stringify(withLineage(tree, { ...lineage, takenIn: '' }));
  remember(data, lineage.marks, true);
  // The answer may never come, as when the phone is put away. The tree still has to know its own upload again.
  changeTree((now) => withLineage(now, { ...lineage, version: backupVersion, ahead: aheadOf(tree) }));
  // Also after a restart, or its old values would count as new ones. A full phone backs up all the same.
  await step(persistor.flush().catch(() => undefined));
  const grewFrom = { version: backupVersion, length: backupData.length };
  const reply = await step(withToken(PUTReduxtoServer, { data, version, grewFrom }));
  if (!reply.ok) return reply;
  if (reply.value !== version) {
    const kept = await step(withToken(GETReduxFromServer, undefined));
    if (!kept.ok) return kept;
    if (!hasMet(String(kept.value.data))) return failure('overtaken');
  }
  settleOn(version);
  await step(storeData(SENT, String(version)));
  return done;
}

/** The backup is read before every upload: it may hold years that this phone knows nothing of. */
async function joinAndUpload(step: Step): Promise<Outcome<null>> {
  const reply = await step(withToken(GETReduxFromServer, undefined));
  if (!reply.ok) return reply;
  const { version } = reply.value;
  const data = String(reply.value.data);
  if (version <= 0) return upload(step, 0);

  if (hasMet(data)) {
    if (met?.isSent) settleOn(version);
  } else {
    // After a start nothing is marked yet, and each piece of that work would hold up a tap.
    const isFirst = !met;
    if (isFirst) await step(markJournals(store.getState()));
    const backup = treeFrom(parseJson(data));
    if (!backup || ![NOBODY, ownerOf(store.getState())].includes(ownerOf(backup))) return failure('failed');
    if (isFirst) await step(nextTurn());
    changeTree((tree) => joinBackup(tree, backup, version));
    remember(data, lineageOf(store.getState()).marks, false);
    if (isFirst) await step(nextTurn());
  }
  if (await step(hasCountedChanges())) return upload(step, version, data);
  await step(changeStateVersion((counted) => Math.max(counted, version)));
  await step(storeData(SENT, String(version)));
  return hasGrown(store.getState()) ? upload(step, version, data) : done;
}

/** An older tree that arrives late would win, so meetings wait for one another. */
const inTurn = createQueue();

/** Makes one tree of the open one, the one set aside and the backup. When it works, the backend has it. */
export function meetBackup(): Promise<Outcome<null>> {
  const step = stepsOfThisSession();

  async function meet(): Promise<Outcome<null>> {
    const confirmed = await step(custody.confirm());
    const owner = confirmed ? ownerOf(confirmed) : NOBODY;
    if (owner === NOBODY) return failure('signedOut');
    // One that cannot be read now stays where it is, for the next meeting.
    const aside = await step(findSetAside(owner).catch(() => undefined));
    if (aside) changeTree((tree) => takeIn(tree, aside));

    const named = await nameTokens(step);
    let outcome = named.ok ? await joinAndUpload(step) : named;
    // Another phone's upload came between the reading and ours.
    if (!outcome.ok && outcome.reason === 'overtaken') outcome = await joinAndUpload(step);
    if (outcome.ok && aside) await forgetSetAside(owner, aside).catch(logError);
    return outcome;
  }

  return inTurn(meet).catch(() => failure('failed'));
}

/** At the sign-in of a member: brings back what this phone set aside and what the backend keeps. */
export async function populateReduxFromServerOnLogin(): Promise<void> {
  await setUnreadTreeAside().catch(logError);
  await meetBackup();
  // The counter begins once the backup is read. An upload that failed after that is the timer's to repeat.
  if (await retrieveNumber(COUNTED).catch(() => undefined)) return;
  showAlert({
    title: LocaleLookup('backend_backup_not_reached'),
    message: LocaleLookup('backend_backup_not_reached_message'),
  });
}

/** Whether the phone has something for the backup, or has yet to see it. */
export async function isMeetingDue(): Promise<boolean> {
  const tree = await custody.confirm();
  if (!tree) return false;
  const sent = await retrieveNumber(SENT);
  if (sent === undefined || (await hasCountedChanges())) return true;
  // The app was closed, or the phone full, before the tree of the last meeting was stored.
  if (lineageOf(tree).version !== sent && (await tokenOwner()) !== undefined) return true;
  return (await findSetAside(ownerOf(tree))) !== undefined;
}
