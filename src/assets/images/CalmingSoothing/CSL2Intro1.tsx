import { Path } from 'react-native-svg';
import { Blob, cloth, Person, Picture, tints, Tree, type DrawingProps } from '../kit';

/** The wind blows, and the roots hold. */
export const CSL2Intro1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.calming} />
    <Path d="M22 192H278Q270 252 150 252T22 192z" fill={cloth.sand} />
    <Path
      d="M112 190V240M108 192Q88 212 52 214M116 192Q140 216 190 218M112 206Q98 226 80 234M112 208Q128 230 152 238M150 213L172 232"
      stroke="#8A5E48"
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Tree x={110} y={194} scale={0.92} />
    <Person
      x={196}
      y={194}
      scale={0.66}
      pose="floor"
      outfit="salwar"
      hair="bun"
      mood="calm"
      colour={cloth.terracotta}
      trim={cloth.cream}
      left="knee"
      right="knee"
    />
    <Path
      d="M208 46h44q12 0 12 -9t-12 -6M216 62h56M226 78h30q10 0 10 8t-10 6"
      stroke={tints.calming.main}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Picture>
);
