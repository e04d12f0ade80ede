/*
 * Runs a slider questionnaire and turns its answers into responses, a score and one of two
 * reports. A single component serves three modules: the record from `sliderTests` brings the
 * questions, scoring, outcomes and scenes.
 */
import { use } from 'react';
import { useDispatch } from 'react-redux';
import { router } from '@/navigation/router';
import { telemetryContext, trackScore } from '@/telemetry';
import { Questionnaire, type Answers } from '../Questionnaire';
import { checkShowFirstReport, scoreOf, toResponses } from './scoring';
import { sliderTests, type SliderTest as Test } from './sliderTests';

/** The short test at the end of a module's first level, with a slider for each statement. */
const SliderTest = ({ test }: { test: Test }) => {
  const { scoring, questions, setResponse, outcomes, metric, component, root, report } = test;
  const dispatch = useDispatch();
  const telemetry = use(telemetryContext);

  const finish = (answers: Answers) => {
    const responses = toResponses(questions, answers);
    // A test may come without `setResponse`; the optional call then skips the dispatch as well,
    // and scoring goes on.
    setResponse?.('level1', responses)(dispatch);
    const score = scoreOf(scoring, responses);
    trackScore(telemetry, metric, score, component);
    // The order of the pair matters: the first outcome belongs to a score that passes the check.
    const outcome = outcomes[checkShowFirstReport(scoring, score) ? 0 : 1];
    // `level` comes after the spread, so it wins over one in the outcome.
    router.push(report, { ...outcome, level: 'level1' });
  };

  return (
    <Questionnaire
      widget="slider"
      questions={questions}
      startStop={scoring.startStop}
      color={test.color}
      picture={test.picture}
      onEnd={finish}
      onBack={() => router.popTo(root)}
      menu={root}
    />
  );
};

export const SCQuestionsSlider = () => <SliderTest test={sliderTests.SC} />;
export const MWQuestionsSlider = () => <SliderTest test={sliderTests.MW} />;
export const MAQuestionsSlider = () => <SliderTest test={sliderTests.MA} />;
