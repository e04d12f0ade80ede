import { Blob, cloth, Ground, Jar, Note, Person, Picture, Table, tints, type DrawingProps } from '../kit';

/** The slip goes into the jar. */
export const MNTL2IntroJar = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.negativeThoughts} kind={1} />
    <Ground colour={tints.negativeThoughts.soft} />
    <Table x={204} y={240} width={110} height={44} />
    <Jar x={204} y={193} scale={0.9} open holds={2} />
    <Note x={192} y={74} scale={0.42} turn={22} />
    <Person
      x={108}
      y={240}
      scale={0.92}
      outfit="salwar"
      hair="long"
      skin="deep"
      mood="plain"
      look={0.7}
      colour={cloth.marigold}
      trim={cloth.plum}
      left="down"
      right="point"
    />
  </Picture>
);
