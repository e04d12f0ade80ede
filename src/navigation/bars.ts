import { Colors, Themes } from '@/theme';

type When = 'always' | 'never' | 'ios';

interface BarVariant {
  /** Fixed for the whole family, or taken from the scene's row. */
  color?: string;
  textColor?: string;
  titleSize: number;
  /** The line under the title. `selfDiscovery` is the feature's own name, whatever the row says. */
  subTitle?: 'row' | 'selfDiscovery';
  subTitleSize?: number;
  back: When;
  /** Back and home stop what is playing. */
  stopsAudio?: When;
  /** Below level three, back does what the phone's back key does, and home asks the exercise's leave guard first. */
  asks?: When;
}

const levels = { titleSize: 18, subTitleSize: 14 } as const;
const selfHelp = { ...levels, subTitle: 'row' } as const;

/** The ten bars with a back and a home button differ in nothing but this table. */
const bars = {
  NavMain: {
    titleSize: 18,
    back: 'always',
  },
  NavLevels: {
    ...levels,
    color: Themes.SELF_DISCOVERY.BAR_COLOR,
    subTitle: 'selfDiscovery',
    back: 'always',
    asks: 'always',
  },
  PosterSDNavLevels: {
    ...levels,
    color: Themes.SELF_DISCOVERY.BAR_COLOR,
    subTitle: 'selfDiscovery',
    back: 'always',
  },
  NavLevelsSelfHelp: {
    ...selfHelp,
    back: 'ios',
    stopsAudio: 'ios',
    asks: 'ios',
  },
  NavLevelsSelfHelpNoBack: { ...selfHelp, back: 'never' },
  NavLevelsSelfHelpBack: { ...selfHelp, back: 'always' },
  BarrierNavLevels: {
    color: Themes.BREAKING_BARRIERS.MAIN_COLOR,
    titleSize: 14,
    subTitle: 'row',
    subTitleSize: 12,
    back: 'always',
    stopsAudio: 'always',
  },
  CCNavLevels: {
    color: Themes.COPING_WITH_CRISIS.MAIN_COLOR,
    textColor: Colors.BLACK,
    titleSize: 16,
    subTitle: 'row',
    subTitleSize: 14,
    back: 'always',
  },
  CCNavMain: {
    textColor: Colors.BLACK,
    titleSize: 20,
    back: 'always',
  },
  PCNavMain: {
    titleSize: 20,
    back: 'always',
  },
} as const satisfies Record<string, BarVariant>;

export type BarKind = keyof typeof bars;

/** The bars of the home page and of My Space, which have the menu instead of a back button. */
export type DrawerBarKind = 'NavHome' | 'MySpaceNavMain';

export const barOf = (kind: BarKind): BarVariant => bars[kind];

/** Whether a case of the table is that of this phone. */
export const holds = (when: When | undefined, platform: 'android' | 'ios'): boolean =>
  when === 'always' || (when === 'ios' && platform === 'ios');
