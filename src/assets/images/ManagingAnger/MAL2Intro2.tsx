import { Path } from 'react-native-svg';
import { Blob, cloth, Person, Picture, Soap, tints, type DrawingProps } from '../kit';

/** Blowing bubbles. */
export const MAL2Intro2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.anger} kind={2} />
    <Person
      x={96}
      y={244}
      scale={1.4}
      pose="half"
      outfit="tee"
      hair="plait"
      skin="brown"
      mood="smile"
      look={0.9}
      colour={cloth.marigold}
      left="belly"
      right={[44, 46, 40, 14]}
    />
    <Path
      d="M151 130L146 106M136 94a9 11 0 1 0 18 0a9 11 0 1 0 -18 0"
      stroke={cloth.plum}
      strokeWidth={3.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Soap x={180} y={88} scale={0.4} />
    <Soap x={218} y={58} scale={0.8} colour={cloth.lilac} />
    <Soap x={234} y={126} />
    <Soap x={264} y={76} scale={0.33} colour={cloth.rose} />
    <Soap x={212} y={188} scale={0.5} colour={cloth.teal} />
  </Picture>
);
