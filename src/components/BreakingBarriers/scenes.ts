import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { planned } from '@/components/Common/ComingSoon/planned';
import { barText, type SceneRow } from '@/navigation/sceneRow';
import type { LocaleKey } from '@/locales';
import { Colors } from '@/theme';

type SceneName = keyof typeof Scenes;

/** Per barrier: the bar's title, the group it belongs to, and its scenes in their order. */
const barriers: readonly [title: LocaleKey | undefined, group: LocaleKey | undefined, scenes: readonly SceneName[]][] =
  [
    [barText(106), barText(13), ['BARRIER_ONE', 'BARRIER_ONE_FIRST_SD', 'BARRIER_ONE_SECOND']],
    [barText(15), barText(13), ['BARRIER_TWO', 'BARRIER_TWO_SECOND']],
    [barText(16), barText(13), ['BARRIER_THREE', 'BARRIER_THIRD_THREE', 'BARRIER_THIRD_VIDEO']],
    [
      barText(17),
      barText(18),
      [
        'BARRIER_FOUR',
        'BARRIER_FOUR_VIDEO',
        'BARRIER_FOUR_THIRD',
        'BARRIER_FOUR_FEAR',
        'BARRIER_FOUR_POSITIVE_ROUTE',
        'BARRIER_FOUR_NEGATIVE_ROUTE',
        'BARRIER_FOUR_MULTIPLE_ROUTE',
        'BARRIER_FOUR_QUOTES',
      ],
    ],
    [barText(19), barText(18), ['BARRIER_FOUR_FEAR_POSTER']],
    [
      barText(20),
      barText(18),
      [
        'BARRIER_FIVE',
        'BARRIER_CROSSWORD',
        'BARRIER_FIVE_PRE_CHAT',
        'BARRIER_FIVE_CHAT',
        'BARRIER_FIVE_POST_CHAT',
        'BARRIER_FIVE_POST_NEGATIVE',
        'BARRIER_RETHINK_MENTAL_HEALTH',
      ],
    ],
    [
      barText(21),
      barText(22),
      [
        'BARRIER_SIX',
        'BARRIER_SIX_SUPPORT_INTRO',
        'BARRIER_SIX_SUPPORT_INTRO_NO',
        'BARRIER_SIX_POLAR',
        'BARRIER_SIX_SOCIAL_CIRCLE',
        'BARRIER_SIX_SUPPORT_START',
        'BARRIER_SIX_SUPPORT_INPUT',
        'BARRIER_SIX_SUPPORT_SCRIPT_LANDING_PAGE',
        'BARRIER_SIX_CHOOSE_STEP',
        'BB_POSTER',
      ],
    ],
    [
      barText(23),
      barText(21),
      [
        'BARRIER_SEVEN',
        'BARRIER_SEVEN_PUSHSTART_INTRO',
        'BARRIER_SEVEN_PUSHSTART',
        'BARRIER_SEVEN_VIGNETTE',
        'BARRIER_SEVEN_MOTIVATING',
        'BARRIER_SEVEN_GEM',
        'BARRIER_SEVEN_ENDING',
      ],
    ],
    [barText(25), barText(26), ['BARRIER_EIGHT', 'BARRIER_EIGHT_SECOND', 'BARRIER_EIGHT_THIRD']],
    [barText(27), barText(26), ['BARRIER_NINE', 'BARRIER_NINE_TIPS', 'BARRIER_NINE_THIRD']],
    [
      barText(28),
      barText(29),
      [
        'BARRIER_TEN',
        'BARRIER_TEN_MULTICHOICE',
        'BARRIER_TEN_TIPS',
        'BARRIER_TEN_TIPS_ADD',
        'BARRIER_TEN_THIRD',
        'BARRIER_TEN_EXPERT_VIDEO',
      ],
    ],
    [barText(30), barText(29), ['BARRIER_ELEVEN', 'BARRIER_ELEVEN_SECOND']],
    [barText(31), barText(29), ['BARRIER_TWELVE', 'BARRIER_TWELVE_SECOND']],
    [
      barText(32),
      barText(29),
      [
        'BARRIER_THIRTEEN',
        'BARRIER_THIRTEEN_ROUTE',
        'BARRIER_THIRTEEN_VIGNETTE',
        'BARRIER_THIRTEEN_MEDICATION_TIPS',
        'BARRIER_THIRTEEN_PSYCHOTHERAPY_TIPS',
      ],
    ],
    [barText(33), barText(34), ['BARRIER_FOURTEEN']],
    [barText(35), barText(34), ['BARRIER_FIFTEEN']],
    [barText(37), barText(34), ['BARRIER_SIXTEEN', 'BARRIER_SIXTEEN_ACTIVITY', 'BARRIER_SIXTEEN_THIRD']],
    [barText(38), barText(34), ['BARRIER_SEVENTEEN']],
    [barText(39), undefined, ['BB_FEEDBACK']],
    [barText(40), undefined, ['BB_EXPERT_VIDEO']],
    [barText(41), undefined, ['BB_CLIENT_VIDEO']],
    [undefined, undefined, ['BB_QUESTION_1', 'BB_QUESTION_2']],
  ];

export const breakingBarriersScenes: SceneRow[] = [
  planned(Scenes.BREAKINGBARRIERS, { kind: 'NavMain', title: barText(82), color: Colors.SUMMER_SKY }),
  ...barriers.flatMap(([title, subTitle, scenes]) =>
    scenes.map((name) => planned(Scenes[name], { kind: 'BarrierNavLevels', title, subTitle })),
  ),
];
