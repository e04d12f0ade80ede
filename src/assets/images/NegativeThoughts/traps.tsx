import { Circle, Path, Rect } from 'react-native-svg';
import { At, cloth, Head, Note, paper, Question, Tile, tints, type DrawingProps } from '../kit';

/** White or black. */
export const MNTTwoBoxes = (props: DrawingProps) => (
  <Tile tint={tints.negativeThoughts} {...props}>
    <Rect x={10} y={32} width={36} height={36} rx={5} fill={paper} />
    <Rect x={54} y={32} width={36} height={36} rx={5} fill={tints.negativeThoughts.deep} />
  </Tile>
);

/** Every arrow points at oneself. */
export const MNTMeMyI = (props: DrawingProps) => (
  <Tile tint={tints.negativeThoughts} {...props}>
    <At x={50} y={62} scale={1.1}>
      <Head hair="short" mood="sad" />
    </At>
    <Path
      d="M50 8V24M43 18L50 25L57 18M10 30L24 44M24 34V44H14M90 30L76 44M76 34V44H86"
      stroke={cloth.maroon}
      strokeWidth={4.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Tile>
);

/** A fortune-teller’s ball. */
export const MNTGuessWork = (props: DrawingProps) => (
  <Tile tint={tints.negativeThoughts} {...props}>
    <Path d="M26 86L34 68H66L74 86z" fill={cloth.plum} />
    <Circle cx={50} cy={44} r={30} fill={paper} />
    <Question x={50} y={43} scale={1.05} />
  </Tile>
);

/** A small stone, and the mountain that is made of it. */
export const MNTMax = (props: DrawingProps) => (
  <Tile tint={tints.negativeThoughts} {...props}>
    <Path d="M26 82L60 16L94 82z" fill={cloth.indigo} />
    <Path d="M49 37L60 16L71 37L64 33L59 40L55 33z" fill={paper} />
    <Circle cx={15} cy={76} r={6} fill={cloth.terracotta} />
  </Tile>
);

/** A list of rules, with an exclamation mark. */
export const MNTShould = (props: DrawingProps) => (
  <Tile tint={tints.negativeThoughts} {...props}>
    <Note x={42} y={50} scale={0.85} />
    <Path
      d="M82 24V58M82 74V75"
      stroke={cloth.maroon}
      strokeWidth={9}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Tile>
);

/** For ever and ever. */
export const MNTAbsolutely = (props: DrawingProps) => (
  <Tile tint={tints.negativeThoughts} {...props}>
    <Path
      d="M50 50C36 26 14 32 14 50S36 74 50 50S86 32 86 50S64 74 50 50z"
      stroke={cloth.indigo}
      strokeWidth={8}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Tile>
);

/** A tag with a cross on it. */
export const MNTBadLabels = (props: DrawingProps) => (
  <Tile tint={tints.negativeThoughts} {...props}>
    <At x={50} y={50} turn={-24}>
      <Path d="M-40 0L-20 -22H34V22H-20z" fill={cloth.maroon} />
      <Circle cx={-22} r={4.5} fill={paper} />
      <Path
        d="M0 -10L20 10M20 -10L0 10"
        stroke={paper}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </At>
  </Tile>
);
