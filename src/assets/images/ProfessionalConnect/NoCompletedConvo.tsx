import { Chair, cloth, Ground, Picture, Table, Tea, tints, type DrawingProps } from '../kit';

/** Two chairs, and the tea is still warm: nothing has been said yet. */
export const NoCompletedConvo = (props: DrawingProps) => (
  <Picture box={[220, 150]} {...props}>
    <Ground y={140} width={220} colour={tints.professional.soft} />
    <Chair x={44} y={138} scale={0.9} colour={cloth.indigo} />
    <Chair x={176} y={138} scale={0.9} colour={cloth.terracotta} flip />
    <Table x={110} y={140} width={60} height={52} />
    <Tea x={110} y={84} scale={0.8} />
  </Picture>
);
