import { Circle, Path } from 'react-native-svg';
import { At, Blob, cloth, Person, Picture, shade, tints, type DrawingProps } from '../kit';

/** The body sounds its alarm. */
export const CSL1Intro = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.calming} kind={1} />
    <Person
      x={118}
      y={244}
      scale={1.55}
      pose="half"
      outfit="shirt"
      hair="side"
      skin="brown"
      mood="worried"
      look={0.6}
      colour={cloth.teal}
      left="heart"
      right="belly"
    />
    <At x={226} y={100} turn={14}>
      <Circle cy={30} r={8} fill={shade(cloth.marigold, 0.3)} />
      <Path d="M-32 28Q-22 18 -22 -2Q-22 -26 -4 -29V-35H4V-29Q22 -26 22 -2Q22 18 32 28z" fill={cloth.marigold} />
      <Path
        d="M-34 -22Q-42 -8 -38 6M34 -22Q42 -8 38 6M-44 -30Q-55 -10 -49 10M44 -30Q55 -10 49 10"
        stroke={cloth.terracotta}
        strokeWidth={3.4}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </At>
  </Picture>
);
