import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  setLevel3HomeCompletedState,
  setLevel3HomeLockedState,
  setLevel3HomeTypeChosen,
  type Dispatch,
  type Level3Card,
  type RootState,
} from '@/state';
import { chainOf, chooseTestCardType } from './homeType';

/** No result again before each of these cards has been answered anew. */
export const closeCards = (cards: readonly Level3Card[], dispatch: Dispatch): void => {
  setLevel3HomeLockedState(cards, true)(dispatch);
  setLevel3HomeCompletedState(cards, false)(dispatch);
};

/** Keeps the cards of level three in step with the stories. Another set of cards begins from its first one. */
export const useHomeType = (): void => {
  const dispatch = useDispatch();
  const fitting = useSelector(({ selfDiscoveryState: { level2 } }: RootState) =>
    chooseTestCardType(level2.responses.VignetteSectionResponse),
  );
  const chosen = useSelector((state: RootState) => state.selfDiscoveryState.level3.homeState.homeTypeChosen);
  useEffect(() => {
    if (chosen === fitting) return;
    if (chosen) closeCards(chainOf(chosen), dispatch);
    setLevel3HomeTypeChosen(fitting)(dispatch);
  }, [dispatch, chosen, fitting]);
};
