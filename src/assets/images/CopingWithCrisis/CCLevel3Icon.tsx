import { Checklist, cloth, Note, Picture, type DrawingProps } from '../kit';

/** A plan, ticked off line by line. */
export const CCLevel3Icon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Note x={50} y={50} scale={1.1} colour={cloth.cream}>
      <Checklist />
    </Note>
  </Picture>
);
