/*
 * Draws furniture and things of the house, with At placing the shapes and later shapes covering
 * earlier ones. The origin depends on the object: furniture and the door stand on y 0 and rise
 * into negative y, the window, phone and clock are built around their middle, and the lamp hangs
 * downwards from its cord. Table and Sofa work out their x values from half the width, which keeps
 * them symmetrical at other sizes. Window borrows Sun, Moon and Stars and paints frame and
 * curtains over them.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { At, type Place } from './At';
import { Moon, Stars, Sun } from './Nature';
import { cloth, ink, lighten, paper, shade } from './palette';

/**
 * Shared by the window frame, the table's default and the legs of chair and sofa, so one change
 * recolours them together. The colour prop of Chair and Sofa leaves the legs as they are.
 */
const wood = '#A8745A';
const steel = '#C9CFD8';

interface Coloured extends Place {
  /**
   * What it paints differs by component: the curtains in Window, seat and back in Chair, the
   * casing in Phone. The remaining parts keep fixed tones or derive theirs from it.
   */
  colour?: string;
}

/** A window with bars and curtains, 90 wide and 110 high around its middle. */
export const Window = ({ colour = cloth.marigold, night, ...place }: Coloured & { night?: boolean }) => (
  <At {...place}>
    <Rect x={-45} y={-55} width={90} height={110} rx={4} fill={night ? '#3C4680' : '#CDE9F3'} />
    {night ? (
      <>
        <Moon x={12} y={-18} scale={0.7} />
        <Stars x={-30} y={6} scale={0.5} />
      </>
    ) : (
      <Sun x={14} y={-18} scale={0.6} />
    )}
    <Path d="M0 -55V55M-45 4H45" stroke={lighten(wood, 0.35)} strokeWidth={3.5} />
    <Rect x={-45} y={-55} width={90} height={110} rx={4} stroke={wood} strokeWidth={5} fill="none" />
    <Path d="M-50 -58H-22C-24 -26 -34 4 -50 20zM50 -58H22C24 -26 34 4 50 20z" fill={colour} />
    <Path d="M-56 -60H56" stroke={shade(wood)} strokeWidth={4} strokeLinecap="round" />
  </At>
);

/** A table from its top edge: `width` wide, its feet at 0. A `closed` one hides that a half-figure has no legs. */
export const Table = ({
  width = 130,
  height = 56,
  colour = wood,
  closed,
  ...place
}: Coloured & { width?: number; height?: number; closed?: boolean }) => (
  <At {...place}>
    {closed && <Rect x={9 - width / 2} y={-height} width={width - 18} height={height} fill={lighten(colour, 0.25)} />}
    <Path
      d={`M${-width / 2 + 10} ${-height}L${-width / 2 + 6} 0M${width / 2 - 10} ${-height}L${width / 2 - 6} 0`}
      stroke={shade(colour)}
      strokeWidth={6}
      strokeLinecap="round"
    />
    <Rect x={-width / 2} y={-height - 4} width={width} height={9} rx={4} fill={colour} />
  </At>
);

/**
 * Seen from the side with the back on the left, so a sitter looks to the right. Legs and back post
 * are painted first; the legs start at y -44, inside the seat that covers -50 to -40, which hides
 * their upper ends.
 */
