import { Book, cloth, Diya, Heart, Lamp, Pen, Person, Pot, Rug, Stage, tints, type DrawingProps } from '../kit';

/** Kind words in one's own hand. */
export const SelfCompassionateScript = (props: DrawingProps) => (
  <Stage tint={tints.selfCriticality} kind={2} {...props}>
    <Lamp x={76} y={16} drop={48} />
    <Rug x={150} y={238} colour={cloth.marigold} />
    <Person
      x={146}
      y={242}
      scale={1.2}
      pose="floor"
      outfit="salwar"
      hair="curly"
      skin="deep"
      glasses
      mood="calm"
      look={0.2}
      colour={cloth.plum}
      trim={cloth.lilac}
      left="lap"
      right={[40, 50, 24, 66]}
    />
    <Book x={146} y={196} scale={0.9} colour={cloth.terracotta} />
    <Pen x={170} y={190} turn={30} scale={0.7} colour={cloth.teal} />
    <Heart x={206} y={92} scale={1.1} />
    <Heart x={230} y={64} scale={0.7} colour={cloth.marigold} />
    <Pot x={38} y={240} />
    <Diya x={262} y={240} />
  </Stage>
);
