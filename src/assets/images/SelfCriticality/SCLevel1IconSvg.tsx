import { Megaphone, Picture, type DrawingProps } from '../kit';

/** The inner critic is loud. */
export const SCLevel1IconSvg = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Megaphone x={46} y={50} scale={0.92} />
  </Picture>
);
