import { Path, Rect } from 'react-native-svg';
import {
  At,
  cloth,
  Cloud,
  lighten,
  paper,
  Person,
  Picture,
  Rain,
  Sun,
  tints,
  type DrawingProps,
  type HeadProps,
  type Place,
} from '../kit';

const Boat = ({ mood, ...place }: Place & Pick<HeadProps, 'mood'>) => (
  <At {...place}>
    <Person
      y={-4}
      scale={0.42}
      pose="half"
      outfit="kurta"
      hair="bob"
      mood={mood}
      colour={cloth.marigold}
      left="lap"
      right="lap"
    />
    <Path d="M-38 -14H38Q30 12 0 12T-38 -14z" fill={cloth.terracotta} />
  </At>
);

/** A crisis as a wave: the same boat on its crest under the storm, and beyond it in the sun. */
export const CCUnderstandingImage = (props: DrawingProps) => (
  <Picture box={[300, 200]} {...props}>
    <Rect width={300} height={200} rx={24} fill={tints.crisis.pale} />
    <Sun x={252} y={52} />
    <Cloud x={46} y={36} scale={0.85} colour={cloth.slate} />
    <Rain x={42} y={56} scale={0.9} />
    <Boat x={112} y={84} turn={10} mood="worried" />
    <Boat x={240} y={152} mood="calm" />
    <Path
      d="M0 150C50 150 62 86 108 86C152 86 160 156 214 156H300V176Q300 200 276 200H24Q0 200 0 176z"
      fill={lighten(cloth.sky, 0.25)}
    />
    <Path
      d="M74 140Q104 100 138 140M40 176h44M130 178h36M214 176h52"
      stroke={paper}
      strokeWidth={2.4}
      strokeLinecap="round"
      fill="none"
    />
    <Path
      d="M152 74Q178 84 196 116M196 116l-12 -5M196 116l2 -13"
      stroke={tints.crisis.deep}
      strokeWidth={2.6}
      strokeLinecap="round"
      fill="none"
    />
  </Picture>
);
