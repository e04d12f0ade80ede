/*
 * Draws pictures for thoughts that are kept, caught, unwound or looked at closely, each around a
 * local 0,0. `Jar` paints its glass, then the slips, then the glint and the lid, so the slips seem
 * to lie inside. `Lens` paints its children over the glass without clipping them, so they have to
 * fit within its radius of 30.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import { At, type Place } from './At';
import { cloth, ink, lighten, paper, shade } from './palette';
import { Note } from './Signs';

interface Coloured extends Place {
  /**
   * On a jar it colours the outline and the lid; the slips bring their own.
   */
  colour?: string;
}

/**
 * `Jar` takes these from the front, so `holds` 1 shows just the first, and more than three adds
 * nothing. `turn` is also the React key and must differ between slips.
 */
const slips = [
  { x: -15, y: -22, turn: -14, colour: cloth.cream },
  { x: 15, y: -23, turn: 12, colour: lighten(cloth.rose) },
  { x: -1, y: -46, turn: 62, colour: lighten(cloth.marigold) },
];

/** A pickle jar with up to three slips of paper in it; 76 wide and 100 high. */
export const Jar = ({
  colour = cloth.plum,
  holds = slips.length,
  open,
  ...place
}: Coloured & { holds?: number; open?: boolean }) => (
  <At {...place}>
    <Path
      d="M-24 -90H24V-80Q38 -74 38 -58V-12Q38 0 26 0H-26Q-38 0 -38 -12V-58Q-38 -74 -24 -80z"
      fill="#E9F4F8"
      stroke={colour}
      strokeWidth={3}
      strokeLinejoin="round"
    />
    {slips.slice(0, holds).map((slip) => (
      <Note key={slip.turn} scale={0.38} {...slip} />
    ))}
    <Path d="M-30 -52Q-31 -66 -22 -71" stroke={paper} strokeWidth={3.5} strokeLinecap="round" fill="none" />
    {!open && <Rect x={-29} y={-100} width={58} height={14} rx={4} fill={colour} />}
  </At>
);

/**
 * One round of thread as eight curves that sag towards the middle.
 */
const ring = (radius: number) => {
  // Counts in steps of 45 degrees from the right, clockwise as y grows downwards: `at(1, 14)`
  // gives "9.9 9.9".
  const at = (eighth: number, far: number) =>
    `${(Math.cos((eighth * Math.PI) / 4) * far).toFixed(1)} ${(Math.sin((eighth * Math.PI) / 4) * far).toFixed(1)}`;
  // The control point sits halfway between two spokes and closer in, which bends the thread
  // inwards. For radius 14 the first is "Q9.8 4.1 9.9 9.9".
  const threads = Array.from({ length: 8 }, (_, n) => `Q${at(n + 0.5, radius * 0.76)} ${at(n + 1, radius)}`);
  // The eighth curve ends where the first began, so the path needs no closing z.
  return `M${radius} 0${threads.join('')}`;
};
/**
 * Built once, as no prop changes it. The diagonals stop at 31 because that is about 44 from the
 * centre, like the straight spokes. `map` also hands `ring` an index, which a second parameter
 * there would pick up.
 */
const web = `M-44 0H44M0 -44V44M-31 -31L31 31M31 -31L-31 31${[14, 26, 38].map(ring).join('')}`;

/** A spider's web, in which a thought gets caught; 88 across. */
export const Web = ({ colour = cloth.plum, ...place }: Coloured) => (
  <At {...place}>
    <Path d={web} stroke={colour} strokeWidth={2.2} strokeLinecap="round" fill="none" />
  </At>
);

/** What was a tangle, wound into a ball; 40 across. */
export const Wool = ({ colour = cloth.terracotta, ...place }: Coloured) => (
  <At {...place}>
    <Circle r={20} fill={colour} />
    <Path
      d="M-14 -13Q4 -10 15 12M-18 -5Q-2 -2 8 17M-6 -18Q12 -14 19 4M-17 8L-11 -2M-11 15L-4 2M-3 18L1 8"
      stroke={shade(colour, 0.3)}
      strokeWidth={1.8}
      strokeLinecap="round"
      fill="none"
    />
  </At>
);

/** A magnifying glass, 60 across, with its handle to the lower left. */
export const Lens = ({ colour = ink, children, ...place }: Coloured & { children?: ReactNode }) => (
  <At {...place}>
    <Path d="M-22 22L-42 42" stroke={colour} strokeWidth={8} strokeLinecap="round" />
    <Circle r={30} fill={paper} stroke={colour} strokeWidth={5} />
    {children}
  </At>
);
