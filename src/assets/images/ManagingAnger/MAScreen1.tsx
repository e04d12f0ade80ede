import { numberedTexts } from '@/locales/numberedTexts';
import { cloth, Flame, Person, Steam, tints, Voices, type DrawingProps } from '../kit';

/** Somebody boils over. */
export const MAScreen1 = (props: DrawingProps) => (
  <Voices tint={tints.anger} words={numberedTexts('picture_MAScreen1_')} {...props}>
    <Person
      x={150}
      y={296}
      scale={1.2}
      pose="half"
      outfit="shirt"
      hair="short"
      moustache
      skin="brown"
      mood="angry"
      colour={cloth.teal}
      left="hip"
      right="hip"
    />
    <Steam x={104} y={186} turn={-36} colour={tints.anger.main} />
    <Steam x={196} y={186} turn={36} colour={tints.anger.main} />
    <Flame x={52} y={296} scale={1.3} />
    <Flame x={250} y={296} scale={1.5} flip />
  </Voices>
);
