/*
 * Draws the clothes of a figure in two parts that share one coordinate system: the neck near 0,0,
 * the hem of the upper part at y 86, and standing feet at about y 190. Garment picks the upper
 * part by outfit, while Lower picks the legs by pose first and then by outfit. Both need the same
 * outfit and colours, or top and skirt would not match. Shapes are painted from back to front.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { lighten, shade } from './palette';
import { limb } from './shapes';

/**
 * Lower sorts these into three groups: the sari is draped, kurta, salwar and shawl hang over the
 * legs as a tunic, and shirt and tee leave the trousers in view.
 */
export type Outfit = 'sari' | 'kurta' | 'salwar' | 'shirt' | 'tee' | 'shawl';
/**
 * In Lower, 'stand' has no branch of its own: it shares the last one with 'walk', and a new pose
 * would end up there too until it gets a branch.
 */
export type Pose = 'stand' | 'walk' | 'floor' | 'chair' | 'knees' | 'half';

interface ClothesProps {
  outfit: Outfit;
  colour: string;
  trim: string;
  skin: string;
  /**
   * Leaves out necklines, collar and buttons for a figure seen from behind. The sari's drape, the
   * shawl and the salwar's scarf are drawn either way, and Lower ignores it.
   */
  back?: boolean;
}

/**
 * Runs down to y 86, below the point where the lower parts begin, so the two overlap and leave no
 * gap at the waist.
 */
const torso =
  'M-7 -3C-12 3 -20 3.5 -26 8C-30 12 -27 30 -23 44C-22 58 -23 72 -25 86L25 86C23 72 22 58 23 44C27 30 30 12 26 8C20 3.5 12 3 7 -3Q0 6 -7 -3z';

/** Everything from the neck to the hips, without sleeves. */
export const Garment = ({ outfit, colour, trim, skin, back }: ClothesProps) => {
  // The const assertion keeps 'round' and 'none' as literal types, which the spread into Path
  // needs.
  const fold = { stroke: shade(colour, 0.3), strokeWidth: 1.2, strokeLinecap: 'round', fill: 'none' } as const;
  // Returns early, as the drape across the chest takes the place of a neckline. The lighter line
  // after it follows its edge.
  if (outfit === 'sari') {
    return (
      <>
        <Path d={torso} fill={colour} />
        <Path d="M-7 -3C-12 3 -20 3.5 -26 8C-30 12 -27 30 -24 50C-8 42 4 20 8 0Q0 6 -7 -3z" fill={trim} />
        <Path d="M-24 51C-8 43 4 21 8.5 1" stroke={lighten(trim, 0.35)} strokeWidth={3} fill="none" />
        <Path d="M15 6C13 30 2 52 -18 64M21 10C20 36 10 60 -8 74" {...fold} />
      </>
    );
  }
  // The torso comes first and the details go over it. For kurta and salwar a wedge in the skin
  // colour makes the open neck, so skin has to match the figure's.
  return (
    <>
      <Path d={torso} fill={colour} />
      {!back && outfit === 'tee' && <Path d="M-8 -3Q0 9 8 -3L6 -4Q0 5 -6 -4z" fill={shade(colour, 0.25)} />}
      {!back && (outfit === 'kurta' || outfit === 'salwar') && (
        <>
          <Path d="M-5.5 -2L0 16L5.5 -2Q0 5 -5.5 -2z" fill={skin} />
          <Path
            d="M-7 -3L0 17L7 -3M0 17V34"
            stroke={lighten(trim, 0.2)}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
            fill="none"
          />
        </>
      )}
      {!back && outfit === 'shirt' && (
        <>
          <Path d="M-7 -4L0 10L7 -4L13 3L4 13L0 10L-4 13L-13 3z" fill={lighten(colour, 0.25)} />
          <Path d="M0 11V86" {...fold} />
          {[24, 40, 56].map((y) => (
            <Circle key={y} cx={2.6} cy={y} r={1} fill={shade(colour, 0.4)} />
          ))}
        </>
      )}
      {outfit === 'salwar' && (
        <Path
          d="M-24 6C-18 26 18 26 24 6L16 3C10 15 -10 15 -16 3zM-26 9C-28 36 -26 56 -30 74L-19 76C-16 54 -18 30 -18 6z"
          fill={trim}
        />
      )}
      {outfit === 'shawl' && (
        <Path
          d="M-9 -4C-22 2 -30 6 -31 22C-31 48 -30 66 -29 86L-8 86C-8 50 -4 20 -9 -4zM9 -4C22 2 30 6 31 22C31 48 30 66 29 86L10 86C10 50 4 20 9 -4z"
          fill={trim}
        />
      )}
      <Path d="M-20 60Q-17 70 -19 82M19 62Q17 72 19 82" {...fold} />
    </>
  );
};

/**
 * Its sole ends 7 below the given y. Callers paint it before the legs, so that trousers or skirt
 * cover the ankle.
 */
const Sandal = ({ x, y, skin }: { x: number; y: number; skin: string }) => (
  <G x={x} y={y}>
    <Path d="M-5 -6C-6 0 -8 3 -7 5L7 5C8 3 6 0 5 -6z" fill={skin} />
    <Path d="M-8 5h16v2h-16zM-6.5 2Q0 -2 6.5 2" stroke="#5A4038" strokeWidth={1.4} fill="#5A4038" fillOpacity={0.9} />
  </G>
);

