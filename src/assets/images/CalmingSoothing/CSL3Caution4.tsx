import { cloth, Picture, Talk, tints, type DrawingProps } from '../kit';

/** Talking it over with a counsellor. */
export const CSL3Caution4 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Talk
      tint={tints.calming}
      who={{ colour: cloth.plum, mood: 'speaking' }}
      other={{ colour: cloth.rose, glasses: true }}
    />
  </Picture>
);
