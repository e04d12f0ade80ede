import { Circle, Path } from 'react-native-svg';
import { Blob, Bubble, cloth, Ground, paper, Person, Picture, Tangle, tints, type DrawingProps } from '../../kit';

/** There is a lot inside him, and no words come out. */
export const BB9Img = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={1} />
    <Ground colour={tints.barriers.soft} />
    <Person
      x={140}
      y={240}
      scale={1.45}
      pose="half"
      outfit="shirt"
      hair="side"
      skin="wheat"
      colour={cloth.plum}
      mood="sad"
      look={0.5}
      left="down"
      right="down"
    />
    <Circle cx={140} cy={176} r={29} fill={paper} />
    <Tangle x={139} y={177} scale={0.8} />
    <Bubble x={206} y={104} width={78}>
      <Path d="M-18 0h.1M0 0h.1M18 0h.1" stroke={cloth.slate} strokeWidth={8} strokeLinecap="round" />
    </Bubble>
  </Picture>
);
