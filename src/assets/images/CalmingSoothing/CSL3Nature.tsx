import { Ellipse } from 'react-native-svg';
import { cloth, Sun, Tile, tints, Tree, type DrawingProps } from '../kit';

/** A tree in the sun. */
export const CSL3Nature = (props: DrawingProps) => (
  <Tile tint={tints.calming} {...props}>
    <Sun x={80} y={20} scale={0.5} />
    <Ellipse cx={50} cy={89} rx={38} ry={5} fill={cloth.moss} />
    <Tree x={46} y={90} scale={0.39} />
  </Tile>
);
