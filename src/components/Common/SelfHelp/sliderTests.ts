import { MAL1TestBuddy } from '@/assets/images/SelfHelp/MAL1TestBuddy';
import { MWL1TestBuddy } from '@/assets/images/SelfHelp/MWL1TestBuddy';
import { SliderIllustration } from '@/assets/images/SelfHelp/SliderIllustration';
import { NavigationScenes as Scenes, type SceneKey } from '@/components/AppNavigator/NavigationScenes';
import { LocaleLookup, Translation, type LocaleKey } from '@/locales';
import { managingWorry, selfCriticality } from '@/state';
import { Colors } from '@/theme';
import type { Drawing } from '../Picture';
import { scale, type Question } from '../Questionnaire';
import type { ModuleCreators } from './module';
import { scorings, type Scoring } from './scoring';

export interface SliderTest {
  scoring: Scoring;
  questions: readonly Question[];
  color: string;
  picture: Drawing;
  /** Keeps the answers in the module's first level. */
  setResponse?: ModuleCreators['setResponse'];
  metric: string;
  component: string;
  root: SceneKey;
  report: SceneKey;
  /** The statement and what explains it: first for those who carry a lot, then for the others. */
  outcomes: readonly [first: readonly [string, string], second: readonly [string, string]];
}

type Texts = 'scData' | 'mwData' | 'maData';

const words = (texts: Texts, number: number) =>
  LocaleLookup(`components_Common_SelfHelp_SelfHelpQuestionsSlider_${texts}_${number}` as LocaleKey);

const asked = (texts: Texts, scoring: Scoring): Pick<SliderTest, 'scoring' | 'questions'> => ({
  scoring,
  questions: Array.from({ length: scoring.questions }, (_, at) => ({
    id: `quid${at + 1}`,
    text: words(texts, at + 1),
    answers: scale(scoring.labels),
  })),
});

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
    outcomes: [
      [words('scData', 13), ''],
      [words('scData', 14), ''],
    ],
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
    outcomes: [
      [words('mwData', 6), words('mwData', 7)],
      [words('mwData', 8), words('mwData', 9)],
    ],
  },
  MA: {
    ...asked('maData', scorings.MA),
    color: Colors.SALMON,
    picture: MAL1TestBuddy,
    metric: 'Managing Anger Level 1 Quiz',
    component: 'MANAGING ANGER',
    root: Scenes.MANAGINGANGER,
    report: Scenes.MA_REPORT_CARD,
    outcomes: [
      [words('maData', 6), words('maData', 7)],
      [words('maData', 8), words('maData', 9)],
    ],
  },
} satisfies Record<string, SliderTest>;
