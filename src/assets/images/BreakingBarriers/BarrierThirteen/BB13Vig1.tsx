import { Blob, cloth, Ground, Person, Picture, Thought, tints, Window, type DrawingProps } from '../../kit';
import { Says } from '../../kit/film/Sets';
import { Rupee } from '../../kit/film/Things';

/** Awake at night, Imran thinks of the cost and of the gossip. */
export const BB13Vig1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} />
    <Ground colour={tints.barriers.soft} />
    <Window x={58} y={104} scale={0.85} night colour={tints.barriers.main} />
    <Person
      x={150}
      y={240}
      pose="floor"
      scale={1.1}
      outfit="shirt"
      hair="short"
      beard
      skin="brown"
      colour={cloth.indigo}
      mood="worried"
      left="lap"
      right="temple"
    />
    <Thought colour={tints.barriers.soft} x={206} y={96} scale={1.1}>
      <Rupee x={-18} scale={0.7} />
      <Says x={14} y={16} scale={0.45} colour={cloth.sand} />
    </Thought>
  </Picture>
);
