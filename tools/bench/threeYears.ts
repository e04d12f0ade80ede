/*
 * Builds the saved state of a long-time user, for benchmarks to start from. The finished features
 * are worked out once, when the module loads, from the app's own initial state and catalogue. Each
 * call of afterThreeYears then writes a journal of the asked length and merges both onto the
 * experienced sample.
 */
import { homeItemOf, type HomeEntry } from '../../src/catalogue/entries';
import { homeFeatures } from '../../src/catalogue/features';
import { dateText } from '../../src/components/Common/Journal/entries';
import { BreakingBarrierTypes } from '../../src/state/breakingBarriers';
import { currentHomeSectionHeaders, currentInActiveCards } from '../../src/state/homeCards';
import { LEVEL_DONE } from '../../src/state/levels';
import { initialState } from '../../src/state/tree';
import type { Tree } from '../../tests/journeys/Phone';
import { LONG, together } from '../gallery/samples';
import { experienced } from '../gallery/visits';

const THREE_YEARS = 3 * 365 * 86_400_000;

/** The first words of the note that stands on top of the journal. */
export const NEWEST = 'The newest note';

const record = { timeofUpdate: new Date().toISOString() };

/** Every level of every feature that has levels is done, and has left its record in My Space. */
const levelsDone = Object.entries(initialState).flatMap(([name, slice]) => {
  // A slice counts as having levels if it holds savedPostersMySpace, whose keys also name those
  // levels.
  if (!('savedPostersMySpace' in slice)) return [];
  const levels = Object.keys(slice.savedPostersMySpace);
  const each = (value: unknown) => Object.fromEntries(levels.map((level) => [level, value]));
  return [[name, { ...each({ isLocked: false, progressValue: LEVEL_DONE }), savedPostersMySpace: each([record]) }]];
});

const cards = ({ entries }: { entries: readonly HomeEntry[] }) =>
  entries.map(({ componentKey }) => homeItemOf(componentKey));

const finished = {
  ...Object.fromEntries(levelsDone),
  breakingBarrierState: { completedBarriers: Object.values(BreakingBarrierTypes) },
  currentHomeScreenState: {
    homeSectionHeaders: [
      ...currentInActiveCards.map((card) => card.sectionHeaderRepresentative),
      ...currentHomeSectionHeaders,
    ],
    inActiveSection: { InActiveCards: [] },
    selfDiscoverySection: { SelfDiscoveryCards: cards(homeFeatures.selfDiscovery) },
    barrierSection: { BarrierCards: cards(homeFeatures.barriers) },
    copingCrisisSection: { CopingCrisisCards: cards(homeFeatures.crisis) },
    selfHelpSection: { SelfHelpCards: cards(homeFeatures.selfHelp) },
  },
};

/** Somebody who has finished every feature, and has written so many notes, none of them short, in one journal. */
export function afterThreeYears(notes: number): Tree {
  const responses = Array.from({ length: notes }, (_, at) => {
    // Ages fall evenly: of 1000 notes, number 0 is 1095 days old and number 999 about 1.1 days.
    const date = dateText(new Date(Date.now() - THREE_YEARS * (1 - at / notes)));
    // The marker stands in front, so that the cut to 100 characters leaves it whole.
    const situation = `${at === notes - 1 ? NEWEST : `Note ${at}`}: ${LONG}`.slice(0, 100);
    return { answer: [date, situation, LONG, LONG, LONG], prev: null, next: null };
  });
  // The spread turns the list into an object with keys from 0 up without gaps; the backup
  // benchmark takes the count of keys as the next free one.
  const journal = { selfCriticalityState: { level3: { responses: { ...responses } } } };
  return [finished, journal].reduce(together, experienced) as Tree;
}