/** Legs, skirts and trousers of a pose, drawn from the hips. */
export const Lower = ({ pose, outfit, colour, trim, skin }: ClothesProps & { pose: Pose }) => {
  const draped = outfit === 'sari';
  const tunic = outfit === 'kurta' || outfit === 'salwar' || outfit === 'shawl';
  // Only the kurta's trousers take a pale tint of its colour; shirt, tee and shawl share one fixed
  // tone.
  const trousers = outfit === 'kurta' ? lighten(colour, 0.72) : '#4E5A78';
  // A sari's skirt continues its own colour and a salwar uses the trim, so the fixed tone is left
  // for shirt, tee and shawl.
  const legs = draped ? colour : outfit === 'salwar' ? trim : trousers;
  // Shaded from the legs, not from the upper garment, so creases stay visible when the two differ.
  const fold = { stroke: shade(legs, 0.26), strokeWidth: 1.3, strokeLinecap: 'round', fill: 'none' } as const;

  // A half figure ends at the hem of Garment.
  if (pose === 'half') return null;

  // Crossed legs: bare feet first, then the legs over them, and the tunic or the sari's border on
  // top.
  if (pose === 'floor') {
    return (
      <>
        <Ellipse cx={-15} cy={107} rx={12} ry={5} fill={skin} />
        <Ellipse cx={15} cy={107} rx={12} ry={5} fill={skin} />
        <Path
          d="M-24 72C-46 76 -68 86 -71 98C-72 110 -40 112 -18 107L0 103L18 107C40 112 72 110 71 98C68 86 46 76 24 72z"
          fill={legs}
        />
        <Path d="M-60 103C-40 104 -12 98 10 92M60 103C42 104 30 100 18 96" {...fold} />
        {tunic && <Path d="M-25 70C-34 80 -32 92 -18 96C-6 99 6 99 18 96C32 92 34 80 25 70z" fill={colour} />}
        {draped && (
          <Path d="M-70 101C-50 111 -20 107 0 101C20 107 50 111 70 101" stroke={trim} strokeWidth={3} fill="none" />
        )}
      </>
    );
  }

  // Knees drawn up to the right, with the top of the knee near y 46, well above the hips.
  if (pose === 'knees') {
    return (
      <>
        <Path d="M24 95C30 88 42 88 52 94Q54 99 50 100L24 100z" fill={skin} />
        <Path
          d="M-24 70C-32 84 -28 100 -10 100L30 100C34 84 44 62 46 46C45 34 32 32 24 40C12 52 2 60 -4 72z"
          fill={legs}
        />
        <Path d="M34 46C28 62 18 80 12 94M-12 98C4 96 16 92 24 84" {...fold} />
        {tunic && <Path d="M-25 60C-34 80 -30 100 -12 100C4 96 8 84 6 66z" fill={colour} />}
        {draped && <Path d="M44 60C40 74 34 88 31 99" stroke={trim} strokeWidth={3} fill="none" />}
      </>
    );
  }

  // The farther leg is painted first and slightly darker, so the two stay apart where they
  // overlap. A sari hides both under one skirt.
  if (pose === 'chair') {
    return (
      <>
        <Sandal x={22} y={143} skin={skin} />
        <Sandal x={44} y={143} skin={skin} />
        {draped ? (
          <>
            <Path d="M-25 78C-26 92 -20 100 -6 102L16 104L14 140Q32 145 52 140L52 100C50 84 36 78 25 76z" fill={legs} />
            <Path d="M14 139Q32 144 52 139" stroke={trim} strokeWidth={3.5} fill="none" />
            <Path d="M30 100V136M41 98V136M-10 92Q16 90 40 94" {...fold} />
          </>
        ) : (
          <>
            <Path d={limb([8, 84], [44, 90], [44, 141], [14, 7])} fill={shade(legs, 0.1)} />
            <Path d={limb([-10, 84], [22, 94], [22, 141], [15, 7.5])} fill={legs} />
            {tunic && (
              <Path d="M-25 74C-30 94 -24 102 -8 102L18 103C34 104 50 98 48 86C42 76 32 76 25 74z" fill={colour} />
            )}
          </>
        )}
      </>
    );
  }

  // Sandals and ankles move by the full stride, knees by about half: walking puts the feet at x
  // -26 and 26 instead of -11 and 11, and the knees at -18 and 19.5. Change sandals and ankles
  // together, or the feet come off the legs. The skirt and the tunic keep their width.
  const stride = pose === 'walk' ? 15 : 0;
  return (
    <>
      <Sandal x={-11 - stride} y={185} skin={skin} />
      <Sandal x={11 + stride} y={185} skin={skin} />
      {draped ? (
        <>
          <Path d="M-25 80C-30 110 -32 150 -31 181Q0 189 31 181C32 150 30 110 25 80z" fill={legs} />
          <Path d="M-31 179Q0 187 31 179" stroke={trim} strokeWidth={4.5} fill="none" />
          <Path d="M-4 88C-8 120 -8 150 -7 180M3 88C1 120 1 150 3 181M10 88C11 120 12 150 13 180" {...fold} />
        </>
      ) : (
        <>
          <Path d={limb([-11, 82], [-12 - stride * 0.4, 130], [-11 - stride, 182], [14, 7.5])} fill={legs} />
          <Path d={limb([11, 82], [12 + stride * 0.5, 130], [11 + stride, 182], [14, 7.5])} fill={shade(legs, 0.06)} />
          {tunic && <Path d="M-25 78C-29 100 -32 122 -33 140Q0 147 33 140C32 122 29 100 25 78z" fill={colour} />}
          {tunic && <Path d="M-33 138Q0 145 33 138" stroke={trim} strokeWidth={2.5} fill="none" />}
        </>
      )}
    </>
  );
};
