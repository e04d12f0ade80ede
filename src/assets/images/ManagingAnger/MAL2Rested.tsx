import { cloth, Picture, Portrait, tints, type DrawingProps } from '../kit';

/** The shoulders have dropped. */
export const MAL2Rested = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Portrait
      tint={tints.anger}
      who={{ outfit: 'kurta', hair: 'long', mood: 'calm', tilt: 5, colour: cloth.teal, left: 'belly', right: 'heart' }}
    />
  </Picture>
);
