import { Blob, Chair, cloth, Ground, Person, Picture, Pot, tints, type DrawingProps } from '../../kit';
import { Doctor } from '../../kit/film/actors';
import { Says } from '../../kit/film/Sets';

/** Another doctor, who has time to listen. */
export const BB11Again = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={2} />
    <Ground colour={tints.barriers.soft} />
    <Chair x={62} y={238} colour={tints.barriers.main} />
    <Person
      x={62}
      y={240}
      scale={0.95}
      pose="chair"
      look={0.9}
      hair="short"
      hairColour="grey"
      moustache
      skin="deep"
      colour={cloth.moss}
      mood="speaking"
      left="lap"
      right="offer"
    />
    <Doctor x={238} y={240} scale={0.95} pose="chair" faces="left" />
    <Says x={122} y={80} />
    <Pot x={150} y={240} kind="sprout" />
  </Picture>
);
