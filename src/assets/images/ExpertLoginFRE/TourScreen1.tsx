import { Path } from 'react-native-svg';
import {
  Blob,
  cloth,
  Cloud,
  Door,
  Envelope,
  Ground,
  paper,
  Person,
  Picture,
  Pot,
  Rug,
  Sun,
  tints,
  type DrawingProps,
} from '../kit';

/** Welcome: a door stands open, and the first notes are on their way. Tall enough for a whole slide. */
export const TourScreen1 = (props: DrawingProps) => (
  <Picture box={[300, 480]} {...props}>
    <Blob x={-10} y={190} scale={1.06} tint={{ ...tints.professional, pale: paper }} />
    <Sun x={56} y={60} scale={1.3} />
    <Cloud x={214} y={44} scale={1.2} />
    <Cloud x={120} y={116} scale={0.8} />
    <Path
      d="M262 96Q180 110 210 160T176 236M40 178Q90 170 112 214T140 250M284 214Q240 210 214 252"
      strokeDasharray="1 9"
      stroke={tints.professional.main}
      strokeWidth={3.4}
      strokeLinecap="round"
      fill="none"
    />
    <Envelope x={250} y={92} turn={10} scale={0.82} />
    <Envelope x={44} y={176} turn={-12} scale={0.7} seal={cloth.teal} />
    <Envelope x={268} y={206} turn={6} scale={0.6} seal={cloth.marigold} />
    <Ground y={448} colour={tints.professional.soft} />
    <Door x={92} y={448} scale={1.5} colour={cloth.teal} />
    <Rug x={158} y={450} colour={cloth.terracotta} />
    <Person
      x={170}
      y={452}
      scale={1.08}
      outfit="sari"
      hair="bun"
      hairColour="grey"
      glasses
      bindi
      skin="brown"
      mood="smile"
      colour={cloth.maroon}
      trim={cloth.marigold}
      right="wave"
      left="heart"
    />
    <Pot x={258} y={448} scale={1.3} />
  </Picture>
);
