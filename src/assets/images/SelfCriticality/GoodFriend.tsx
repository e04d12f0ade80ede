import { Blob, cloth, Ground, Person, Picture, Plant, Sun, Swing, tints, type DrawingProps } from '../kit';

/** A wise, caring friend sits down beside you. */
export const GoodFriend = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.selfCriticality} />
    <Sun x={148} y={54} scale={0.8} />
    <Ground colour={tints.selfCriticality.main} />
    <Plant x={36} y={240} kind="fern" scale={0.9} />
    <Plant x={272} y={242} kind="flower" scale={0.9} />
    <Swing x={150} y={190} width={210} drop={180} />
    <Person
      x={98}
      y={236}
      scale={0.96}
      pose="chair"
      outfit="tee"
      hair="curly"
      mood="plain"
      look={0.6}
      tilt={12}
      colour={cloth.terracotta}
      left="lap"
      right="lap"
    />
    <Person
      x={186}
      y={236}
      scale={0.96}
      pose="chair"
      build="broad"
      outfit="sari"
      hair="bun"
      hairColour="white"
      glasses
      bindi
      mood="smile"
      look={-0.6}
      tilt={-6}
      skin="brown"
      colour={cloth.maroon}
      trim={cloth.marigold}
      left={[46, 38, 70, 18]}
      right="lap"
    />
  </Picture>
);
