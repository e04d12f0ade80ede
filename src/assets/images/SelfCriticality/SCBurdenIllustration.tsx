import { Bubble, cloth, Lines, Person, Plant, Stage, tints, type DrawingProps } from '../kit';

/** Hard words weigh something: somebody carries a whole pile of them. */
export const SCBurdenIllustration = (props: DrawingProps) => (
  <Stage tint={tints.selfCriticality} {...props}>
    <Bubble x={92} y={84} turn={24} width={78} height={38} colour={cloth.plum}>
      <Lines x={-26} y={-5} widths={[52, 36]} colour="#FFFFFF" />
    </Bubble>
    <Bubble x={94} y={134} turn={18} width={104} height={48} colour={cloth.slate}>
      <Lines x={-38} y={-9} widths={[76, 60, 70]} colour="#FFFFFF" />
    </Bubble>
    <Bubble x={98} y={180} turn={14} width={88} height={40} colour={cloth.maroon}>
      <Lines x={-30} y={-5} widths={[60, 44]} colour="#FFFFFF" />
    </Bubble>
    <Person
      x={166}
      y={242}
      scale={0.94}
      pose="walk"
      lean={16}
      outfit="salwar"
      hair="bun"
      mood="sad"
      look={0.7}
      tilt={8}
      colour={cloth.terracotta}
      trim={cloth.cream}
      left={[34, 44, 8, 24]}
      right={[38, 44, 16, 22]}
    />
    <Plant x={40} y={240} kind="grass" />
    <Plant x={268} y={240} kind="sprout" />
  </Stage>
);
