/*
 * Checks how two trees that parted come together again: trees of two phones, trees kept on one
 * phone, a page left open, and another client that hands back an old history or none. Cases are
 * written as values by place; `put` lays them on a tree, `uploaded` signs it as a backup would be,
 * and a merge function joins the two sides. Both sides mostly start from one signed tree, since
 * only a common history lets the merge tell something taken out from something not seen yet.
 * Expected trees are built from the result itself or from a known tree, so a failure shows just
 * the places that matter.
 */
import { describe, expect, test } from 'vitest';

import { keepLatest } from '../levels';
import { changeAt } from '../slice';
import { initialState, type RootState } from '../tree';
import { historyOf, withHistory } from './history';
import { hasGrown, mergeBackup, mergeKept, mergePage, signed } from './merge';

/** Values by their place in the tree. */
type Places = Record<string, unknown>;

/**
 * Lays the values on the tree one after another and leaves the rest as it was. Signing is not part
 * of it, so a tree that comes from here holds changes its history doesn't know yet. The casts are
 * needed because a place is a plain string here, which also means that the compiler won't notice a
 * misspelt one.
 */
const put = (tree: RootState, places: Places = {}) =>
  Object.entries(places).reduce((next, [place, value]) => changeAt(next, place as never, () => value as never), tree);

/** A tree from the moment at which it is the backup. */
const uploaded = (tree: RootState) => withHistory(signed(tree), { isAhead: false });

/**
 * In a journal the first text is the date, and an entry is known by its first two. So entry(MON,
 * 'a') and entry(MON, 'a', 'worked') are one entry at stages 2 and 3, and the second form wins. In
 * a kit, a ladder or a plan the same shape carries other texts.
 */
const entry = (...answer: string[]) => ({ answer, prev: null, next: null });
/**
 * `prev` must come after the spread, which brings a null. The stage of such an entry is Infinity,
 * so it beats a form with any number of texts; of two deleted forms neither is further, and ours
 * stays.
 */
const deleted = (...answer: string[]) => ({ ...entry(...answer), prev: 'deleted' });
/**
 * Gives the running count that lists have in the tree: counted(a, b) is { 0: a, 1: b }. A single
 * argument still makes a list, with its one entry under 0.
 */
const counted = (...entries: unknown[]) => Object.fromEntries(entries.entries());
/**
 * Takes the months 1 to 9 only, as the zero before the digit is fixed: 10 would give 2026-010.
 */
const saved = (month: number, reportType?: string) => ({ timeofUpdate: `2026-0${month}-01T10:00:00.000Z`, reportType });
/**
 * The chosen answer and its words hang together by the same key, 9. When both sides typed
 * something under it, one of the two has to move with its words: 'Make tea' stays at 9 and 'Feed
 * the dog' goes to 10.
 */
const typed = (words: string) => ({ answer: { quid1: { 9: true } }, typedChoices: { 9: words } });
/**
 * An answer that was taken back is false, which is not the same as one that is missing. Without
 * anything shared, { 1: true, 2: false } here and { 2: true, 5: true } there give { 1: true, 2:
 * false, 5: true }: our false holds against their true, and what only one side has is added.
 */
const doubts = (quid1: object, freeTextResponse: string) => ({ ten: { answer: { quid1 }, freeTextResponse } });
const act = (countValue: number) => ({ groupId: 'walk', countValue, isSelected: countValue > 0 });

const HISTORY = 'currentApplicationState.history';
/**
 * Set on a tree to make it another phone's. Its changes are then counted under a name of their
 * own, apart from those of the phone that it was copied from.
 */
const AUTHOR = `${HISTORY}.author`;
const JAR = 'negativeThoughtsState.level2.responses';
const ICEBERG = 'managingAngerState.level1.responses';
const BELIEFS = 'managingAnxietyState.level2.responses';
/**
 * Key 0 holds an undated list here and the dated entries follow from key 1. That is why the cases
 * hand counted() the list first, and why sorting by date must leave that key alone.
 */
const UNTWISTED = 'managingAnxietyState.level1.responses';
const REPORTS = 'selfDiscoveryState.savedPostersMySpace.level2';
const FINISHED = 'breakingBarrierState.completedBarriers';
const DOUBTS = 'breakingBarrierState.barriersState.Doubts about treatment options.responses';
const ACTIVITIES = 'breakingBarrierState.barriersState.No time to consult.responses';
const READ = 'letterContentState.lettersRead';
/**
 * The answers here, those in RISK and the choice in CARDS belong to one sitting. The cases expect
 * them from the same side, because answers of two sittings put together would describe a state
 * that nobody was in.
 */
const PHQ = 'selfDiscoveryState.level3.responses.PHQSectionResponse';
const RISK = 'selfDiscoveryState.level3.responses.SuicideSectionResponse';
const CARDS = 'selfDiscoveryState.level3.homeState.homeTypeChosen';
const REMINDER = 'selfCriticalityState.level3.reminder';
/**
 * Single texts in here are lists themselves, joined by commas, and are merged word by word. What
 * only the other side has goes first: 'Amma,rest' here and 'rest,sun' there become
 * 'sun,Amma,rest'.
 */
