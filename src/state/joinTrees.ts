import type { Items, Lineage, Marks } from './application';
import { shareEqual, shortly } from './fingerprint';
import { heldBefore, itemsIn, itemsOf } from './items';
import type { Join, Meeting } from './joins';
import { looksAs, markIn, markOf, marksOf, nameOf, parts, valueAt, valuesOf } from './marks';
import { joinPasts, isGuestsBefore, knows, pastOf, pastsFrom, withChange, withGuestsChange, type Past } from './past';
import { changeAt } from './slice';
import { initialState, type RootState } from './tree';

const rankOf = (tree: RootState, part: Join) => part.rank?.(valuesOf(tree, part)) ?? 0;

export const lineageOf = (tree: RootState): Lineage => tree.currentApplicationState.lineage;

export const withLineage = (tree: RootState, change: Partial<Lineage>): RootState =>
  changeAt(tree, 'currentApplicationState.lineage', (lineage) => ({ ...lineage, ...change }));

const hasChanged = (tree: RootState, part: Join) => !looksAs(tree, part, lineageOf(tree).marks);

/** The parts that are newer than in the backup that the tree grew from, with the look that the backup has there. */
export function aheadOf(tree: RootState): Marks {
  const { marks, ahead } = lineageOf(tree);
  const changed = parts.filter((part) => hasChanged(tree, part)).map((part) => [nameOf(part), markIn(marks, part)]);
  return { ...Object.fromEntries(changed), ...ahead };
}

/** Whether the tree holds anything that the backup it grew from does not. */
export const hasGrown = (tree: RootState): boolean => Object.keys(aheadOf(tree)).length > 0;

/** Joins two trees of one person, each part in the way that its slice names. */
function join(ours: RootState, theirs: RootState, meet: (part: Join) => Meeting): RootState {
  let joined = theirs;
  for (const part of parts) {
    const meeting = meet(part);
    const lead = meeting.isClash ? rankOf(ours, part) - rankOf(theirs, part) : 0;
    const oursLeads = lead === 0 ? meeting.oursLeads : lead > 0;
    for (const place of part.places) {
      const [our, their] = [valueAt(ours, place), valueAt(theirs, place)];
      const value = our === their ? our : part.join(our, their, { ...meeting, oursLeads });
      joined = changeAt(joined, place as never, () => value as never);
    }
  }
  return joined;
}

/**
 * Joins two trees that this phone kept. Where one side must give way, a change beats none, ours beats theirs, and
 * between two unchanged ones the newer counts.
 */
export function joinTrees(ours: RootState, theirs: RootState): RootState {
  const [our, their] = [lineageOf(ours), lineageOf(theirs)];
  const isOursLater = our.version > their.version;
  const joined = join(ours, theirs, (part) => {
    const [isOurs, isTheirs] = [hasChanged(ours, part), hasChanged(theirs, part)];
    const [ourPast, theirPast] = [our, their].map(({ past }) => past[nameOf(part)] ?? []) as [Past, Past];
    const [knowsTheirs, isKnown] = [knows(ourPast, theirPast), knows(theirPast, ourPast)];
    const isOursNewer = knowsTheirs === isKnown ? isOursLater : knowsTheirs;
    return {
      wasShared: heldBefore(our.items[nameOf(part)], their.items[nameOf(part)]),
      oursLeads: isOurs || (isOursNewer && !isTheirs),
      isClash:
        (isOurs && !looksAs(theirs, part, our.marks)) ||
        (isTheirs && !looksAs(ours, part, their.marks)) ||
        (ourPast.length > 0 && theirPast.length > 0 && !knowsTheirs && !isKnown),
    };
  });
  return withLineage(joined, { ...(isOursLater ? our : their), takenIn: our.takenIn });
}

/** The lineage of a tree from the moment at which it is the backup. */
export function lineageAs(tree: RootState, version: number): Omit<Lineage, 'takenIn'> {
  const marks = marksOf(tree);
  const known = lineageOf(tree);
  const pasts = parts.map((part) => {
    const name = nameOf(part);
    const before = pastOf(known, name);
    return [name, hasChanged(tree, part) ? withChange(before, marks[name], version) : before] as const;
  });
  const past = pastsFrom(pasts);
  return { version, marks, past, items: itemsOf(tree, past, known.items), guest: known.guest, ahead: {} };
}

const areTexts = (list: unknown) => Array.isArray(list) && list.every((text) => typeof text === 'string');

/** Where another client has spoilt the lineage, its tree counts as one that comes from nowhere. */
function withSoundLineage(backup: RootState): RootState {
  const { marks, past, items, guest } = lineageOf(backup);
  const held = [...Object.values(items), ...Object.values(guest.items)].map((one) => one && Object.values(one));
  const lists = [Object.values(marks), ...Object.values(past), ...held];
  return lists.every(areTexts) ? backup : withLineage(backup, lineageOf(initialState));
}

