import { Ellipse, Path } from 'react-native-svg';
import { cloth, Tile, tints, type DrawingProps } from '../kit';

/** Two notes of a song. */
export const CSL3Music = (props: DrawingProps) => (
  <Tile tint={tints.calming} {...props}>
    <Path
      d="M40 72V28L74 20V64"
      stroke={cloth.plum}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Path d="M40 28L74 20V32L40 40z" fill={cloth.plum} />
    <Ellipse cx={31} cy={73} rx={11.5} ry={9} fill={cloth.plum} />
    <Ellipse cx={65} cy={65} rx={11.5} ry={9} fill={cloth.plum} />
  </Tile>
);
