import { Clock, cloth, Picture, tints, Writing, type DrawingProps } from '../kit';

/** Worry time: a notebook, some tea and an eye on the clock. */
export const MWL2Intro2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Writing tint={tints.worry} who={{ outfit: 'tee', hair: 'short', glasses: true, colour: cloth.indigo }}>
      <Clock x={246} y={128} scale={1.15} colour={cloth.terracotta} />
    </Writing>
  </Picture>
);
