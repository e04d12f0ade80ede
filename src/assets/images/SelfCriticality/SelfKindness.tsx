import {
  Cat,
  cloth,
  elementColours,
  Lamp,
  Person,
  Pot,
  Sofa,
  Stage,
  Table,
  Tea,
  tints,
  type DrawingProps,
} from '../kit';

/** An evening off, for oneself: arms around oneself, tea, the cat. */
export const SelfKindness = (props: DrawingProps) => (
  <Stage tint={tints.letters} kind={2} {...props}>
    <Lamp x={232} y={16} drop={40} />
    <Sofa x={134} y={240} width={210} colour={cloth.lilac} />
    <Person
      x={120}
      y={240}
      scale={1.04}
      pose="chair"
      build="broad"
      outfit="shawl"
      hair="long"
      mood="calm"
      tilt={8}
      colour={cloth.cream}
      trim={elementColours.kindness}
      left={[36, 44, -14, 34]}
      right={[36, 48, -14, 46]}
    />
    <Cat x={204} y={188} scale={0.86} />
    <Table x={262} y={240} width={50} height={44} />
    <Tea x={262} y={191} scale={0.84} />
    <Pot x={30} y={240} kind="fern" scale={0.9} />
  </Stage>
);
