/*
 * Plays random histories on two or three phones that share one backup, and checks that they end up
 * alike. Each copy carries its tree together with the deeds that went into it, so the test knows
 * what every writer had in sight. From that it works out the last word on an item independently of
 * the merge, and compares it with what the trees hold.
 */
import { expect, test } from 'vitest';

import { changeAt } from '../slice';
import { asResponses, kitIn } from '../storedKit';
import { initialState, type RootState } from '../tree';
import { withHistory } from './history';
import { hasGrown, mergeBackup, signed } from './merge';

/** One change, with all that its writer had in sight. */
interface Deed {
  item: string;
  /**
   * Undefined once a way has been taken out of the kit.
   */
  look: string | undefined;
  inSight: ReadonlySet<Deed>;
}

/** A tree, and all that was done in it and in those that it met. */
interface Copy {
  tree: RootState;
  deeds: ReadonlySet<Deed>;
}

/**
 * Also stands for a backup that nobody has written yet, which `meet` recognises by identity.
 */
const fresh: Copy = { tree: initialState, deeds: new Set() };

const JOURNAL = 'managingAnxietyState.level2.responses';
const KIT = 'calmingSoothingState.level2.responses';
const dayOf = (item: string) => `2027-01-01T10:${item.padStart(2, '0')}`;

const journalOf = (tree: RootState) => tree.managingAnxietyState.level2.responses;
const waysOf = (tree: RootState) => kitIn(tree.calmingSoothingState.level2.responses).ways;

const itemsOf = (tree: RootState): Record<string, string> =>
  Object.fromEntries([
    ...Object.values(journalOf(tree)).map(({ answer }) => [answer[1]!, answer[2]!]),
    ...waysOf(tree).map((way) => [way, 'chosen']),
  ]);

/** The same numbers for the same seed. */
function dice(seed: number) {
  // The products stay far below 2^53, so the sequence is exact.
  let state = seed * 7919 + 1;
  return (sides: number) => (state = (state * 48_271) % 2_147_483_647) % sides;
}

/** Writes a note, rewords one, or takes something into the kit or out of it. */
function act({ tree, deeds }: Copy, roll: ReturnType<typeof dice>, step: number): Copy {
  const done = (changed: RootState, item: string, look?: string) => ({
    tree: changed,
    deeds: new Set([...deeds, { item, look, inSight: deeds }]),
  });
  const notes = Object.entries(journalOf(tree));
  const write = (key: string, item: string) =>
    done(
      changeAt(tree, JOURNAL, (journal) => ({ ...journal, [key]: { answer: [dayOf(item), item, `outcome ${step}`] } })),
      item,
      `outcome ${step}`,
    );
  const kind = roll(4);
  // Two phones that haven't met may both use the same key for different notes.
  if (kind === 0) return write(String(notes.length), String(step));
  if (kind === 1 && notes.length > 0) {
    const [key, { answer }] = notes[roll(notes.length)]!;
    // Key, day and item stay as they were, only the outcome changes.
    return write(key, answer[1]!);
  }
  const way = ['tea', 'sun', 'my cat'][roll(3)]!;
  const ways = waysOf(tree);
  const isIn = ways.includes(way);
  const others = ways.filter((one) => one !== way);
  const kit = asResponses({ ways: isIn ? others : [...ways, way], statements: [] });
  return done(
    changeAt(tree, KIT, () => kit),
    way,
    isIn ? undefined : 'chosen',
  );
}

test('whatever two or three phones do, they come to rest with the last word on everything', () => {
  for (let seed = 1; seed <= 40; seed += 1) {
    const roll = dice(seed);
    const phones = Array.from({ length: 2 + (seed % 2) }, () => fresh);
    let backup = fresh;

    /** Reads the backup and uploads what is new. An answer may be lost. */
    const meet = (at: number, isAnswered: boolean): boolean => {
      const { tree, deeds } = phones[at]!;
      // The round trip through JSON leaves the backup no objects in common with the phone, as with
      // a real download.
      const joined = backup === fresh ? signed(tree) : mergeBackup(tree, JSON.parse(JSON.stringify(backup.tree)));
      phones[at] = { tree: joined, deeds: new Set([...deeds, ...backup.deeds]) };
      if (!hasGrown(joined)) return false;
      backup = phones[at];
      // With a lost answer the phone keeps its joined tree but doesn't learn that the backup has
      // it.
      if (isAnswered) phones[at] = { ...backup, tree: withHistory(joined, { isAhead: false }) };
      return true;
    };

    for (let step = 0; step < 25; step += 1) {
      const at = roll(phones.length);
      if (roll(3) > 0) phones[at] = act(phones[at]!, roll, step);
      else meet(at, roll(4) > 0);
    }
    // The first round gathers everything in the backup, the second brings it to the phones that
    // met it early. After that nobody may have anything left to upload.
    for (let round = 0; round < 2; round += 1) for (const at of phones.keys()) meet(at, true);
    expect(phones.map((_, at) => meet(at, true))).not.toContain(true);

    const found = itemsOf(backup.tree);
    for (const { tree } of phones) expect(itemsOf(tree)).toEqual(found);
    const deeds = [...backup.deeds];
    // Only a deed whose writer had seen all others on the same item has the last word. Where two
    // were done out of each other's sight and nothing followed, no outcome is demanded beyond the
    // phones agreeing.
    for (const { item, look } of deeds.filter((deed) => {
      const others = deeds.filter((other) => other.item === deed.item && other !== deed);
      return others.every((other) => deed.inSight.has(other));
    })) {
      // Seed and item are compared along so that a failure names them.
      expect([seed, item, found[item]]).toEqual([seed, item, look]);
    }
  }
});
