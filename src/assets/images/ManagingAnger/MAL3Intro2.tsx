import { cloth, Picture, tints, Writing, type DrawingProps } from '../kit';

/** Thinking it through on paper, once the heat has gone. */
export const MAL3Intro2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Writing tint={tints.anger} who={{ skin: 'brown', glasses: true, colour: cloth.indigo }} />
  </Picture>
);
