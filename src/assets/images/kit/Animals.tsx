/*
 * Draws two animals as flat shapes around a foot line at y 0, with negative y going up. Later
 * shapes cover earlier ones, so the order within each drawing matters: the dog's tail lies behind
 * its body, and its head over the ears. At then scales, turns and moves the finished group. The
 * dog looks to the right and the cat has its head on the left, unless flip mirrors them around x
 * 0: a flipped dog at x 240 has its nose at 240 - 34.5 = 205.5.
 */
import { Circle, Ellipse, Path } from 'react-native-svg';
import { At, type Place } from './At';
import { cloth, ink, lighten, shade } from './palette';

/**
 * The colour is taken out for the shapes, and the remaining props go to At as the place.
 */
interface Coloured extends Place {
  /**
   * The base tone of the coat; markings are lightened or darkened from it, so they follow a new
   * colour.
   */
  colour?: string;
}

/** The dog of the lane, who sits with anybody; some 80 high. */
export const Dog = ({ colour = '#C98F56', ...place }: Coloured) => (
  <At {...place}>
    <Path
      d="M-20 -8C-38 -10 -42 -30 -30 -36C-22 -39 -18 -30 -25 -28"
      stroke={colour}
      strokeWidth={6.5}
      strokeLinecap="round"
      fill="none"
    />
    <Path d="M-24 0C-30 -16 -22 -36 -6 -46L16 -46C20 -30 18 -14 16 0z" fill={colour} />
    <Path d="M-24 0C-28 -12 -14 -22 -4 -12C0 -6 0 0 0 0z" fill={shade(colour, 0.12)} />
    <Path d="M6 -36C4 -20 7 -10 6 0H20C21 -3 18 -5 16 -5C18 -18 19 -28 16 -40z" fill={lighten(colour, 0.5)} />
    <Path d="M-2 -62L-6 -82C2 -82 9 -76 10 -68zM14 -68L24 -82C29 -76 27 -66 22 -60z" fill={shade(colour, 0.3)} />
    <Path d="M-4 -56C-4 -72 24 -74 26 -58C36 -56 38 -46 30 -43C22 -38 2 -38 -4 -48z" fill={colour} />
    <Path d="M18 -54C28 -58 38 -54 36 -47C32 -41 22 -41 17 -45z" fill={lighten(colour, 0.5)} />
    <Ellipse cx={34.5} cy={-53} rx={3.4} ry={2.6} fill={ink} />
    <Circle cx={15} cy={-59} r={2.1} fill={ink} />
    <Path d="M22 -45Q27 -42 32 -46" stroke={ink} strokeWidth={1.4} strokeLinecap="round" fill="none" />
    <Path d="M-4 -45Q8 -37 20 -41" stroke={cloth.terracotta} strokeWidth={4.5} strokeLinecap="round" fill="none" />
  </At>
);

/** A cat asleep; some 60 wide. */
export const Cat = ({ colour = '#E0A868', ...place }: Coloured) => (
  <At {...place}>
    <Path d="M-30 0C-36 -18 -18 -30 4 -28C24 -27 34 -14 31 0z" fill={colour} />
    <Path d="M-8 -27l3 9M2 -28l2 9M12 -26l1 8" stroke={shade(colour, 0.3)} strokeWidth={3.4} strokeLinecap="round" />
    <Path d="M-34 -20L-33 -32L-24 -26H-16L-8 -32L-7 -18C-7 -6 -34 -6 -34 -20z" fill={lighten(colour, 0.16)} />
    <Path
      d="M-29 -17q2.6 2.6 5.2 0M-18 -17q2.6 2.6 5.2 0M-22.5 -12.5q1.5 1.5 3 0"
      stroke={ink}
      strokeWidth={1.4}
      strokeLinecap="round"
      fill="none"
    />
    <Path
      d="M29 -4C18 2 -4 1 -14 -3"
      stroke={shade(colour, 0.14)}
      strokeWidth={6.5}
      strokeLinecap="round"
      fill="none"
    />
  </At>
);
