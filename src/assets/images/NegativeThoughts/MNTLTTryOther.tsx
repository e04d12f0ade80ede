import { Jar, Note, Stage, Tick, tints, type DrawingProps } from '../kit';

/** One thought is untwisted; others wait in the jar. */
export const MNTLTTryOther = (props: DrawingProps) => (
  <Stage tint={tints.negativeThoughts} kind={1} {...props}>
    <Jar x={104} y={238} scale={1.5} open holds={2} />
    <Note x={218} y={160} scale={1.15} turn={8} />
    <Tick x={248} y={118} scale={1.4} />
  </Stage>
);
