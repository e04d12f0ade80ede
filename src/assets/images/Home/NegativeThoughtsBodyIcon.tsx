import { cloth, Cloud, Picture, Rain, Sun, type DrawingProps } from '../kit';

/** The sun is there behind the cloud. */
export const NegativeThoughtsBodyIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Sun x={66} y={34} />
    <Cloud x={48} y={56} scale={1.12} colour="#9AA3C7" />
    <Rain x={42} y={76} scale={0.9} colour={cloth.indigo} />
  </Picture>
);
