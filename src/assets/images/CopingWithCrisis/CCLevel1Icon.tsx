import { Path } from 'react-native-svg';
import { iconPaths } from '../icons/paths';
import { cloth, Picture, type DrawingProps } from '../kit';

/** A telephone that rings. */
export const CCLevel1Icon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Path
      d={iconPaths.phone}
      transform="translate(4 14) scale(3.5)"
      fill={cloth.teal}
      stroke={cloth.teal}
      strokeWidth={1.2}
      strokeLinejoin="round"
    />
    <Path
      d="M56 28A18 18 0 0 1 74 46M58 13A32 32 0 0 1 89 44"
      stroke={cloth.marigold}
      strokeWidth={6}
      strokeLinecap="round"
      fill="none"
    />
  </Picture>
);
