import { flagsOf, textsOf, withOwn, type Choice } from '@/components/Common/ChoiceList/choices';
import { ContactListTypes, type CrisisAnswerEntry, type CrisisPlanResponses } from '@/state/copingWithCrisis';

/** One step of the plan on which the person chooses: where its answer is kept, and what it offers. */
export type CrisisPlanStep = { choices: readonly Choice[]; next: 'quid2' | 'quid3' | '' } & (
  | { section: 'crisisCreatePlan'; key: 'quid1' | 'quid2' | 'quid3' }
  | { section: 'crisisSendTrustedPersonMessage'; key: 'quid1' }
);

/** What stands on a step: the person's own words, which are numbered on from its choices, and the numbers chosen. */
export type Selection = { own: readonly string[]; chosen: readonly string[] };

const entryOf = (plan: CrisisPlanResponses, step: CrisisPlanStep): CrisisAnswerEntry | undefined =>
  step.section === 'crisisCreatePlan' ? plan[step.section][step.key] : plan[step.section][step.key];

const flagsIn = (plan: CrisisPlanResponses, step: CrisisPlanStep) => entryOf(plan, step)?.answer?.[step.key] ?? {};

/** A chosen number without words, as older plans have for what was typed, is left out. */
export function storedSelection(plan: CrisisPlanResponses, step: CrisisPlanStep): Selection {
  const flags = flagsIn(plan, step);
  const own = Object.entries(entryOf(plan, step)?.typedChoices ?? {})
    .filter(([id, words]) => flags[id] && words.trim())
    .map(([, words]) => words);
  const chosen = withOwn(step.choices, own).filter(({ key }, at) => at >= step.choices.length || flags[key]);
  return { own, chosen: chosen.map(({ key }) => key) };
}

const wordsOf = (step: CrisisPlanStep, { own, chosen }: Selection) => textsOf(withOwn(step.choices, own), chosen);

/** The words of what is chosen. Those of the app are in the language of the day. */
export const chosenTexts = (plan: CrisisPlanResponses, step: CrisisPlanStep): string[] =>
  wordsOf(step, storedSelection(plan, step));

/** Whether the plan holds just these choices, under whatever numbers. */
export const isStored = (plan: CrisisPlanResponses, step: CrisisPlanStep, selection: Selection): boolean =>
  JSON.stringify(chosenTexts(plan, step)) === JSON.stringify(wordsOf(step, selection));

/** The step's section with its new answer. `prev` is the step of the tap before this one. */
export function withSelection(
  plan: CrisisPlanResponses,
  step: CrisisPlanStep,
  { own, chosen }: Selection,
  prev: string | null,
): Partial<CrisisPlanResponses> {
  const typed = withOwn(step.choices, own).filter(({ key }, at) => at >= step.choices.length && chosen.includes(key));
  const entry: CrisisAnswerEntry = {
    answer: { [step.key]: flagsOf(chosen, flagsIn(plan, step)) },
    next: step.next,
    prev,
    ...(typed.length > 0 && { typedChoices: Object.fromEntries(typed.map(({ key, text }) => [key, text])) }),
  };
  return { [step.section]: { ...plan[step.section], [step.key]: entry } };
}

/** A field that was emptied again holds no contact. */
export const contactsOf = (plan: CrisisPlanResponses): string[] =>
  ContactListTypes.map((contact) => plan.crisisStoreContact[contact]?.answer?.trim() ?? '').filter(Boolean);
