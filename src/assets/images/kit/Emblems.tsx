/*
 * Draws small standalone pictures with react-native-svg, each as one function without state. A
 * component takes out the props it uses itself and hands the rest to At, which wraps the shapes.
 * Shapes written later paint over earlier ones, so the order inside At is part of the drawing.
 * Mirror reuses Head, and Toolbox and Pulse reuse Heart, so changes to those show here too. Gauge
 * turns value into a needle angle with value * 180 - 90: 0 gives -90, the default 0.35 gives -27
 * and 1 gives 90, so value is meant to stay between 0 and 1.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { At, type Place } from './At';
import { Head, type HeadProps } from './Head';
import { cloth, ink, lighten, paper, shade } from './palette';
import { Heart } from './Signs';

/** Things that stand for a feature or a module. Each fills about 90 by 90 around its middle. */
interface Coloured extends Place {
  /**
   * Left undefined, it falls back to a default that differs by component, such as marigold for
   * Mirror and a grey for Cooker. Outlines and secondary tones often come from it through shade or
   * lighten, but parts taken straight from the palette keep their tone, such as the pans of
   * Balance or the path in Wall.
   */
  colour?: string;
}

/** A hand mirror with somebody in it: knowing oneself. */
export const Mirror = ({ colour = cloth.marigold, who, ...place }: Coloured & { who?: HeadProps }) => (
  <At {...place}>
    <Rect x={-6} y={24} width={12} height={28} rx={6} fill={shade(colour, 0.2)} />
    <Ellipse cy={-10} rx={35} ry={39} fill={colour} />
    <Ellipse cy={-10} rx={29} ry={33} fill="#D9EFF6" />
    <G transform="translate(0 -7) scale(1.06)">
      <Head hair="bun" bindi mood="smile" {...who} />
    </G>
  </At>
);

/** A wall with a way through it. */
export const Wall = ({ colour = cloth.terracotta, ...place }: Coloured) => (
  <At {...place}>
    <Rect x={-46} y={-36} width={92} height={78} rx={4} fill={colour} />
    <Path
      d="M-46 -17H46M-46 2H46M-46 22H46M-24 -36V-17M24 -36V-17M-36 -17V2M36 -17V2M-28 2V22M28 2V22M-38 22V42M38 22V42M0 -36V-17"
      stroke={lighten(colour, 0.55)}
      strokeWidth={2.6}
    />
    <Path d="M-18 42V4Q-18 -20 0 -20T18 4V42z" fill="#FFF3CF" />
    <Circle cx={0} cy={10} r={8.5} fill={cloth.marigold} />
    <Path d="M-7 42L-3 24H3L11 42z" fill={cloth.leaf} />
  </At>
);

/**
 * A stroke 17 wide on radius 27 covers 18.5 to 35.5, which is where the two thin outlines run. The
 * circumference is about 169.6, so dashes and gaps of 21.2 make eight equal parts: four coloured,
 * four showing the paper ring beneath. The offset of 10.6, half a dash, centres the coloured parts
 * on right, bottom, left and top. Another radius needs new dash lengths, 2πr / 8.
 */
export const Lifebuoy = ({ colour = cloth.terracotta, ...place }: Coloured) => (
  <At {...place}>
    <Circle r={27} stroke={paper} strokeWidth={17} fill="none" />
    <Circle r={27} stroke={colour} strokeWidth={17} strokeDasharray="21.2 21.2" strokeDashoffset={10.6} fill="none" />
    <Circle r={35.5} stroke={shade(colour, 0.3)} strokeWidth={1.4} fill="none" />
    <Circle r={18.5} stroke={shade(colour, 0.3)} strokeWidth={1.4} fill="none" />
  </At>
);

/**
 * The handle comes first because its ends at y -14 have to vanish behind the box, whose top is at
 * -16. The lid ends at y 0, and the clasp, from -5 to 5, is painted last so that it bridges that
 * edge. The heart sits at y 19, halfway between the lid's edge and the base at 38.
 */
