import {
  Blob,
  Bubble,
  cloth,
  Ground,
  Laptop,
  Lines,
  Note,
  Person,
  Picture,
  Pot,
  Table,
  Tea,
  tints,
  type DrawingProps,
} from '../kit';

/** A therapist answers a note in writing. */
export const TourScreen3 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.professional} kind={2} />
    <Note x={70} y={82} turn={-8} scale={0.86} />
    <Person
      x={146}
      y={190}
      scale={1.16}
      pose="half"
      outfit="shawl"
      hair="scarf"
      wrap={cloth.plum}
      skin="wheat"
      glasses
      mood="smile"
      colour={cloth.lilac}
      trim={cloth.plum}
      left="lap"
      right="lap"
    />
    <Bubble x={218} y={98} width={90} height={46} colour={tints.professional.main}>
      <Lines x={-34} y={-9} widths={[66, 56, 40]} colour="#FFFFFF" />
    </Bubble>
    <Ground colour={tints.professional.soft} />
    <Table x={150} y={240} width={256} height={52} closed />
    <Laptop x={150} y={184} />
    <Tea x={232} y={183} scale={0.84} />
    <Pot x={56} y={184} kind="sprout" scale={0.8} />
  </Picture>
);
