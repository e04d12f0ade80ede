/*
 * Draws two sets of pictures: a potted plant at ten stages of growth, and round badges that each
 * frame a sign. The stages share one component that works out stem, leaves and flowers from a
 * number, so a change there shows in all ten. The badges share one frame, which takes a colour and
 * gets its sign as children. In both, a moved origin lets the parts use small coordinates around
 * it, and parts written later cover earlier ones.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, Path } from 'react-native-svg';
import {
  At,
  Bloom,
  cloth,
  Diya,
  Heart,
  Leaf,
  lighten,
  Lotus,
  paper,
  Picture,
  Plant,
  shade,
  Shoe,
  tints,
  Tree,
  type DrawingProps,
} from '../kit';

/** Where the flowers of levels five to nine open. */
const FLOWERS = [
  [0, -62],
  [-20, -50],
  [20, -48],
  [-27, -28],
  [27, -26],
] as const;

/** A seed in a pot: a pair of leaves for each of the first four levels, then a flower for each. */
const Growing = ({ level, ...size }: DrawingProps & { level: number }) => {
  // The leaves stop at four pairs while the level runs on to nine; what goes beyond four is
  // counted as flowers.
  const pairs = Math.min(level, 4);
  // Level 7 gives a stem up to -48, eight leaves from -12 to -48 that shrink from 0.62 to 0.41,
  // and three flowers. The lower bound of 0 in the slice matters: level 1 would otherwise ask for
  // slice(0, -3), which counts from the end and yields two flowers. The pot is drawn last so that
  // its rim hides the foot of the stem.
  return (
    <Picture box={[100, 100]} {...size}>
      <Circle cx={50} cy={50} r={49} fill={tints.worry.pale} />
      <At x={50} y={74}>
        {level === 0 && <Path d="M-6 -2C-9 -10 -2 -14 3 -17C7 -11 9 -6 5 -2z" fill={cloth.moss} />}
        <Path d={`M0 0V${-pairs * 12}`} stroke={shade(cloth.leaf)} strokeWidth={3} strokeLinecap="round" />
        {Array.from({ length: pairs * 2 }, (_, at) => (
          <Leaf key={at} y={-12 * (Math.floor(at / 2) + 1)} turn={at % 2 ? 62 : -62} scale={0.62 - at * 0.03} />
        ))}
        {FLOWERS.slice(0, Math.max(0, level - 4)).map(([x, y], at) => (
          <Bloom key={at} x={x} y={y + 4} scale={0.8} colour={at % 2 ? cloth.marigold : cloth.rose} />
        ))}
        <Path d="M-16 2H16L12 21H-12z" fill={cloth.terracotta} />
        <Path d="M-19 -3H19V5H-19z" fill={shade(cloth.terracotta, 0.12)} />
      </At>
    </Picture>
  );
};

/**
 * With no pairs there are no leaves, and the stem runs from 0 to 0, a dot at most, behind the rim.
 * The seed is drawn at this level alone.
 */
export const Level0 = (props: DrawingProps) => <Growing level={0} {...props} />;
export const Level1 = (props: DrawingProps) => <Growing level={1} {...props} />;
export const Level2 = (props: DrawingProps) => <Growing level={2} {...props} />;
export const Level3 = (props: DrawingProps) => <Growing level={3} {...props} />;
export const Level4 = (props: DrawingProps) => <Growing level={4} {...props} />;
/**
 * The first flower opens at -58, just above the stem's tip at -48.
 */
export const Level5 = (props: DrawingProps) => <Growing level={5} {...props} />;
export const Level6 = (props: DrawingProps) => <Growing level={6} {...props} />;
export const Level7 = (props: DrawingProps) => <Growing level={7} {...props} />;
export const Level8 = (props: DrawingProps) => <Growing level={8} {...props} />;
/**
 * This uses up the five entries of FLOWERS; a higher number would draw the same picture until that
 * list grows.
 */
