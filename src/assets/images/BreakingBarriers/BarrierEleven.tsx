import { Blob, Chair, cloth, Ground, Note, Person, Picture, Pot, tints, type DrawingProps } from '../kit';
import { Hospital } from '../kit/film/Places';
import { RainCloud, Says } from '../kit/film/Sets';
import { Doctor } from '../kit/film/actors';

/** He leaves the hospital with a slip, and no lighter than he came. */
export const BB11Image = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={1} />
    <Ground colour={tints.barriers.soft} />
    <Hospital x={92} y={238} scale={0.95} />
    <Person
      x={220}
      y={244}
      scale={0.76}
      pose="walk"
      hair="short"
      hairColour="grey"
      moustache
      skin="deep"
      colour={cloth.moss}
      mood="sad"
      look={0.7}
      tilt={8}
    />
    <Note x={252} y={168} scale={0.36} turn={14} />
    <RainCloud x={222} y={26} scale={0.8} />
  </Picture>
);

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
