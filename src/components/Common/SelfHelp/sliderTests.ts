/*
 * Joins the scoring of each slider test with what its screens need: questions, look, scenes and
 * the texts of its report. The numbers in scorings become questions through asked, and explained
 * pairs the two texts of an outcome; both build their locale keys with key. Statements and
 * translated metrics are looked up once, on import, while outcomes hold only keys.
 */
import { MAL1TestBuddy } from '@/assets/images/SelfHelp/MAL1TestBuddy';
import { MWL1TestBuddy } from '@/assets/images/SelfHelp/MWL1TestBuddy';
import { SliderIllustration } from '@/assets/images/SelfHelp/SliderIllustration';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { PlainScene } from '@/navigation/sceneInputs';
import { LocaleLookup, Translation, type LocaleKey } from '@/locales';
import { managingWorry, selfCriticality } from '@/state';
import { Colors } from '@/theme';
import type { Drawing } from '../Picture';
import { scale, type Question } from '../Questionnaire';
import type { ModuleCreators } from './module';
import type { ReportScene, SliderOutcome } from './ModuleReport';
import { scorings, type Scoring } from './scoring';

type Outcome = Omit<SliderOutcome, 'level'>;

export interface SliderTest {
  scoring: Scoring;
  questions: readonly Question[];
  color: string;
  picture: Drawing;
  /** Keeps the answers in the module's first level. */
  setResponse?: ModuleCreators['setResponse'];
  metric: string;
  component: string;
  root: PlainScene;
  report: ReportScene;
  /** What the report says: first for those who carry a lot, then for the others. */
  outcomes: readonly [first: Outcome, second: Outcome];
}

type Texts = 'scData' | 'mwData' | 'maData';

/**
 * The cast keeps the compiler from noticing a missing text, so a number used here must exist in
 * the locales.
 */
const key = (texts: Texts, number: number) =>
  `components_Common_SelfHelp_SelfHelpQuestionsSlider_${texts}_${number}` as LocaleKey;

/**
 * Takes two numbers in a row: 6 gives text 6 as the statement and text 7 as the description, so
 * the next outcome starts at 8.
 */
const explained = (texts: Texts, number: number): Outcome => ({
  statement: key(texts, number),
  descriptionText: key(texts, number + 1),
});

/**
 * Ids follow the place in the list and not the number of the text, just as toResponses counts
 * places: a sixth statement with text 10 would be quid6, its answer kept under 6.
 */
const asked = (texts: Texts, scoring: Scoring): Pick<SliderTest, 'scoring' | 'questions'> => ({
  scoring,
  questions: scoring.questions.map((number, at) => ({
    id: `quid${at + 1}`,
    text: LocaleLookup(key(texts, number)),
    answers: scale(scoring.labels),
  })),
});

/**
 * The check by satisfies leaves each entry its own shape, so the type of MA shows that it has no
 * setResponse.
 */
export const sliderTests = {
  SC: {
    ...asked('scData', scorings.SC),
    color: Colors.VISTA_BLUE,
    picture: SliderIllustration,
    setResponse: selfCriticality.creators.setResponse,
    metric: Translation('components_Common_SelfHelp_SelfHelpQuestionsSlider_SCQuestionsSlider_1'),
    component: 'SELF CRITICALITY',
    root: Scenes.SELFCRITICALITY,
    report: Scenes.SC_REPORT_CARD,
    outcomes: [{ statement: key('scData', 13) }, { statement: key('scData', 14) }],
  },
  MW: {
    ...asked('mwData', scorings.MW),
    color: Colors.PANTONE,
    picture: MWL1TestBuddy,
    setResponse: managingWorry.creators.setResponse,
    metric: Translation('components_Common_SelfHelp_SelfHelpQuestionsSlider_MWQuestionsSlider_1'),
    component: 'MANAGING WORRY',
    root: Scenes.MANAGINGWORRY,
    report: Scenes.MW_REPORT_CARD,
    outcomes: [explained('mwData', 6), explained('mwData', 8)],
  },
  MA: {
    ...asked('maData', scorings.MA),
    color: Colors.SALMON,
    picture: MAL1TestBuddy,
    metric: 'Managing Anger Level 1 Quiz',
    component: 'MANAGING ANGER',
    root: Scenes.MANAGINGANGER,
    report: Scenes.MA_REPORT_CARD,
    outcomes: [explained('maData', 6), explained('maData', 8)],
  },
} satisfies Record<string, SliderTest>;
