/*
 * Links a home card to the level or barrier state behind it, and from that tells its progress and
 * whether it is locked. The level lookups find the card's place in an entry list and take the
 * state at the same place, so the lists and the level arrays must keep the same order. The check
 * functions return the card with its progress brought up to date, or with its stored progress
 * where no state applies.
 */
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

/**
 * The key is enough to find a level, so catalogue entries and stored home cards can both be
 * passed.
 */
type CardId = Pick<Card, 'componentKey'>;

/**
 * The second entry gets the second level. An unknown key gives index -1, which reads as undefined,
 * not as an error.
 */
const levelOf = (
  levels: readonly LevelState[],
  entries: readonly HomeEntry[],
  { componentKey }: CardId,
): LevelState | undefined => levels[entries.findIndex((entry) => entry.componentKey === componentKey)];

export const selfDiscoveryLevelOf = (state: SelfDiscoveryState, card: CardId) =>
  levelOf([state.level1, state.level2, state.level3], selfDiscoveryEntries, card);

const crisisLevelOf = (state: CopingWithCrisisState, card: CardId) =>
  levelOf([state.cclevel1, state.cclevel2, state.cclevel3], copingCrisisEntries, card);

/**
 * The module that holds the key comes first, as its state field names the part of the tree to
 * read.
 */
const selfHelpLevelOf = (card: CardId, tree: RootState) => {
  const module = selfHelpCardsData.find(({ levels }) =>
    levels.some(({ componentKey }) => componentKey === card.componentKey),
  );
  if (!module) return undefined;
  const { level1, level2, level3 } = tree[module.state];
  return levelOf([level1, level2, level3], module.levels, card);
};

/** A level that was open closes again when the one before it is taken anew. */
export const isLevelLocked = (card: CardId, tree: RootState): boolean =>
  [
    selfDiscoveryLevelOf(tree.selfDiscoveryState, card),
    crisisLevelOf(tree.copingWithCrisisState, card),
    selfHelpLevelOf(card, tree),
  ].some((level) => level?.isLocked);

/**
 * A progress of 0 is kept, because ?? falls back to the card's own value just when no level is
 * found.
 */
export const checkSelfDiscoveryProgress = <C extends Card>(card: C, state: SelfDiscoveryState): C => ({
  ...card,
  progress: selfDiscoveryLevelOf(state, card)?.progressValue ?? card.progress,
});

export const checkCopingCrisisProgress = <C extends Card>(card: C, state: CopingWithCrisisState): C => ({
  ...card,
  progress: crisisLevelOf(state, card)?.progressValue ?? card.progress,
});

/**
 * Barriers have no share in between: a completed one becomes LEVEL_DONE, and otherwise the same
 * card object is returned.
 */
export const checkBarrierProgress = <C extends Card>(
  card: C,
  { completedBarriers }: Pick<BreakingBarrierState, 'completedBarriers'>,
): C => {
  const entry = barrierEntries.find(({ componentKey }) => componentKey === card.componentKey);
  return entry && completedBarriers.includes(entry.barrier) ? { ...card, progress: LEVEL_DONE } : card;
};

/** A self-help level keeps the share stored with its card until it is done. */
export const checkSelfHelpProgress = <C extends Card>(card: C, tree: RootState): C =>
  selfHelpLevelOf(card, tree)?.progressValue === LEVEL_DONE ? { ...card, progress: LEVEL_DONE } : card;