const PEP_TALK = 'behaviouralActivationState.level3.responses';
const LADDER = 'managingAnxietyState.level3.responses';
/**
 * A kit is one entry whose texts are the items, whereas in PLAN each entry is an item.
 * `statementCount` tells how many of the last texts are statements, so it has to grow with them:
 * one statement from each side makes 2. It also lets 'Breathe' stand once among the ways and once
 * as a statement.
 */
const KIT = 'calmingSoothingState.level2.responses';
const KIT_LOCK = 'calmingSoothingState.level2.isLocked';
const PLAN = 'behaviouralActivationState.level2.responses';
/**
 * Only a beginning: the cases add `.crisisStoreContact` or `.crisisCreatePlan` to it.
 */
const CRISIS = 'copingWithCrisisState.cclevel3.responses';
const ACTS = 'littleActsState.response';
const TOTAL = 'littleActsState.totalCounts';

/** What Little Acts holds after its list was fetched at that moment, in that month of the phone's own calendar. */
const acts = (month: number, fetched: string, countValue = 0): Places => ({
  [ACTS]: [act(countValue)],
  [TOTAL]: countValue,
  'littleActsState.month': month,
  'littleActsState.apiSyncDate': fetched,
});

/**
 * Dates that Date.parse can read, on three days in a row, so that a, b and c have just one right
 * order by time.
 */
const [MON, TUE, WED] = ['Mon Dec 21 2026', 'Tue Dec 22 2026', 'Wed Dec 23 2026'];
const [a, b, c] = [entry(MON, 'a'), entry(TUE, 'b'), entry(WED, 'c')];

