import { Blob, Chair, cloth, Ground, Person, Picture, Thought, tints, type DrawingProps } from '../../kit';
import { Counsellor } from '../../kit/film/actors';
import { Padlock } from '../../kit/film/Things';

/** A chair is free, but she keeps her distance and her story locked. */
export const BB13IntroImage = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={1} />
    <Ground colour={tints.barriers.soft} />
    <Person
      x={48}
      y={242}
      scale={0.82}
      outfit="salwar"
      hair="long"
      colour={cloth.leaf}
      mood="worried"
      look={0.9}
      left="belly"
      right="heart"
    />
    <Thought colour={tints.barriers.soft} x={92} y={84} scale={0.85}>
      <Padlock scale={0.8} />
    </Thought>
    <Chair x={146} y={238} scale={0.85} colour={tints.barriers.main} />
    <Counsellor x={246} y={240} scale={0.85} pose="chair" faces="left" right="offer" />
  </Picture>
);
