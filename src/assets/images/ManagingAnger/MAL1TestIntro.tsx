import { Blob, cloth, CuppedHands, Flame, Heart, Picture, tints, type DrawingProps } from '../kit';

/** Behind the flame there was a heart all along. */
export const MAL1TestIntro = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.anger} kind={1} />
    <CuppedHands x={150} y={156} scale={1.2} skin="brown" sleeve={cloth.indigo}>
      <Flame y={-2} scale={2.7} colour={tints.anger.soft} />
      <Heart y={-30} scale={2.1} colour={cloth.maroon} />
    </CuppedHands>
  </Picture>
);
