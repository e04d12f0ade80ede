import { cloth, Envelope, Picture, Portrait, tints, type DrawingProps } from '../../kit';

/** Raghav prints wedding cards and feels nothing any more. */
export const raghavImage = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Portrait
      tint={tints.barriers}
      who={{
        outfit: 'shirt',
        hair: 'side',
        moustache: true,
        skin: 'brown',
        mood: 'sad',
        tilt: 6,
        colour: cloth.slate,
        left: 'belly',
        right: 'belly',
      }}
    >
      <Envelope x={150} y={226} scale={0.86} turn={-4} colour={cloth.cream} seal={cloth.terracotta} />
    </Portrait>
  </Picture>
);
