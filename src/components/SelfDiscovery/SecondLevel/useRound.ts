import { useSyncExternalStore } from 'react';
import { useSelector, useStore } from 'react-redux';
import { vignetteIds, type VignetteId } from '@/locales/vignetteRoutes';
import {
  createDraft,
  LEVEL_DONE,
  LEVEL_OPEN,
  selfDiscovery,
  setLevel3HomeCompletedState,
  setLevel3HomeLockedState,
  setLevel3HomeTypeChosen,
  watchDrafts,
  type RootState,
} from '@/state';
import type { SelfDiscoveryState } from '@/state/selfDiscovery';
import { saveReport } from '../level';
import { chainOf, chooseTestCardType } from '../ThirdLevel/homeType';
import { decideReportToShow } from './stories';

type Round = SelfDiscoveryState['level2']['responses'];

const { setProgressValue, setResponse } = selfDiscovery.creators;

/** One walk through the level, from its first question on. The last one's answers stay until this one has ended. */
const draft = createDraft((): Round | undefined => undefined);

export const beginRound = (DiscoveringEmotionResponse: Round['DiscoveringEmotionResponse']): void =>
  draft.set({ DiscoveringEmotionResponse, VignetteSectionResponse: {} });

/** The open round, or after its end what the tree keeps of it. */
export const useRound = () => {
  const { getState, dispatch } = useStore<RootState>();
  const open = useSyncExternalStore(watchDrafts, draft.get);
  const kept = useSelector((state: RootState) => state.selfDiscoveryState.level2.responses);
  const round = open ?? kept;
  const answers = round.VignetteSectionResponse;

  /** Gives the report on the answer. Until the level was finished once, it is kept even if the round is given up. */
  const answer = (id: VignetteId, given: Round['VignetteSectionResponse'][string]) => {
    draft.set({ ...round, VignetteSectionResponse: { ...answers, [id]: given } });
    const report = decideReportToShow(id, given.answer);
    const isFirst = getState().selfDiscoveryState.level2.progressValue !== LEVEL_DONE;
    if (isFirst) saveReport(dispatch, report.type, report.content);
    return report;
  };

  const keep = () => {
    setResponse('level2', round)(dispatch);
    draft.clear();
    for (const id of vignetteIds) {
      const given = answers[id]?.answer;
      if (!given) continue;
      const { type, content } = decideReportToShow(id, given);
      saveReport(dispatch, type, content);
    }
    const { homeTypeChosen } = getState().selfDiscoveryState.level3.homeState;
    const fitting = chooseTestCardType(answers);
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

  return { answers, isOpen: open !== undefined, answer, keep };
};
