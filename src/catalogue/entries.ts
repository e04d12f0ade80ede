import type { LocaleKey } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { PlainScene } from '@/navigation/sceneInputs';
import type { BreakingBarrierType } from '@/state/breakingBarriers';
import { storedLook, type HomeSectionItem } from '@/state/homeCards';
import type { RootState } from '@/state/tree';
import { Colors } from '@/theme/Colors';
import { Themes } from '@/theme/Themes';
import { barriers, cardKeyOf } from './barriers';

/** A level, a barrier or a module that can stand on the home page. */
export interface HomeEntry {
  /** Names the card in every stored tree, so it never changes. */
  componentKey: string;
  /** In English, as everything that the tree keeps. */
  title: string;
  /** The text that shows it, where the stored labels know none. */
  name?: LocaleKey;
  goto: PlainScene;
  /** The ring, and what is left of it. */
  themeColor: string;
  progressBackgroundColor: string;
  /** The ground of its tiles, where that is not its feature's. */
  tile?: string;
  /** Something to come back to, never to finish. */
  endless?: true;
}

type Ring = Pick<HomeEntry, 'themeColor' | 'progressBackgroundColor'>;

const ring = (themeColor: string, progressBackgroundColor: string): Ring => ({ themeColor, progressBackgroundColor });

const discovery = ring(Themes.SELF_DISCOVERY.MAIN_COLOR, Themes.SELF_DISCOVERY.TILE_COLOR);
export const selfDiscoveryEntries: readonly HomeEntry[] = [
  { componentKey: 'HOME_SD_LEVEL_1', title: 'Weight of my problem', goto: Scenes.SD_LEVEL1, ...discovery },
  { componentKey: 'HOME_SD_LEVEL_2', title: 'Familiar Stories', goto: Scenes.SD_LEVEL2, ...discovery },
  { componentKey: 'HOME_SD_LEVEL_3', title: 'Rating my State of Mind', goto: Scenes.SD_LEVEL3, ...discovery },
];

const crisis = ring(Themes.COPING_WITH_CRISIS.MAIN_COLOR, Themes.COPING_WITH_CRISIS.PALE_COLOR);
const crisisEntry = (title: string, goto: PlainScene): HomeEntry => ({ componentKey: title, title, goto, ...crisis });
export const copingCrisisEntries: readonly HomeEntry[] = [
  { ...crisisEntry('Helpline Numbers', Scenes.COPING_CRISIS_FIRST), endless: true },
  crisisEntry('Understanding Crisis States', Scenes.COPING_CRISIS_SECOND_INTRO),
  crisisEntry('Crisis Response Plan', Scenes.COPING_CRISIS_THIRD_INTRO),
];

interface BarrierEntry extends HomeEntry {
  /** The barrier's name in its own feature, which differs for one of them. */
  barrier: BreakingBarrierType;
}

/** In the order of the Breaking Barriers menu. */
export const barrierEntries: readonly BarrierEntry[] = barriers.map((barrier) => ({
  barrier: barrier.type,
  componentKey: cardKeyOf(barrier),
  title: cardKeyOf(barrier),
  name: (barrier.card ?? barrier).name,
  goto: barrier.goto,
  ...ring(Themes.BREAKING_BARRIERS.MAIN_COLOR, Themes.BREAKING_BARRIERS.PALE_COLOR),
}));

/** Where the tree keeps each module. */
const moduleStates = {
  SC: 'selfCriticalityState',
  MW: 'managingWorryState',
  BA: 'behaviouralActivationState',
  MA: 'managingAngerState',
  MX: 'managingAnxietyState',
  NT: 'negativeThoughtsState',
  CS: 'calmingSoothingState',
} as const satisfies Record<string, keyof RootState>;

type ModuleCode = keyof typeof moduleStates;

export interface ModuleEntry extends HomeEntry {
  componentKey: `HOME_${ModuleCode}`;
  state: (typeof moduleStates)[ModuleCode];
  tile: string;
  levels: readonly HomeEntry[];
}

const module = (
  code: ModuleCode,
  title: string,
  goto: PlainScene,
  tile: string,
  colors: Ring,
  levels: readonly [string, string, string],
): ModuleEntry => ({
  componentKey: `HOME_${code}`,
  state: moduleStates[code],
  title,
  goto,
  tile,
  ...colors,
  levels: levels.map((level, at) => ({
    componentKey: level,
    title: level,
    goto: Scenes[`${code}_LEVEL${(at + 1) as 1 | 2 | 3}`],
    ...colors,
  })),
});

/** The seven self-help modules, in the order in which they are offered to explore. */
export const selfHelpCardsData: readonly ModuleEntry[] = [
  module(
    'SC',
    'Self Criticality',
    Scenes.SELFCRITICALITY,
    Colors.WHITE_ICE,
    ring(Colors.VISTA_BLUE, Colors.MAGIC_MINT),
    ['Inner Critic', 'Three Elements', 'Inner Friend'],
  ),
  module('MW', 'Managing Worry', Scenes.MANAGINGWORRY, Colors.CREAM_MW, ring(Colors.SUNGLOW, Colors.PEACH_PUFF), [
    'My worry pattern',
    'Worry by the clock',
    'Managing worry',
  ]),
  module(
    'BA',
    'Behavioural Activation',
    Scenes.BEHAVIOURALACTIVATION,
    Colors.PANACHE,
    ring(Colors.MANTIS, Colors.PANACHE),
    ['Why Activation?', 'Uplifting Action Plan?', 'Stay Uplifted'],
  ),
  module('MA', 'Managing Anger', Scenes.MANAGINGANGER, Colors.MISTY_ROSE, ring(Colors.SALMON, Colors.MISTY_ROSE), [
    'Aware & Empowered',
    'Quick Relief',
    'Thinking Cap',
  ]),
  module(
    'MX',
    'Managing Anxiety',
    Scenes.MANAGINGANXIETY,
    Colors.QUARTZ,
    ring(Colors.MEDIUM_SLATE_BLUE, Colors.QUARTZ),
    ['Observe & Challenge', 'Test Beliefs', 'Face the Fears'],
  ),
  module(
    'NT',
    'Negative Thoughts',
    Scenes.NEGATIVETHOUGHTS,
    Colors.MAGNOLIA,
    ring(Colors.HELIOTROPE, Colors.MAGNOLIA),
    ['Thought Traps', 'Thought Jar', 'Thought Twister'],
  ),
  module(
    'CS',
    'Calming and Soothing',
    Scenes.CALMINGSOOTHING,
    Colors.LIGHT_CYAN,
    ring(Colors.TURQUOISE_BLUE, Colors.DARK_TURQUOISE),
    ['Why Bother', 'Grounding Techniques', 'Self-Soothing'],
  ),
];

const everyEntry: readonly HomeEntry[] = [
  ...selfDiscoveryEntries,
  ...barrierEntries,
  ...copingCrisisEntries,
  ...selfHelpCardsData.flatMap((one) => [one, ...one.levels]),
];
const byKey = new Map(everyEntry.map((entry) => [entry.componentKey, entry]));

/** The card that the home page keeps once the person has opened the level or barrier of this key. */
export const homeItemOf = (componentKey: string): HomeSectionItem => {
  const entry = byKey.get(componentKey);
  if (!entry) throw new Error(`The home page has no card ${componentKey}`);
  const { title, goto, themeColor, progressBackgroundColor } = entry;
  return {
    componentKey,
    title,
    progress: 33.3,
    ...storedLook,
    goto,
    themeColor,
    progressBackgroundColor,
  };
};
