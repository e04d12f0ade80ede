import { Circle, Path, Rect } from 'react-native-svg';
import { Blob, cloth, paper, Person, Picture, Steam, tints, type DrawingProps } from '../kit';

/** The heat rises into the face. */
export const MAL1Intro1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.anger} />
    <Person
      x={122}
      y={244}
      scale={1.5}
      pose="half"
      outfit="sari"
      hair="bun"
      bindi
      mood="angry"
      look={0.5}
      colour={cloth.plum}
      left="hip"
      right="hip"
    />
    <Steam x={76} y={72} turn={-36} colour={tints.anger.main} />
    <Steam x={168} y={72} turn={36} colour={tints.anger.main} />
    <Rect x={228} y={64} width={24} height={124} rx={12} fill={paper} stroke={tints.anger.deep} strokeWidth={3} />
    <Circle cx={240} cy={194} r={20} fill={cloth.terracotta} stroke={tints.anger.deep} strokeWidth={3} />
    <Path
      d="M240 186V92"
      stroke={cloth.terracotta}
      strokeWidth={11}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Picture>
);
