import { Blob, cloth, Ground, Note, Person, Picture, tints, type DrawingProps } from '../../kit';
import { Hospital } from '../../kit/film/Places';
import { RainCloud } from '../../kit/film/Sets';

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
