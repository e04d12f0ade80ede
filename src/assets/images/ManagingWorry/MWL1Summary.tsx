import { Path } from 'react-native-svg';
import { cloth, Person, Stage, Tangle, tints, Wool, type DrawingProps } from '../kit';
import { winder } from './cast';

/** She has found the end of the thread, and winds it up. */
export const MWL1Summary = (props: DrawingProps) => (
  <Stage tint={tints.worry} kind={1} {...props}>
    <Tangle x={238} y={220} scale={1.3} colour={cloth.terracotta} />
    <Person
      {...winder}
      x={112}
      y={240}
      scale={1.15}
      pose="floor"

      mood="plain"
      look={0.6}

      left="lap"
      right="offer"
    />
    <Path
      d="M186 136C226 130 190 196 205 227"
      stroke={cloth.terracotta}
      strokeWidth={3.2}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Wool x={186} y={130} scale={0.8} />
  </Stage>
);
