import { Circle, Path } from 'react-native-svg';
import { At, Bloom, cloth, paper, Tile, tints, type DrawingProps } from '../kit';

/** A rangoli. */
export const CSL3Creativity = (props: DrawingProps) => (
  <Tile tint={tints.calming} {...props}>
    {[0, 45, 90, 135, 180, 225, 270, 315].map((turn, at) => (
      <At key={turn} x={50} y={50} turn={turn}>
        <Path d="M0 -10Q-14 -24 0 -40Q14 -24 0 -10z" fill={at % 2 ? cloth.plum : cloth.terracotta} />
        <Circle cx={14} cy={-34} r={3} fill={paper} />
      </At>
    ))}
    <Bloom x={50} y={50} />
  </Tile>
);
