import { Dog, Heart, Tile, tints, type DrawingProps } from '../kit';

/** A dog that is glad of company. */
export const CSL3PetTime = (props: DrawingProps) => (
  <Tile tint={tints.calming} {...props}>
    <Dog x={44} y={92} scale={0.86} />
    <Heart x={80} y={22} scale={0.7} />
  </Tile>
);