// `shared` is what both sides had at the last backup, `ours` and `theirs` are what each then put
// in its place, and `joined` names the places to check. In the first case a is known to both, c is
// new to them and b is new to us, so all three stay. Had a been missing on one side, it would
// count as taken out there. Without `shared` nothing can pass for taken out, and where both sides
// hold different forms of one item, the part has to settle it.
test.each<{ title: string; shared?: Places; ours: Places; theirs: Places; joined: Places }>([
  {
    title: 'entries of both sides stay, in the order of writing',
    shared: { [JAR]: counted(a) },
    ours: { [JAR]: counted(a, c) },
    theirs: { [JAR]: counted(a, b) },
    joined: { [JAR]: counted(a, b, c) },
  },
  {
    title: 'the deleted or further worked form wins, on either side',
    ours: { [JAR]: counted(entry(MON, 'a', 'worked'), b, deleted(WED, 'c')) },
    theirs: { [JAR]: counted(c, entry(TUE, 'b', 'worked'), deleted(MON, 'a')) },
    joined: { [JAR]: counted(deleted(MON, 'a'), entry(TUE, 'b', 'worked'), deleted(WED, 'c')) },
  },
  {
    title: 'an outcome that was reworded stays so when the other phone adds a test',
    shared: { [BELIEFS]: counted(entry(MON, 'a', 'it went ill')) },
    ours: { [BELIEFS]: counted(entry(MON, 'a', 'it went ill'), b) },
    theirs: { [BELIEFS]: counted(entry(MON, 'a', 'it went well')) },
    joined: { [BELIEFS]: counted(entry(MON, 'a', 'it went well'), b) },
  },
  {
    title: 'fields saved empty are no further work',
    ours: { [BELIEFS]: counted(entry(MON, 'a', '', '')) },
    theirs: { [BELIEFS]: counted(entry(MON, 'a', 'it went well', '')) },
    joined: { [BELIEFS]: counted(entry(MON, 'a', 'it went well', '')) },
  },
  {
    title: 'twins written in one go stay two',
    ours: { [ICEBERG]: counted(a, a) },
    theirs: { [ICEBERG]: counted(a, a, b, b) },
    joined: { [ICEBERG]: counted(a, a, b, b) },
  },
  {
    title: 'an undated list before the entries comes whole',
    shared: { [UNTWISTED]: counted(entry('old', 'fear')) },
    ours: { [UNTWISTED]: counted(entry('old', 'fear'), a) },
    theirs: { [UNTWISTED]: counted(entry('new', 'fear'), b) },
    joined: { [UNTWISTED]: counted(entry('new', 'fear'), a, b) },
  },
  {
    title: 'one record for each name, the later one',
    ours: { [REPORTS]: [saved(1, 'low'), saved(5, 'panic')], [FINISHED]: ['two'], [READ]: [{ id: 'x' }] },
    theirs: {
      [REPORTS]: [saved(2, 'panic'), saved(3, 'low'), saved(1, 'ocd')],
      [FINISHED]: ['one', 'two'],
      [READ]: [{ id: 'y' }, { id: 'x' }],
    },
    joined: {
      [REPORTS]: [saved(1, 'ocd'), saved(3, 'low'), saved(5, 'panic')],
      [FINISHED]: ['one', 'two'],
      [READ]: [{ id: 'y' }, { id: 'x' }],
    },
  },
  {
    title: 'a result stands though the one that it replaced came from a clock that is ahead',
    shared: { [REPORTS]: [saved(9, 'low')] },
    ours: {},
    theirs: { [REPORTS]: [saved(5, 'low')] },
    joined: { [REPORTS]: [saved(5, 'low')] },
  },
  {
    title: 'also when each side saved something',
    shared: { [REPORTS]: [saved(9, 'low')] },
    ours: { [REPORTS]: [saved(9, 'low'), saved(9, 'panic')] },
    theirs: { [REPORTS]: keepLatest([saved(9, 'low')], saved(5, 'low')) },
    joined: { [REPORTS]: [...keepLatest([saved(9, 'low')], saved(5, 'low')), saved(9, 'panic')] },
  },
  {
    title: 'old answers never fill an emptied risk section',
    ours: { [PHQ]: { 9: { answer: 'Nearly every day' } }, [RISK]: {} },
    theirs: { [PHQ]: { 1: { answer: 'Not at all' } }, [RISK]: { 1: { answer: 'No' } } },
    joined: { [PHQ]: { 9: { answer: 'Nearly every day' } }, [RISK]: {} },
  },
  {
    title: 'a level that was only opened before the backup came does not end the sitting there',
    ours: { [CARDS]: 'type1' },
    theirs: { [CARDS]: 'type2', [RISK]: { 2: { answer: 'Yes', freeTextResponse: 'At night' } } },
    joined: { [CARDS]: 'type2', [RISK]: { 2: { answer: 'Yes', freeTextResponse: 'At night' } } },
  },
  {
    title: 'a pep talk, a ladder or a list of thoughts written before the backup came wipes out no words',
    ours: {
      [PEP_TALK]: counted(entry(WED, '', 'Amma,rest', 'Go on')),
      [LADDER]: counted(entry('Bus', '', 'Shop')),
      [UNTWISTED]: counted(entry('I will fail', 'Perhaps not')),
    },
    theirs: {
      [PEP_TALK]: counted(entry(MON, 'Walk', 'rest,sun', 'Slowly')),
      [LADDER]: counted(entry('Lift', 'Market', 'Shop')),
      [UNTWISTED]: counted(entry('They stare', 'Perhaps not'), b),
    },
    joined: {
      [PEP_TALK]: counted(entry(WED, 'Walk', 'sun,Amma,rest', 'Slowly,Go on')),
      [LADDER]: counted(entry('Bus; Lift', 'Market', 'Shop')),
      [UNTWISTED]: counted(entry('They stare', 'Perhaps not', 'I will fail', 'Perhaps not'), b),
    },
  },
  {
    title: 'a kit changed only there comes from there, a plan emptied here has only what was added there since',
    shared: { [KIT]: counted(entry('old')), [PLAN]: counted(a, b) },
    ours: { [PLAN]: {} },
    theirs: { [KIT]: counted(entry('new')), [PLAN]: counted(a, b, c) },
    joined: { [KIT]: counted(entry('new')), [PLAN]: counted(c) },
  },
  {
    title: 'a kit made before the backup came does not wipe the old one',
    ours: { [KIT]: { 0: { ...entry('tea', 'music', 'I am safe'), statementCount: 1 } } },
    theirs: { [KIT]: { 0: { ...entry('music', 'my cat', 'It will pass'), statementCount: 1 } } },
    joined: { [KIT]: { 0: { ...entry('my cat', 'tea', 'music', 'It will pass', 'I am safe'), statementCount: 2 } } },
  },
  {
    title: 'what was taken out of a kit stays out',
    shared: { [KIT]: counted(entry('tea', 'music')) },
    ours: { [KIT]: counted(entry('tea')) },
    theirs: {},
    joined: { [KIT]: counted(entry('tea')) },
  },
  {
    title: 'a plan begun before the backup came does not wipe the old one',
    ours: { [PLAN]: counted(c) },
    theirs: { [PLAN]: counted(a, b) },
    joined: { [PLAN]: counted(a, b, c) },
  },
  {
    title: 'what either side took out of a list stays out, though the other changed that list too',
    shared: {
      [KIT]: counted(entry('tea', 'music', 'bath')),
      [PLAN]: counted(a, b),
      [PEP_TALK]: counted(entry(MON, 'Walk', 'Amma,rest', 'Go on')),
      [`${CRISIS}.crisisCreatePlan`]: { quid1: { ...typed('Tea'), answer: { quid1: { 1: true, 2: true, 9: true } } } },
      [DOUBTS]: doubts({ 1: true, 2: true }, ''),
    },
    ours: {
      [KIT]: counted(entry('tea', 'bath', 'my cat')),
      [PLAN]: counted(a),
      [PEP_TALK]: counted(entry(TUE, 'Walk', 'Amma,sun', 'Go on')),
      [`${CRISIS}.crisisCreatePlan`]: { quid1: { answer: { quid1: { 1: false, 2: true, 3: true, 9: false } } } },
      [DOUBTS]: doubts({ 1: false, 2: true }, ''),
    },
    theirs: {
      [KIT]: counted(entry('music', 'bath', 'sun')),
      [PLAN]: counted(a, b, c),
      [PEP_TALK]: counted(entry(WED, 'Walk', 'rest,my cat', 'Go on')),
      [`${CRISIS}.crisisCreatePlan`]: { quid1: { ...typed('Tea'), answer: { quid1: { 1: true, 4: true, 9: true } } } },
      [DOUBTS]: doubts({ 1: true, 2: false, 5: true }, ''),
    },
    joined: {
      [KIT]: counted(entry('sun', 'bath', 'my cat')),
      [PLAN]: counted(c, a),
      [PEP_TALK]: counted(entry(TUE, 'Walk', 'my cat,sun', 'Go on')),
      [`${CRISIS}.crisisCreatePlan`]: {
        quid1: { answer: { quid1: { 1: false, 3: true, 4: true, 9: false } } },
      },
      [DOUBTS]: doubts({ 1: false, 2: false, 5: true }, ''),
    },
  },
  {
    title: 'what both took out stays out, and so does the last item of a list',
    shared: {
      [PLAN]: counted(entry('Pleasurable', 'Walk'), entry('Meaningful', 'Walk')),
      [PEP_TALK]: counted(entry(MON, 'Walk', 'Amma', 'Go on')),
      [DOUBTS]: doubts({ 1: true }, ''),
    },
    ours: {
      [PLAN]: counted(entry('Meaningful', 'Walk')),
      [PEP_TALK]: counted(entry(TUE, 'Walk', '', 'Go on')),
      [DOUBTS]: doubts({ 1: false, 2: true }, ''),
    },
    theirs: {
      [PLAN]: counted(entry('Pleasurable', 'Walk'), entry('Meaningful', 'Walk'), a),
      [PEP_TALK]: counted(entry(WED, 'Walk', 'Amma', 'Go on,Slowly')),
      [DOUBTS]: doubts({ 1: false, 3: true }, ''),
    },
    joined: {
      [PLAN]: counted(a, entry('Meaningful', 'Walk')),
      [PEP_TALK]: counted(entry(TUE, 'Walk', '', 'Slowly,Go on')),
      [DOUBTS]: doubts({ 1: false, 2: true, 3: true }, ''),
    },
  },
  {
    title: 'what was taken back long ago and is chosen again on one side stays chosen',
    shared: {
      [`${CRISIS}.crisisCreatePlan`]: { quid1: { answer: { quid1: { 1: false } } } },
      [DOUBTS]: doubts({ 1: false }, ''),
    },
    ours: {
      [`${CRISIS}.crisisCreatePlan`]: { quid1: { answer: { quid1: { 1: false, 2: true } } } },
      [DOUBTS]: doubts({ 1: false, 2: true }, ''),
    },
    theirs: {
      [`${CRISIS}.crisisCreatePlan`]: { quid1: { answer: { quid1: { 1: true } } } },
      [DOUBTS]: doubts({ 1: true }, ''),
    },
    joined: {
      [`${CRISIS}.crisisCreatePlan`]: { quid1: { answer: { quid1: { 1: true, 2: true } } } },
      [DOUBTS]: doubts({ 1: true, 2: true }, ''),
    },
  },
  {
    title: 'the same words may stand in two places',
    shared: {
      [KIT]: { 0: { ...entry('Breathe', 'Breathe'), statementCount: 1 } },
      [PLAN]: counted(entry('Pleasurable', 'Walk'), entry('Meaningful', 'Walk')),
      [PEP_TALK]: counted(entry(MON, 'Walk', 'rest', 'Go on')),
    },
    ours: {
      [KIT]: { 0: { ...entry('Breathe', 'tea', 'Breathe'), statementCount: 1 } },
      [PLAN]: counted(entry('Pleasurable', 'Walk'), entry('Meaningful', 'Walk'), a),
      [PEP_TALK]: counted(entry(TUE, 'Walk', 'rest', 'Go on,rest')),
    },
    theirs: {
      [KIT]: { 0: { ...entry('Breathe', 'sun', 'Breathe'), statementCount: 1 } },
      [PLAN]: counted(entry('Pleasurable', 'Walk', 'All done'), entry('Meaningful', 'Walk')),
      [PEP_TALK]: counted(entry(WED, 'Walk', 'rest', 'Go on,Slowly')),
    },
    joined: {
      [KIT]: { 0: { ...entry('sun', 'Breathe', 'tea', 'Breathe'), statementCount: 1 } },
      [PLAN]: counted(entry('Pleasurable', 'Walk', 'All done'), entry('Meaningful', 'Walk'), a),
      [PEP_TALK]: counted(entry(TUE, 'Walk', 'rest', 'Slowly,Go on,rest')),
    },
  },
  {
    title: 'a crisis plan keeps what each side added, and a typed step keeps its own words',
    ours: {
      [`${CRISIS}.crisisStoreContact`]: { CRISIS_CONTACT_TWO: { answer: 'Ravi' } },
      [`${CRISIS}.crisisCreatePlan`]: { quid1: typed('Feed the dog') },
    },
    theirs: {
      [`${CRISIS}.crisisStoreContact`]: { CRISIS_CONTACT_ONE: { answer: 'Amma' } },
      [`${CRISIS}.crisisCreatePlan`]: { quid1: typed('Make tea'), quid2: { answer: { quid2: { 1: true } } } },
    },
    joined: {
      [`${CRISIS}.crisisStoreContact`]: {
        CRISIS_CONTACT_ONE: { answer: 'Amma' },
        CRISIS_CONTACT_TWO: { answer: 'Ravi' },
      },
      [`${CRISIS}.crisisCreatePlan`]: {
        quid1: { answer: { quid1: { 9: true, 10: true } }, typedChoices: { 9: 'Make tea', 10: 'Feed the dog' } },
        quid2: { answer: { quid2: { 1: true } } },
      },
    },
  },
  {
    title: 'what is put into a crisis plan before its backup arrives wipes out nothing',
    ours: {
      [`${CRISIS}.crisisStoreContact`]: { CRISIS_CONTACT_ONE: { answer: 'Ravi' }, CRISIS_CONTACT_TWO: { answer: '' } },
      [`${CRISIS}.crisisCreatePlan`]: { quid1: { answer: { quid1: { 1: true, 2: false } } } },
    },
    theirs: {
      [`${CRISIS}.crisisStoreContact`]: {
        CRISIS_CONTACT_ONE: { answer: 'Amma' },
        CRISIS_CONTACT_TWO: { answer: 'Jo' },
      },
      [`${CRISIS}.crisisCreatePlan`]: { quid1: { ...typed('Tea'), answer: { quid1: { 2: true, 3: true, 9: true } } } },
    },
    joined: {
      [`${CRISIS}.crisisStoreContact`]: {
        CRISIS_CONTACT_ONE: { answer: 'Ravi; Amma' },
        CRISIS_CONTACT_TWO: { answer: 'Jo' },
      },
      [`${CRISIS}.crisisCreatePlan`]: {
        quid1: { answer: { quid1: { 1: true, 2: false, 3: true, 9: true } }, typedChoices: { 9: 'Tea' } },
      },
    },
  },
  {
    title: 'what one side took out of a crisis plan stays out',
    shared: {
      [`${CRISIS}.crisisStoreContact`]: { CRISIS_CONTACT_ONE: { answer: 'Ravi' } },
      [`${CRISIS}.crisisCreatePlan`]: { quid1: typed('Feed the dog') },
    },
    ours: { [`${CRISIS}.crisisStoreContact`]: { CRISIS_CONTACT_ONE: { answer: '' } } },
    theirs: { [`${CRISIS}.crisisCreatePlan`]: { quid1: typed('Make tea') } },
    joined: {
      [`${CRISIS}.crisisStoreContact`]: { CRISIS_CONTACT_ONE: { answer: '' } },
      [`${CRISIS}.crisisCreatePlan`]: { quid1: typed('Make tea') },
    },
  },
  {
    title: 'what is answered in a barrier before the backup arrives wipes out nothing',
    ours: { [DOUBTS]: doubts({ 1: true, 2: false }, ''), [ACTIVITIES]: counted({ answer: 'Farm' }) },
    theirs: {
      [DOUBTS]: doubts({ 2: true, 5: true }, 'Is it safe?'),
      [ACTIVITIES]: counted({ answer: 'Shop' }, { answer: 'Bus' }),
    },
    joined: {
      [DOUBTS]: doubts({ 1: true, 2: false, 5: true }, 'Is it safe?'),
      [ACTIVITIES]: counted({ answer: 'Farm; Shop' }, { answer: 'Bus' }),
    },
  },
  {
    title: 'an answer in a barrier that was knowingly changed does not come back',
    shared: { [DOUBTS]: doubts({ 2: true }, 'Is it safe?') },
    ours: { [DOUBTS]: doubts({ 2: true }, '') },
    theirs: { [FINISHED]: ['one'] },
    joined: { [DOUBTS]: doubts({ 2: true }, '') },
  },
  {
    title: 'unlocking a level does not empty it',
    ours: { [KIT_LOCK]: false },
    theirs: { [KIT_LOCK]: false, [KIT]: counted(entry('kit')) },
    joined: { [KIT]: counted(entry('kit')) },
  },
  {
    title: 'a month of little acts comes whole',
    ours: { [ACTS]: [act(2)], [TOTAL]: 2 },
    theirs: { [ACTS]: [act(9)], [TOTAL]: 9, 'littleActsState.levelNumber': 1 },
    joined: { [ACTS]: [act(2)], [TOTAL]: 2, 'littleActsState.levelNumber': 0 },
  },
  {
    title: 'a list that was only fetched does not beat it',
    ours: acts(4, '2026-04-05T10:00:00.000Z'),
    theirs: acts(4, '2026-04-02T10:00:00.000Z', 9),
    joined: { [ACTS]: [act(9)], [TOTAL]: 9 },
  },
  {
    title: 'a backup never says who holds the phone',
    ours: {},
    theirs: { 'currentUserState.loginState.userInfo': { id: 'other' }, 'currentApplicationState.isExpert': true },
    joined: { 'currentUserState.loginState.userInfo': {}, 'currentApplicationState.isExpert': false },
  },
])('$title', ({ shared, ours, theirs, joined }) => {
  // Signed before the two sides part, so that each has seen the shared items. Signing later would
  // make them look like new on both sides, and nothing could be taken out any more.
  const start = uploaded(put(initialState, shared));
  const other = uploaded(put(start, { ...theirs, [AUTHOR]: 'other' }));
  // Our side goes in unsigned, as mergeBackup signs it before it merges.
  const tree = mergeBackup(put(start, ours), other);
  // The expected tree is the result with the joined values laid over it, so places that a case
  // doesn't name are not compared.
  expect(tree).toEqual(put(tree, joined));

  // The other phone takes the joined tree and has nothing to send back, or the two would never come to rest.
  expect(hasGrown(mergeBackup(other, uploaded(tree)))).toBe(false);

  // Another client hands back the lineage of the tree that it took over.
  expect(mergeBackup(put(start, ours), put(start, theirs))).toEqual(put(tree, { [HISTORY]: expect.anything() }));
});

