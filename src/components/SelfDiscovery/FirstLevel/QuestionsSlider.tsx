/*
 * Puts the four questions on sliders and, at the end, turns the answers into a report. The finish
 * function stores the answers, picks one of two outcomes, opens the report card, saves the report
 * and sends the scores. Questions, outcomes and the rule that chooses between them come from the
 * questions file; this one holds the side effects.
 */
import { use } from 'react';
import { useDispatch } from 'react-redux';
import { BurdenIllustration } from '@/assets/images/SelfDiscovery/BurdenIllustration';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { Questionnaire, neighbours, type Answers } from '@/components/Common/Questionnaire';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { ReportComponents, selfDiscovery, setLevel1SDReportChosen } from '@/state';
import { SelfDiscoveryTelemetryPageTime as Timers, telemetryContext, trackScore } from '@/telemetry';
import { Themes } from '@/theme';
import { saveReport } from '../level';
import { decideIfFirstReport, outcomes, questionsData } from './questions';

export const QuestionsSlider = () => {
  useScreenFrame({
    source: 'src/components/SelfDiscovery/FirstLevel/QuestionsSlider',
    page: Timers.SELFDISCOVERY_LEVEL1_QUESTIONS_TIME,
  });
  const dispatch = useDispatch();
  const telemetry = use(telemetryContext);

  const finish = (answers: Answers) => {
    // A question without an answer counts as an empty string.
    const answerTo = (id: string) => answers[id]?.value ?? '';
    // Each answer is stored under its question's id with links to its neighbours. Ids are strings,
    // so a neighbour '3' is stored as the number 3, while a missing one stays as it came.
    const stored = questionsData.map(({ id }) => {
      const { prev, next } = neighbours(questionsData, id);
      return [id, { answer: answerTo(id), prev: prev && Number(prev), next: next && Number(next) }];
    });
    selfDiscovery.creators.setResponse('level1', Object.fromEntries(stored))(dispatch);

    const { chosen, event, report, score } =
      outcomes[decideIfFirstReport(answerTo('1'), answerTo('4')) ? 'first' : 'second'];
    // Records which of the two reports was picked, separately from the report itself.
    setLevel1SDReportChosen(chosen)(dispatch);
    // The complete marker goes only into the pushed copy, where the report card takes it as the
    // end of the level. The report saved below is without it.
    router.push(Scenes.REPORT_CARD, { ...report, next: { complete: true } });
    telemetry.trackEvent({ name: event });
    saveReport(dispatch, ReportComponents.LEVEL_1_REPORT, report);

    trackScore(telemetry, 'SD Level 1 Report Scores', score, 'SD-Level1-Report');
    for (const { id, answers: stops, score: place } of questionsData) {
      // Scores count from 1: the third stop has index 2 and gives 3. An answer matching no stop
      // gives -1 + 1 = 0.
      const stop = stops.findIndex(({ value }) => value === answerTo(id)) + 1;
      trackScore(telemetry, `SD Level 1 ${place} Answer Score`, stop, `SD-Level1-${place}-Answer`);
    }
  };

  return (
    <Questionnaire
      questions={questionsData}
      widget="slider"
      color={Themes.SELF_DISCOVERY.MAIN_COLOR}
      picture={BurdenIllustration}
      onEnd={finish}
      menu={Scenes.SELF_DISCOVERY}
    />
  );
};
