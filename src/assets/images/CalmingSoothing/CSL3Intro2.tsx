import { cloth, Person, Sofa, Stage, Table, Tea, tints, Window, type DrawingProps } from '../kit';

/** A minute of rest in the middle of the day. */
export const CSL3Intro2 = (props: DrawingProps) => (
  <Stage tint={tints.calming} kind={2} {...props}>
    <Window x={226} y={96} scale={0.8} colour={tints.calming.main} />
    <Sofa x={126} y={240} width={190} colour={cloth.sky} />
    <Person
      x={112}
      y={240}
      scale={1.08}
      pose="chair"
      build="broad"
      outfit="kurta"
      hair="short"
      beard
      skin="brown"
      mood="calm"
      tilt={-6}
      colour={cloth.terracotta}
      left="heart"
      right="lap"
    />
    <Table x={254} y={240} width={52} height={46} />
    <Tea x={254} y={189} scale={0.9} />
  </Stage>
);
