/*
 * Checks how a step's stored flags and typed words become texts, how a changed selection is
 * written back, and how contacts are read. The cases share one step with three choices, so numbers
 * from 4 up stand for typed words.
 */
import { expect, test } from 'vitest';
import { numbered } from '@/components/Common/ChoiceList/choices';
import type { CrisisAnswerEntry, CrisisPlanResponses } from '@/state/copingWithCrisis';
import { chosenTexts, contactsOf, storedSelection, withSelection, type CrisisPlanStep } from './record';

const step: CrisisPlanStep = {
  section: 'crisisCreatePlan',
  key: 'quid2',
  next: 'quid3',
  choices: numbered(['a', 'b', 'c']),
};
/**
 * Compared by identity below, to show that the section's other answers are carried over untouched.
 */
const other = { answer: { quid1: { 1: true } } };

const planWith = (quid2?: CrisisAnswerEntry): CrisisPlanResponses => ({
  crisisCreatePlan: { quid1: other, quid2 },
  crisisStoreContact: {},
  crisisSendTrustedPersonMessage: {},
});

// In the third case 10 is written before 5, yet "Dog" comes first, because JavaScript lists
// whole-number keys in ascending order.
test.each<[string, Record<string, boolean>, Record<string, string> | undefined, string[]]>([
  ['in the order of the list, without what was taken back', { 3: true, 2: false, 1: true }, undefined, ['a', 'c']],
  ['without a typed step whose words an older plan never kept', { 1: true, 4: true }, undefined, ['a']],
  ['with its typed steps', { 2: true, 4: false, 5: true, 10: true }, { 10: 'Tea', 5: 'Dog' }, ['b', 'Dog', 'Tea']],
  ['without a blank', { 4: true }, { 4: ' ' }, []],
])('a step reads %s', (_, flags, typedChoices, texts) => {
  expect(chosenTexts(planWith({ answer: { quid2: flags }, typedChoices }), step)).toEqual(texts);
});

test('a later visit adds to a step, and no number comes to stand for other words', () => {
  const plan = planWith({ answer: { quid2: { 1: true, 4: true, 6: true } }, typedChoices: { 6: 'Dog' } });
  const { own, chosen } = storedSelection(plan, step);
  // "Dog" was stored under 6 but is read back as 4, the first number after the choices. The new
  // words then become 5 and 6, so choosing 6 means "Tea".
  const changed = withSelection(plan, step, { own: [...own, 'Not chosen', 'Tea'], chosen: [...chosen, '6'] }, null);
  expect(changed.crisisCreatePlan?.quid1).toBe(other);
  expect(chosenTexts({ ...plan, ...changed }, step)).toEqual(['a', 'Dog', 'Tea']);
  expect(JSON.stringify(changed)).not.toContain('Not chosen');
});

test('contacts keep their order, and an emptied one is none', () => {
  const crisisStoreContact = {
    CRISIS_CONTACT_THREE: { answer: 'Dr Rao' },
    CRISIS_CONTACT_TWO: { answer: ' ' },
    CRISIS_CONTACT_ONE: { answer: 'Amma' },
  };
  expect(contactsOf({ ...planWith(), crisisStoreContact })).toEqual(['Amma', 'Dr Rao']);
});
