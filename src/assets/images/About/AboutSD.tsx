/*
 * Nests a question in a thought and the thought in a portrait, all in one picture.
 */
import { cloth, Picture, Portrait, Question, Thought, tints, type DrawingProps } from '../kit';

/**
 * The thought takes the main shade of the tint, and the white question stands out on it.
 */
export const AboutSD = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Portrait
      tint={tints.selfDiscovery}
      who={{
        outfit: 'salwar',
        hair: 'bob',
        mood: 'plain',
        look: 0.6,
        colour: cloth.terracotta,
        trim: cloth.cream,
        right: 'chin',
        left: 'belly',
      }}
    >
      <Thought x={196} y={92} scale={0.8} colour={tints.selfDiscovery.main}>
        <Question colour="#FFFFFF" />
      </Thought>
    </Portrait>
  </Picture>
);