/**
 * The month that both phones still hold when they part, with 7 counted in it.
 */
const MARCH = acts(3, '2026-03-04T10:00:00.000Z', 7);
/** Two in the morning in India, where the new month has begun. */
const NEW_YEARS_NIGHT = '2026-12-31T20:30:00.000Z';

// Which phone uploads first must not change what is kept. Only picks of the same month on both
// phones depend on it, since they can't be added up: the phone that joins second keeps its own. If
// the one with 5 uploads first, 3 is kept, and the other way round 5.
describe.each(['the first', 'the second'])('when %s of two phones backs up first', (first) => {
  test.each<{ title: string; shared: Places; one: Places; other: Places; kept: Places }>([
    {
      title: 'a list that was only fetched beats no picks of its month, though it has put away the month before',
      shared: MARCH,
      one: acts(4, '2026-04-02T10:00:00.000Z', 5),
      other: acts(4, '2026-04-05T10:00:00.000Z'),
      kept: { [TOTAL]: 5 },
    },
    {
      title: 'nor any of a later month, such as January after December',
      shared: acts(11, '2026-11-04T10:00:00.000Z', 7),
      one: acts(1, NEW_YEARS_NIGHT, 5),
      other: acts(12, '2026-12-28T10:00:00.000Z'),
      kept: { [TOTAL]: 5 },
    },
    {
      title: 'the first night of a year belongs to that year',
      shared: acts(12, '2026-12-04T10:00:00.000Z', 7),
      one: acts(1, NEW_YEARS_NIGHT, 5),
      other: acts(1, '2027-01-03T10:00:00.000Z'),
      kept: { [TOTAL]: 5 },
    },
    {
      title: 'counting on in a month that is over wipes out no new picks',
      shared: MARCH,
      one: acts(4, '2026-04-02T10:00:00.000Z', 5),
      other: { [ACTS]: [act(9)], [TOTAL]: 9 },
      kept: { [TOTAL]: 5 },
    },
    {
      title: 'a month that has begun ends the one before',
      shared: MARCH,
      one: acts(4, '2026-04-02T10:00:00.000Z'),
      other: { [ACTS]: [act(9)], [TOTAL]: 9 },
      kept: { [TOTAL]: 0 },
    },
    {
      title: 'picks of one month on both come whole from one',
      shared: MARCH,
      one: acts(4, '2026-04-02T10:00:00.000Z', 5),
      other: acts(4, '2026-04-05T10:00:00.000Z', 3),
      kept: { [TOTAL]: first === 'the first' ? 3 : 5 },
    },
  ])('$title', ({ shared, one, other, kept }) => {
    // Replaced at every upload, so the tree from which both phones set out is held apart in
    // `begun`.
    let backup = uploaded(put(initialState, shared));
    const begun = backup;
    // Both carry the author of `begun`. The one that comes second finds more changes under that
    // name in the backup than it knows of, and therefore goes on under a new name.
    const phones = [put(begun, one), put(begun, other)];
    if (first === 'the second') phones.reverse();

    /** Reads the backup and joins it, as before every upload, and says whether there was something to upload. */
    const backUp = (at: number) => {
      const tree = mergeBackup(phones[at]!, backup);
      const uploads = hasGrown(tree);
      if (uploads) backup = uploaded(tree);
      // After an upload the phone keeps the very tree that it sent, which is no longer marked as
      // ahead. Keeping the merged one instead would make it upload again on its next turn.
      phones[at] = uploads ? backup : tree;
      return uploads;
    };
    // The first turns bring each phone's changes into the backup, and the next ones carry the
    // joined tree back to the phone that uploaded before the other had joined. After that both
    // must be at rest, or they would go on uploading to each other for ever.
    for (const at of [0, 1, 0, 1]) backUp(at);
    expect([backUp(0), backUp(1)]).toEqual([false, false]);
    // Being at rest is not enough: two phones could be quiet and still hold different things. So
    // both and the backup are compared with the same values.
    for (const tree of [...phones, backup]) expect(tree).toEqual(put(tree, kept));
  });
});

