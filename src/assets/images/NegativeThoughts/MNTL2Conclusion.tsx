import { Blob, Chair, cloth, Ground, Jar, Person, Picture, Table, tints, type DrawingProps } from '../kit';

/** The thoughts are in the jar, and she can look at them from her chair. */
export const MNTL2Conclusion = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.negativeThoughts} kind={2} />
    <Ground colour={tints.negativeThoughts.soft} />
    <Chair x={88} y={238} colour={cloth.plum} />
    <Person
      x={88}
      y={240}
      pose="chair"
      outfit="salwar"
      hair="long"
      skin="deep"
      mood="calm"
      look={0.6}
      colour={cloth.marigold}
      trim={cloth.plum}
      left="lap"
      right="heart"
    />
    <Table x={212} y={240} width={100} height={60} />
    <Jar x={212} y={177} scale={0.9} />
  </Picture>
);
