import { cloth, Phone, Picture, Portrait, tints, type DrawingProps } from '../../kit';

/** Jay is the funny one on chat, and afraid of every look. */
export const jayImage = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Portrait
      tint={tints.worry}
      who={{
        outfit: 'tee',
        hair: 'curly',
        mood: 'worried',
        look: -0.6,
        tilt: -5,
        colour: cloth.terracotta,
        left: 'belly',
        right: 'belly',
      }}
    >
      <Phone x={150} y={216} scale={0.74} turn={6} />
    </Portrait>
  </Picture>
);
