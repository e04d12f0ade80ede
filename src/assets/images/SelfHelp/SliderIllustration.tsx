import { cloth, Heart, Megaphone, Picture, Portrait, Thought, tints, type DrawingProps } from '../kit';

/** How do I talk to myself? Two voices, and somebody who listens to both. */
export const SliderIllustration = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Portrait
      tint={tints.selfCriticality}
      who={{
        outfit: 'kurta',
        hair: 'curly',
        skin: 'deep',
        mood: 'plain',
        look: 0.3,
        tilt: 5,
        colour: cloth.marigold,
        trim: cloth.maroon,
        left: 'belly',
        right: 'chin',
      }}
    />
    <Thought x={92} y={78} flip colour={cloth.slate}>
      <Megaphone scale={0.42} colour={cloth.cream} />
    </Thought>
    <Thought x={208} y={78} colour={cloth.rose}>
      <Heart scale={1.2} colour="#FFFFFF" />
    </Thought>
  </Picture>
);
