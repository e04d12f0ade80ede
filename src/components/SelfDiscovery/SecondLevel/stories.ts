import { LocaleLookup, Translation, type LocaleKey } from '@/locales';
import { vignetteIds, vignetteRoutes, type VignetteId, type VignetteRouteName } from '@/locales/vignetteRoutes';
import type { StoredAnswer } from '@/state/answers';
import { ReportComponents, type ReportComponent, type SavedReport } from '@/state/selfDiscovery';
import { SelfDiscoveryTelemetryEvents as Events } from '@/telemetry/names';
import { trackScore } from '@/telemetry/scores';
import type { Telemetry } from '@/telemetry/Telemetry';

/** How close somebody feels to the person of a story, as the tree keeps it. */
export const similarity = ['not at all similar', 'slightly similar', 'somewhat similar', 'very similar'] as const;

export const isSimilar = (answer: string | undefined): boolean => !!answer && answer !== similarity[0];

export type StoryAnswers = Readonly<Record<string, StoredAnswer>>;

interface StoryReport {
  type: ReportComponent;
  event?: string;
  content: SavedReport;
}

const textOf = (number: number) =>
  LocaleLookup(`components_SelfDiscovery_Levels_SecondLevel_Vignette_data_${number}` as LocaleKey);

const report = (type: ReportComponent, statement: number, event?: string): StoryReport => ({
  type,
  event,
  content: { statement: textOf(statement), descriptionText: textOf(statement + 1), level: 'level2' },
});

const reports: Record<VignetteId, StoryReport> = {
  quid1: report(ReportComponents.LEVEL_2_DEPRESSION_REPORT, 11, Events.SELFDISCOVERY_LEVEL2_FIRST_VIGNETTE_CHOSEN),
  quid2: report(ReportComponents.LEVEL_2_SOCIAL_ANXIETY_REPORT, 13, Events.SELFDISCOVERY_LEVEL2_SECOND_VIGNETTE_CHOSEN),
  quid3: report(ReportComponents.LEVEL_2_PANIC_DISORDER_REPORT, 15, Events.SELFDISCOVERY_LEVEL2_THIRD_VIGNETTE_CHOSEN),
  quid4: report(ReportComponents.LEVEL_2_ANXIETY_REPORT, 17, Events.SELFDISCOVERY_LEVEL2_FOURTH_VIGNETTE_CHOSEN),
  quid5: report(ReportComponents.LEVEL_2_OCD_REPORT, 19, Events.SELFDISCOVERY_LEVEL2_FIFTH_VIGNETTE_CHOSEN),
};

const nothingSimilar = report(ReportComponents.LEVEL_2_DEFAULT_REPORT, 21);

/** The report that follows a story: about its topic as soon as the person finds anything of themselves in it. */
export const decideReportToShow = (id: VignetteId, answer: string): StoryReport =>
  isSimilar(answer) ? reports[id] : nothingSimilar;

/** The number of the text that names each score, and the name of its place in the level. */
const scores: Record<VignetteId, readonly [name: 1 | 4 | 7 | 10 | 13, place: string]> = {
  quid1: [1, 'First'],
  quid2: [4, 'Second'],
  quid3: [7, 'Third'],
  quid4: [10, 'Fourth'],
  quid5: [13, 'Fifth'],
};

export const trackSimilarity = (telemetry: Telemetry, id: VignetteId, score: number): void => {
  const [name, place] = scores[id];
  trackScore(
    telemetry,
    LocaleLookup(`components_SelfDiscovery_Levels_SecondLevel_Vignette_secondLevelAlgorithm_${name}`),
    score,
    `SD-Level2-${place}-Question`,
  );
};

export interface Story {
  /** Its place on the way, from 1. */
  place: number;
  text: string;
  question: string;
  prev?: VignetteId;
  next?: VignetteId;
  /** Afterwards the person may skip the rest. */
  maySkip: boolean;
}

/** A story as it is met on a route, or by itself when it is opened again. */
export const storyOn = (route: VignetteRouteName | undefined, id: VignetteId): Story => {
  const { walk, skipAfter, texts } = route
    ? vignetteRoutes[route]
    : { walk: vignetteIds, skipAfter: undefined, texts: undefined };
  const at = walk.indexOf(id);
  const own = vignetteIds.indexOf(id) * 2 + 1;
  return {
    place: at + 1,
    text: texts ? LocaleLookup(texts[id].story) : textOf(own),
    question: texts ? LocaleLookup(texts[id].question) : textOf(own + 1),
    prev: walk[at - 1],
    next: walk[at + 1],
    maySkip: skipAfter === id,
  };
};

/** In the order of the stories; the last two texts are numbered the other way round. */
const partNumbers = { quid1: 1, quid2: 2, quid3: 3, quid4: 5, quid5: 4 } as const satisfies Record<VignetteId, number>;

const partText = (number: 1 | 2 | 3 | 4 | 5 | 6 | 7) =>
  Translation(`components_SelfDiscovery_Levels_SecondLevel_VignetteHome_CombinedReport_${number}`);

/** One list of everything in which the person found something of themselves. */
export const combinedReport = (answers: StoryAnswers): SavedReport => {
  const parts = vignetteIds.map((id) => (isSimilar(answers[id]?.answer) ? partText(partNumbers[id]) : ''));
  return {
    statement: parts.some(Boolean) ? `${partText(6)}${parts.join(' ')}</ul></p>` : partText(7),
    descriptionText: textOf(23),
    level: 'level2',
  };
};
