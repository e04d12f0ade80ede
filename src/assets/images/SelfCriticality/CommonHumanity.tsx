import {
  cloth,
  Cloud,
  Person,
  Rain,
  Stage,
  tints,
  Umbrella,
  WheelchairBack,
  WheelchairFront,
  type DrawingProps,
} from '../kit';

/** The same rain falls on everybody, and there is room under the umbrella. */
export const CommonHumanity = (props: DrawingProps) => (
  <Stage tint={tints.barriers} kind={1} {...props}>
    <Cloud x={70} y={40} colour={cloth.slate} />
    <Cloud x={158} y={30} scale={1.2} colour={cloth.slate} />
    <Cloud x={240} y={44} colour={cloth.slate} />
    <Rain x={40} y={62} scale={0.8} />
    <Rain x={30} y={90} scale={0.8} />
    <Rain x={162} y={56} scale={0.8} />
    <Rain x={272} y={66} scale={0.8} />
    <Umbrella x={108} y={150} colour={cloth.terracotta} />
    <Umbrella x={216} y={160} colour={cloth.marigold} flip />
    <Person
      x={52}
      y={240}
      scale={0.62}
      outfit="shawl"
      hair="scarf"
      wrap={cloth.plum}
      colour={cloth.lilac}
      trim={cloth.plum}
      skin="fair"
      look={0.4}
    />
    <Person
      x={98}
      y={242}
      scale={0.68}
      build="broad"
      outfit="shirt"
      hair="bald"
      hairColour="grey"
      moustache
      skin="brown"
      colour={cloth.teal}
      right={[34, 40, 16, 20]}
      look={-0.3}
    />
    <Person x={142} y={242} scale={0.4} build="child" outfit="tee" hair="short" skin="brown" colour={cloth.marigold} />
    <WheelchairBack x={196} y={240} scale={0.68} />
    <Person
      x={196}
      y={240}
      scale={0.68}
      pose="chair"
      outfit="tee"
      hair="curly"
      skin="deep"
      colour={cloth.leaf}
      right="lap"
      left="lap"
      look={0.3}
    />
    <WheelchairFront x={196} y={240} scale={0.68} />
    <Person
      x={250}
      y={242}
      scale={0.64}
      outfit="sari"
      hair="bun"
      hairColour="white"
      bindi
      colour={cloth.maroon}
      trim={cloth.rose}
      look={-0.4}
      left={[34, 40, 30, 8]}
    />
  </Stage>
);
