import { At, cloth, Lines, Note, Person, Stage, Tick, tints, type DrawingProps } from '../kit';

/** How much worry is there? A few questions to find out. */
export const MWL1TestIntro = (props: DrawingProps) => (
  <Stage tint={tints.worry} {...props}>
    <Note x={208} y={128} scale={1.7} turn={5}>
      {[-22, 0, 22].map((y) => (
        <At key={y} y={y}>
          <Tick x={-16} scale={0.5} colour={cloth.marigold} />
          <Lines x={-3} widths={[24]} />
        </At>
      ))}
    </Note>
    <Person
      x={92}
      y={240}
      scale={0.92}
      outfit="kurta"
      hair="turban"
      wrap={cloth.indigo}
      beard
      mood="plain"
      look={0.6}
      colour={cloth.sky}
      trim={cloth.cream}
      left="hip"
      right="offer"
    />
  </Stage>
);
