import { cloth, Person, Picture, Wall, type DrawingProps } from '../kit';

/** A wall, and the way through it. */
export const BBExploreImage = (props: DrawingProps) => (
  <Picture box={[140, 140]} {...props}>
    <Wall x={76} y={72} scale={1.36} />
    <Person x={36} y={136} scale={0.5} back outfit="kurta" colour={cloth.indigo} trim={cloth.marigold} />
  </Picture>
);
