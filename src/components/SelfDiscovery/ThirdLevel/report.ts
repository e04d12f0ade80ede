import { LocaleLookup } from '@/locales';
import { numberedTexts, type NumberOf } from '@/locales/numberedTexts';
import { replaceVariableWithWords } from '@/locales/placeholders';
import { storedLabel } from '@/locales/storedLabels';
import { HomeTypes, type HomeType } from '@/state/selfDiscovery';
import { hasDarkThoughts, type Level3Responses } from './questionnaires';
import {
  evaluateAnxiety,
  evaluateDepression,
  evaluateSuicideRisk,
  evaluateWSAS,
  type AnxietyType,
  type DepressionType,
  type SuicideRiskType,
  type WSASType,
} from './scoring';

/** What the questionnaires found; what a type of home does not ask about is missing. */
export interface Findings {
  depression?: DepressionType;
  anxiety?: AnxietyType;
  risk?: SuicideRiskType;
  wsas: WSASType;
  /** Thoughts of death or of hurting oneself, however small the risk seems. */
  darkThoughts?: boolean;
}

export interface Level3Report {
  firstPage: string;
  secondPage: string;
  scores: { phq: number; gad: number; wsas: number; risk: SuicideRiskType | '' };
}

const piece = numberedTexts('components_SelfDiscovery_Levels_ThirdLevel_SeverityReport_AlgorithmNew_');

const NONE = 'no significant';

/**
 * What was found, area by area. The severities fill the places that the pieces hold open, in this order. A risk is
 * never graded: somebody with a plan must not read that theirs is low.
 */
export const firstPageReport = ({ depression, anxiety, risk = 'minimal', wsas }: Findings): string => {
  const atRisk = risk !== 'minimal';
  const pieces = depression
    ? [
        10,
        anxiety ? (depression === NONE ? 21 : 17) : depression === NONE ? 19 : 11,
        ...(anxiety ? [anxiety === NONE ? 20 : 16] : []),
        ...(atRisk ? [12, 13] : []),
        14,
        wsas === 'no' ? 22 : 15,
      ]
    : [7, 8, 9];
  const text = pieces.map((number) => piece(number as NumberOf<typeof piece>)).join('');
  const severities = [depression, anxiety, wsas].filter((type) => type !== undefined);
  return replaceVariableWithWords(text, '<Some message>', severities.map(storedLabel));
};

const advice = {
  seekHelp: () => {
    const stop = LocaleLookup('components_SelfDiscovery_Levels_ThirdLevel_SeverityReport_AlgorithmNew_fullStop');
    const link = `<a href=NavigationScenes.BREAKINGBARRIERS><u>${storedLabel('Breaking Barriers')}</u></a>`;
    return `<p><b>${piece(5)}${stop}</b></p><p><b>${piece(6)} ${link} ${piece(18)}${stop}</b></p>`;
  },
  keepWell: () => `<p><b>${piece(3)}</b></p>`,
  selfHelp: () => `<p><b>${piece(4)}</b></p>`,
};

type Rule = { give: keyof typeof advice } & { [Area in keyof Findings]?: readonly Findings[Area][] };

/** The first rule whose every area fits gives the advice. */
const rules: readonly Rule[] = [
  { depression: ['moderate', 'moderately severe', 'severe'], give: 'seekHelp' },
  { anxiety: ['moderate', 'severe'], give: 'seekHelp' },
  { wsas: ['moderate', 'severe'], give: 'seekHelp' },
  { risk: ['high'], give: 'seekHelp' },
  { depression: [NONE, 'minimal'], anxiety: [NONE], risk: ['minimal'], darkThoughts: [false], give: 'keepWell' },
  { give: 'selfHelp' },
];

/** Answers that can't belong together, told to the person in plain words. */
export class AnswersDisagree extends Error {}

/** What to do now. An area that was not asked about raises no concern. */
export const secondPageReport = (found: Findings): string => {
  const { depression = NONE, anxiety = NONE, risk = 'minimal', wsas, darkThoughts = false } = found;
  if (found.anxiety && found.depression === NONE && risk !== 'minimal') {
    throw new AnswersDisagree(`${piece(1)}\n\n${piece(2)}`);
  }
  const known: Required<Findings> = { depression, anxiety, risk, wsas, darkThoughts };
  const areas = Object.keys(known) as (keyof Findings)[];
  const fits = (rule: Rule) =>
    areas.every((area) => !rule[area] || (rule[area] as readonly unknown[]).includes(known[area]));
  const give = rules.find(fits)?.give ?? 'selfHelp';
  if (give === 'keepWell') return advice.keepWell();
  // Whoever has told us of such thoughts reads what to do today, not what to do if they come.
  return piece(darkThoughts || risk !== 'minimal' ? 23 : 24) + advice[give]();
};

export const AlgorithmNew = (responses: Level3Responses, homeType: HomeType): Level3Report => {
  const mood = homeType === HomeTypes.TYPE1 ? undefined : evaluateDepression(responses);
  const fear = homeType === HomeTypes.TYPE2 ? undefined : evaluateAnxiety(responses);
  const risk = mood && evaluateSuicideRisk(responses);
  const daily = evaluateWSAS(responses);
  const found: Findings = {
    depression: mood?.type,
    anxiety: fear?.type,
    risk,
    wsas: daily.type,
    darkThoughts: hasDarkThoughts(responses),
  };
  return {
    firstPage: firstPageReport(found),
    secondPage: secondPageReport(found),
    scores: { phq: mood?.score ?? 0, gad: fear?.score ?? 0, wsas: daily.score, risk: risk ?? '' },
  };
};
