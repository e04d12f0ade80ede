import { Path } from 'react-native-svg';
import { cloth, ink, Picture, Portrait, tints, type DrawingProps } from '../../kit';

/** Rohan drives a cab; his heart once raced on a flyover. */
export const rohanImage = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Portrait
      tint={tints.calming}
      who={{
        outfit: 'shirt',
        hair: 'short',
        beard: true,
        skin: 'brown',
        mood: 'worried',
        colour: cloth.cream,
        left: [38, 44, 24, 72],
        right: 'heart',
      }}
    >
      <Path d="M84 262A66 66 0 0 1 216 262" stroke={ink} strokeWidth={13} fill="none" />
    </Portrait>
  </Picture>
);
