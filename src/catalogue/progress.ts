import type { BreakingBarrierState } from '@/state/breakingBarriers';
import type { CopingWithCrisisState } from '@/state/copingWithCrisis';
import type { HomeSectionItem } from '@/state/homeCards';
import { LEVEL_DONE, type LevelState } from '@/state/levels';
import type { SelfDiscoveryState } from '@/state/selfDiscovery';
import type { RootState } from '@/state/tree';
import {
  barrierEntries,
  copingCrisisEntries,
  selfDiscoveryEntries,
  selfHelpCardsData,
  type HomeEntry,
} from './entries';

type Card = Pick<HomeSectionItem, 'componentKey' | 'progress'>;

const levelOf = (
  levels: readonly LevelState[],
  entries: readonly HomeEntry[],
  { componentKey }: Pick<Card, 'componentKey'>,
) => levels[entries.findIndex((entry) => entry.componentKey === componentKey)];

export const selfDiscoveryLevelOf = (state: SelfDiscoveryState, card: Pick<Card, 'componentKey'>) =>
  levelOf([state.level1, state.level2, state.level3], selfDiscoveryEntries, card);

export const checkSelfDiscoveryProgress = <C extends Card>(card: C, state: SelfDiscoveryState): C => ({
  ...card,
  progress: selfDiscoveryLevelOf(state, card)?.progressValue ?? card.progress,
});

export const checkCopingCrisisProgress = <C extends Card>(card: C, state: CopingWithCrisisState): C => ({
  ...card,
  progress:
    levelOf([state.cclevel1, state.cclevel2, state.cclevel3], copingCrisisEntries, card)?.progressValue ??
    card.progress,
});

export const checkBarrierProgress = <C extends Card>(
  card: C,
  { completedBarriers }: Pick<BreakingBarrierState, 'completedBarriers'>,
): C => {
  const entry = barrierEntries.find(({ componentKey }) => componentKey === card.componentKey);
  return entry && completedBarriers.includes(entry.barrier) ? { ...card, progress: LEVEL_DONE } : card;
};

/** A self-help level keeps the share stored with its card until it is done. */
export const checkSelfHelpProgress = <C extends Card>(card: C, tree: RootState): C => {
  const isDone = selfHelpCardsData.some(({ state, levels }) => {
    const { level1, level2, level3 } = tree[state];
    return levelOf([level1, level2, level3], levels, card)?.progressValue === LEVEL_DONE;
  });
  return isDone ? { ...card, progress: LEVEL_DONE } : card;
};
