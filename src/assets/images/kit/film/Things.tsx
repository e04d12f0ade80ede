import type { ReactNode } from 'react';
import { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { At, type Place } from '../At';
import { Cloud, Leaf, Sun } from '../Nature';
import { cloth, ink, lighten, paper, shade } from '../palette';

/** Small things, each around its middle and some 50 across unless it says otherwise. */
type Coloured = Place & { colour?: string };

const steel = '#B9C1CC';
const line = (stroke: string, strokeWidth: number) =>
  ({ stroke, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' }) as const;

/** The sign of a clinic. */
export const Plus = (place: Place) => (
  <At {...place}>
    <Circle r={17} fill={cloth.leaf} />
    <Path d="M-10 0H10M0 -10V10" stroke={paper} strokeWidth={7} />
  </At>
);

/** Laid over what is not so, or not to be done. */
export const Struck = (place: Place) => (
  <At {...place}>
    <Circle r={24} {...line('#B8433A', 4)} />
    <Path d="M-17 17L17 -17" {...line('#B8433A', 4)} />
  </At>
);

export const PauseSign = (place: Place) => (
  <At {...place}>
    <Path d="M-7 -11V11M7 -11V11" {...line(cloth.indigo, 7)} />
  </At>
);

export const Padlock = (place: Place) => (
  <At {...place}>
    <Path d="M-11 -4V-13a11 11 0 0 1 22 0V-4" {...line(cloth.slate, 5)} />
    <Rect x={-19} y={-6} width={38} height={30} rx={6} fill={cloth.marigold} />
    <Path d="M0 5V13" {...line(ink, 5)} />
  </At>
);

export const Rupee = (place: Place) => (
  <At {...place}>
    <Circle r={20} fill={cloth.marigold} />
    <Path d="M-7 -10H8M-7 -4H8M-4 -10C6 -10 6 2 -6 2L4 12" {...line(ink, 2.4)} />
  </At>
);

export const Tablets = (place: Place) => (
  <At turn={-12} {...place}>
    <Rect x={-25} y={-16} width={50} height={32} rx={5} fill={steel} />
    <Path d="M-15 -7H17M-15 7H17" {...line(paper, 10)} strokeDasharray="0.1 15" />
  </At>
);

/** A steel plate of rice, dal and vegetables. */
export const Meal = (place: Place) => (
  <At {...place}>
    <Ellipse rx={32} ry={10} fill={steel} />
    <Path d="M-22 2Q-8 -26 6 2z" fill={paper} stroke={cloth.sand} />
    <Ellipse cx={16} cy={-3} rx={9} ry={5} fill={cloth.marigold} />
    <Ellipse cx={10} cy={4} rx={7} ry={3} fill={cloth.leaf} />
  </At>
);

export const Bottle = (place: Place) => (
  <At {...place}>
    <Path d="M-4 -26H4V-14Q11 -10 11 -2V24H-11V-2Q-11 -10 -4 -14z" fill="#7A4B2E" />
    <Rect x={-11} y={2} width={22} height={13} fill={cloth.cream} />
  </At>
);

export const Briefcase = (place: Place) => (
  <At {...place}>
    <Path d="M-8 -12V-19H8V-12" {...line(ink, 3)} />
    <Rect x={-24} y={-13} width={48} height={32} rx={5} fill="#8A5E48" />
    <Path d="M-24 0H24M0 -2V4" {...line(cloth.sand, 2.4)} />
  </At>
);

/** 90 by 80. Each letter of `days` is a day: "s" a sunny one, "c" a clouded one. */
export const Calendar = ({ days = 'cccccccccccc', ...place }: Place & { days?: string }) => (
  <At {...place}>
    <Rect x={-45} y={-40} width={90} height={80} rx={5} fill={paper} stroke={cloth.sand} />
    <Path d="M-45 -26V-35q0 -5 5 -5H40q5 0 5 5V-26z" fill={cloth.terracotta} />
    <Path d="M-24 -44v9M24 -44v9" {...line(ink, 3)} />
    {[...days].map((day, at) => {
      const spot = { x: (at % 4) * 21 - 31, y: Math.floor(at / 4) * 20 - 12 };
      return day === 's' ? (
        <Sun key={at} {...spot} scale={0.32} />
      ) : (
        <Cloud key={at} {...spot} scale={0.25} colour={cloth.slate} />
      );
    })}
  </At>
);

/** Its foot is at 0,0. */
export const SewingMachine = (place: Place) => (
  <At {...place}>
    <Path d="M-40 0V-7H18V-32H-20V-20H-34V-48H34V-7H42V0z" fill={ink} />
    <Path d="M-27 -20V-8M-14 -40H20" {...line(cloth.marigold, 2)} />
    <Rect x={8} y={-60} width={9} height={12} fill={cloth.rose} />
    <Ellipse cx={39} cy={-36} rx={4} ry={14} fill={steel} />
  </At>
);

export const Shirt = ({ colour = cloth.marigold, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M-8 -24L0 -16L8 -24L20 -20L32 -6L22 2L18 -3V26H-18V-3L-22 2L-32 -6L-20 -20z" fill={colour} />
    <Path d="M0 -8V22" {...line(paper, 3)} strokeDasharray="0.1 9" />
  </At>
);

/** A small water pot that pours to the right. */
export const Pouring = (place: Place) => (
  <At {...place}>
    <Path d="M10 -8L20 -9L17 9L9 4A13 13 0 1 1 10 -8z" fill="#C9923F" />
    <Path d="M22 8Q32 18 33 40M19 12Q25 22 25 40" {...line(cloth.sky, 2.4)} strokeDasharray="5 5" />
  </At>
);

/** A smiling face to hold before one's own. */
export const Mask = (place: Place) => (
  <At {...place}>
    <Path d="M0 18V50" {...line('#A8745A', 3)} />
    <Ellipse rx={17} ry={20} fill="#FFD75E" stroke={cloth.marigold} />
    <Path d="M-11 -4q4 -6 8 0M3 -4q4 -6 8 0" {...line(ink, 2)} />
    <Path d="M-10 4H10Q8 14 0 14T-10 4z" fill={paper} stroke={ink} strokeWidth={1.6} />
  </At>
);

/** Hangs from 0,0. */
export const Lantern = ({ glow = 40, ...place }: Place & { glow?: number }) => (
  <At {...place}>
    <Circle cy={24} r={glow} fill="#FCE9B2" opacity={0.25} />
    <Circle cy={24} r={glow * 0.6} fill="#FCE9B2" opacity={0.35} />
    <Path d="M-9 12Q0 -12 9 12" {...line(ink, 2)} />
    <Path d="M-7 12Q-16 24 -7 36H7Q16 24 7 12z" fill="#FFF3CF" />
    <Path d="M0 32C-6 28 -3 23 0 18C3 23 6 28 0 32z" fill={cloth.marigold} />
    <Path d="M-8 12H8M-10 37H10" {...line(cloth.maroon, 5)} />
  </At>
);

/** Lies on the ground, 100 long; in the dark it is a mere shape with a raised head. */
export const Branch = ({ dark, ...place }: Place & { dark?: boolean }) => (
  <At {...place}>
    <Path d="M48 4C30 -10 22 10 2 2S-18 8 -30 3S-36 -10 -44 -14" {...line(dark ? '#2B2748' : '#8A5E48', 7)} />
    {!dark && <Path d="M-8 0L-2 -14M26 0L36 12" {...line('#8A5E48', 3.5)} />}
    {!dark && <Leaf x={-2} y={-13} turn={30} scale={0.45} />}
    {!dark && <Leaf x={-44} y={-14} turn={-50} scale={0.45} />}
  </At>
);

/** A tin trunk, locked. */
export const Trunk = (place: Place) => (
  <At {...place}>
    <Rect x={-42} y={-26} width={84} height={52} rx={6} fill={steel} />
    <Path d="M-42 -10H42M-28 -26V26M28 -26V26" stroke={shade(steel)} strokeWidth={3} />
    <Padlock scale={0.7} />
  </At>
);

export const Snake = (place: Place) => (
  <At {...place}>
    <Path d="M28 14C16 2 12 22 -2 16S-6 0 -10 -10" {...line(cloth.leaf, 6)} />
    <Ellipse cx={-11} cy={-10} rx={9} ry={12} fill={cloth.leaf} />
    <Path d="M-14 -14h.1M-8 -14h.1" {...line(ink, 2.6)} />
    <Path d="M-19 -9l-7 1l-3 -3m3 3l-3 3" {...line('#B8433A', 1.4)} />
  </At>
);

/** A ball of thread whose end runs off to the left. */
export const Thread = ({ colour = cloth.teal, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M0 12C-20 22 -34 0 -60 8" {...line(colour, 2.6)} />
    <Circle r={14} fill={colour} />
    <Path d="M-11 -5Q0 -9 9 -8M-12 2Q0 -3 12 -2M-8 9Q2 4 11 5" {...line(lighten(colour, 0.45), 1.6)} />
  </At>
);

/** Breath or steam, going to the right. */
export const Puff = ({ colour = paper, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M0 -4Q16 -6 28 -14M2 2Q20 3 38 -1M0 8Q16 10 28 16" {...line(colour, 3)} />
  </At>
);

/** Short strokes around something that throbs, rattles or is knocked on. */
export const Throb = ({ colour = '#B8433A', ...place }: Coloured) => (
  <At {...place}>
    <Path d="M-24 -14l-8 -6M-28 0h-10M-24 14l-8 6M24 -14l8 -6M28 0h10M24 14l8 6" {...line(colour, 3)} />
  </At>
);

/** A cooker whose weight is held down, so that no steam gets out. */
export const ShutCooker = (place: Place) => (
  <At {...place}>
    <Path d="M-22 42q-6 -8 0 -14q6 6 0 14M0 42q-6 -8 0 -14q6 6 0 14M22 42q-6 -8 0 -14q6 6 0 14" fill={cloth.marigold} />
    <Path d="M-34 -10H34Q42 10 30 28H-30Q-42 10 -34 -10z" fill="#D79A90" />
    <Path d="M-36 -10Q0 -32 36 -10z" fill={shade('#D79A90')} />
    <Path d="M34 -11H66M0 -21V-28" {...line(ink, 7)} />
  </At>
);

/** A printed photograph, 110 by 90; half-figures stand at 0,0 of it. */
export const Photo = ({ children, ...place }: Place & { children: ReactNode }) => (
  <At {...place}>
    <Rect x={-55} y={-45} width={110} height={90} rx={3} fill={paper} />
    <Rect x={-49} y={-39} width={98} height={70} fill="#CDE9F3" />
    <At y={31}>{children}</At>
  </At>
);
