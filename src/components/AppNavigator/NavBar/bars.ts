import { Colors } from '@/theme';
import { NavigationScenes as Scenes, type SceneKey } from '../NavigationScenes';

type When = 'always' | 'never' | 'ios';

interface BarVariant {
  source: string;
  /** Fixed for the whole family, or taken from the scene's row. */
  color?: string;
  textColor?: string;
  titleSize: number;
  /** The line under the title. `selfDiscovery` is the feature's own name, whatever the row says. */
  subTitle?: 'row' | 'selfDiscovery';
  subTitleSize?: number;
  back: When;
  home: SceneKey;
  /** Therapists have no home page to go to from the main pages. */
  homeForTherapists?: false;
  /** Back and home stop what is playing. */
  stopsAudio?: When;
  /** Below level three, back and home ask the exercise's leave guard first. */
  asks?: When;
}

const levels = { titleSize: 18, subTitleSize: 14, home: Scenes.HOME } as const;
const selfHelp = { ...levels, subTitle: 'row' } as const;
const path = 'src/components/AppNavigator/NavBar';

/** The ten bars with a back and a home button differ in nothing but this table. */
export const bars = {
  NavMain: {
    source: `${path}/SelfDiscovery/NavMain/NavMain`,
    titleSize: 18,
    back: 'always',
    home: Scenes.HOME,
    homeForTherapists: false,
  },
  NavLevels: {
    source: `${path}/SelfDiscovery/NavLevels/NavLevels`,
    ...levels,
    color: Colors.TACAO,
    subTitle: 'selfDiscovery',
    back: 'always',
    asks: 'always',
  },
  PosterSDNavLevels: {
    source: `${path}/SelfDiscovery/NavLevels/PosterSDNavLevels`,
    ...levels,
    color: Colors.TACAO,
    subTitle: 'selfDiscovery',
    back: 'always',
  },
  NavLevelsSelfHelp: {
    source: `${path}/SelfHelp/NavLevels/NavLevels`,
    ...selfHelp,
    back: 'ios',
    stopsAudio: 'ios',
    asks: 'ios',
  },
  NavLevelsSelfHelpNoBack: { source: `${path}/SelfHelp/NavLevels/NavLevelsNoBack`, ...selfHelp, back: 'never' },
  NavLevelsSelfHelpBack: { source: `${path}/SelfHelp/NavLevels/NavLevelsBack`, ...selfHelp, back: 'always' },
  BarrierNavLevels: {
    source: `${path}/BreakingBarriers/NavLevels/BarrierNavLevels`,
    color: Colors.SUMMER_SKY,
    titleSize: 14,
    subTitle: 'row',
    subTitleSize: 12,
    back: 'always',
    home: Scenes.HOME,
    stopsAudio: 'always',
  },
  CCNavLevels: {
    source: `${path}/CopingWithCrisis/NavLevels/CCNavLevels`,
    color: Colors.GREEN_CRISIS,
    textColor: Colors.BLACK,
    titleSize: 16,
    subTitle: 'row',
    subTitleSize: 14,
    back: 'always',
    home: Scenes.COPING_WITH_CRISIS,
  },
  CCNavMain: {
    source: `${path}/CopingWithCrisis/NavMain/CCNavMain`,
    textColor: Colors.BLACK,
    titleSize: 20,
    back: 'always',
    home: Scenes.HOME,
  },
  PCNavMain: {
    source: `${path}/ProfessionConnect/PCNavMain/PCNavMain`,
    titleSize: 20,
    back: 'always',
    home: Scenes.HOME,
  },
} as const satisfies Record<string, BarVariant>;

export type BarKind = keyof typeof bars;

export const barOf = (kind: BarKind): BarVariant => bars[kind];

/** Whether a case of the table is that of this phone. */
export const holds = (when: When | undefined, platform: 'android' | 'ios'): boolean =>
  when === 'always' || (when === 'ios' && platform === 'ios');
