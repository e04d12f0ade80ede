import { useSelector, useStore } from 'react-redux';
import {
  LEVEL_OPEN,
  selfDiscovery,
  setLevel3HomeCompletedState,
  setLevel3HomeLockedState,
  setLevel3HomeTypeChosen,
  type RootState,
} from '@/state';
import type { SelfDiscoveryState } from '@/state/selfDiscovery';
import { chainOf, chooseTestCardType } from '../ThirdLevel/homeType';

/**
 * All that somebody has answered on one walk through the level. It goes along from scene to scene, and takes the place
 * of the last walk's answers only at the end.
 */
export type Round = SelfDiscoveryState['level2']['responses'];

const { setProgressValue, setResponse } = selfDiscovery.creators;

export const useRound = ({ DiscoveringEmotionResponse }: Round) => {
  const { getState, dispatch } = useStore<RootState>();
  /** The first answers are handed on untouched, so they tell one walk from another. */
  const isKept = useSelector(
    ({ selfDiscoveryState: { level2 } }: RootState) =>
      level2.responses.DiscoveringEmotionResponse === DiscoveringEmotionResponse,
  );

  const keep = (round: Round) => {
    setResponse('level2', round)(dispatch);
    const { homeTypeChosen } = getState().selfDiscoveryState.level3.homeState;
    const fitting = chooseTestCardType(round.VignetteSectionResponse);
    if (homeTypeChosen === fitting) return;
    if (homeTypeChosen) {
      // Another set of cards begins from its first one.
      const cards = chainOf(homeTypeChosen);
      setLevel3HomeLockedState(cards, true)(dispatch);
      setLevel3HomeCompletedState(cards, false)(dispatch);
      setProgressValue('level3', LEVEL_OPEN)(dispatch);
    }
    setLevel3HomeTypeChosen(fitting)(dispatch);
  };

  return { isKept, keep };
};
