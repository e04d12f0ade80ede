/*
 * Four scenes of what gets in the way, each a person facing something on a Stage. Objects that
 * belong to another are passed into it: the questions go to the signpost through left and right,
 * and the flower is a child of the thought.
 */
import { Rect } from 'react-native-svg';
import {
  Chair,
  Clock,
  cloth,
  Person,
  Plant,
  Pot,
  Question,
  Shoe,
  Signpost,
  Stage,
  Thought,
  tints,
  type DrawingProps,
} from '../kit';
import { gita, manu } from './cast';

/**
 * BAL2Trap1 works its pile out from the index. Block 0 is 124 wide at y 212 and ends at 240, level
 * with the feet; block 6 is 58 wide at y 38. Each step of 29 leaves 1 between blocks 28 high. The
 * colour is the key, so no colour may appear twice.
 */
const tint = tints.activation;

/** Everything at once. */
export const BAL2Trap1 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    {[cloth.teal, cloth.rose, cloth.indigo, cloth.marigold, cloth.plum, cloth.sky, cloth.sand].map((colour, at) => (
      <Rect
        key={colour}
        x={146 + at * 5 + (at % 2) * 8}
        y={212 - at * 29}
        width={124 - at * 11}
        height={28}
        rx={9}
        fill={colour}
      />
    ))}
    <Person {...gita} x={80} y={240} scale={0.8} mood="worried" look={0.8} tilt={-10} left="temple" />
  </Stage>
);

/** A signpost that says nothing. */
export const BAL2Trap2 = (props: DrawingProps) => (
  <Stage tint={tint} kind={1} {...props}>
    <Signpost x={204} y={240} scale={1.3} left={<Question scale={0.7} />} right={<Question scale={0.7} />} />
    <Person {...manu} x={76} y={240} scale={0.9} look={0.8} mood="plain" right="chin" />
  </Stage>
);

/** The shoes are ready, and she watches the clock. */
export const BAL2Trap3 = (props: DrawingProps) => (
  <Stage tint={tint} kind={2} {...props}>
    <Clock x={216} y={90} scale={2} />
    <Chair x={96} y={238} colour={tint.main} />
    <Person {...gita} x={96} y={240} pose="chair" mood="plain" look={0.8} left="lap" right="cheek" />
    <Shoe x={220} y={220} scale={0.6} />
  </Stage>
);

/** He looks for the flower on a sprout. */
export const BAL2Trap4 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <Person {...manu} x={104} y={240} scale={1.1} pose="floor" mood="plain" look={0.8} left="lap" right="chin" />
    <Thought x={150} y={112} scale={1.2}>
      <Plant y={24} kind="flower" scale={0.62} />
    </Thought>
    <Pot x={234} y={240} kind="sprout" />
  </Stage>
);
