import { Colors } from './Colors';

export interface FeatureTheme {
  MAIN_COLOR: string;
}

export const Themes = {
  SELF_DISCOVERY: { MAIN_COLOR: Colors.SUNSHADE },
  BREAKING_BARRIERS: { MAIN_COLOR: Colors.SUMMER_SKY },
  COPING_WITH_CRISIS: { MAIN_COLOR: Colors.GREEN_CRISIS },
} as const satisfies Record<string, FeatureTheme>;
