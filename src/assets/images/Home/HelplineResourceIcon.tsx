import { Path } from 'react-native-svg';
import { iconPaths } from '../icons/paths';
import { cloth, Heart, Tile, tints, type DrawingProps } from '../kit';

/** A telephone, and somebody kind at the other end. */
export const HelplineResourceIcon = (props: DrawingProps) => (
  <Tile tint={tints.crisis} {...props}>
    <Path
      d={iconPaths.phone}
      transform="translate(12 18) scale(2.9)"
      fill={cloth.teal}
      stroke={cloth.teal}
      strokeWidth={1.4}
      strokeLinejoin="round"
    />
    <Heart x={68} y={34} scale={1.15} colour={cloth.terracotta} />
  </Tile>
);
