import { Blob, cloth, Ground, Person, Picture, Plant, Sun, tints, Tree, type DrawingProps } from '../kit';

/** Nobody is alone: two people sit together under a tree. */
export const TourScreen1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.home} />
    <Sun x={54} y={62} scale={0.8} />
    <Ground colour={tints.home.soft} />
    <Tree x={152} y={232} scale={1.1} />
    <Plant x={22} y={240} kind="grass" />
    <Plant x={280} y={240} kind="flower" scale={0.8} />
    <Person
      x={92}
      y={242}
      scale={0.92}
      pose="floor"
      outfit="salwar"
      hair="plait"
      mood="sad"
      look={0.5}
      tilt={8}
      left="lap"
      right="lap"
      colour={cloth.plum}
      trim={cloth.lilac}
    />
    <Person
      x={208}
      y={242}
      scale={0.92}
      pose="floor"
      outfit="kurta"
      hair="short"
      mood="smile"
      look={-0.7}
      tilt={-4}
      skin="brown"
      colour={cloth.terracotta}
      left={[48, 40, 74, 22]}
      right="knee"
    />
  </Picture>
);
