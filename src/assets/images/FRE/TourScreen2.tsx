import { Path } from 'react-native-svg';
import {
  Blob,
  cloth,
  Ground,
  Heart,
  Moon,
  Person,
  Phone,
  Picture,
  Portrait,
  Sofa,
  Stars,
  tints,
  type DrawingProps,
} from '../kit';

/** Where to turn when it gets too much: a call in the night, and somebody who answers. */
export const TourScreen2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={{ ...tints.anxiety, pale: '#3F4A86' }} kind={2} />
    <Moon x={150} y={50} scale={0.7} />
    <Stars x={78} y={46} scale={0.62} />
    <Ground colour={tints.anxiety.soft} />
    <Sofa x={102} y={240} width={168} colour={cloth.lilac} />
    <Person
      x={92}
      y={240}
      pose="chair"
      outfit="salwar"
      hair="plait"
      mood="calm"
      colour={cloth.teal}
      look={0.5}
      left="lap"
      right="phone"
    />
    <Phone x={111} y={69} scale={0.26} turn={-12} />
    <Path
      d="M138 78Q156 62 176 74"
      stroke={tints.worry.soft}
      strokeWidth={3}
      strokeDasharray="1 8"
      strokeLinecap="round"
      fill="none"
    />
    <Heart x={156} y={92} scale={0.6} />
    <Portrait
      x={168}
      y={38}
      scale={0.42}
      tint={tints.worry}
      who={{
        outfit: 'shirt',
        hair: 'side',
        glasses: true,
        skin: 'brown',
        mood: 'speaking',
        colour: cloth.terracotta,
        look: -0.4,
        left: 'belly',
        right: 'phone',
      }}
    >
      <Phone x={182} y={90} scale={0.42} turn={-12} />
    </Portrait>
  </Picture>
);
