/**
 * The five stories of Familiar Stories can be met on 35 routes, and every route has text keys of its own.
 * A story is written once, under the keys of the plain order (vignettes.json); the route keys share its text.
 */
export const vignetteIds = ['quid1', 'quid2', 'quid3', 'quid4', 'quid5'] as const;
export type VignetteId = (typeof vignetteIds)[number];

const TEXTS = 'components_SelfDiscovery_Levels_SecondLevel_Vignette';
export type VignetteTextKey = `${typeof TEXTS}_route_${number}`;

interface VignettePlan {
  /** The stories in the order in which they are told. */
  walk: readonly VignetteId[];
  /** The story after which the person may skip the others. */
  skipAfter?: VignetteId;
  texts: Record<VignetteId, { story: VignetteTextKey; question: VignetteTextKey }>;
}

/** Letters stand for the kinds of fear that a person named: A is quid2, D is quid5. */
const COMBINATIONS = ['AB', 'AC', 'AD', 'BC', 'BD', 'CD', 'ABC', 'ABD', 'ACD', 'BCD', 'ABCD'] as const;
type Combination = (typeof COMBINATIONS)[number];

interface RouteRow {
  name: string;
  /** The stories that the person's answers point to. */
  named: readonly VignetteId[];
  lowMoodLast?: boolean;
}

const singleRows = [
  { name: 'firstRoute', named: ['quid1'] },
  { name: 'secondRoute', named: ['quid2'] },
  { name: 'thirdRoute', named: ['quid3'] },
  { name: 'fourthRoute', named: ['quid4'] },
  { name: 'fifthRoute', named: ['quid5'] },
  { name: 'sixthRoute', named: ['quid4'], lowMoodLast: true },
  { name: 'seventhRoute', named: [] },
  { name: 'eightRoute', named: [] },
  { name: 'depAnxFirstRoute', named: ['quid1', 'quid2'] },
  { name: 'depAnxSecondRoute', named: ['quid1', 'quid3'] },
  { name: 'depAnxThirdRoute', named: ['quid1', 'quid4'] },
  { name: 'depAnxFourthRoute', named: ['quid1', 'quid5'] },
  { name: 'depAnxFifthRoute', named: ['quid1', 'quid4'] },
] as const satisfies readonly RouteRow[];

export type VignetteRouteName =
  | (typeof singleRows)[number]['name']
  | `Anxiety${Combination}`
  | `DepressionAnxiety${Combination}`;

const fearsOf = (letters: Combination) => [...letters].map((letter) => vignetteIds['ABCD'.indexOf(letter) + 1]!);

const rows: readonly RouteRow[] = [
  ...singleRows,
  ...COMBINATIONS.map((letters) => ({
    name: `Anxiety${letters}`,
    named: fearsOf(letters),
    lowMoodLast: true,
  })),
  ...COMBINATIONS.map((letters) => ({
    name: `DepressionAnxiety${letters}`,
    named: ['quid1' as const, ...fearsOf(letters)],
  })),
];

export const vignetteRoutes = Object.fromEntries(rows.map((row, index) => [row.name, planRoute(row, index)])) as Record<
  VignetteRouteName,
  VignettePlan
>;

function planRoute({ named, lowMoodLast }: RouteRow, index: number): VignettePlan {
  const usualOrder: VignetteId[] = lowMoodLast
    ? ['quid4', 'quid2', 'quid3', 'quid5', 'quid1']
    : ['quid1', 'quid4', 'quid2', 'quid3', 'quid5'];
  const walk = [...named, ...usualOrder.filter((id) => !named.includes(id))];
  const maySkip = named.length > 0 && named.length < walk.length;
  return { walk, skipAfter: maySkip ? named.at(-1) : undefined, texts: numberTexts(walk, named, index) };
}

/**
 * A route owns eleven numbers: two for each story along the walk, and a spare one before low mood.
 * Where three fears are named, quid5 takes its numbers after the other fears, wherever it is told.
 */
function numberTexts(walk: VignetteId[], named: readonly VignetteId[], index: number): VignettePlan['texts'] {
  const isFear = (id: VignetteId) => id !== 'quid1';
  const ordered: VignetteId[] = walk.filter(isFear);
  if (named.filter(isFear).length === 3) ordered.push(...ordered.splice(ordered.indexOf('quid5'), 1));
  ordered.splice(walk.indexOf('quid1'), 0, 'quid1');

  let next = 11 * index + 1;
  const texts = {} as VignettePlan['texts'];
  for (const id of ordered) {
    if (id === 'quid1') next += 1;
    texts[id] = { story: `${TEXTS}_route_${next}`, question: `${TEXTS}_route_${next + 1}` };
    next += 2;
  }
  return texts;
}

/** Every text key of the routes with the key under which its text is written. */
export const writtenVignetteKeys: ReadonlyMap<string, string> = new Map(
  Object.values(vignetteRoutes).flatMap(({ texts }) =>
    vignetteIds.flatMap((id, index): [VignetteTextKey, string][] => [
      [texts[id].story, `${TEXTS}_data_${2 * index + 1}`],
      [texts[id].question, `${TEXTS}_data_${2 * index + 2}`],
    ]),
  ),
);
