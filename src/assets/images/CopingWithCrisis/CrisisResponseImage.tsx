import { cloth, Person, Sofa, Stage, tints, Window, type DrawingProps } from '../kit';

/** At night, somebody was woken up, and stays. */
export const CrisisResponseImage = (props: DrawingProps) => (
  <Stage tint={tints.crisis} kind={1} {...props}>
    <Window x={250} y={84} scale={0.66} night colour={tints.crisis.main} />
    <Sofa x={150} y={240} width={216} colour={cloth.sand} />
    <Person
      x={106}
      y={242}
      scale={0.94}
      pose="chair"
      outfit="tee"
      hair="side"
      skin="brown"
      mood="tears"
      look={0.5}
      tilt={12}
      colour={cloth.indigo}
      trim={cloth.slate}
      left="lap"
      right="heart"
    />
    <Person
      x={188}
      y={242}
      scale={0.94}
      pose="chair"
      outfit="kurta"
      hair="short"
      hairColour="grey"
      moustache
      skin="brown"
      mood="plain"
      look={-0.7}
      tilt={-6}
      colour={cloth.teal}
      trim={cloth.cream}
      left={[44, 34, 62, 14]}
      right="lap"
    />
  </Stage>
);