const kitOf = (...ways: string[]) => ({ [KIT]: counted(entry(...ways)) });

test('what a merge left as one side had it, that side can still change', () => {
  const ladder = (...rungs: string[]) => ({ [LADDER]: counted(entry(...rungs)) });
  const first = uploaded(put(initialState, ladder('Lift', 'Market', '')));
  // The top rung becomes 'Bus; Lift', which neither phone wrote, and needs a new change. 'Market'
  // comes out as the first phone had it and keeps the change of that phone.
  const second = uploaded(mergeBackup(put(initialState, ladder('Bus', '', 'Shop')), first));
  // Because 'Market' still stands under a change that the first phone has seen, its 'Theatre'
  // simply replaces it. Signed anew by the merge, 'Market' would look like news, and the rung
  // would end up with both.
  const changed = mergeBackup(put(first, ladder('Lift', 'Theatre', '')), second);
  expect(changed).toEqual(put(changed, ladder('Bus; Lift', 'Theatre', 'Shop')));
});

test('a backup without news leaves the tree as it is, so that a start stores nothing', () => {
  const tree = uploaded(put(initialState, { [JAR]: counted(a, b) }));
  // The detour through JSON gives equal values in new objects, as a backup that was read would
  // have. toBe then asks for the same tree and not only an equal one. It also needs the mark for
  // being ahead to be worked out again, as merge sets it on whatever it returns.
  expect(mergeBackup(tree, JSON.parse(JSON.stringify(tree)))).toBe(tree);
});

