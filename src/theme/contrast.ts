import { Colors } from './Colors';

/** The least contrast at which small text stays readable in sunlight and for tired eyes. */
const READABLE = 4.5;
const EASY = 8;

type Rgb = [number, number, number];

const toRgb = (color: string): Rgb => {
  const hex = parseInt(color.slice(1), 16);
  return [(hex >> 16) & 255, (hex >> 8) & 255, hex & 255];
};

const luminance = (color: string): number => {
  const [r, g, b] = toRgb(color).map((channel) => {
    const value = channel / 255;
    return value <= 0.03928 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  }) as Rgb;
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
};

export const contrast = (one: string, other: string): number => {
  const [light, dark] = [luminance(one), luminance(other)].sort((a, b) => b - a) as [number, number];
  return (light + 0.05) / (dark + 0.05);
};

const towards = (color: string, target: number, share: number): string =>
  `#${toRgb(color)
    .map((channel) =>
      Math.round(channel + (target - channel) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

const found = new Map<string, string>();

/**
 * The wanted text colour, moved only as far from its ground as reading needs.
 * Brand colours keep their grounds; it is the text that gives way.
 */
export const inkOn = (ground: string, wanted: string): string => {
  const name = ground + wanted;
  const known = found.get(name);
  if (known) return known;
  const target = contrast(ground, '#000000') >= contrast(ground, '#ffffff') ? 0 : 255;
  // Ink that has to cross from dark to light, or back, would stop at a dull grey, and a button look switched off.
  const isLighter = luminance(wanted) >= luminance(ground);
  const crosses = contrast(wanted, ground) < READABLE && isLighter === (target === 0);
  const start = crosses ? (isLighter ? Colors.BLUE_BLACK : Colors.WHITE) : wanted;
  let ink = start;
  for (let share = 0; contrast(ink, ground) < READABLE && share <= 1; share += 0.05) {
    ink = towards(start, target, share);
  }
  found.set(name, ink);
  return ink;
};

/** A colour made so pale that ordinary text reads on it with ease, and that nobody takes it for a button's. */
export const paleOf = (color: string): string => {
  let pale = color;
  for (let share = 0; contrast(pale, Colors.GREY_24) < EASY; share += 0.05) pale = towards(color, 255, share);
  return pale;
};
