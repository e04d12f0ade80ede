import { Colors } from './Colors';

export interface FeatureTheme {
  MAIN_COLOR: string;
}

interface FeatureColors extends FeatureTheme {
  /** What is left of a ring, and the ground under some words. */
  PALE_COLOR: string;
  /** The ground of its cards under "Explore more". */
  TILE_COLOR: string;
}

/**
 * The one place for the colours of these three features, but for their bands on the home page: those stand in
 * `state/homeCards.ts`, and whoever has begun a feature keeps the band that they know. A self-help module's colours
 * stand in its record, its `scenes.ts`, its card in `catalogue/entries.ts` and its test in `Common/SelfHelp`.
 */
export const Themes = {
  SELF_DISCOVERY: {
    MAIN_COLOR: Colors.SUNSHADE,
    BAR_COLOR: Colors.TACAO,
    PALE_COLOR: Colors.PEACH_PUFF,
    TILE_COLOR: Colors.CREAM,
  },
  BREAKING_BARRIERS: {
    MAIN_COLOR: Colors.SUMMER_SKY,
    PALE_COLOR: Colors.HOME_BARRIERS_BLUE,
    TILE_COLOR: Colors.FRENCH_PASS,
  },
  COPING_WITH_CRISIS: {
    MAIN_COLOR: Colors.GREEN_CRISIS,
    DEEP_COLOR: Colors.GREEN_CRISIS_TEXT,
    PALE_COLOR: Colors.PEACH_PUFF,
    TILE_COLOR: Colors.PINK_CRISIS,
  },
} as const satisfies Record<string, FeatureColors & { BAR_COLOR?: string; DEEP_COLOR?: string }>;
