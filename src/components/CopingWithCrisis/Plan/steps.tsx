/*
 * Defines the four choosing steps of the plan as data, each tying a list of app texts to the
 * section and key where its answer is kept. The functions of `record` work from these same
 * objects, so what is offered and what is read back share one numbering. `hasPlan` goes through
 * them all to tell whether anything is there.
 */
import { numbered } from '@/components/Common/ChoiceList';
import { openOutside } from '@/components/Common/openOutside';
import { LinkButton } from '@/components/Common/Tap';
import { config } from '@/config';
import { LocaleLookup } from '@/locales';
import { documentFile } from '@/locales/documentFile';
import { numberedTexts, type NumberOf } from '@/locales/numberedTexts';
import { crisisResponseLevelSections, type RootState } from '@/state';
import { Themes } from '@/theme';
import { chosenTexts, contactsOf, type CrisisPlanStep } from './record';

const { CRISIS_CREATE_PLAN, CRISIS_SEND_TRUSTED_PERSON_MESSAGE } = crisisResponseLevelSections;

export const words = numberedTexts('components_CopingWithCrisis_Levels_CCThirdLevel_CreateCrisisPlan_data_');

/** A plan keeps the numbers of what was chosen, so a choice never changes its place. */
const choices = (...texts: NumberOf<typeof words>[]) => numbered(texts.map(words));

/**
 * Without a lead the joined text would begin with a space, which `trim` takes off.
 */
const worksheet = (name: string, lead = '') => (
  <LinkButton
    aside
    text={`${lead} ${LocaleLookup('components_key_VIEW_EXERCISE')}`.trim()}
    color={Themes.COPING_WITH_CRISIS.DEEP_COLOR}
    onPress={() => void openOutside(`${config.worksheetHost}/worksheets/${documentFile(name)}`)}
  />
);

/**
 * Matched to the calming choices by position: the first goes under choice 1 (text 12), the second
 * under choice 2 (text 13), and the other six get `undefined`.
 */
const worksheets = [worksheet('deep-breathing-worksheet'), worksheet('grounding-techniques', words(37))];

export const calming: CrisisPlanStep = {
  section: CRISIS_CREATE_PLAN,
  key: 'quid1',
  next: 'quid2',
  choices: choices(12, 13, 14, 15, 16, 17, 18, 19).map((choice, at) => ({ ...choice, under: worksheets[at] })),
};

export const safety: CrisisPlanStep = {
  section: CRISIS_CREATE_PLAN,
  key: 'quid2',
  next: 'quid3',
  choices: choices(22, 23, 24),
};

export const selfTalk: CrisisPlanStep = {
  section: CRISIS_CREATE_PLAN,
  key: 'quid3',
  next: '',
  choices: choices(27, 28, 29, 30, 31, 32, 33, 34, 35),
};

export const messages: CrisisPlanStep = {
  section: CRISIS_SEND_TRUSTED_PERSON_MESSAGE,
  key: 'quid1',
  next: '',
  choices: choices(5, 6, 7, 8, 9),
};

/** Whether anything of a plan is written. A crisis is no time to ask whether it was ever saved. */
export const hasPlan = ({ copingWithCrisisState }: RootState): boolean => {
  const plan = copingWithCrisisState.cclevel3.responses;
  // Contacts are kept outside these steps, hence their own test. Going by texts rather than flags
  // means that a choice taken back, or a typed one left blank, does not count as a plan.
  const steps = [calming, safety, selfTalk, messages];
  return contactsOf(plan).length > 0 || steps.some((step) => chosenTexts(plan, step).length > 0);
};
