import { Colors } from '@/theme/Colors';
import { Themes } from '@/theme/Themes';

/** Mixes two "#rrggbb" colours; `share` is how much of the second one goes in. */
export const mix = (first: string, second: string, share: number) => {
  const part = (colour: string, at: number) => parseInt(colour.slice(at, at + 2), 16);
  const mixed = [1, 3, 5].map((at) => Math.round(part(first, at) * (1 - share) + part(second, at) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
};

export const ink = '#3B3350';
export const paper = '#FFFDF8';

/** A fold or a shadow: the colour itself, a step towards ink. */
export const shade = (colour: string, share = 0.16) => mix(colour, ink, share);
export const lighten = (colour: string, share = 0.5) => mix(colour, paper, share);

export const skins = { fair: '#E9B78F', wheat: '#D79C6E', brown: '#B97B50', deep: '#8E5A3B' } as const;
export const hairs = { black: '#2E2633', brown: '#4B3230', grey: '#A9A6AE', white: '#DEDBDD' } as const;

/** Dyed cotton rather than screen colours: every cloth sits beside every other one. */
export const cloth = {
  marigold: '#F2A541',
  terracotta: '#D9704F',
  rose: '#E58A8F',
  maroon: '#9C3F55',
  plum: '#7C5AA6',
  lilac: '#B79BDD',
  indigo: '#46509E',
  sky: '#5BA9D6',
  teal: '#2F9C95',
  leaf: '#5FAE72',
  moss: '#8FB861',
  sand: '#E8CFA6',
  cream: '#FBF1DF',
  slate: '#66708F',
} as const;

/** One feature's colours: `pale` for the ground behind everything, `soft` for things, `main` for accents. */
const tint = (main: string, soft: string) => ({
  pale: mix(soft, paper, 0.62),
  soft,
  main,
  deep: mix(main, ink, 0.42),
});
export type Tint = ReturnType<typeof tint>;

export const tints = {
  home: tint('#4C8F94', '#BFE0DA'),
  selfDiscovery: tint(Themes.SELF_DISCOVERY.MAIN_COLOR, Themes.SELF_DISCOVERY.PALE_COLOR),
  barriers: tint(Themes.BREAKING_BARRIERS.MAIN_COLOR, Themes.BREAKING_BARRIERS.TILE_COLOR),
  crisis: tint(Themes.COPING_WITH_CRISIS.DEEP_COLOR, '#C9EBC2'),
  selfCriticality: tint('#4FB583', Colors.MAGIC_MINT),
  anger: tint(Colors.SALMON, '#FFCFC9'),
  worry: tint(Colors.LIGHT_ORANGE, '#FBEBA0'),
  negativeThoughts: tint('#A56BE0', Colors.HELIOLIGHT),
  activation: tint(Colors.MANTIS, '#CDEBB2'),
  anxiety: tint(Colors.MEDIUM_SLATE_BLUE, '#C6C5F7'),
  calming: tint('#2BA6B8', '#B9E8EE'),
  professional: tint(Colors.PROFESSIONAL_BLUE, '#C9D8FF'),
  letters: tint('#C46A8E', '#F3D0DC'),
} as const;
