import { numberedTexts } from '@/locales/numberedTexts';
import { cloth, Flame, Person, Steam, tints, Voices, type DrawingProps } from '../kit';

/** Somebody boils over. */
export const MAScreen1 = (props: DrawingProps) => (
  <Voices tint={tints.anger} words={numberedTexts('picture_MAScreen1_')} {...props}>
    <Person
      x={150}
      y={296}
      scale={0.98}
      pose="floor"
      outfit="shirt"
      hair="short"
      moustache
      skin="brown"
      mood="angry"
      colour={cloth.teal}
      left="hip"
      right="hip"
    />
    <Steam x={112} y={176} turn={-36} colour={tints.anger.main} />
    <Steam x={188} y={176} turn={36} colour={tints.anger.main} />
    <Flame x={52} y={296} scale={1.3} />
    <Flame x={250} y={296} scale={1.5} flip />
  </Voices>
);
