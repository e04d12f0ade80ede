import { Blob, cloth, Ground, Lens, Person, Picture, tints, Web, type DrawingProps } from '../kit';

/** Whoever looks closely sees the trap. */
export const MNTL1Intro5 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.negativeThoughts} kind={1} />
    <Ground colour={tints.negativeThoughts.soft} />
    <Lens x={204} y={78} scale={1.55}>
      <Web scale={0.6} />
    </Lens>
    <Person
      x={84}
      y={240}
      scale={0.92}
      outfit="salwar"
      hair="scarf"
      wrap={cloth.teal}
      mood="smile"
      look={0.7}
      colour={cloth.rose}
      trim={cloth.teal}
      left="hip"
      right={[34, 50, 54, 76]}
    />
  </Picture>
);
