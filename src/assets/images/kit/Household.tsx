import { Circle, Ellipse, Path } from 'react-native-svg';
import { At, type Place } from './At';
import { cloth, lighten, paper, shade } from './palette';

/** A bucket of water, 60 high, with its mug on the rim. */
export const Bucket = ({ colour = cloth.indigo, ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Path d="M-32 -56H32L25 -3Q0 4 -25 -3z" fill={colour} />
    <Ellipse cy={-56} rx={32} ry={7} fill={lighten(cloth.sky, 0.45)} stroke={shade(colour, 0.2)} strokeWidth={3} />
    <Path d="M-31 -50Q0 -14 31 -50" stroke={lighten(colour, 0.5)} strokeWidth={2.4} fill="none" />
    <Path d="M33 -58H54L52 -34H36z" fill={cloth.marigold} />
    <Path d="M36 -56Q29 -68 24 -56" stroke={cloth.marigold} strokeWidth={4} strokeLinecap="round" fill="none" />
  </At>
);

/** Wisps over something warm; they rise from 0,0. */
export const Steam = ({ colour = '#9FB0C4', ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Path
      d="M-14 0q-7 -8 0 -15t0 -15M0 -4q-7 -8 0 -15t0 -15M14 0q-7 -8 0 -15t0 -15"
      stroke={colour}
      strokeWidth={3}
      strokeLinecap="round"
      fill="none"
    />
  </At>
);

/** A steel pan, 70 wide. */
export const Pan = (place: Place) => (
  <At {...place}>
    <Path d="M32 -32H62" stroke={shade(cloth.slate, 0.5)} strokeWidth={7} strokeLinecap="round" />
    <Path d="M-34 -40H34V-10Q34 0 24 0H-24Q-34 0 -34 -10z" fill="#B9C1CC" />
    <Path d="M-37 -40H37" stroke={shade('#B9C1CC', 0.2)} strokeWidth={4} strokeLinecap="round" />
  </At>
);

/** A flame, 40 high, from its foot. */
export const Flame = ({ colour = cloth.terracotta, ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Path d="M0 0C-18 -2 -17 -18 -9 -27Q-7 -21 -4 -21Q-6 -33 3 -42C4 -30 16 -25 15 -12Q14 -1 0 0z" fill={colour} />
    <Path d="M0 -1C-9 -3 -7 -12 1 -22C3 -14 9 -12 8 -7Q7 -1 0 -1z" fill={lighten(cloth.marigold, 0.3)} />
  </At>
);

/** A soap bubble, 60 across. */
export const Soap = ({ colour = cloth.sky, ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Circle r={30} fill={lighten(colour, 0.6)} stroke={colour} strokeWidth={3} />
    <Path d="M-20 -6A21 21 0 0 1 -6 -20" stroke={paper} strokeWidth={5} strokeLinecap="round" fill="none" />
  </At>
);
