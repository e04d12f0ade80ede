import { Path } from 'react-native-svg';
import { Diya, Lens, cloth, Picture, Tangle, tints, type DrawingProps } from '../kit';

const tint = tints.anxiety;

/** A thought under the glass. */
export const MAIcon1 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Lens x={56} y={44} scale={1.1} colour={tint.deep}>
      <Tangle x={-2} scale={0.75} colour={tint.main} />
    </Lens>
  </Picture>
);

/** A lamp to go and look. No lantern: this small, that is a padlock. */
export const MAIcon2 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Diya x={41} y={84} scale={1.75} colour={tint.main} />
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