export const Toolbox = ({ colour = cloth.plum, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M-14 -14V-26H14V-14" stroke={shade(colour, 0.3)} strokeWidth={6} strokeLinejoin="round" fill="none" />
    <Rect x={-42} y={-16} width={84} height={54} rx={8} fill={colour} />
    <Rect x={-42} y={-16} width={84} height={16} rx={7} fill={lighten(colour, 0.25)} />
    <Heart y={19} scale={0.95} colour={cloth.cream} />
    <Rect x={-5} y={-5} width={10} height={10} rx={2} fill={cloth.marigold} />
  </At>
);

/**
 * Petals are listed from the outermost to the upright one, so the middle petal ends up on top.
 * Their position also sets the tone: lighten gets 0.5 for the first and 0.5 - 6 * 0.07 = 0.08 for
 * the last. An eighth petal would still get 0.01, a ninth a negative amount. The angle serves as
 * the key and must be unique.
 */
export const Lotus = ({ colour = cloth.rose, ...place }: Coloured) => (
  <At {...place}>
    {[-74, 74, -46, 46, -20, 20, 0].map((turn, at) => (
      <Path
        key={turn}
        d="M0 18C-15 2 -12 -24 0 -38C12 -24 15 2 0 18z"
        fill={lighten(colour, 0.5 - at * 0.07)}
        transform={`rotate(${turn} 0 16)`}
      />
    ))}
    <Path d="M-44 26q11 -7 22 0t22 0t22 0t22 0" stroke={cloth.sky} strokeWidth={5} strokeLinecap="round" fill="none" />
  </At>
);

/** A pressure cooker that lets off steam: everybody knows the whistle. */
export const Cooker = ({ colour = '#B9C1CC', ...place }: Coloured) => (
  <At {...place}>
    <Path
      d="M-5 -34q-8 -6 -2 -12M5 -34q8 -6 2 -12M0 -36v-14"
      stroke={cloth.terracotta}
      strokeWidth={3.6}
      strokeLinecap="round"
      fill="none"
    />
    <Rect x={-4} y={-30} width={8} height={12} rx={2} fill={ink} />
    <Rect x={28} y={-4} width={24} height={9} rx={4} fill={ink} />
    <Rect x={-42} y={2} width={12} height={8} rx={4} fill={ink} />
    <Path d="M-32 -6H32V30Q32 40 22 40H-22Q-32 40 -32 30z" fill={colour} />
    <Path d="M-34 -4Q-32 -20 0 -20T34 -4z" fill={shade(colour, 0.16)} />
    <Path d="M18 4V30" stroke={paper} strokeWidth={4} strokeLinecap="round" opacity={0.7} />
    <Path
      d="M-20 48C-26 42 -18 40 -18 36C-12 40 -12 46 -16 48zM-2 48C-8 42 0 40 0 36C6 40 6 46 2 48zM16 48C10 42 18 40 18 36C24 40 24 46 20 48z"
      fill={cloth.marigold}
    />
  </At>
);

/**
 * The sole follows the upper and starts at y 22, so it covers the upper's lower edge at 24. Laces
 * and speed lines are separate two-point strokes that enclose no area, which is why they need no
 * fill="none"; a third point in one of them would bring in SVG's default black fill. The speed
 * lines reach x -62, so the drawing needs more room on the left than on the right.
 */
export const Shoe = ({ colour = cloth.leaf, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M-40 -20C-32 -12 -18 -12 -14 -22L10 0C22 8 42 8 44 24H-42C-44 8 -38 -4 -40 -20z" fill={colour} />
    <Path
      d="M-43 22H45Q46 34 36 34H-36Q-44 34 -43 22z"
      fill={cloth.cream}
      stroke={shade(cloth.sand, 0.1)}
      strokeWidth={1.4}
    />
    <Path d="M-8 -8L-16 0M0 0L-8 8M9 7L1 14" stroke={paper} strokeWidth={4} strokeLinecap="round" />
    <Path d="M-60 4h10M-62 16h12M-58 28h8" stroke={shade(colour)} strokeWidth={4} strokeLinecap="round" />
  </At>
);

/** A heart whose beat settles. */
export const Pulse = ({ colour = cloth.rose, ...place }: Coloured) => (
  <At {...place}>
    <Heart scale={2.7} y={4} colour={colour} />
    <Path
      d="M-50 6H-24L-17 -14L-7 22L1 -6L7 10L12 6H50"
      stroke={paper}
      strokeWidth={8}
      strokeLinejoin="round"
      strokeLinecap="round"
      fill="none"
    />
    <Path
      d="M-50 6H-24L-17 -14L-7 22L1 -6L7 10L12 6H50"
      stroke={ink}
      strokeWidth={3.6}
      strokeLinejoin="round"
      strokeLinecap="round"
      fill="none"
    />
  </At>
);

/** The shopkeeper's balance: something is heavy. */
export const Balance = ({ colour = cloth.indigo, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M0 -38V36M-18 38H18" stroke={colour} strokeWidth={6} strokeLinecap="round" />
    <Path
      d="M-34 -18L34 -36M-34 -18L-46 10M-34 -18L-22 10M34 -36L22 -10M34 -36L46 -10"
      stroke={colour}
      strokeWidth={3.6}
      strokeLinecap="round"
      fill="none"
    />
    <Circle cy={-27} r={5} fill={cloth.marigold} />
    <Circle cx={-34} cy={0} r={10} fill={cloth.terracotta} />
    <Path d="M-50 8H-18Q-20 24 -34 24T-50 8z" fill={cloth.marigold} />
    <Path d="M18 -12H50Q48 4 34 4T18 -12z" fill={cloth.marigold} />
    <Path d="M34 -14C26 -22 30 -30 38 -32C42 -24 40 -18 34 -14z" fill={cloth.leaf} />
  </At>
);

/** A dial from calm to stormy. */
export const Gauge = ({ colour = cloth.indigo, value = 0.35, ...place }: Coloured & { value?: number }) => (
  <At {...place}>
    {[cloth.leaf, cloth.moss, cloth.marigold, cloth.terracotta].map((tone, at) => (
      <Path
        key={tone}
        d="M-40 0A40 40 0 0 1 -28.3 -28.3"
        stroke={tone}
        strokeWidth={13}
        fill="none"
        transform={`rotate(${at * 45})`}
      />
    ))}
    <G transform={`rotate(${value * 180 - 90})`}>
      <Path d="M-4 0L0 -32L4 0z" fill={colour} stroke={colour} strokeWidth={3} strokeLinejoin="round" />
    </G>
    <Circle r={8} fill={colour} />
  </At>
);

/** A load on somebody's back; its strap lies at 0,0. */
export const Sack = ({ colour = '#9A86A8', children, ...place }: Coloured & { children?: ReactNode }) => (
  <At {...place}>
    <Path d="M0 0C-14 -22 -10 -40 -26 -44C-66 -46 -82 -14 -78 18C-76 50 -44 58 -20 50C4 44 10 20 0 0z" fill={colour} />
    <Path
      d="M-6 -8C-20 -6 -28 -16 -26 -34M-62 -10C-66 8 -60 26 -48 34"
      stroke={shade(colour, 0.3)}
      strokeWidth={2.4}
      strokeLinecap="round"
      fill="none"
    />
    {children}
  </At>
);
