import { Circle, Path } from 'react-native-svg';
import { Lens, cloth, Picture, Tangle, tints, type DrawingProps } from '../kit';
import { Lantern } from '../kit/film';

const tint = tints.anxiety;

/** A thought under the glass. */
export const MAIcon1 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Lens x={56} y={44} scale={1.1} colour={tint.deep}>
      <Tangle x={-2} scale={0.75} colour={tint.main} />
    </Lens>
  </Picture>
);

/** A lamp to go and look. */
export const MAIcon2 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Circle cx={50} cy={50} r={46} fill={tint.deep} />
    <Lantern x={50} y={14} scale={1.7} glow={22} />
  </Picture>
);

/** The ladder. */
export const MAIcon3 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Path
      d="M30 78H70M32 59H68M34 40H66M36 22H64"
      stroke={cloth.marigold}
      strokeWidth={7}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Path
      d="M27 94L36 8M73 94L64 8"
      stroke={tint.main}
      strokeWidth={8}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Picture>
);
