import { Bubble, cloth, Lines, paper, Person, Phone, Stage, tints, type DrawingProps } from '../kit';

/** In a study the notes go to and fro for longer. */
export const PC_3 = (props: DrawingProps) => (
  <Stage tint={tints.professional} kind={2} {...props}>
    <Person
      x={84}
      y={242}
      scale={0.94}
      outfit="kurta"
      hair="short"
      skin="deep"
      mood="smile"
      look={0.6}
      colour={cloth.marigold}
      right="offer"
    />
    <Phone x={144} y={84} scale={0.42} turn={10} />
    {[70, 120, 170, 220].map((y, at) => (
      <Bubble
        key={y}
        x={at % 2 ? 236 : 188}
        y={y}
        flip={at % 2 === 1}
        width={70}
        height={30}
        colour={at % 2 ? tints.professional.main : cloth.marigold}
      >
        <Lines x={-22} y={-4} widths={[44, 30]} colour={paper} />
      </Bubble>
    ))}
  </Stage>
);
