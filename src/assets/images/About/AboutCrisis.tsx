/*
 * Sets a lifebuoy and a heart beside a portrait, in a box of 300 by 260.
 */
import { cloth, Heart, Lifebuoy, Phone, Picture, Portrait, tints, type DrawingProps } from '../kit';

/**
 * The phone is a child of Portrait, so its place goes with the figure's own drawing.
 */
export const AboutCrisis = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Portrait
      tint={tints.crisis}
      who={{
        outfit: 'tee',
        hair: 'long',
        mood: 'calm',
        look: 0.4,
        colour: cloth.indigo,
        right: 'phone',
        left: 'belly',
      }}
    >
      <Phone x={184} y={64} scale={0.44} turn={-12} />
    </Portrait>
    <Lifebuoy x={62} y={218} scale={0.86} turn={-14} />
    <Heart x={222} y={72} />
  </Picture>
);
