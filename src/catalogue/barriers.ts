import type { LocaleKey } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { PlainScene } from '@/navigation/sceneInputs';
import { barText } from '@/navigation/sceneRow';
import { BreakingBarrierTypes, type BreakingBarrierType } from '@/state/breakingBarriers';

/** One of the things that keep a person from seeking help. */
export interface Barrier {
  /** Names it in every stored tree. */
  type: BreakingBarrierType;
  /** The scene where it begins. */
  goto: PlainScene;
  /** What the list of its group calls it. */
  name: LocaleKey;
  /** The two lines in the bar of its scenes. */
  bar: { title: LocaleKey; subTitle: LocaleKey };
  /** The feedback page follows it every time. */
  feedback?: true;
  /** The key and the name of its home card, where they are not the barrier's own. */
  card?: { componentKey: string; name: LocaleKey };
}

interface BarrierGroup {
  /** Names it in every stored tree. */
  title: string;
  name: LocaleKey;
  barriers: readonly Barrier[];
}

const barrier = (
  member: keyof typeof BreakingBarrierTypes,
  name: LocaleKey,
  [title, subTitle]: readonly [LocaleKey, LocaleKey],
  more?: Pick<Barrier, 'feedback' | 'card'>,
): Barrier => ({ type: BreakingBarrierTypes[member], goto: Scenes[member], name, bar: { title, subTitle }, ...more });

const feedback = true;

/** The menu, the walk, the bars and the home page all follow this table. */
export const barrierGroups = [
  {
    title: 'Don’t think I need professional help',
    name: 'components_BreakingBarriers_Menu_data_2',
    barriers: [
      barrier('BARRIER_ONE', 'components_Home_data_1', [barText(106), barText(13)], { feedback }),
      barrier('BARRIER_TWO', 'components_Home_data_2', [barText(15), barText(13)]),
      barrier('BARRIER_THREE', 'components_Home_data_3', [barText(16), barText(13)]),
    ],
  },
  {
    title: 'I am worried about the social consequences',
    name: 'components_BreakingBarriers_Menu_data_3',
    barriers: [
      barrier('BARRIER_FOUR', 'components_Home_data_4', [barText(17), barText(18)], { feedback }),
      barrier('BARRIER_FIVE', 'components_Home_data_5', [barText(20), barText(18)], { feedback }),
    ],
  },
  {
    title: 'No one will support me to seek help',
    name: 'components_BreakingBarriers_Menu_data_4',
    barriers: [
      barrier('BARRIER_SIX', 'components_Home_data_6', [barText(21), barText(22)], { feedback }),
      barrier('BARRIER_SEVEN', 'components_Home_data_7', [barText(23), barText(22)], { feedback }),
    ],
  },
  {
    title: 'It is difficult to talk about my emotions',
    name: 'components_BreakingBarriers_Menu_data_6',
    barriers: [
      barrier('BARRIER_EIGHT', 'components_Home_data_8', [barText(25), barText(26)]),
      barrier('BARRIER_NINE', 'components_Home_data_9', [barText(27), barText(26)]),
    ],
  },
  {
    title: 'I have doubts about treatment',
    name: 'components_BreakingBarriers_Menu_data_7',
    barriers: [
      barrier('BARRIER_TEN', 'components_Home_data_10', [barText(28), barText(29)], { feedback }),
      barrier('BARRIER_ELEVEN', 'components_key_AFRAID_TO_CONSULT_A_PROFESSIONAL_AGAIN', [barText(30), barText(29)], {
        card: { componentKey: 'Afraid of trying again', name: 'components_Home_data_11' },
      }),
      barrier('BARRIER_TWELVE', 'components_Home_data_12', [barText(31), barText(29)], { feedback }),
      barrier('BARRIER_THIRTEEN', 'components_Home_data_13', [barText(32), barText(29)]),
    ],
  },
  {
    title: 'I have practical difficulties in seeking help',
    name: 'components_BreakingBarriers_Menu_data_8',
    barriers: [
      barrier('BARRIER_FOURTEEN', 'components_Home_data_14', [barText(33), barText(34)]),
      barrier('BARRIER_FIFTEEN', 'components_Home_data_15', [barText(35), barText(34)]),
      barrier('BARRIER_SIXTEEN', 'components_Home_data_16', [barText(37), barText(34)], { feedback }),
      barrier('BARRIER_SEVENTEEN', 'components_Home_data_17', [barText(38), barText(34)]),
    ],
  },
] as const satisfies readonly BarrierGroup[];

/** One to Seventeen. */
export const barriers: readonly Barrier[] = barrierGroups.flatMap((group): readonly Barrier[] => group.barriers);

export const menuLookUp = Object.fromEntries(barriers.map((one) => [one.type, one])) as Readonly<
  Record<BreakingBarrierType, Barrier>
>;

export const cardKeyOf = ({ card, type }: Barrier): string => card?.componentKey ?? type;
