import { Blob, cloth, Ground, paper, Person, Picture, Tangle, Thought, tints, Web, type DrawingProps } from '../kit';

/** A thought has flown into the web. */
export const MNTL1Intro = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.negativeThoughts} kind={2} />
    <Ground colour={tints.negativeThoughts.soft} />
    <Web x={202} y={104} scale={1.9} colour={cloth.lilac} />
    <Thought x={170} y={138} scale={0.8} colour={cloth.slate}>
      <Tangle colour={paper} />
    </Thought>
    <Person
      x={100}
      y={240}
      scale={1.1}
      pose="floor"
      outfit="salwar"
      hair="scarf"
      wrap={cloth.teal}
      mood="worried"
      look={0.6}
      colour={cloth.rose}
      trim={cloth.teal}
      left="lap"
      right="chin"
    />
  </Picture>
);
