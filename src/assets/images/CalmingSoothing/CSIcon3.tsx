import { CuppedHands, Heart, Picture, tints, type DrawingProps } from '../kit';

/** A heart in good hands. */
export const CSIcon3 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <CuppedHands x={50} y={46} scale={0.66} sleeve={tints.calming.main}>
      <Heart y={-24} scale={2} />
    </CuppedHands>
  </Picture>
);
