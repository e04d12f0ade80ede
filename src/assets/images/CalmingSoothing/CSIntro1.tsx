import { Path } from 'react-native-svg';
import { numberedTexts } from '@/locales/numberedTexts';
import { cloth, paper, Person, tints, Voices, type DrawingProps } from '../kit';

/** The water rises around somebody whose feelings are too much. */
export const CSIntro1 = (props: DrawingProps) => (
  <Voices tint={tints.calming} words={numberedTexts('picture_CSIntro1_')} {...props}>
    <Person
      x={150}
      y={292}
      scale={1.15}
      pose="half"
      outfit="salwar"
      hair="plait"
      mood="worried"
      colour={cloth.terracotta}
      trim={cloth.cream}
      left="temple"
      right="heart"
    />
    <Path
      d="M14 296Q10 268 30 250Q34 268 54 266Q70 264 80 246Q88 270 112 268Q134 266 150 256Q166 270 190 268Q212 266 222 246Q230 266 248 266Q266 266 272 250Q292 270 286 296Q150 318 14 296z"
      fill={cloth.sky}
    />
    <Path
      d="M44 284h34M104 292h44M176 284h30M226 290h34"
      stroke={paper}
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Voices>
);