export const Level9 = (props: DrawingProps) => <Growing level={9} {...props} />;

/** A rosette on two ribbons; its sign stands around 0,0. */
const Badge = ({
  colour,
  ground = paper,
  children,
  ...size
}: DrawingProps & { colour: string; ground?: string; children: ReactNode }) => (
  <Picture box={[140, 150]} {...size}>
    <Path d="M44 96L28 140L47 134L58 149L72 104zM96 96L112 140L93 134L82 149L68 104z" fill={shade(colour, 0.22)} />
    <At x={70} y={62}>
      {Array.from({ length: 16 }, (_, at) => (
        <Circle key={at} cy={-48} r={11} fill={colour} transform={`rotate(${at * 22.5})`} />
      ))}
      <Circle r={50} fill={colour} />
      <Circle r={42} fill={ground} stroke={lighten(colour)} strokeWidth={4} />
      {children}
    </At>
  </Picture>
);

/**
 * The earth is laid over the spot where the sprout is placed. A sign has a free circle of radius
 * 40 around 0,0, which is the disc's 42 less half its stroke of 4. The badge does not clip, so a
 * larger sign would run over the rim.
 */
export const First_Achievement = (props: DrawingProps) => (
  <Badge colour={cloth.lilac} {...props}>
    <Plant kind="sprout" y={26} scale={1.2} />
    <Ellipse cy={27} rx={16} ry={4} fill={shade(cloth.sand)} />
  </Badge>
);

export const Steady_Progress = (props: DrawingProps) => (
  <Badge colour={cloth.rose} {...props}>
    <Shoe scale={0.66} />
  </Badge>
);

/** Drop by drop the pot fills. */
export const Consistent_Effort = (props: DrawingProps) => (
  <Badge colour={cloth.marigold} {...props}>
    <Path d="M0 -34C10 -20 6 -14 0 -14S-10 -20 0 -34z" fill={cloth.sky} />
    <Path d="M-13 -8H13L9 -1C30 8 22 32 0 32S-30 8 -9 -1z" fill={cloth.terracotta} />
    <Path d="M-19 13Q0 21 19 13" stroke={cloth.cream} strokeWidth={2.5} fill="none" />
  </Badge>
);

export const Commitment = (props: DrawingProps) => (
  <Badge colour={cloth.maroon} {...props}>
    <Heart y={4} scale={1.8} />
  </Badge>
);

export const Dedication = (props: DrawingProps) => (
  <Badge colour={cloth.indigo} {...props}>
    <Diya y={22} scale={1.1} />
  </Badge>
);

/** A river finds its way between the hills. */
export const Sheer_Persistence = (props: DrawingProps) => (
  <Badge colour={cloth.sky} {...props}>
    <Path d="M-38 12L-18 -20L-2 0L14 -26L38 12A40 40 0 0 1 -38 12z" fill={cloth.moss} />
    <Path d="M-2 0C14 8 -20 16 -10 39Q2 42 14 37C-6 20 20 8 -2 0z" fill={cloth.sky} />
  </Badge>
);

export const Fulfilled = (props: DrawingProps) => (
  <Badge colour={cloth.terracotta} {...props}>
    <Lotus scale={0.72} />
  </Badge>
);

/**
 * The dark ground replaces the default paper so that the pale star stands out. Its tips lie about
 * 26 from the centre and its notches about 12.
 */
export const Stellar_Endurance = (props: DrawingProps) => (
  <Badge colour={cloth.leaf} ground={cloth.indigo} {...props}>
    <Path d="M0 -26L7 -9L25 -8L11 4L15 22L0 12L-15 22L-11 4L-25 -8L-7 -9z" fill={tints.worry.soft} />
  </Badge>
);

/** The seedling of the first badge gives shade now. */
export const Wellbeing_Champ = (props: DrawingProps) => (
  <Badge colour={tints.worry.main} {...props}>
    <Tree y={32} scale={0.32} />
  </Badge>
);
