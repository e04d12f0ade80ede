/*
 * Draws things met outdoors or on a veranda, each around a local 0,0 that `At` places. Paint order
 * does the layering: the umbrella's canopy covers its shaft, and a lighter panel covers the
 * canopy. `Swing` works out its parts from `width` and `drop`: at 190 the chains hang at x -83 and
 * 83, and the beam above sticks out 8 beyond the board on both sides. The wheelchair comes in two
 * halves, so that a person can be painted between them.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { At, type Place } from './At';
import { cloth, ink, lighten, paper, shade } from './palette';

/**
 * The signpost's pole has this colour whatever `colour` says, while for the swing it is just the
 * default, so a change here shows in both.
 */
const wood = '#A8745A';

interface Coloured extends Place {
  colour?: string;
}

/** Held at 0,0; wide enough for two. */
export const Umbrella = ({ colour = cloth.indigo, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M0 -118V10Q0 18 -6 18T-12 10" stroke={ink} strokeWidth={3.4} strokeLinecap="round" fill="none" />
    <Path
      d="M-74 -66C-70 -98 -36 -112 0 -112C36 -112 70 -98 74 -66Q62 -76 49 -66Q37 -76 25 -66Q12 -76 0 -66Q-12 -76 -25 -66Q-37 -76 -49 -66Q-62 -76 -74 -66z"
      fill={colour}
    />
    <Path
      d="M0 -112C-20 -102 -26 -84 -25 -66Q-12 -76 0 -66Q12 -76 25 -66C26 -84 20 -102 0 -112z"
      fill={lighten(colour, 0.22)}
    />
  </At>
);

/** A seat on chains, as it hangs on a veranda; the middle of its board is at 0,0. */
export const Swing = ({
  colour = wood,
  width = 190,
  drop = 200,
  ...place
}: Coloured & { width?: number; drop?: number }) => (
  <At {...place}>
    {[-1, 1].map((side) => (
      <Path
        key={side}
        d={`M${side * (width / 2 - 12)} 0V${-drop}`}
        stroke={cloth.slate}
        strokeWidth={4}
        strokeDasharray="7 4"
        strokeLinecap="round"
      />
    ))}
    <Rect x={-width / 2 - 8} y={-drop - 4} width={width + 16} height={9} rx={4} fill={shade(colour, 0.2)} />
    <Rect x={-width / 2} y={-4} width={width} height={11} rx={5} fill={colour} />
    <Rect x={-width / 2} y={3} width={width} height={4} rx={2} fill={shade(colour, 0.2)} />
  </At>
);

/** Two ways to go; each board carries a sign of its own. */
export const Signpost = ({
  colour = cloth.marigold,
  left,
  right,
  ...place
}: Coloured & { left?: ReactNode; right?: ReactNode }) => (
  <At {...place}>
    <Path d="M0 0V-128" stroke={wood} strokeWidth={8} strokeLinecap="round" />
    <Path d="M-60 -104L-46 -122H10V-86H-46z" fill={colour} />
    <Path d="M62 -62L48 -80H-10V-44H48z" fill={lighten(colour, 0.42)} />
    <G x={-20} y={-104}>
      {left}
    </G>
    <G x={20} y={-62}>
      {right}
    </G>
  </At>
);

/** Goes around a person in the "chair" pose who stands on the same point. */
export const WheelchairBack = ({ colour = cloth.indigo, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M-27 -46V-98M-27 -96H-40" stroke={ink} strokeWidth={5} strokeLinecap="round" fill="none" />
    <Rect x={-32} y={-92} width={12} height={46} rx={5} fill={colour} />
  </At>
);

/**
 * Painted over the person, so it has to come after them, and `WheelchairBack` before them. Both
 * halves need the same place, scale and flip, and the same `colour` if one is given, as neither
 * knows of the other. The two wheels end just below 0 (-30 + 29 and half the stroke of 5 make
 * 1.5), which keeps them on the person's ground. The spokes follow the rim and the hub follows the
 * spokes, to cover their crossing.
 */
export const WheelchairFront = ({ colour = cloth.indigo, ...place }: Coloured) => (
  <At {...place}>
    <Path
      d="M-26 -46H26L36 -6H58"
      stroke={colour}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Circle cx={-8} cy={-30} r={29} stroke={ink} strokeWidth={5} fill="none" />
    <Path d="M-8 -57V-3M-35 -30H19M-27 -49L11 -11M11 -49L-27 -11" stroke={lighten(ink, 0.55)} strokeWidth={1.4} />
    <Circle cx={-8} cy={-30} r={5} fill={colour} />
    <Circle cx={36} cy={-7} r={7} stroke={ink} strokeWidth={3.6} fill={paper} />
  </At>
);
