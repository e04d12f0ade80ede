import { Path } from 'react-native-svg';
import { cloth, Envelope, Picture, tints, Writing, type DrawingProps } from '../kit';

/** Somebody writes late at night, and the note is on its way. */
export const PC_Intro_1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Writing
      tint={tints.professional}
      night
      who={{ hair: 'plait', outfit: 'salwar', colour: cloth.rose, skin: 'wheat' }}
    >
      <Path
        d="M214 178Q262 172 256 134"
        stroke={tints.professional.main}
        strokeWidth={3.4}
        strokeDasharray="1 9"
        strokeLinecap="round"
        fill="none"
      />
      <Envelope x={254} y={112} turn={10} scale={0.7} />
    </Writing>
  </Picture>
);