test('an upload that was never answered is known again', () => {
  // Signed but not marked as uploaded, as the phone never learnt that its tree had arrived.
  const sent = signed(put(uploaded(initialState), kitOf('tea')));
  const since = uploaded(put(sent, { [AUTHOR]: 'other', ...kitOf('sun') }));
  // The other phone has built on our change, so 'tea' is seen there and its absence means that it
  // was taken out. Only the history may differ from what was sent.
  expect(mergeBackup(sent, since)).toEqual(put(sent, { ...kitOf('sun'), [HISTORY]: expect.anything() }));
});

test('a phone that lost its last save takes nothing out that it had sent', () => {
  const start = uploaded(put(initialState, { [JAR]: counted(a) }));
  // The same author on purpose: this is the phone's own upload, of which its saved tree knows
  // nothing.
  const backup = uploaded(put(start, { [JAR]: counted(a, b) }));
  // Say that a came by the author's change 1 and b by change 2. Signed under the old name, c would
  // become change 2 as well: the backup would seem to have seen c and dropped it, and b would seem
  // to be dropped here. The higher count in the backup makes the phone take a new name, and all
  // three stay.
  const joined = mergeBackup(put(start, { [JAR]: counted(a, c) }), backup);
  expect(joined).toEqual(put(joined, { [JAR]: counted(a, b, c) }));
});

