import { LocaleLookup } from '@/locales';
import { Blob, cloth, Ground, paper, Person, Picture, Thought, tints, Words, wrap, type DrawingProps } from '../kit';
import { brooder } from './cast';

/** Two thoughts that came by themselves, in the person’s language. */
export const MNTScreen1 = (props: DrawingProps) => (
  <Picture box={[300, 280]} {...props}>
    <Blob tint={tints.negativeThoughts} y={20} kind={1} />
    <Ground y={262} colour={tints.negativeThoughts.soft} />
    <Thought x={108} y={124} scale={1.45} flip colour={cloth.slate}>
      <Words lines={wrap(LocaleLookup('picture_MNTScreen1_1'), 12)} size={10} colour={paper} />
    </Thought>
    <Thought x={192} y={124} scale={1.45} colour={cloth.plum}>
      <Words lines={wrap(LocaleLookup('picture_MNTScreen1_2'), 12)} size={10} colour={paper} />
    </Thought>
    <Person
      {...brooder}
      x={150}
      y={264}
      scale={0.92}
      pose="floor"

      mood="sad"
      tilt={5}

      left="lap"
      right="cheek"
    />
  </Picture>
);
