import { cloth, Hills, Person, Plant, Sack, Stage, Tangle, tints, type DrawingProps } from '../kit';

/** How heavy is it? Somebody carries a load uphill. */
export const BurdenIllustration = (props: DrawingProps) => (
  <Stage tint={tints.selfDiscovery} {...props}>
    <Hills x={20} y={238} scale={0.86} colour={tints.selfDiscovery.main} />
    <Sack x={200} y={96} scale={1.45}>
      <Tangle x={-40} y={8} scale={1.1} colour="#FFFFFF" />
    </Sack>
    <Person
      x={176}
      y={242}
      scale={0.92}
      pose="walk"
      lean={12}
      outfit="kurta"
      hair="short"
      mood="sad"
      look={0.7}
      tilt={6}
      skin="brown"
      colour={cloth.indigo}
      trim={cloth.marigold}
      left={[34, 44, 8, 24]}
      right={[38, 44, 16, 22]}
    />
    <Plant x={268} y={240} kind="grass" />
  </Stage>
);
