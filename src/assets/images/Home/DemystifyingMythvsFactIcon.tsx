import { Cloud, Lines, Note, Sun, Tile, tints, type DrawingProps } from '../kit';

/** A booklet about low mood: light behind the cloud. */
export const DemystifyingMythvsFactIcon = (props: DrawingProps) => (
  <Tile tint={tints.anxiety} {...props}>
    <Note x={50} y={50} scale={1.05}>
      <Sun x={8} y={-18} scale={0.55} />
      <Cloud x={-2} y={-8} scale={0.62} colour="#9AA3C7" />
      <Lines x={-20} y={14} widths={[40, 28]} />
    </Note>
  </Tile>
);
