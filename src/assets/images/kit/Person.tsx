import { Ellipse, G, Path } from 'react-native-svg';
import { Garment, Lower, type Outfit, type Pose } from './Clothes';
import { HairBehind, Head, type HeadProps } from './Head';
import { cloth, shade, skins } from './palette';
import { limb, type Point } from './shapes';

/**
 * Elbow and hand of the viewer's right arm, from the base of the neck; the left arm mirrors it.
 * The hand goes on in the forearm's direction unless a last number turns it (degrees).
 */
const gestures = {
  down: [33, 47, 31, 80],
  lap: [35, 48, 11, 76],
  knee: [40, 46, 50, 82],
  hip: [47, 42, 26, 66],
  heart: [34, 46, 2, 35],
  belly: [37, 46, 3, 60],
  chin: [31, 42, 8, 2],
  cheek: [41, 38, 19, -12],
  temple: [46, 16, 21, -28],
  offer: [35, 47, 58, 34],
  point: [43, 32, 70, 12],
  wave: [43, 36, 52, -8],
  high: [41, -14, 33, -54],
  phone: [44, 28, 19, -18],
  palms: [35, 48, 4, 42, -95],
} as const;

type Reach = readonly [elbowX: number, elbowY: number, handX: number, handY: number, turn?: number];
type Gesture = keyof typeof gestures | Reach;

/** How wide the body and how big the head is, against the usual grown-up. */
const builds = {
  usual: { girth: 1, head: 1 },
  broad: { girth: 1.24, head: 1.06 },
  child: { girth: 0.98, head: 1.42 },
} as const;

export interface PersonProps extends HeadProps {
  /** The point on the ground below the person; for a half-figure the middle of its lower edge. */
  x?: number;
  y?: number;
  scale?: number;
  /** Mirrored. */
  flip?: boolean;
  pose?: Pose;
  build?: keyof typeof builds;
  outfit?: Outfit;
  colour?: string;
  /** Border of a sari, scarf, trousers or the blouse. */
  trim?: string;
  left?: Gesture;
  right?: Gesture;
  /** Leans the whole upper body, in degrees. */
  lean?: number;
}

/** How far the ground is below the base of the neck. */
export const heights: Record<Pose, number> = { stand: 192, walk: 192, floor: 112, chair: 150, knees: 100, half: 86 };

/** How far down the arm a sleeve goes. */
const sleeves: Record<Outfit, number> = { sari: 0.36, kurta: 0.92, salwar: 0.62, shirt: 0.94, tee: 0.34, shawl: 0.92 };

interface ArmProps {
  gesture: Gesture;
  skin: string;
  colour: string;
  outfit: Outfit;
}

const Arm = ({ gesture, skin, colour, outfit }: ArmProps) => {
  const reach: Reach = typeof gesture === 'string' ? gestures[gesture] : gesture;
  const [elbowX, elbowY, x, y, turn] = reach;
  const shoulder: Point = [20, 13];
  const elbow: Point = [elbowX, elbowY];
  const hand: Point = [x, y];
  const angle = turn ?? (Math.atan2(y - elbowY, x - elbowX) * 180) / Math.PI;
  return (
    <>
      <Path d={limb(shoulder, elbow, hand, [6.5, 3.8])} fill={skin} />
      <G transform={`translate(${x} ${y}) rotate(${angle.toFixed(0)})`}>
        <Path d="M-3 -3.8C3 -6 11 -5 12.5 -1.5C13 2 9 5 3 5C0 5 -2 4.5 -3 3.8z" fill={skin} />
        <Path d="M1 -3.5Q5 -8 7.5 -6.5" stroke={skin} strokeWidth={3} strokeLinecap="round" fill="none" />
      </G>
      <Path
        d={limb(shoulder, elbow, hand, [9.2, 6.4], sleeves[outfit])}
        fill={colour}
        stroke={shade(colour, 0.2)}
        strokeWidth={0.8}
      />
    </>
  );
};

export const Person = (props: PersonProps) => {
  const { x = 0, y = 0, scale = 1, flip, pose = 'stand', outfit = 'kurta', lean = 0, back } = props;
  const { colour = cloth.teal, trim = cloth.marigold, left = 'down', right = 'down' } = props;
  const { girth, head } = builds[props.build ?? 'usual'];
  const wide = `scale(${girth} 1)`;
  const onNeck = `translate(0 -7) scale(${head}) translate(0 -20)`;
  const shoulder = (girth - 1) * 20;
  const skin = skins[props.skin ?? 'wheat'];
  const sleeveColour = outfit === 'sari' ? trim : colour;
  const arm = { skin, colour: sleeveColour, outfit };
  const arms = (
    <>
      <G transform={`scale(-1 1) translate(${shoulder} 0)`}>
        <Arm gesture={left} {...arm} />
      </G>
      <G x={shoulder}>
        <Arm gesture={right} {...arm} />
      </G>
    </>
  );
  const lower = (
    <G transform={wide}>
      <Lower pose={pose} outfit={outfit} colour={colour} trim={trim} skin={skin} />
    </G>
  );
  const height = heights[pose];
  const shadow = pose === 'floor' ? 74 : 42;
  return (
    <G transform={`translate(${x} ${y}) scale(${flip ? -scale : scale} ${scale}) translate(0 ${-height})`}>
      {pose !== 'half' && <Ellipse cx={0} cy={height} rx={shadow} ry={5} fill="#000" opacity={0.07} />}
      <G transform={`rotate(${lean} 0 80)`}>
        <G transform={onNeck}>
          <HairBehind {...props} />
        </G>
      </G>
      {pose !== 'knees' && lower}
      <G transform={`rotate(${lean} 0 80)`}>
        {back && arms}
        <G transform={wide}>
          <Path d="M-6.5 -14L-6.5 1Q0 9 6.5 1L6.5 -14z" fill={shade(skin, 0.16)} />
          <Garment outfit={outfit} colour={colour} trim={trim} skin={skin} back={back} />
        </G>
        <G transform={onNeck}>
          <Head {...props} />
        </G>
        {!back && pose !== 'knees' && arms}
      </G>
      {pose === 'knees' && (
        <>
          {lower}
          <G transform={`rotate(${lean} 0 80)`}>{arms}</G>
        </>
      )}
    </G>
  );
};
