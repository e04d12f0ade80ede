import { Circle } from 'react-native-svg';
import { Bubble, Microphone, Picture, tints, Waves, type DrawingProps } from '../kit';

/** A microphone, and what was said into it. */
export const AudioVideoBuddy = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Circle cx={50} cy={50} r={48} fill={tints.professional.soft} />
    <Microphone x={32} y={84} scale={0.86} />
    <Bubble x={56} y={52} width={54} height={28}>
      <Waves scale={0.56} />
    </Bubble>
  </Picture>
);
