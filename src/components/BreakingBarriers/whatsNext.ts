import { barrierGroups, menuLookUp } from '@/catalogue/barriers';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { BreakingBarrierState, BreakingBarrierType } from '@/state/breakingBarriers';

/** So often the feedback page also follows a barrier that does not ask for it. */
const FEEDBACK_EVERY = 3;

/** What may stand between a barrier and the closing page, in this order. */
const afterBarrier = [
  {
    scene: Scenes.BB_FEEDBACK,
    follows: ({ completedBarriers }: BreakingBarrierState, barrier: BreakingBarrierType) =>
      menuLookUp[barrier].feedback ?? (completedBarriers.length + 1) % FEEDBACK_EVERY === 0,
  },
  { scene: Scenes.BB_EXPERT_VIDEO, follows: (slice: BreakingBarrierState) => !slice.expertVideoWatched },
  { scene: Scenes.BB_CLIENT_VIDEO, follows: (slice: BreakingBarrierState) => !slice.clientVideoWatched },
] as const;

/** Travels with the pages that follow a barrier. It is settled at the barrier's end, whatever happens on them. */
export interface NextSceneResult {
  /** The pages still to come before the closing one. */
  chain: readonly (typeof afterBarrier)[number]['scene'][];
  /** The first of those that are still to do. */
  nextBarrier?: BreakingBarrierType;
}

export interface AfterBarrierInputs {
  nextSceneResult: NextSceneResult;
}

/** The move to the next of those pages, which takes the place of the one in sight. */
export const whatsNextInTransit = ({ chain: [scene, ...chain], nextBarrier }: NextSceneResult) => ({
  replace: scene ?? Scenes.BB_QUESTION_1,
  inputs: { nextSceneResult: { chain, nextBarrier } },
});

export type AfterBarrierMove = ReturnType<typeof whatsNextInTransit>;

/** The titles of the finished groups. Two phones may each have done half of one, so the barriers count as well. */
export const finishedGroups = ({
  sectionCompletedList,
  completedBarriers,
}: Pick<BreakingBarrierState, 'sectionCompletedList' | 'completedBarriers'>): string[] => {
  const done = barrierGroups.filter(({ barriers }) => barriers.every(({ type }) => completedBarriers.includes(type)));
  return [...new Set([...sectionCompletedList, ...done.map(({ title }) => title)])];
};

/**
 * What the end of a barrier comes to. The barrier says itself that it ends: it may have been opened from the list,
 * from a home card or from a saved poster, and only the list leaves a trace in the tree.
 */
export const whatsNext = (slice: BreakingBarrierState, barrier: BreakingBarrierType) => {
  const isFirstEnd = !slice.completedBarriers.includes(barrier);
  const completedBarriers = isFirstEnd ? [...slice.completedBarriers, barrier] : slice.completedBarriers;
  const isOpen = (one: BreakingBarrierType) => !completedBarriers.includes(one);
  const selectedBarriers = slice.selectedBarriers.filter(isOpen);
  const result: NextSceneResult = {
    chain: afterBarrier.filter(({ follows }) => follows(slice, barrier)).map(({ scene }) => scene),
    nextBarrier: selectedBarriers[0],
  };
  return {
    isFirstEnd,
    completedBarriers,
    selectedBarriers,
    sectionCompletedList: finishedGroups({ ...slice, completedBarriers }),
    /** Nothing is left on the list of the chosen group. */
    backToMenu: !slice.showSelectedBarriersList.some(isOpen),
    result,
  };
};
