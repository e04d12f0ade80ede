import {
  Blob,
  Chair,
  cloth,
  Ground,
  Person,
  Picture,
  Pot,
  Sun,
  Table,
  Tea,
  tints,
  Wool,
  type DrawingProps,
} from '../kit';

/** The worry is wound up and put down, and there is time for tea. */
export const MWL3Summary = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.worry} kind={2} />
    <Ground colour={tints.worry.soft} />
    <Sun x={236} y={66} />
    <Pot x={40} y={240} kind="flower" scale={0.9} />
    <Chair x={124} y={238} colour={cloth.teal} />
    <Person
      x={124}
      y={240}
      pose="chair"
      outfit="salwar"
      hair="bob"
      skin="brown"
      mood="calm"
      colour={cloth.indigo}
      trim={cloth.marigold}
      left="lap"
      right="lap"
    />
    <Table x={218} y={240} width={84} height={58} />
    <Tea x={198} y={178} scale={0.8} />
    <Wool x={238} y={162} scale={0.8} />
  </Picture>
);
