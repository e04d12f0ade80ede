import {
  Blob,
  cloth,
  Dog,
  Ground,
  Person,
  Picture,
  Pot,
  Table,
  Tangle,
  Thought,
  tints,
  Window,
  type DrawingProps,
} from '../kit';

/** A worry on the veranda, and a dog who stays. */
export const MWL1TestBuddy = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.worry} kind={1} />
    <Window x={70} y={112} colour={cloth.teal} />
    <Ground colour={tints.worry.soft} />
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
    <Thought x={164} y={72} colour={cloth.marigold}>
      <Tangle colour="#FFFFFF" />
    </Thought>
  </Picture>
);
