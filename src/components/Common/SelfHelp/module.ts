import type { ReactNode } from 'react';
import type { PlainScene } from '@/navigation/sceneInputs';
import { homeItemOf, selfHelpCardsData, type ModuleEntry } from '@/catalogue/entries';
import type { Dispatch, MySpaceRecord, SelfHelpLevel, SelfHelpResponse } from '@/state';
import type { LevelCard, LevelCreators } from '../Levels';
import type { Drawing } from '../Picture';

type Change<Values extends unknown[]> = (...values: Values) => (dispatch: Dispatch) => void;

export interface ModuleCreators extends LevelCreators {
  setResponse: Change<[level: SelfHelpLevel, response: Record<string, SelfHelpResponse>]>;
  saveToMySpace: Change<[level: SelfHelpLevel, record: MySpaceRecord]>;
  setShowMainIntro: Change<[shown: boolean]>;
  setShowBackButtonModal: Change<[shown: boolean]>;
}

interface ModuleIntro {
  /** What comes before the question, a page each. */
  pages: readonly ReactNode[];
  question: string;
  answers: readonly string[];
  /** The answer, by its place, after which the person is asked whether this module is for them. */
  quitsAt: number;
  /** The phone's back key asks the same question, does nothing, or goes back as everywhere. */
  backKey: 'asks' | 'stays' | 'leaves';
  /** Names the intro in usage statistics. */
  page: string;
}

interface ModuleRecord {
  /** The module's card on the home page, which also knows its scenes and its place in the tree. */
  home: ModuleEntry['componentKey'];
  creators: ModuleCreators;
  name: string;
  color: string;
  trackColor: string;
  levels: readonly { text: string; icon: Drawing }[];
  /** What the last level says when it is done: the others name the level that they open. */
  completed: string;
  intro: ModuleIntro;
}

export interface SelfHelpModule extends Omit<ModuleRecord, 'home' | 'levels'> {
  root: PlainScene;
  state: ModuleEntry['state'];
  cards: readonly LevelCard[];
}

/** A self-help module. Its root, intro, menu, reports and the way back to it all follow from this record. */
export const selfHelpModule = ({ home, levels, ...record }: ModuleRecord): SelfHelpModule => {
  const entry = selfHelpCardsData.find(({ componentKey }) => componentKey === home);
  if (!entry) throw new Error(`The home page knows no module ${home}`);
  return {
    ...record,
    root: entry.goto,
    state: entry.state,
    cards: levels.map((level, at) => {
      const homeItem = homeItemOf(entry.levels[at]!.componentKey);
      return { ...level, level: `level${(at + 1) as 1 | 2 | 3}`, goto: homeItem.goto, homeItem };
    }),
  };
};