test('trees of this phone can be merged again and again', () => {
  const waiting = mergeKept(initialState, put(initialState, kitOf('tea', 'sun')));
  const changed = put(mergeKept(initialState, waiting), kitOf('tea'));
  // `waiting` still holds 'sun', but the changed tree has seen it and left it out, so merging the
  // same tree once more must not bring it back.
  expect(mergeKept(changed, waiting)).toEqual(put(changed, { [HISTORY]: expect.anything() }));
});

describe('a page that was open when another phone brought something', () => {
  const start = uploaded(
    put(initialState, { [KIT]: counted(entry('tea', 'sun', 'bath')), [LADDER]: counted(entry('Bus', '', '')) }),
  );
  // Against the start this takes out 'bath', adds 'music', replaces the lowest rung and writes a
  // first entry in the journal.
  const other = put(start, {
    [KIT]: counted(entry('tea', 'sun', 'music')),
    [LADDER]: counted(entry('Lift', '', '')),
    [JAR]: counted(a),
    [AUTHOR]: 'other',
  });
  const tree = uploaded(mergeBackup(start, uploaded(other)));
  // The page copied its lists from `start`, so it knows neither 'music' nor 'Lift'. It takes out
  // 'sun', adds 'my cat' and fills a rung; 'bath' and 'Bus' are merely left as they were.
  const saved = put(tree, {
    [KIT]: counted(entry('tea', 'bath', 'my cat')),
    [LADDER]: counted(entry('Bus', 'Market', '')),
  });

  // 'sun' goes in both cases, as the page had seen it, and 'music' stays, as it had not. With
  // `cameBy` the page's 'bath' and 'Bus' are recognised as old, so what the other phone did to
  // them holds. With `seen` alone they pass for new words of the page: 'bath' returns and the rung
  // becomes 'Bus; Lift'.
  test.each([
    { when: 'saves', known: historyOf(start), kit: ['music', 'tea', 'my cat'], rung: 'Lift' },
    // Then it can't tell any more what it left as it was.
    {
      when: 'saves after a restart',
      known: { seen: historyOf(start).seen },
      kit: ['music', 'tea', 'bath', 'my cat'],
      rung: 'Bus; Lift',
    },
  ])('takes out only what it knew when it $when', ({ known, kit, rung }) => {
    const merged = mergePage(tree, saved, known);
    expect(merged).toEqual(
      put(merged, { [KIT]: counted(entry(...kit)), [LADDER]: counted(entry(rung, 'Market', '')), [JAR]: counted(a) }),
    );
    expect(hasGrown(mergeBackup(uploaded(other), uploaded(merged)))).toBe(false);
  });

  test('merges nothing where only this phone has gone on', () => {
    // Changed under the same author, whose count is taken in full even though the page hasn't seen
    // the last of it. So nothing is left to merge, and the save comes back as the same object.
    const gone = uploaded(put(start, kitOf('tea')));
    expect(mergePage(gone, saved, historyOf(start))).toBe(saved);
    // Here the page took its copy before the tree was first signed, so it can't know the author's
    // name. That must not make the phone's own changes look foreign.
    const isNew = put(initialState, kitOf('tea', 'sun'));
    expect(mergePage(signed(isNew), saved, historyOf(isNew))).toBe(saved);
  });
});

