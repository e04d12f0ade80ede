import { Blob, Chair, cloth, Ground, Note, Person, Picture, Question, tints, type DrawingProps } from '../../kit';
import { Counsellor } from '../../kit/film/actors';

/** He reads out his three questions. */
export const BB13Vig2 = (props: DrawingProps) => (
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
      outfit="shirt"
      hair="short"
      beard
      skin="brown"
      colour={cloth.indigo}
      mood="plain"
      left="lap"
      right="offer"
    />
    <Counsellor x={238} y={240} scale={0.95} pose="chair" faces="left" mood="speaking" right="offer" />
    <Note x={138} y={96} scale={0.95} turn={-6}>
      {[-17, 0, 17].map((x) => (
        <Question key={x} x={x} scale={0.65} />
      ))}
    </Note>
  </Picture>
);
