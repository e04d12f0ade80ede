import { Path } from 'react-native-svg';
import { numberedTexts } from '@/locales/numberedTexts';
import { cloth, Heart, Person, tints, Voices, type DrawingProps } from '../kit';

/** After the quarrel, two people look away from each other. */
export const MAScreen2 = (props: DrawingProps) => (
  <Voices tint={tints.anger} words={numberedTexts('picture_MAScreen2_')} {...props}>
    <Person
      x={88}
      y={298}
      scale={0.9}
      pose="floor"
      outfit="salwar"
      hair="plait"
      mood="sad"
      look={-0.8}
      tilt={-6}
      colour={cloth.marigold}
      trim={cloth.maroon}
      left="cheek"
      right="lap"
    />
    <Person
      x={218}
      y={298}
      scale={0.9}
      pose="floor"
      outfit="kurta"
      hair="side"
      skin="brown"
      mood="sad"
      look={0.9}
      tilt={6}
      colour={cloth.indigo}
      left="lap"
      right="lap"
    />
    <Heart x={152} y={196} scale={1.4} />
    <Path
      d="M152 182L147 193L156 199L151 214"
      stroke={tints.anger.pale}
      strokeWidth={3.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Voices>
);
