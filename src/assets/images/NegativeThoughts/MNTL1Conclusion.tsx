import { Blob, cloth, Ground, Person, Picture, Sun, Tick, tints, Web, type DrawingProps } from '../kit';

/** The trap is seen, and she walks past it. */
export const MNTL1Conclusion = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.negativeThoughts} kind={0} />
    <Ground colour={tints.negativeThoughts.soft} />
    <Web x={72} y={112} scale={1.1} colour={cloth.lilac} />
    <Tick x={100} y={146} scale={1.2} />
    <Sun x={252} y={62} scale={0.8} />
    <Person
      x={182}
      y={240}
      scale={0.92}
      pose="walk"
      outfit="salwar"
      hair="scarf"
      wrap={cloth.teal}
      mood="smile"
      look={0.7}
      colour={cloth.rose}
      trim={cloth.teal}
    />
  </Picture>
);
