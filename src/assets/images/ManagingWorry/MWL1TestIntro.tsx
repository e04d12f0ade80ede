import { At, Blob, cloth, Ground, Lines, Note, Person, Picture, Tick, tints, type DrawingProps } from '../kit';

/** How much worry is there? A few questions to find out. */
export const MWL1TestIntro = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.worry} kind={0} />
    <Ground colour={tints.worry.soft} />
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
  </Picture>
);
