import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Pages } from '@/components/Common/Pages';
import { SavePoster } from '@/components/Common/SavePoster';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes, setBarrierResponse, type RootState } from '@/state';
import { Colors } from '@/theme';
import { heading, MultiRoute, routes, type FearAnswers } from './MultiRoute';

const { BARRIER_FOUR } = BreakingBarrierTypes;

const useSavedAnswers = (): FearAnswers => {
  const saved = useSelector((state: RootState) => state.breakingBarrierState.barriersState[BARRIER_FOUR].responses);
  return { firstTextInput: saved.firstTextInput?.answer, secondTextInput: saved.secondTextInput?.answer };
};

/** Leads on once both routes were looked at, answered or not. A later visit begins with the saved answers. */
export const BarrierFourFear = (given: FearAnswers) => {
  const dispatch = useDispatch();
  const answers = { ...useSavedAnswers(), ...given };
  const [visited, setVisited] = useState<readonly (keyof FearAnswers)[]>([]);

  const record = (name: keyof FearAnswers) => ({ answer: answers[name], prev: '', next: '' });
  const save = () =>
    setBarrierResponse(BARRIER_FOUR, {
      firstTextInput: record('firstTextInput'),
      secondTextInput: record('secondTextInput'),
    })(dispatch);

  const content = (
    <>
      {heading}
      <SavePoster of={BARRIER_FOUR} onSave={save} />
      <MultiRoute answers={answers} onOpen={(name) => setVisited([...visited, name])} />
    </>
  );
  const ready = () => routes.every(({ name }) => visited.includes(name) || answers[name] !== undefined);
  return (
    <Pages
      start="fear"
      color={Colors.SUMMER_SKY}
      steps={{ fear: { content, ready, next: { push: Scenes.BARRIER_FOUR_QUOTES } } }}
    />
  );
};

/** The saved answers, as My Space opens them. */
export const BarrierFourFearPoster = () => {
  const content = (
    <>
      {heading}
      <MultiRoute posterMode answers={useSavedAnswers()} />
    </>
  );
  return <Pages start="poster" color={Colors.SUMMER_SKY} steps={{ poster: { content } }} />;
};
