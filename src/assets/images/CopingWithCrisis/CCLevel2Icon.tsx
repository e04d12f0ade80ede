import { cloth, Cloud, Picture, Rain, Sun, type DrawingProps } from '../kit';

/** The sun is still there behind the cloud. */
export const CCLevel2Icon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Sun x={66} y={34} scale={1.05} />
    <Cloud x={44} y={54} scale={1.05} colour={cloth.slate} />
    <Rain x={44} y={74} />
  </Picture>
);
