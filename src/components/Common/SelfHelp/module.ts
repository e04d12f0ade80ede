import type { ReactNode } from 'react';
import type { PlainScene } from '@/navigation/sceneInputs';
import { homeItemOf, selfHelpCardsData, type ModuleEntry } from '@/catalogue/entries';
import { Translation } from '@/locales';
import {
  behaviouralActivation,
  calmingSoothing,
  managingAnger,
  managingAnxiety,
  managingWorry,
  negativeThoughts,
  selfCriticality,
  type DatedEntries,
  type Dispatch,
  type MySpaceRecord,
  type SelfHelpLevel,
  type SelfHelpResponse,
} from '@/state';
import type { ModuleKey } from '@/telemetry/CompletionCounter';
import type { LevelCard, LevelCreators } from '../Levels';
import type { Drawing } from '../Picture';

type Change<Values extends unknown[]> = (...values: Values) => (dispatch: Dispatch) => void;

/** What all seven slices offer. */
export interface ModuleCreators extends LevelCreators {
  setResponse: Change<[level: SelfHelpLevel, response: Record<string, SelfHelpResponse>]>;
  saveToMySpace: Change<[level: SelfHelpLevel, record: MySpaceRecord]>;
  setShowMainIntro: Change<[shown: boolean]>;
  setShowBackButtonModal: Change<[shown: boolean]>;
}

/** A module is named by its card on the home page, which also knows its scenes and its place in the tree. */
export type ModuleName = ModuleEntry['componentKey'];

/** Each module's slice, and its name in the count of finished modules. */
const modules = {
  HOME_SC: { slice: selfCriticality, countedAs: 'SELF_CRITICALITY' },
  HOME_MW: { slice: managingWorry, countedAs: 'MASTERING_WORRY' },
  HOME_NT: { slice: negativeThoughts, countedAs: 'NEGATIVE_THOUGHTS' },
  HOME_CS: { slice: calmingSoothing, countedAs: 'CALMING_SOOTHING' },
  HOME_MA: { slice: managingAnger, countedAs: 'MASTERING_ANGER' },
  HOME_BA: { slice: behaviouralActivation, countedAs: 'BEHAVIOURAL_ACTIVATION' },
  HOME_MX: { slice: managingAnxiety, countedAs: 'SOCIAL_ANXIETY' },
} as const satisfies Record<ModuleName, { slice: { creators: ModuleCreators }; countedAs: ModuleKey }>;

export type SliceOf<Name extends ModuleName> = (typeof modules)[Name]['slice'];

type JournalPlace<Name extends ModuleName> = Extract<SliceOf<Name>['parts'][number], DatedEntries>['places'][number];

/** The levels where a module's slice names dated entries. To the others a new entry would spoil a kit or a plan. */
export type JournalLevel<Name extends ModuleName> = {
  [Level in SelfHelpLevel]: `${Level}.responses` extends JournalPlace<Name> ? Level : never;
}[SelfHelpLevel];

type KeyIn<Level extends SelfHelpLevel, Place> = Place extends `${Level}.responses.${infer Key}` ? Key : never;

type Responses<Key extends string> = [Key] extends [never] ? never : Record<Key, SelfHelpResponse>;

/**
 * What a screen may lay over a level's responses: in a journal only a place that the slice names beside the entries,
 * which `useJournal` alone writes. A kit or a test would take the place of somebody's notes.
 */
export type OwnResponse<Name extends ModuleName> = {
  [Level in SelfHelpLevel]: [
    level: Level,
    response: Responses<
      Level extends JournalLevel<Name> ? KeyIn<Level, SliceOf<Name>['parts'][number]['places'][number]> : string
    >,
  ];
}[SelfHelpLevel];

/** What an intro asks unless its module says otherwise. */
const usualIntro = {
  question: Translation('components_SelfCriticality_SCLevel1_SCUnit1_SCIntro_1'),
  answers: [
    Translation('components_key_A_LOT_LIKE_ME'),
    Translation('components_key_SOMEWHAT_LIKE_ME'),
    Translation('components_key_A_BIT_LIKE_ME'),
    Translation('components_key_NOT_AT_ALL_LIKE_ME'),
  ] as readonly string[],
  /** The answer, by its place, after which the person is asked whether this module is for them. */
  quitsAt: 3,
  /** The title and the buttons of that question. */
  quit: {
    title: Translation('component_key_QUIT_THIS_SECTION'),
    goOn: Translation('component_key_YES'),
    leave: Translation('component_key_NO'),
  },
};

interface OwnIntro {
  /** What comes before the question, a page each. */
  pages: readonly ReactNode[];
  /** The phone's back key asks whether to quit, does nothing unless a link led here, or goes back as everywhere. */
  backKey: 'asks' | 'stays' | 'leaves';
  /** Names the intro in usage statistics. */
  page: string;
}

interface ModuleRecord<Name extends ModuleName> {
  home: Name;
  name: string;
  color: string;
  /** The rings of the menu, where `color` is too pale for them. */
  ringColor?: string;
  trackColor: string;
  levels: readonly { text: string; icon: Drawing }[];
  /** Whom to call before any exercise, where what brings somebody here may be an emergency. */
  callFirst?: string;
  /** What the last level says when it is done: the others name the level that they open. */
  completed?: string;
  intro: OwnIntro & Partial<typeof usualIntro>;
}

export interface SelfHelpModule<Name extends ModuleName = ModuleName>
  extends Required<Omit<ModuleRecord<Name>, 'levels' | 'intro' | 'callFirst'>>, Pick<ModuleRecord<Name>, 'callFirst'> {
  /** The way back, from anywhere: it closes the exercise, also one that was opened from its home card. */
  toMenu: { popTo: PlainScene };
  state: ModuleEntry['state'];
  creators: ModuleCreators;
  countedAs: ModuleKey;
  cards: readonly LevelCard[];
  intro: OwnIntro & typeof usualIntro;
}

/** A self-help module. Its root, intro, menu, reports and the way back to it all follow from this record. */
export const selfHelpModule = <Name extends ModuleName>({
  levels,
  intro,
  ...record
}: ModuleRecord<Name>): SelfHelpModule<Name> => {
  const entry = selfHelpCardsData.find(({ componentKey }) => componentKey === record.home);
  if (!entry) throw new Error(`The home page knows no module ${record.home}`);
  const { slice, countedAs } = modules[record.home];
  return {
    ringColor: record.color,
    completed: Translation('component_key_LEVEL_COMPLETED'),
    ...record,
    toMenu: { popTo: entry.goto },
    state: entry.state,
    creators: slice.creators,
    countedAs,
    intro: { ...usualIntro, ...intro },
    cards: levels.map((level, at) => {
      const homeItem = homeItemOf(entry.levels[at]!.componentKey);
      return { ...level, level: `level${(at + 1) as 1 | 2 | 3}`, goto: homeItem.goto, homeItem };
    }),
  };
};
