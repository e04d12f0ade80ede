import { Element, Picture, type DrawingProps } from '../kit';

/** Three elements that belong together. */
export const SCLevel2IconSvg = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Element of="mindfulness" x={50} y={27} />
    <Element of="humanity" x={26} y={69} />
    <Element of="kindness" x={74} y={69} />
  </Picture>
);
