import { numberedTexts } from '@/locales/numberedTexts';
import { cloth, Person, tints, Voices, type DrawingProps } from '../kit';

/** What the inner critic says, in the person's language, and the question whether one knows it. */
export const SCIntroduction = (props: DrawingProps) => (
  <Voices tint={tints.selfCriticality} words={numberedTexts('picture_SCIntroduction_')} {...props}>
    <Person
      x={150}
      y={300}
      scale={0.96}
      pose="floor"
      outfit="kurta"
      hair="side"
      skin="brown"
      mood="sad"
      tilt={5}
      colour={cloth.marigold}
      trim={cloth.maroon}
      left="cheek"
      right="lap"
    />
  </Voices>
);
