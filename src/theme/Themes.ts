import { Colors } from './Colors';

export interface FeatureTheme {
  MAIN_COLOR: string;
}

/**
 * The one place for the colour of these three features. A self-help module's stands in its record, its `scenes.ts` and
 * its card in `src/catalogue`.
 */
export const Themes = {
  SELF_DISCOVERY: { MAIN_COLOR: Colors.SUNSHADE },
  BREAKING_BARRIERS: { MAIN_COLOR: Colors.SUMMER_SKY },
  COPING_WITH_CRISIS: { MAIN_COLOR: Colors.GREEN_CRISIS },
} as const satisfies Record<string, FeatureTheme>;
