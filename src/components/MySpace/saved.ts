/*
 * Turns the records in the state into rows and counts for My Space. `levelRow` builds the common
 * row with `savedOn` for its date, and `reportsIn` and `progressIn` gather such rows, the second
 * taking in the first. `crisisPlanIn` makes the single row of the plan, and `countLine` sums up in
 * one line. These functions only read the tree they are given, so the caller must run them again
 * when it changes.
 */
import { ReportIcon, SDLevel1MySpaceIcon, SDLevel2MySpaceIcon } from '@/assets/images/MySpace/icons';
import { copingCrisisEntries, selfDiscoveryEntries, selfHelpCardsData, type HomeEntry } from '@/catalogue/entries';
import { homeFeatures } from '@/catalogue/features';
import { hasPlan } from '@/components/CopingWithCrisis';
import { Translation, type LocaleKey } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { arrangeString, maxWord } from '@/locales/placeholders';
import { nameOf, storedLabel } from '@/locales/storedLabels';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { PlainScene } from '@/navigation/sceneInputs';
import type { MySpaceRecord, ReportComponent, RootState } from '@/state';
import type { SavedItem } from './Cards';
import { moduleOf } from './lines';

const says = numberedTexts('components_MySpace_MySpace_');

/**
 * Runs in step with `ICONS`, `selfDiscoveryEntries` and a module's `levels`: the same index picks
 * the level, its picture and its entry, so index 1 means `level2` in each. Reordering one list
 * alone would mix them up.
 */
const LEVELS = ['level1', 'level2', 'level3'] as const;
const ICONS = [SDLevel1MySpaceIcon, SDLevel2MySpaceIcon, ReportIcon];

/** Phones take milliseconds to set up a format, and every row asks for it. */
const dateAndTime = new Intl.DateTimeFormat('en-IN', {
  day: 'numeric',
  month: 'numeric',
  year: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
});

/**
 * Gives the words for when a record was saved, or text 3 if its time can't be read.
 */
function savedOn({ timeofUpdate }: MySpaceRecord): string {
  const time = Date.parse(timeofUpdate);
  // Has to come before the format, which throws a RangeError on NaN and would take the page down
  // with it.
  if (Number.isNaN(time)) return says(3);
  // "pm" stays on the line of its hour.
  return arrangeString(says(2), dateAndTime.format(time).replace(/\s(?=[ap]m$)/i, '\u00a0'));
}

/**
 * Row and link lead to the same scene here. Callers that want the row to open something else
 * replace `destination` and leave the link as it is.
 */
const levelRow = (entry: HomeEntry, at: number, record: MySpaceRecord, to: PlainScene): SavedItem => ({
  icon: ICONS[at]!,
  title: nameOf(entry),
  subtext: savedOn(record),
  destination: { push: to },
  actionTextGoto: to,
});

const STORY = 'components_SelfDiscovery_Levels_SecondLevel_VignetteHome_data_';

/** Tells apart the reports that one level leaves. */
const reportNames = new Map<ReportComponent, LocaleKey>([
  ['LEVEL_2_DEPRESSION_REPORT', `${STORY}2`],
  ['LEVEL_2_SOCIAL_ANXIETY_REPORT', `${STORY}4`],
  ['LEVEL2_PANIC_DISORDER_REPORT', `${STORY}6`],
  ['LEVEL_2_ANXIETY_REPORT', `${STORY}8`],
  ['LEVEL_2_OCD_REPORT', `${STORY}10`],
  ['LEVEL_2_COMBINED_VIGNETTE_REPORT', 'components_MySpace_MySpace_15'],
  ['LEVEL_3_REPORT_FIRST_PART', 'components_MySpace_MySpace_6'],
  ['LEVEL_3_REPORT_SECOND_PART', 'components_MySpace_MySpace_7'],
]);

/**
 * Gives one row per record, level by level. The row opens the report itself, with the record's
 * content as input, and the link still leads to the level.
 */
