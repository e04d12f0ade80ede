import { cloth, Dog, Person, Pot, Stage, Table, Tangle, Thought, tints, Window, type DrawingProps } from '../kit';

/** A worry on the veranda, and a dog who stays. */
export const MWL1TestBuddy = (props: DrawingProps) => (
  <Stage tint={tints.worry} kind={1} {...props}>
    <Window x={70} y={112} colour={cloth.teal} />
    <Pot x={40} y={240} kind="fern" scale={0.8} />
    <Table x={134} y={240} width={108} height={46} />
    <Person
      x={134}
      y={240}
      pose="chair"
      build="broad"
      outfit="sari"
      hair="bun"
      hairColour="grey"
      glasses
      bindi
      mood="worried"
      look={0.4}
      colour={cloth.indigo}
      trim={cloth.terracotta}
      left="lap"
      right="lap"
    />
    <Dog x={240} y={240} flip />
    <Thought x={184} y={86} colour={cloth.marigold}>
      <Tangle colour="#FFFFFF" />
    </Thought>
  </Stage>
);
