/*
 * Checks the rows that features with levels share, and some that single features add, without a
 * store. Each test runs steps from a feature's initial state through `after` and looks at the
 * slice that results. Besides the contents, several tests compare object identity, since an
 * untouched part must remain the very same object.
 */
import { expect, it } from 'vitest';

import { behaviouralActivation, copingWithCrisis, managingAnxiety, managingWorry, selfDiscovery } from './index';
import { after } from './testing';

it('changes one level and leaves what else it keeps and the other levels alone', () => {
  const { setStartDateValue, setLockedState, setProgressValue } = managingWorry.creators;
  const slice = after(
    managingWorry,
    setStartDateValue('5 January'),
    setLockedState('level2', false),
    setProgressValue('level2', 100),
  );
  // The start date was set first and lands in level2 without naming it. It outlasts the two later
  // steps because each spreads the old level before its own change.
  expect(slice.level2).toEqual({
    isLocked: false,
    progressValue: 100,
    responses: {},
    startDate: '5 January',
    endDate: '',
    time: '',
    duration: '',
  });
  // `toBe` asks for the same object, where an equal copy would not do.
  expect(slice.level1).toBe(managingWorry.initialState.level1);
  expect(slice.level3).toBe(managingWorry.initialState.level3);
});

it('stays the same object while nothing changes, so that nothing is drawn or stored again', () => {
  const { setLockedState, setProgressValue, setResponse } = managingWorry.creators;
  // A function and not a list, so that the second run brings new but equal objects. Reusing the
  // same answers would not show that equal content is recognised.
  const steps = () => [
    setLockedState('level2', false),
    setProgressValue('level1', 100),
    setResponse('level2', { 0: { answer: ['5 January', 'rent'], prev: null, next: null } }),
  ];
  const slice = after(managingWorry, ...steps());
  // The second run starts from the result of the first. The rows in `levelRows` build a new slice
  // on every call, so keeping the old one is up to the code that runs them.
  expect(after({ ...managingWorry, initialState: slice }, ...steps())).toBe(slice);
});

it('replaces an answer section whole and keeps the others', () => {
  const { setResponse } = copingWithCrisis.creators;
  const person = { answer: 'Asha' };
  const plan = { quid1: { answer: { quid1: { 1: true } }, next: 'quid2', prev: null } };
  // Merging goes one key deep. The second step names one contact, so CRISIS_CONTACT_TWO goes with
  // the old section, while the plan, which it does not name, stays. The empty third step changes
  // nothing.
  const slice = after(
    copingWithCrisis,
    setResponse('cclevel3', {
      crisisStoreContact: { CRISIS_CONTACT_ONE: person, CRISIS_CONTACT_TWO: person },
      crisisCreatePlan: plan,
    }),
    setResponse('cclevel3', { crisisStoreContact: { CRISIS_CONTACT_ONE: person } }),
    setResponse('cclevel3', {}),
  );
  expect(slice.cclevel3.responses).toEqual({
    crisisStoreContact: { CRISIS_CONTACT_ONE: person },
    crisisCreatePlan: plan,
    crisisSendTrustedPersonMessage: {},
  });
});

it('keeps no activity that was taken out of the plan', () => {
  const { setResponse, replaceResponses } = behaviouralActivation.creators;
  const [walk, tea] = [{ answer: ['A walk'] }, { answer: ['Tea with Amma'] }];
  // `setResponse` could not take an activity out: merging `{ 0: tea }` over the two entries would
  // leave tea under both 0 and 1.
  const slice = after(
    behaviouralActivation,
    setResponse('level2', { 0: walk, 1: tea }),
    replaceResponses('level2', { 0: tea }),
  );
  expect(slice.level2.responses).toEqual({ 0: tea });
});

it('keeps the latest report of each kind, content and date together, in order of first save', () => {
  // The month goes into both the date and the statement, so a record that mixed old content with a
  // new date would be noticed.
  const save = (reportType: 'LEVEL_2_OCD_REPORT' | 'LEVEL_2_DEPRESSION_REPORT', month: string) => ({
    reportType,
    timeofUpdate: `2026-${month}-01T00:00:00.000Z`,
    reportContent: { statement: month, descriptionText: '', level: 'level2' } as const,
  });
  const { saveToMySpace } = selfDiscovery.creators;
  const slice = after(
    selfDiscovery,
    saveToMySpace('level2', save('LEVEL_2_DEPRESSION_REPORT', '01')),
    saveToMySpace('level2', save('LEVEL_2_OCD_REPORT', '02')),
    saveToMySpace('level2', save('LEVEL_2_DEPRESSION_REPORT', '03')),
  );
  // The March report takes the place of January's at index 0 instead of going to the end. As the
  // dates of its kind ascend, `keepLatest` adds no `order`, and the records equal what was saved.
  expect(slice.savedPostersMySpace).toEqual({
    level1: [],
    level2: [save('LEVEL_2_DEPRESSION_REPORT', '03'), save('LEVEL_2_OCD_REPORT', '02')],
    level3: [],
  });
});

it('gives seven modules with like names actions of their own', () => {
  // The creator and level names are the same in both modules; only the type's prefix keeps the
  // actions apart.
  const finish = managingWorry.creators.setProgressValue('level1', 100);
  expect(after(managingAnxiety, finish)).toBe(managingAnxiety.initialState);
});

it('sets one flag on one or several cards of the level-three home', () => {
  const { setLevel3HomeLockedState, setLevel3HomeCompletedState, setLevel3HomeTypeChosen } = selfDiscovery.creators;
  const { homeState } = after(
    selfDiscovery,
    setLevel3HomeTypeChosen('type2'),
    setLevel3HomeLockedState(['anxiousCard', 'lowCard'], false),
    setLevel3HomeCompletedState('lowCard', true),
  ).level3;
  // Completing `lowCard` leaves it unlocked, and the cards that no step names keep their start.
  // The chosen type lies beside the cards and survives changes to them.
  expect(homeState).toEqual({
    anxiousCard: { completed: false, locked: false, toRestart: false },
    lowCard: { completed: true, locked: false, toRestart: false },
    functioningCard: { completed: false, locked: true, toRestart: false },
    result: { completed: false, locked: true, toRestart: false },
    homeTypeChosen: 'type2',
  });
});
