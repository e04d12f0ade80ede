import { Jar, Picture, type DrawingProps } from '../kit';

/** The jar. */
export const NTLevel2Icon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Jar x={50} y={93} scale={0.86} />
  </Picture>
);