test('a page that has seen a backup takes nothing out of it from a tree that has not', () => {
  const backup = uploaded(put(initialState, { ...kitOf('tea', 'sun'), [JAR]: counted(a) }));
  const tree = mergeKept(initialState, put(initialState, { [JAR]: counted(b) }));
  // The draft knows the backup's author, but the tree does not. Only authors that the tree has
  // seen are taken over, so the merged tree doesn't claim to have seen 'sun'. Otherwise its
  // absence would count as taking it out when the backup is read.
  const merged = mergePage(tree, put(tree, kitOf('tea', 'my cat')), { seen: historyOf(backup).seen });
  const joined = mergeBackup(merged, backup);
  expect(joined).toEqual(put(joined, { ...kitOf('sun', 'tea', 'my cat'), [JAR]: counted(a, b) }));
});

describe('another client, which never reads again', () => {
  const start = uploaded(put(initialState, kitOf('tea')));
  // Each upload is built on `start` and not on the last merge, so it carries the history of that
  // first tree however much has happened since.
  const send = (tree: RootState, places: Places) => mergeBackup(tree, put(start, places));

  test('undoes nothing that was done since, though it sends its changes again', () => {
    const joined = send(start, kitOf('tea', 'sun'));
    const changed = put(joined, kitOf('tea', 'my cat'));
    // 'sun' arrives a second time as it was, and must not undo that it was taken out here in
    // between. The journal entry comes for the first time and is let in.
    const again = send(changed, { ...kitOf('tea', 'sun'), [JAR]: counted(a) });
    expect(again).toEqual(put(again, { ...kitOf('tea', 'my cat'), [JAR]: counted(a) }));
  });

  test('can change its mind', () => {
    // The second upload lacks 'sun', which came from this client itself, so it counts as taken
    // back. 'tea' was there from the start and is in both.
    const joined = send(send(start, { ...kitOf('tea', 'sun'), [REMINDER]: 'Yes' }), { [REMINDER]: 'No' });
    expect(joined).toEqual(put(joined, { ...kitOf('tea'), [REMINDER]: 'No' }));
  });

  test('takes nothing out where it hands no records back, and still can change its mind', () => {
    const uploads = [
      { ...kitOf('sun'), [REMINDER]: 'Yes' },
      { ...kitOf('music'), [REMINDER]: 'No' },
    ];
    // Laid on the initial tree, the uploads bring no history, so a missing way says nothing and
    // all three stay. New ones go first each time: 'sun', 'tea' and then 'music', 'sun', 'tea'.
    // The reminder has room for one value, and where both forms are this client's the later one
    // wins.
    const joined = uploads.reduce((tree, places) => mergeBackup(tree, put(initialState, places)), start);
    expect(joined).toEqual(put(joined, { ...kitOf('music', 'sun', 'tea'), [REMINDER]: 'No' }));
  });

  test('stops no backup with odd values', () => {
    const joined = send(start, { [PLAN]: counted(null), [LADDER]: counted({ answer: 7 }), [JAR]: counted(a) });
    // Only the journal is compared: what counts is that the odd lists neither throw nor keep a
    // sound one from coming in.
    expect(joined).toEqual(put(joined, { [JAR]: counted(a) }));
  });

  test('takes nothing along when it spoils a list', () => {
    // The second entry has no answer, so the list can't be taken apart into items.
    const spoilt = { [PLAN]: counted(entry('Pleasurable', 'Walk'), { prev: null }) };
    const plan = { [PLAN]: counted(entry('Pleasurable', 'Walk'), entry('Pleasurable', 'Sing')) };
    // Taken at its word, the spoilt list would take out 'Sing', which it lacks. As ours has items,
    // ours stays whole.
    const joined = send(put(start, plan), spoilt);
    expect(joined).toEqual(put(joined, plan));
    // With no plan of its own to protect, a phone takes the list just as it came, so that what can
    // still be read in it isn't lost.
    const onNewPhone = send(initialState, spoilt);
    expect(onNewPhone).toEqual(put(onNewPhone, spoilt));
  });
});
