/*
 * Carries a finished level three from answers to report: the pages are computed, the scores go to
 * telemetry, and the pages go to the store, the report screen and the saved reports. ThirdLevel
 * calls it once no answer is missing.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import {
  AlgorithmTypes,
  ReportComponents,
  saveLevel3FirstReport,
  saveLevel3SecondReport,
  setLevel3AlgorithmType,
  type Dispatch,
  type HomeType,
  type SavedReport,
} from '@/state';
import { trackScore } from '@/telemetry';
import type { Telemetry } from '@/telemetry/Telemetry';
import { levelThreeReport } from '../reportPages';
import { saveReport } from '../level';
import { hasDarkThoughts, type Level3Responses } from './questionnaires';
import { AlgorithmNew, type Level3Report } from './report';

/**
 * The empty string stands for a home that doesn't ask about mood; it is sent as 0, just like a
 * minimal risk.
 */
const riskScores = { '': 0, minimal: 0, low: 1, high: 3 };

const LogTelemetrySeverityScores = (telemetry: Telemetry, { phq, gad, wsas, risk }: Level3Report['scores']): void => {
  trackScore(telemetry, 'PHQ-9 Scores', phq, 'PHQ-9');
  trackScore(telemetry, 'GAD-7 Scores', gad, 'GAD-7');
  trackScore(telemetry, 'WSAS Scores', wsas, 'WSAS');
  trackScore(telemetry, 'Suicide Risk Scores', riskScores[risk], 'Suicide-Risk');
};

/** Works out the result, keeps both its pages and shows the first. The scores themselves are not kept. */
export const SeverityReport = (
  responses: Level3Responses,
  homeType: HomeType,
  telemetry: Telemetry,
  dispatch: Dispatch,
): void => {
  // Must stay first: it may throw AnswersDisagree, and then nothing may have been stored or sent.
  const { firstPage, secondPage, scores } = AlgorithmNew(responses, homeType);
  // Taken from quid9, not from the risk, so a 2 there is urgent even when the risk comes out
  // minimal.
  const urgent = hasDarkThoughts(responses);
  setLevel3AlgorithmType(AlgorithmTypes.ALGO_NEW)(dispatch);
  LogTelemetrySeverityScores(telemetry, scores);
  saveLevel3FirstReport(firstPage)(dispatch);
  saveLevel3SecondReport(secondPage)(dispatch);
  router.push(Scenes.REPORT_CARD, levelThreeReport(firstPage, secondPage, { complete: true }, urgent));
  // saveReport files each page under the `level` given here.
  const page = (statement: string): SavedReport => ({ statement, descriptionText: '', level: 'level3', urgent });
  saveReport(dispatch, ReportComponents.LEVEL_3_REPORT_FIRST_PART, page(firstPage));
  saveReport(dispatch, ReportComponents.LEVEL_3_REPORT_SECOND_PART, page(secondPage));
};
