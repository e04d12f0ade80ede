import { At, cloth, Lifebuoy, Picture, Water, type DrawingProps } from '../kit';

/** Coping With Crisis: something to hold on to, on rough water. */
export const VaveViroSectionImage = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Lifebuoy x={50} y={44} turn={-14} />
    <At x={5} y={72} scale={0.3}>
      <Water colour={cloth.sky} />
    </At>
  </Picture>
);
