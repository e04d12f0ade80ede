import { cloth, Heart, Picture, Portrait, Tangle, Thought, tints, type DrawingProps } from '../kit';

/** How do I talk to myself? Two voices, and somebody who listens to both. */
export const SliderIllustration = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Portrait
      tint={tints.selfCriticality}
      who={{
        outfit: 'kurta', hair: 'curly', skin: 'deep', mood: 'plain', look: 0.3, tilt: 5,
        colour: cloth.marigold, trim: cloth.maroon, left: 'belly', right: 'chin',
      }}
    />
    <Thought x={92} y={78} flip colour={cloth.slate}>
      <Tangle scale={0.9} colour="#FFFFFF" />
    </Thought>
    <Thought x={208} y={78} colour={cloth.rose}>
      <Heart scale={1.2} colour="#FFFFFF" />
    </Thought>
  </Picture>
);
