import { Lens, Person, Stage, tints, Web, type DrawingProps } from '../kit';
import { trapFinder } from './cast';

/** Whoever looks closely sees the trap. */
export const MNTL1Intro5 = (props: DrawingProps) => (
  <Stage tint={tints.negativeThoughts} kind={1} {...props}>
    <Lens x={204} y={78} scale={1.55}>
      <Web scale={0.6} />
    </Lens>
    <Person
      {...trapFinder}
      x={84}
      y={240}
      scale={0.92}

      mood="smile"
      look={0.7}

      left="hip"
      right={[34, 50, 54, 76]}
    />
  </Stage>
);