/**
 * Joins the backup into a tree, which from then on has grown from that backup. Whoever wrote the backup may not
 * have known ours: another client never reads before it writes, and some backends let the last upload win.
 */
export function joinBackup(tree: RootState, received: RootState, version: number): RootState {
  const known = lineageOf(tree);
  const backup = withSoundLineage(shareEqual(received, tree));
  if (version === known.version && parts.every((part) => looksAs(backup, part, known.marks))) return tree;

  const base = lineageOf(backup);
  if (Object.keys(base.marks).length > 0 && Object.keys(base.past).length === 0)
    return joinOldBackup(tree, backup, version);

  const isGuests = base.version !== version || parts.some((part) => hasChanged(backup, part));
  const marks = marksOf(backup);
  const items: Items = {};
  const past = { ...known.past };
  // Without a version it has taken nothing over, and may never have known what it lacks.
  const isSeenAgain = base.version > 0 && known.guest.began === base.version && known.guest.last < version;
  const seen = isSeenAgain ? known.guest.items : {};
  const told = base.guest.began > 0 ? base.guest : known.guest;
  const guest = isGuests ? { began: base.version, last: version, items: { ...seen } } : told;
  const ahead: Marks = {};
  const joined = join(tree, backup, (part) => {
    const name = nameOf(part);
    const ourPast = pastOf(known, name);
    const takenOver = base.past[name] ?? [];
    const [had, hasSeen] = [base.items[name], seen[name]];
    const held = itemsIn(backup, part, [], had);
    // What it added and took out again looks as it did before.
    const isChangedAgain = !!hasSeen && `${Object.keys(hasSeen)}` !== `${Object.keys(held)}`;
    const isChangeOfGuest = isGuests && (hasChanged(backup, part) || isChangedAgain);
    const theirPast = isChangeOfGuest ? withGuestsChange(takenOver, marks[name], version) : takenOver;
    past[name] = joinPasts(theirPast, ourPast);
    const theirs = itemsIn(backup, part, theirPast, had);
    const ours = known.items[name] ?? {};
    if (Object.keys(theirs).length > 0) items[name] = theirs;
    if (isChangeOfGuest) guest.items[name] = theirs;

    // Each side had it in its list, or knows the change by which it came to the other's.
    const wasShared = (text: string) => {
      const item = shortly(text);
      const hadOurs = item in ours || item in (hasSeen ?? {}) || knows(ourPast, [theirs[item] ?? '']);
      return hadOurs && (item in (hasSeen ?? had ?? {}) || knows(theirPast, [ours[item] ?? '']));
    };
    if (ourPast.length === 0 || knows(theirPast, ourPast) || (isGuests && isGuestsBefore(ourPast, version))) {
      return meetSince(known.marks, tree, backup, part, name in known.ahead ? wasShared : heldBefore(ours));
    }
    const isClash = isChangedAgain || (theirPast.length > 0 && !knows(ourPast, theirPast));
    if (isClash && !(name in known.ahead)) return { oursLeads: hasChanged(tree, part), isClash, wasShared };
    // What stays as it is here is no new change, or it would win over what followed it on another phone.
    if (!looksAs(backup, part, known.marks)) ahead[name] = markOf(backup, part);
    past[name] = joinPasts(ourPast, theirPast);
    if (known.marks[name]) marks[name] = known.marks[name];
    else delete marks[name];
    items[name] = { ...theirs, ...ours };
    return { oursLeads: true, isClash, wasShared };
  });
  return withLineage(joined, { version, marks, past: pastsFrom(Object.entries(past)), items, guest, ahead });
}

/** Both sides grew from something that looked as these marks say. */
function meetSince(
  marks: Marks,
  ours: RootState,
  theirs: RootState,
  part: Join,
  wasShared: Meeting['wasShared'] = () => false,
): Meeting {
  const [isOurs, isTheirs] = [!looksAs(ours, part, marks), !looksAs(theirs, part, marks)];
  return { oursLeads: isOurs || !isTheirs, isClash: isOurs && isTheirs, wasShared };
}

/** Earlier versions of the app uploaded the marks of the backup before, and no past. */
function joinOldBackup(tree: RootState, backup: RootState, version: number): RootState {
  const known = lineageOf(tree);
  const base = lineageOf(backup);
  const isBlind = version <= known.version || (base.version > 0 && base.version < known.version);
  const joined = join(tree, backup, (part) => {
    const hadOurs = markIn(base.marks, part) === markIn(known.marks, part);
    const before = hadOurs ? known.marks : { ...known.marks, ...known.ahead };
    return meetSince(isBlind ? base.marks : before, tree, backup, part);
  });
  const marks = marksOf(backup);
  const past = parts.map((part) => {
    const name = nameOf(part);
    return [name, joinPasts(pastOf({ past: {}, marks }, name), pastOf(known, name))] as const;
  });
  return withLineage(joined, {
    version,
    marks,
    past: pastsFrom(past),
    items: itemsOf(backup, pastsFrom(past)),
    ahead: {},
  });
}
