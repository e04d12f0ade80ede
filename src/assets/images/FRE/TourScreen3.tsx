import { Bubble, cloth, Heart, Lines, Picture, Talk, tints, type DrawingProps } from '../kit';

/** The app is no therapist: two people talk, one of them listens. */
export const TourScreen3 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Talk
      tint={tints.professional}
      who={{ colour: cloth.leaf, skin: 'brown', mood: 'speaking' }}
      other={{ colour: cloth.plum, trim: cloth.rose }}
    >
      <Bubble x={104} y={74} width={62} height={36} colour={tints.professional.soft}>
        <Lines x={-19} y={-8} widths={[38, 30, 20]} colour={tints.professional.main} />
      </Bubble>
      <Heart x={196} y={64} scale={0.8} />
    </Talk>
  </Picture>
);
