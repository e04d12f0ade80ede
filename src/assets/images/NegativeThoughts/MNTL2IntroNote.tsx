import { cloth, paper, Picture, Tangle, Thought, tints, Writing, type DrawingProps } from '../kit';
import { jarKeeper } from './cast';

/** A thought is written down as it came. */
export const MNTL2IntroNote = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Writing tint={tints.negativeThoughts} night who={jarKeeper}>
      <Thought x={212} y={138} scale={0.72} colour={cloth.slate}>
        <Tangle colour={paper} />
      </Thought>
    </Writing>
  </Picture>
);