export const reportsIn = ({ selfDiscoveryState: state }: RootState): SavedItem[] =>
  LEVELS.flatMap((level, at) =>
    state.savedPostersMySpace[level].map((record) => {
      const entry = selfDiscoveryEntries[at]!;
      const row = levelRow(entry, at, record, entry.goto);
      // A type without an entry in the map gives undefined, and the title is then the level's name
      // alone. With one, it reads as level, colon, report.
      const name = reportNames.get(record.reportType);
      return {
        ...row,
        title: name ? `${row.title}: ${Translation(name)}` : row.title,
        destination: { push: Scenes.MY_SPACE_REPORT_CARD, inputs: record.reportContent },
      };
    }),
  );

/** Whoever has no plan is led to where the way to one begins. One that was never saved has no date. */
export function crisisPlanIn(tree: RootState): SavedItem & { isThere: boolean } {
  // Undefined if nothing was saved. `hasPlan` decides separately whether there is a plan, so a
  // plan without a record is possible, and its `subtext` then stays undefined.
  const [record] = tree.copingWithCrisisState.savedPostersMySpace.cclevel3;
  const isThere = hasPlan(tree);
  return {
    isThere,
    icon: ReportIcon,
    title: Translation('components_MySpace_data_32'),
    subtext: isThere ? record && savedOn(record) : Translation('components_MySpace_data_33'),
    destination: { push: isThere ? Scenes.COPING_CRISIS_RESPONSE_PLAN : Scenes.COPING_CRISIS_SECOND_INTRO },
  };
}

const modules = (['HOME_SC', 'HOME_BA', 'HOME_CS', 'HOME_MA', 'HOME_MX', 'HOME_MW', 'HOME_NT'] as const).map(moduleOf);

/** A row for every record of every level, feature by feature. */
export function progressIn(tree: RootState): { name: string; items: SavedItem[] }[] {
  // `cclevel3` is left out because its record belongs to the plan, which has a row of its own from
  // `crisisPlanIn`.
  const { cclevel1, cclevel2 } = tree.copingWithCrisisState.savedPostersMySpace;
  const crisisRows = (records: MySpaceRecord[], at: number) =>
    records.map((record) => levelRow(copingCrisisEntries[at]!, at, record, copingCrisisEntries[at]!.goto));
  // Each feature is built first, and the filter at the end drops those without rows, so that no
  // name stands over nothing. If all are dropped, the card shows its `empty` text.
  return [
    ...modules.map((module) => ({
      name: nameOf(module),
      items: LEVELS.flatMap((level, at) => {
        const [state, entry] = [tree[module.state], module.levels[at]!];
        return state.savedPostersMySpace[level].map((record) => levelRow(entry, at, record, entry.goto));
      }),
    })),
    { name: storedLabel(homeFeatures.selfDiscovery.name), items: reportsIn(tree) },
    {
      name: storedLabel(homeFeatures.crisis.name),
      items: [
        ...crisisRows(cclevel1, 0),
        ...crisisRows(cclevel2, 1).map((row) => ({ ...row, destination: { push: Scenes.COPING_CRISIS_TIPS } })),
      ],
    },
  ].filter(({ items }) => items.length > 0);
}

/**
 * Counts the lists that hold something, not what they hold: lists of 2, 0 and 1 records give 2.
 */
const filled = (lists: Record<string, unknown[]>) => Object.values(lists).filter((list) => list.length > 0).length;

/** In how many features something is kept, and from how many levels. Barriers are no levels. */
export function countLine(tree: RootState): string {
  // The two slices named here keep the array from being empty, which `reduce` below relies on, as
  // it has no starting value.
  const slices = [
    tree.selfDiscoveryState,
    tree.copingWithCrisisState,
    ...selfHelpCardsData.map(({ state }) => tree[state]),
  ];
  const levelsOfEach = slices.map(({ savedPostersMySpace }) => filled(savedPostersMySpace));
  // Turns counts into features by dropping the zeros. With 2 levels in one feature, 1 in another
  // and 3 filled lists of barrier pages, that makes 3 features but 3 levels, because the barriers
  // add one feature and no level.
  const sources = [...levelsOfEach, filled(tree.breakingBarrierState.savedBarrierPages)].filter(Boolean).length;
  const levels = levelsOfEach.reduce((sum, count) => sum + count);
  // Only exactly 1 takes the singular texts 35 and 37, so 0 shares its wording with larger
  // numbers.
  return `${maxWord(says(sources === 1 ? 35 : 34), sources)} | ${maxWord(says(levels === 1 ? 37 : 36), levels)}`;
}
