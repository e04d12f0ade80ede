import { numberedTexts } from '@/locales/numberedTexts';
import { Clock, cloth, Person, Rug, tints, Voices, Window, type DrawingProps } from '../kit';

/** Still awake, long after the others have gone to sleep. */
export const CSIntro2 = (props: DrawingProps) => (
  <Voices tint={tints.calming} words={numberedTexts('picture_CSIntro2_')} {...props}>
    <Window x={62} y={208} scale={0.72} night colour={tints.calming.main} />
    <Rug x={156} y={294} colour={cloth.indigo} />
    <Person
      x={156}
      y={296}
      scale={0.96}
      pose="floor"
      outfit="tee"
      hair="curly"
      skin="brown"
      mood="sad"
      tilt={6}
      colour={cloth.marigold}
      left="lap"
      right="cheek"
    />
    <Clock x={246} y={196} colour={cloth.indigo} />
  </Voices>
);
