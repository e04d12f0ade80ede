import { Checklist, cloth, Diya, Note, Person, Pot, Stage, Sun, tints, type DrawingProps } from '../kit';

/** The plan is shown to somebody who will be there. */
export const CrisisEnding = (props: DrawingProps) => (
  <Stage tint={tints.crisis} {...props}>
    <Sun x={150} y={44} scale={0.8} />
    <Person
      x={92}
      y={242}
      scale={0.82}
      outfit="kurta"
      hair="bob"
      mood="smile"
      look={0.7}
      colour={cloth.terracotta}
      trim={cloth.cream}
      right="offer"
    />
    <Person
      x={212}
      y={242}
      scale={0.82}
      outfit="sari"
      hair="bun"
      hairColour="grey"
      bindi
      glasses
      skin="brown"
      mood="smile"
      look={-0.7}
      colour={cloth.teal}
      left="offer"
      right="heart"
    />
    <Note x={152} y={104} scale={0.66}>
      <Checklist />
    </Note>
    <Pot x={34} y={242} scale={0.9} />
    <Diya x={266} y={242} />
  </Stage>
);
