import { Checklist, cloth, Note, Picture, tints, Writing, type DrawingProps } from '../kit';

/** The plan is written by daylight, with a cup of tea. */
export const CCImageIntro = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Writing
      tint={tints.crisis}
      who={{ outfit: 'salwar', hair: 'scarf', wrap: cloth.rose, colour: cloth.indigo, mood: 'calm' }}
    >
      <Note x={252} y={126} scale={0.72} turn={8}>
        <Checklist />
      </Note>
    </Writing>
  </Picture>
);
