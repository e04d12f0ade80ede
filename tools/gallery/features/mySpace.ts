/*
 * Fills My Space with records and shows its four cards, for a newcomer and for somebody who has
 * finished. Two trees are built: one with saved posters and reports, and a second that joins it
 * with finished levels, completed barriers and a crisis plan. Module and barrier names come from
 * the app's own lists, so an addition there turns up here too.
 */
import { selfHelpCardsData } from '../../../src/catalogue/entries';
import { BreakingBarrierTypes } from '../../../src/state/breakingBarriers';
import type { Tree } from '../../../tests/journeys/Phone';
import { together, type FeatureSamples, type Visit } from '../samples';

/**
 * One fixed moment for the records, so that their dates do not change from day to day. Without a
 * zone the text is read as local time: at +05:30, 21:15 becomes 15:45 UTC.
 */
const timeofUpdate = new Date('2026-11-05T21:15').toISOString();
/**
 * Without an argument reportType is undefined, as for the modules' posters.
 */
const record = (reportType?: string) => ({ timeofUpdate, reportType });
const report = (level: string, reportType: string, words: string) => ({
  ...record(reportType),
  reportContent: { level, statement: `<p>${words}</p>`, descriptionText: '' },
});

const barriers = Object.values(BreakingBarrierTypes);
/**
 * Gives the same value to every name: each(['level1', 'level2'], done) is { level1: done, level2:
 * done }. It is one shared object and not a copy, so changing it under one name would change it
 * under the others.
 */
const each = <Value>(names: readonly string[], value: Value) => Object.fromEntries(names.map((name) => [name, value]));
const LEVELS = ['level1', 'level2', 'level3'];
const modules = selfHelpCardsData.map(({ state }) => state);

/**
 * The modules are spread first, so a state written out below would replace one of the same name.
 * The barriers are listed twice in savedPosters, which gives two posters for each.
 */
const kept: Tree = {
  ...each(modules, { savedPostersMySpace: each(LEVELS, [record()]) }),
  selfDiscoveryState: {
    savedPostersMySpace: {
      level1: [report('level1', 'LEVEL_1_REPORT', 'The first look.')],
      level2: [
        report('level2', 'LEVEL_2_DEPRESSION_REPORT', 'One story.'),
        report('level2', 'LEVEL_2_COMBINED_VIGNETTE_REPORT', 'Several stories.'),
      ],
      level3: [
        report('level3', 'LEVEL_3_REPORT_FIRST_PART', 'What was found.'),
        report('level3', 'LEVEL_3_REPORT_SECOND_PART', 'What to do.'),
      ],
    },
  },
  copingWithCrisisState: {
    savedPostersMySpace: { cclevel1: [record()], cclevel2: [record('UNDERSTANDING_CRISIS_LEVEL2')] },
  },
  breakingBarrierState: { savedPosters: [...barriers, ...barriers] },
};

const done = { isLocked: false, progressValue: 100 };

/** Somebody who has finished every level and barrier, and kept all that can be kept. */
export const finishedEverything = together(kept, {
  ...each(modules, { ...each(LEVELS, done), showMainIntro: false }),
  selfDiscoveryState: { ...each(LEVELS, done), showIntro: false },
  copingWithCrisisState: {
    cclevel2: done,
    cclevel3: { ...done, responses: { crisisStoreContact: { CRISIS_CONTACT_ONE: { answer: 'Amma 98450 12345' } } } },
    showIntro: false,
    savedPostersMySpace: { cclevel3: [record('CRISIS_PLAN')] },
  },
  breakingBarrierState: {
    showIntro: false,
    completedBarriers: barriers,
    savedBarrierPages: each(barriers, [record()]),
  },
}) as Tree;

const withCard = (what: string, tree: Tree, card: number): Visit => ({
  name: `mySpace.${what}`,
  async open(phone, { language }) {
    await phone.openAs('asha', { language, tree, scene: 'mySpace' });
    // Matches open and closed cards alike, so the position does not depend on what is open.
    await phone.page.locator('[aria-expanded]').nth(card).click();
  },
});

/**
 * Each name gives two visits, eight in all: 'posters' at 0 becomes 'mySpace.postersOfNewcomer'
 * with an empty tree and 'mySpace.posters' with the full one. Both bring their own tree instead of
 * this shared one.
 */
export const samples: FeatureSamples = {
  tree: kept,
  visits: ['posters', 'reports', 'plan', 'progress'].flatMap((what, card) => [
    withCard(`${what}OfNewcomer`, {}, card),
    withCard(what, finishedEverything, card),
  ]),
};
