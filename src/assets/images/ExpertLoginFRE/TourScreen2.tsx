import { Path } from 'react-native-svg';
import {
  Blob,
  Book,
  cloth,
  Envelope,
  Ground,
  Lamp,
  Pen,
  Person,
  Picture,
  Pot,
  Question,
  Rug,
  Thought,
  tints,
  type DrawingProps,
} from '../kit';

/** Somebody is not sure about asking for help, and writes a note about it. */
export const TourScreen2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.professional} kind={1} />
    <Lamp x={60} y={12} drop={36} />
    <Ground colour={tints.professional.soft} />
    <Rug x={126} y={238} colour={cloth.plum} />
    <Person
      x={122}
      y={242}
      scale={1.06}
      pose="floor"
      outfit="tee"
      hair="curly"
      skin="brown"
      mood="plain"
      look={0.4}
      tilt={5}
      colour={cloth.marigold}
      left="lap"
      right={[40, 50, 24, 66]}
    />
    <Book x={122} y={200} scale={0.84} colour={cloth.indigo} />
    <Pen x={145} y={194} turn={30} scale={0.64} />
    <Thought x={148} y={82} scale={0.82} colour={tints.professional.main}>
      <Question scale={0.85} y={-4} colour="#FFFFFF" />
    </Thought>
    <Path
      d="M196 190Q240 190 238 156"
      stroke={tints.professional.main}
      strokeWidth={3}
      strokeDasharray="1 8"
      strokeLinecap="round"
      fill="none"
    />
    <Envelope x={242} y={128} turn={-10} scale={0.72} />
    <Pot x={264} y={240} kind="fern" scale={0.8} />
  </Picture>
);
