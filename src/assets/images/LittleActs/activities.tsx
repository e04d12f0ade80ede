/**
 * The pictures that the local backend sends with its activities, each named as its activity. The app does not
 * pack them: `SAVE=content/media/littleActs npm run pictures LittleActs/activities` writes them as files.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import {
  At,
  Bloom,
  Bubble,
  cloth,
  Heart,
  ink,
  Leaf,
  Moon,
  Note,
  paper,
  Person,
  Tick,
  Tile,
  tints,
  Umbrella,
  Lines,
  Tea,
  CuppedHands,
  type DrawingProps,
} from '../kit';

const half = { pose: 'half', y: 100, scale: 0.62 } as const;

/** A hand on one's own heart, and a kind word. */
export const GentleWords = (props: DrawingProps) => (
  <Tile tint={tints.letters} {...props}>
    <Person x={42} {...half} hair="plait" outfit="salwar" mood="calm" tilt={8} right="heart" />
    <Bubble x={70} y={42} scale={0.62} width={52} height={42}>
      <Heart y={2} />
    </Bubble>
  </Tile>
);

/** The first line of the list is ticked. */
export const MadeAStart = (props: DrawingProps) => (
  <Tile tint={tints.worry} {...props}>
    <Note x={50} y={51} turn={-6}>
      <Tick x={-12} y={-18} />
      <Lines x={7} y={-18} widths={[14]} />
      {[8, 26].map((y) => (
        <At key={y} y={y}>
          <Circle cx={-15} r={5} stroke={cloth.slate} strokeWidth={2} fill="none" />
          <Lines x={-3} widths={[24]} />
        </At>
      ))}
    </Note>
  </Tile>
);

/** Rice, dal and greens on a steel plate. */
export const GoodFood = (props: DrawingProps) => (
  <Tile tint={tints.activation} {...props}>
    <Circle cx={50} cy={50} r={39} fill="#D5DAE2" stroke="#B9C1CC" strokeWidth={4} />
    <Circle cx={36} cy={34} r={11} fill={cloth.marigold} stroke={paper} strokeWidth={2.5} />
    <Circle cx={63} cy={33} r={11} fill={cloth.leaf} stroke={paper} strokeWidth={2.5} />
    <Circle cx={64} cy={62} r={16} fill={cloth.sand} />
    <Path d="M62 54h.1M71 61h.1M65 69h.1" stroke={cloth.terracotta} strokeWidth={3} strokeLinecap="round" />
    <Path d="M22 62Q22 49 37 49T53 63Q53 77 38 77T22 62z" fill={paper} />
  </Tile>
);

/** An hourglass, with time to spare. */
export const Patience = (props: DrawingProps) => (
  <Tile tint={tints.anxiety} {...props}>
    <Path d="M31 20H69C69 40 54 44 54 50S69 60 69 80H31C31 60 46 56 46 50S31 40 31 20z" fill={paper} />
    <Path d="M37 32H63C60 40 52 43 50 49C48 43 40 40 37 32zM35 80Q50 58 65 80z" fill={cloth.marigold} />
    <Path d="M50 50V70" stroke={cloth.marigold} strokeWidth={2} />
    <Path d="M28 19H72M28 81H72" stroke={cloth.terracotta} strokeWidth={6} strokeLinecap="round" />
  </Tile>
);

/** What is said comes out like quiet water. */
export const CalmVoice = (props: DrawingProps) => (
  <Tile tint={tints.calming} {...props}>
    <Person x={36} {...half} outfit="shirt" hair="side" moustache mood="calm" skin="brown" colour={cloth.indigo} />
    <Bubble x={66} y={44} scale={0.66} width={62} height={42}>
      <Path
        d="M-20 -6q5 -6 10 0t10 0t10 0t10 0M-20 8q5 -6 10 0t10 0t10 0t10 0"
        stroke={cloth.sky}
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
    </Bubble>
  </Tile>
);

/** Room for two under one umbrella. */
export const HelpedAStranger = (props: DrawingProps) => (
  <Tile tint={tints.barriers} {...props}>
    <Umbrella x={50} y={78} scale={0.5} colour={cloth.terracotta} />
    <Person x={31} {...half} scale={0.44} hair="curly" outfit="tee" mood="smile" look={0.8} right="offer" />
    <Person
      x={70}
      {...half}
      scale={0.42}
      hair="bun"
      hairColour="white"
      outfit="sari"
      mood="smile"
      look={-0.8}
      colour={cloth.maroon}
    />
  </Tile>
);

/** A word of thanks, handed over like a flower. */
export const Appreciation = (props: DrawingProps) => (
  <Tile tint={tints.selfDiscovery} {...props}>
    <Person x={27} {...half} scale={0.44} outfit="shirt" mood="speaking" look={0.9} skin="deep" right="offer" />
    <Person
      x={74}
      {...half}
      scale={0.44}
      hair="scarf"
      outfit="salwar"
      mood="smile"
      look={-0.9}
      colour={cloth.plum}
      right="heart"
    />
    <Bubble x={45} y={42} scale={0.66} width={56} height={40}>
      <Bloom scale={1.2} colour={cloth.rose} />
    </Bubble>
  </Tile>
);

/** At night, the good cup of tea comes back to mind. */
export const GoodMoments = (props: DrawingProps) => (
  <Tile tint={tints.anxiety} {...props}>
    <Rect width={100} height={100} rx={20} fill={cloth.indigo} />
    <Moon x={20} y={24} scale={0.5} />
    <Person x={30} {...half} scale={0.46} hair="long" mood="calm" tilt={10} colour={cloth.rose} />
    <Circle cx={48} cy={56} r={2.5} fill={paper} />
    <Circle cx={70} cy={34} r={23} fill={paper} />
    <Tea x={70} y={50} scale={0.7} />
  </Tile>
);

/** Seeing somebody through kinder glasses. */
export const NoJudging = (props: DrawingProps) => (
  <Tile tint={tints.selfCriticality} {...props}>
    <Path
      d="M44 52Q50 46 56 52M11 50L16 30Q18 25 24 27M89 50L84 30Q82 25 76 27"
      stroke={ink}
      strokeWidth={3.5}
      strokeLinecap="round"
      fill="none"
    />
    {[28, 72].map((x) => (
      <At key={x} x={x} y={56}>
        <Circle r={17} fill={paper} stroke={ink} strokeWidth={3.5} />
        <Heart y={2} scale={0.62} />
      </At>
    ))}
  </Tile>
);

/** Open hands, and the wind takes what they held. */
export const LettingGo = (props: DrawingProps) => (
  <Tile tint={tints.negativeThoughts} {...props}>
    <CuppedHands x={50} y={62} scale={0.52} />
    <Leaf x={42} y={56} turn={20} scale={0.5} colour={cloth.terracotta} />
    <Leaf x={54} y={36} turn={55} scale={0.45} colour={cloth.marigold} />
    <Leaf x={72} y={20} turn={80} scale={0.36} colour={cloth.terracotta} />
  </Tile>
);
