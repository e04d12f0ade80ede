import { cloth, Picture, tints, UnderTree, type DrawingProps } from '../kit';

/** A quiet place: somebody takes a moment under a tree. */
export const TourScreen1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <UnderTree tint={tints.home} who={{ colour: cloth.terracotta, trim: cloth.cream }} />
  </Picture>
);
