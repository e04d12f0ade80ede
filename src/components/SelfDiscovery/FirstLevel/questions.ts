/*
 * Holds the four questions of the first level, the rule that weighs two of them, and the two
 * possible outcomes. The questions screen shows questionsData, passes the answers to '1' and '4'
 * to decideIfFirstReport, and uses the result to pick an entry of outcomes. That entry carries all
 * that the screen needs to store, show and track.
 */
import { scale, type Question } from '@/components/Common/Questionnaire/questions';
import { LocaleLookup } from '@/locales';
import { SDFirstReportChosen, type FirstReport, type SavedReport } from '@/state/selfDiscovery';
import { SelfDiscoveryTelemetryEvents as Events } from '@/telemetry/names';

/**
 * Shared by the second and third questions, which are scored but have no say in the choice of
 * report.
 */
const frequency = scale(['Rarely', 'Sometimes', 'Often', 'Very often']);

/**
 * The rule below compares answers with the exact words of the first and fourth scales, so
 * rewording a stop there means changing the rule as well. The score words end up in the names of
 * tracked scores, as in 'SD Level 1 First Answer Score'.
 */
export const questionsData = [
  {
    id: '1',
    text: LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_QuestionsSlider_data_1'),
    answers: scale(['a week', 'few weeks', 'few months', 'a year', 'more than a year']),
    score: 'First',
  },
  {
    id: '2',
    text: LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_QuestionsSlider_data_2'),
    answers: frequency,
    score: 'Second',
  },
  {
    id: '3',
    text: LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_QuestionsSlider_data_3'),
    answers: frequency,
    score: 'Third',
  },
  {
    id: '4',
    text: LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_QuestionsSlider_data_4'),
    answers: scale(['not confident at all', 'slightly confident', 'fairly confident', 'very confident']),
    score: 'Fourth',
  },
] as const satisfies readonly (Question & { score: string })[];

/** A burden is light when it is new and the person trusts themselves to handle it. */
export const decideIfFirstReport = (howLong: string, confidence: string): boolean =>
  ['a week', 'few weeks'].includes(howLong) && ['fairly confident', 'very confident'].includes(confidence);

/**
 * What both reports have in common, spread into each before its own statement.
 */
const closing = {
  descriptionText: LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_QuestionsSlider_data_7'),
  level: 'level1',
} as const;

interface Outcome {
  /**
   * Sent to telemetry as the level's report score: 1 or 2.
   */
  score: number;
  chosen: FirstReport;
  event: string;
  report: SavedReport;
}

/**
 * A few weeks with 'fairly confident' gives the first outcome; a few weeks with 'slightly
 * confident', or a year with any confidence, gives the second. Only the second has a disclaimer,
 * which the report card puts behind an info button.
 */
export const outcomes: { first: Outcome; second: Outcome } = {
  first: {
    score: 1,
    chosen: SDFirstReportChosen.FIRST_REPORT_CHOSEN,
    event: Events.SELFDISCOVERY_LEVEL1_FIRST_REPORT_CHOSEN,
    report: {
      ...closing,
      statement: LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_QuestionsSlider_data_5'),
    },
  },
  second: {
    score: 2,
    chosen: SDFirstReportChosen.SECOND_REPORT_CHOSEN,
    event: Events.SELFDISCOVERY_LEVEL1_SECOND_REPORT_CHOSEN,
    report: {
      ...closing,
      statement: LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_QuestionsSlider_data_6'),
      isDisclaimer: true,
      disclaimerTitle: LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_QuestionsSlider_data_8'),
      disclaimerBody: LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_QuestionsSlider_data_9'),
    },
  },
};
