import { shallowEqual, useSelector } from 'react-redux';
import { selfHelpCardsData, type ModuleEntry } from '@/catalogue/entries';
import { LEVEL_DONE, type LevelState, type RootState } from '@/state';

/** A row of one of My Space's tables: when it shows, and what it says. Each table adds where it leads and its look. */
export interface Line {
  when: (tree: RootState) => boolean;
  text: string;
}

/** The rows of a table that hold for this person now, in the table's order. */
export const useLines = <Row extends Line>(table: readonly Row[]): Row[] =>
  useSelector((tree: RootState) => table.filter(({ when }) => when(tree)), shallowEqual);

export const isDone = ({ progressValue }: LevelState): boolean => progressValue === LEVEL_DONE;

export const moduleOf = (key: ModuleEntry['componentKey']): ModuleEntry =>
  selfHelpCardsData.find(({ componentKey }) => componentKey === key)!;