export const Chair = ({ colour = cloth.terracotta, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M-26 -44L-32 0M24 -44L30 0M-27 -46L-33 -104" stroke={shade(wood)} strokeWidth={5} strokeLinecap="round" />
    <Rect x={-42} y={-108} width={14} height={52} rx={6} fill={colour} />
    <Rect x={-32} y={-50} width={62} height={10} rx={5} fill={colour} />
  </At>
);

/**
 * With the default width of 200 the seat reaches x -100 to 100, the back -92 to 92, and the legs
 * stand at -80 and 80. The seat ends at y -8 and the legs rise to -10, so no gap shows between
 * them. Heights stay fixed, and a width below 40 would make the legs change sides.
 */
export const Sofa = ({ colour = cloth.lilac, width = 200, ...place }: Coloured & { width?: number }) => (
  <At {...place}>
    <Path d={`M${-width / 2 + 20} 0V-10M${width / 2 - 20} 0V-10`} stroke={wood} strokeWidth={6} />
    <Rect x={-width / 2 + 8} y={-92} width={width - 16} height={70} rx={18} fill={shade(colour, 0.1)} />
    <Rect x={-width / 2} y={-54} width={width} height={46} rx={16} fill={colour} />
  </At>
);

/** A pendant lamp; its cord hangs from 0,0. */
export const Lamp = ({ colour = cloth.marigold, drop = 40, ...place }: Coloured & { drop?: number }) => (
  <At {...place}>
    <Path d={`M0 0V${drop}`} stroke={ink} strokeWidth={1.6} />
    <Circle cx={0} cy={drop + 17} r={5} fill="#FCE9B2" />
    <Path d={`M-7 ${drop}H7L20 ${drop + 17}H-20z`} fill={colour} />
  </At>
);

/** A clay oil lamp with its flame. */
export const Diya = ({ colour = cloth.terracotta, ...place }: Coloured) => (
  <At {...place}>
    <Circle cx={15} cy={-22} r={17} fill="#FCE9B2" opacity={0.5} />
    <Path d="M15 -12C6 -18 10 -26 16 -34C22 -26 24 -17 15 -12z" fill={cloth.marigold} />
    <Path d="M15 -13C11 -17 13 -21 16 -25C19 -20 19 -16 15 -13z" fill="#FCE9B2" />
    <Path d="M-22 -12Q0 -5 24 -14C22 4 -18 6 -22 -12z" fill={colour} />
  </At>
);

/** A steel tumbler of tea in its saucer. */
export const Tea = ({ steam = true, ...place }: Place & { steam?: boolean }) => (
  <At {...place}>
    {steam && (
      <Path
        d="M-4 -32q-5 -6 0 -12t0 -12M6 -32q-5 -6 0 -12"
        stroke={steel}
        strokeWidth={2.4}
        strokeLinecap="round"
        fill="none"
      />
    )}
    <Path d="M-12 -26H12L9 0H-9z" fill={steel} />
    <Path d="M4 -24H9L7 -2H3z" fill={paper} opacity={0.6} />
    <Ellipse cx={0} cy={-26} rx={12} ry={3.4} fill={cloth.terracotta} />
    <Path d="M-18 -4H18Q14 4 0 4T-18 -4z" fill={shade(steel, 0.1)} />
  </At>
);

/** An open exercise book. */
export const Book = ({ colour = cloth.teal, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M-38 -16Q-18 -22 0 -12Q18 -22 38 -16V14Q18 8 0 17Q-18 8 -38 14z" fill={colour} />
    <Path d="M-35 -18Q-17 -24 0 -14V13Q-17 4 -35 10zM35 -18Q17 -24 0 -14V13Q17 4 35 10z" fill={paper} />
    <Path
      d="M-28 -12Q-16 -15 -6 -10M-28 -5Q-16 -8 -6 -3M-28 2Q-16 -1 -6 4M28 -12Q16 -15 6 -10M28 -5Q16 -8 6 -3"
      stroke={lighten(ink, 0.6)}
      strokeWidth={1.5}
      fill="none"
      strokeLinecap="round"
    />
    <Path d="M0 -14V13" stroke={lighten(ink, 0.7)} strokeWidth={1.2} />
  </At>
);

/**
 * The nib is at 0,0 and the barrel rises to y -42, so a caller places the writing point itself.
 * The ink tip has to follow the barrel, whose own point it covers.
 */
export const Pen = ({ colour = cloth.terracotta, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M0 0L-4 -9V-42H4V-9z" fill={colour} />
    <Path d="M0 0L-2 -5H2z" fill={ink} />
    <Path d="M-4 -36H4" stroke={paper} strokeWidth={2} />
  </At>
);

/**
 * Children are painted last, in coordinates that start from the middle of the phone. They aren't
 * clipped, so they should stay within 17.5 to either side and 35 up and down, the edges of the
 * screen.
 */
export const Phone = ({
  colour = ink,
  screen = '#CDE9F3',
  children,
  ...place
}: Coloured & { screen?: string; children?: React.ReactNode }) => (
  <At {...place}>
    <Rect x={-21} y={-40} width={42} height={80} rx={7} fill={colour} />
    <Rect x={-17.5} y={-35} width={35} height={70} rx={3.5} fill={screen} />
    {children}
  </At>
);

/**
 * The two discs leave a rim 4 wide. Both hands are one bent line, the long one to twelve and the
 * short one towards four; fill="none" keeps the bend from being filled as a triangle.
 */
export const Clock = ({ colour = cloth.teal, ...place }: Coloured) => (
  <At {...place}>
    <Circle r={20} fill={colour} />
    <Circle r={16} fill={paper} />
    <Path d="M0 -10V0L7 4" stroke={ink} strokeWidth={2.4} strokeLinecap="round" strokeLinejoin="round" fill="none" />
  </At>
);

/** A door that stands open onto light. */
export const Door = ({ colour = cloth.teal, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M-34 0V-118Q-34 -146 0 -146T34 -118V0z" fill={shade(colour, 0.2)} />
    <Path d="M-26 0V-114Q-26 -138 0 -138T26 -114V0z" fill="#FFF3CF" />
    <Path d="M-26 0V-114Q-26 -132 -8 -137L-8 8z" fill={colour} />
    <Circle cx={-13} cy={-58} r={2.4} fill={cloth.marigold} />
  </At>
);

/**
 * Flat ellipses around 0,0 suggest a rug lying on the floor. It covers y -15 to 15, so furniture
 * standing on the same y has its feet on the middle line; draw the rug before it.
 */
export const Rug = ({ colour = cloth.terracotta, ...place }: Coloured) => (
  <At {...place}>
    <Ellipse rx={100} ry={15} fill={lighten(colour, 0.35)} />
    <Ellipse rx={84} ry={11} stroke={lighten(colour, 0.75)} strokeWidth={2} fill="none" />
    <G opacity={0.9}>
      <Ellipse rx={66} ry={8} fill={lighten(colour, 0.2)} />
    </G>
  </At>
);
