import { Blob, Chair, cloth, Ground, Person, Picture, Table, Tea, tints, type DrawingProps } from '../../kit';
import { Counsellor } from '../../kit/film/actors';
import { Says } from '../../kit/film/Sets';

/** Talking therapy. */
export const BB13Nav1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={1} />
    <Ground colour={tints.barriers.soft} />
    <Chair x={62} y={238} colour={tints.barriers.main} />
    <Person
      x={62}
      y={240}
      scale={0.95}
      pose="chair"
      look={0.9}
      outfit="salwar"
      hair="long"
      colour={cloth.leaf}
      mood="speaking"
      left="lap"
      right="offer"
    />
    <Counsellor x={238} y={240} scale={0.95} pose="chair" faces="left" mood="smile" />
    <Says x={122} y={80} />
    <Table x={150} y={240} width={56} height={50} />
    <Tea x={150} y={186} scale={0.7} />
  </Picture>
);
