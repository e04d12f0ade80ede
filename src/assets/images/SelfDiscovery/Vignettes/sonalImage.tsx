import { cloth, Picture, Portrait, Tangle, Thought, tints, type DrawingProps } from '../../kit';

/** Sonal teaches, has two children, and never stops worrying. */
export const sonalImage = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Portrait
      tint={tints.letters}
      who={{
        outfit: 'sari',
        hair: 'bun',
        bindi: true,
        mood: 'worried',
        look: -0.3,
        colour: cloth.teal,
        trim: cloth.rose,
        right: 'cheek',
        left: 'belly',
      }}
    >
      <Thought x={196} y={74} scale={0.8} colour={tints.letters.main}>
        <Tangle scale={0.9} colour="#FFFFFF" />
      </Thought>
    </Portrait>
  </Picture>
);
