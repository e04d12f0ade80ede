import type { ChosenOptions, StoredAnswer } from './answers';
import { contactJoin, stepJoin } from './crisisPlanJoins';
import { LEVEL_DONE, LEVEL_OPEN, levelJoins, levelRows, type LevelsState } from './levels';
import { sliceFromRows } from './slice';

const Levels = { LEVEL_1: 'cclevel1', LEVEL_2: 'cclevel2', LEVEL_3: 'cclevel3' } as const;
export type CrisisLevel = (typeof Levels)[keyof typeof Levels];

/** Names of the three sections of the crisis plan. */
export const crisisResponseLevelSections = {
  CRISIS_STORE_CONTACT: 'crisisStoreContact',
  CRISIS_CREATE_PLAN: 'crisisCreatePlan',
  CRISIS_SEND_TRUSTED_PERSON_MESSAGE: 'crisisSendTrustedPersonMessage',
} as const;

/** Kinds of record that the feature leaves in My Space. */
export const PosterComponents = {
  UNDERSTANDING_CRISIS_LEVEL2: 'UNDERSTANDING_CRISIS_LEVEL2',
  CRISIS_PLAN: 'CRISIS_PLAN',
} as const;

/** Whom to call, in the order of asking. */
export const ContactListTypes = ['CRISIS_CONTACT_ONE', 'CRISIS_CONTACT_TWO', 'CRISIS_CONTACT_THREE'] as const;

/** What was chosen on one step of the plan. */
export interface CrisisAnswerEntry extends StoredAnswer<ChosenOptions> {
  /** The words of those chosen ones that the person typed, under their numbers. Older plans lack it. */
  typedChoices?: Record<string, string>;
}

/** The crisis plan, a section for each of its screens. */
export interface CrisisPlanResponses {
  crisisStoreContact: Partial<Record<(typeof ContactListTypes)[number], StoredAnswer>>;
  crisisCreatePlan: Partial<Record<'quid1' | 'quid2' | 'quid3', CrisisAnswerEntry>>;
  crisisSendTrustedPersonMessage: { quid1?: CrisisAnswerEntry };
}

type Answers = { cclevel1: object; cclevel2: object; cclevel3: CrisisPlanResponses };

export type CopingWithCrisisState = LevelsState<Answers> & {
  /** This and the next are for other apps. */
  showIntro: boolean;
  showBackButtonModal: boolean;
  showMySpaceAlert: boolean;
};

const initialCopingWithCrisisState: CopingWithCrisisState = {
  // Helplines are there for everybody from the first minute, so there is nothing to finish first.
  cclevel1: { isLocked: false, progressValue: LEVEL_DONE, responses: {} },
  cclevel2: { isLocked: false, progressValue: LEVEL_OPEN, responses: {} },
  cclevel3: {
    isLocked: true,
    progressValue: LEVEL_OPEN,
    responses: { crisisStoreContact: {}, crisisCreatePlan: {}, crisisSendTrustedPersonMessage: {} },
  },
  showIntro: true,
  showBackButtonModal: false,
  savedPostersMySpace: { cclevel1: [], cclevel2: [], cclevel3: [] },
  showMySpaceAlert: true,
};

export const copingWithCrisis = sliceFromRows(
  initialCopingWithCrisisState,
  [
    ...levelRows<Answers>()({ prefix: 'CRISIS_', saveType: 'SAVE_CC_POSTER_TO_MY_SPACE', isProgressSynced: true }),
    {
      type: 'SET_MYSPACE_ALERT',
      creator: 'setMySpaceAlert',
      field: 'showMySpaceAlert',
      path: 'showMySpaceAlert',
    },
  ],
  [
    ...levelJoins(Object.values(Levels)),
    // A contact changed on one phone and a step on the other both stay. So does the old plan when a new phone is
    // written on before its backup has arrived.
    ...ContactListTypes.map((contact) => contactJoin(`cclevel3.responses.crisisStoreContact.${contact}`)),
    ...(['quid1', 'quid2', 'quid3'] as const).map((step) =>
      stepJoin(`cclevel3.responses.crisisCreatePlan.${step}`, step),
    ),
    stepJoin('cclevel3.responses.crisisSendTrustedPersonMessage.quid1', 'quid1'),
  ],
);

export const {
  setLockedState,
  setProgressValue,
  setResponse: setCrisisResponse,
  saveToMySpace: setCCReportMySpace,
  setMySpaceAlert,
} = copingWithCrisis.creators;
