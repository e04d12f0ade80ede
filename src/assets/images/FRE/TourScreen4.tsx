import { cloth, Picture, tints, Writing, type DrawingProps } from '../kit';

/** Small exercises in one's own time: somebody writes at the window. */
export const TourScreen4 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Writing tint={tints.selfDiscovery} who={{ colour: cloth.indigo, skin: 'brown' }} />
  </Picture>
);
