import { Book, cloth, Gauge, Person, Plant, Signpost, Stage, tints, type DrawingProps } from '../kit';

/** Read on, or go on? Both ways are good ones. */
export const Level2Intro = (props: DrawingProps) => (
  <Stage tint={tints.selfDiscovery} kind={1} {...props}>
    <Signpost x={200} y={240} left={<Book scale={0.42} colour={cloth.teal} />} right={<Gauge y={7} scale={0.4} />} />
    <Person
      x={106}
      y={242}
      scale={0.92}
      outfit="shirt"
      hair="side"
      hairColour="grey"
      moustache
      skin="deep"
      mood="plain"
      look={0.8}
      tilt={-4}
      colour={cloth.sky}
      left="hip"
      right="chin"
    />
    <Plant x={40} y={240} kind="grass" />
    <Plant x={262} y={240} kind="flower" />
  </Stage>
);
