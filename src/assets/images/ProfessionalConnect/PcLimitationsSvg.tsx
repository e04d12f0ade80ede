import { Path, Rect } from 'react-native-svg';
import { Clock, cloth, Envelope, Person, Phone, Picture, tints, type DrawingProps } from '../kit';

/** Two ways: a note takes its time, a call is answered now. */
export const PcLimitationsSvg = (props: DrawingProps) => (
  <Picture box={[300, 150]} {...props}>
    <Rect x={6} y={6} width={138} height={138} rx={24} fill={tints.professional.soft} />
    <Envelope x={66} y={62} turn={-8} scale={1.15} />
    <Clock x={102} y={102} scale={0.9} />
    <Rect x={156} y={6} width={138} height={138} rx={24} fill={tints.crisis.soft} />
    <Person
      x={222}
      y={144}
      scale={0.94}
      pose="half"
      outfit="tee"
      hair="side"
      mood="speaking"
      colour={cloth.teal}
      left="belly"
      right="phone"
    />
    <Phone x={240} y={40} scale={0.34} turn={14} />
    <Path
      d="M258 28q7 10 0 22M268 21q12 17 0 36"
      stroke={tints.crisis.deep}
      strokeWidth={3}
      strokeLinecap="round"
      fill="none"
    />
  </Picture>
);
