import { Blob, cloth, Ground, Person, Picture, Question, Signpost, tints, type DrawingProps } from '../../kit';
import { Says } from '../../kit/film/Sets';
import { Tablets } from '../../kit/film/Things';

/** One way leads to talking, the other to tablets. */
export const BB10First = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={2} />
    <Ground colour={tints.barriers.soft} />
    <Person
      x={72}
      y={242}
      scale={0.88}
      outfit="salwar"
      hair="scarf"
      wrap={cloth.teal}
      colour={cloth.marigold}
      trim={cloth.teal}
      mood="plain"
      look={0.9}
      right="cheek"
    />
    <Signpost
      x={196}
      y={240}
      scale={1.5}
      colour={cloth.lilac}
      left={<Says x={-2} y={13} scale={0.4} />}
      right={<Tablets scale={0.55} turn={0} />}
    />
    <Question x={124} y={26} scale={1.2} />
  </Picture>
);
