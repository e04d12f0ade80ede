/*
 * Draws a globe on a white disc, with a pointer over its lower right.
 */
import { Circle, Path } from 'react-native-svg';
import { iconPaths } from '../icons/paths';
import { cloth, Tile, tints, type DrawingProps } from '../kit';

/**
 * The transform takes the path's point (12, 12) to 14 + 3 * 12 = 50, the disc's centre. It scales
 * the stroke too, so 1.6 is drawn 4.8 wide.
 */
export const LinksIcon = (props: DrawingProps) => (
  <Tile tint={tints.professional} {...props}>
    <Circle cx={50} cy={50} r={26} fill="#FFFFFF" />
    <Path
      d={iconPaths.globe}
      transform="translate(14 14) scale(3)"
      fill="none"
      stroke={cloth.indigo}
      strokeWidth={1.6}
      strokeLinecap="round"
    />
    <Path
      d="M60 60L84 70L74 75L69 85z"
      fill={cloth.terracotta}
      stroke="#FFFFFF"
      strokeWidth={3}
      strokeLinejoin="round"
    />
  </Tile>
);
