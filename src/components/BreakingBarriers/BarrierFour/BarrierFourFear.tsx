/*
 * Joins the two routes of the fourth barrier on one page, where the answers can be seen, opened
 * and saved. Answers come from useAnswers, which puts unsaved changes before saved ones, while the
 * poster reads the saved ones alone. Saving writes both answers to the store and then drops the
 * drafts.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { Pages } from '@/components/Common/Pages';
import { SavePoster } from '@/components/Common/SavePoster';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes, setBarrierResponse } from '@/state';
import { Themes } from '@/theme';
import { forgetChanges, useAnswers, useSavedAnswers, type FearAnswers } from './answers';
import { heading, MultiRoute, routes } from './MultiRoute';

const { BARRIER_FOUR } = BreakingBarrierTypes;

/** Leads on once both routes were looked at, answered or not. */
export const BarrierFourFear = () => {
  const dispatch = useDispatch();
  // May hold a name twice, as only membership is asked. It starts empty on each mount, and then
  // the answers alone count.
  const [visited, setVisited] = useState<readonly (keyof FearAnswers)[]>([]);
  const answers = useAnswers();

  const record = (name: keyof FearAnswers) => ({ answer: answers[name], prev: '', next: '' });
  // Stores first and forgets second: once the drafts are gone, useAnswers falls back to the saved
  // answers, which must be the new ones by then.
  const save = () => {
    setBarrierResponse(BARRIER_FOUR, {
      firstTextInput: record('firstTextInput'),
      secondTextInput: record('secondTextInput'),
    })(dispatch);
    forgetChanges();
  };

  const content = (
    <>
      {heading}
      <SavePoster of={BARRIER_FOUR} onSave={save} />
      <MultiRoute answers={answers} onOpen={(name) => setVisited([...visited, name])} />
    </>
  );
  // Just undefined counts as unanswered, so an empty answer will do. With the first route opened
  // now and the second answered earlier, the page is ready.
  const ready = () => routes.every(({ name }) => visited.includes(name) || answers[name] !== undefined);
  return (
    <Pages
      start="fear"
      color={Themes.BREAKING_BARRIERS.MAIN_COLOR}
      steps={{ fear: { content, ready, next: { push: Scenes.BARRIER_FOUR_QUOTES } } }}
    />
  );
};

/** The saved answers, as My Space opens them. */
export const BarrierFourFearPoster = () => {
  // With neither next nor ready, the poster leads nowhere.
  const content = (
    <>
      {heading}
      <MultiRoute posterMode answers={useSavedAnswers()} />
    </>
  );
  return <Pages start="poster" color={Themes.BREAKING_BARRIERS.MAIN_COLOR} steps={{ poster: { content } }} />;
};
