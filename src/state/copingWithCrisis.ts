import type { ChosenOptions, StoredAnswer } from './answers';
import { LEVEL_DONE, LEVEL_OPEN, levelParts, levelRows, type LevelsState } from './levels';
import { eachAnswer, itemsAt } from './merging/parts';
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

interface Choice {
  id: string;
  isChosen: boolean;
  /** What the person typed themselves. */
  words?: string;
}

/** A step of the plan, choice by choice. The number of a typed one stands for other words on each phone. */
const stepAt = <const Place extends string>(place: Place, step: string) =>
  itemsAt<Place, CrisisAnswerEntry | undefined, Choice>(place, {
    apart: (entry) =>
      new Map(
        Object.entries(entry?.answer[step] ?? {}).map(([id, isChosen]) => {
          const words = entry?.typedChoices?.[id];
          return [words === undefined ? id : `typed ${words}`, { id, isChosen, words }];
        }),
      ),
    together(choices, entry) {
      const flags: Record<string, boolean> = {};
      const typedChoices: Record<string, string> = {};
      let last = Math.max(0, ...[...choices.values()].map(({ id }) => Number(id) || 0));
      for (const { id, isChosen, words } of choices.values()) {
        const free = id in flags ? String((last += 1)) : id;
        flags[free] = isChosen;
        if (words !== undefined) typedChoices[free] = words;
      }
      const { typedChoices: _, ...others } = entry ?? {};
      return { ...others, answer: { [step]: flags }, ...(Object.keys(typedChoices).length > 0 && { typedChoices }) };
    },
    essence: ({ isChosen }) => isChosen,
  });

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
    ...levelParts(Object.values(Levels)),
    eachAnswer('cclevel3.responses.crisisStoreContact'),
    ...(['quid1', 'quid2', 'quid3'] as const).map((step) =>
      stepAt(`cclevel3.responses.crisisCreatePlan.${step}`, step),
    ),
    stepAt('cclevel3.responses.crisisSendTrustedPersonMessage.quid1', 'quid1'),
  ],
);

export const {
  setResponse: setCrisisResponse,
  saveToMySpace: setCCReportMySpace,
  setMySpaceAlert,
} = copingWithCrisis.creators;
