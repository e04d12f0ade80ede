import { Bubble, cloth, paper, Person, Phone, Pot, Rug, Stage, tints, Waves, Window, type DrawingProps } from '../kit';

/** Somebody says it aloud, at home and in their own words. */
export const AudioLandingPageImage = (props: DrawingProps) => (
  <Stage tint={tints.professional} {...props}>
    <Window x={62} y={84} scale={0.74} colour={tints.professional.main} />
    <Rug x={136} y={238} colour={cloth.terracotta} />
    <Person
      x={132}
      y={242}
      scale={1.1}
      pose="floor"
      outfit="kurta"
      hair="bob"
      skin="brown"
      mood="speaking"
      look={0.6}
      colour={cloth.teal}
      left="knee"
      right={[38, 44, 40, 12]}
    />
    <Phone x={178} y={116} scale={0.44} turn={12} />
    <Bubble x={206} y={90} width={96} height={48} colour={tints.professional.main}>
      <Waves scale={0.92} colour={paper} />
    </Bubble>
    <Pot x={258} y={240} kind="fern" scale={0.9} />
  </Stage>
);
