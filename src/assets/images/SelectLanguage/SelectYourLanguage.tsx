import { Blob, Bubble, cloth, Ground, Person, Picture, Plant, tints, Words, type DrawingProps } from '../kit';

/** Three people, three scripts. */
export const SelectYourLanguage = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.home} kind={1} />
    <Ground colour={tints.home.soft} />
    <Plant x={30} y={240} kind="grass" />
    <Plant x={272} y={240} kind="fern" scale={0.8} />
    <Person x={72} y={240} scale={0.78} outfit="sari" hair="bun" bindi colour={cloth.plum} right="heart" look={0.3} />
    <Person
      x={150}
      y={242}
      scale={0.82}
      outfit="kurta"
      hair="short"
      moustache
      skin="brown"
      colour={cloth.terracotta}
      left="wave"
      mood="speaking"
    />
    <Person
      x={226}
      y={240}
      scale={0.78}
      outfit="tee"
      hair="curly"
      skin="deep"
      colour={cloth.marigold}
      look={-0.4}
      right="hip"
    />
    <Bubble x={74} y={46} width={46} height={34} colour={cloth.plum} scale={0.9}>
      <Words lines={['ಅ']} size={21} colour="#FFFFFF" />
    </Bubble>
    <Bubble x={152} y={40} width={46} height={34} colour={cloth.terracotta} scale={0.9}>
      <Words lines={['अ']} size={21} colour="#FFFFFF" />
    </Bubble>
    <Bubble x={226} y={46} width={46} height={34} colour={cloth.indigo} scale={0.9}>
      <Words lines={['A']} size={20} colour="#FFFFFF" />
    </Bubble>
  </Picture>
);
