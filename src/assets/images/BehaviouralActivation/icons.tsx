/*
 * Ten small square drawings, each in a box of 100 by 100, so positions can be read as percentages
 * of the side. The shapes are the same kit pieces as in the large scenes, scaled to fill the
 * square. Props follow the box and are passed to Picture, which leaves the caller in charge of the
 * rest.
 */
import { Circle, Path } from 'react-native-svg';
import {
  At,
  Clock,
  cloth,
  Head,
  Heart,
  Note,
  Phone,
  Picture,
  Pot,
  Shoe,
  Sun,
  Tea,
  Tick,
  tints,
  type DrawingProps,
} from '../kit';
import { Calendar } from '../kit/film';
import { manu } from './cast';

/**
 * Used for the stairs of BAL31. Each step there is 28 wide, and the ball sits at x 22, the middle
 * of the first step from 8 to 36. Its lowest point is 55 plus 11, or 66, which leaves a gap of 2
 * above the step at 68. A larger radius needs a smaller cy, or the ball sinks into the stairs.
 */
const tint = tints.activation;

/** Doing comes first. */
export const BAIcon1 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Sun x={70} y={28} scale={0.72} />
    <Shoe x={56} y={62} scale={0.8} />
  </Picture>
);

/** The plan for the week. */
export const BAIcon2 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Calendar x={50} y={52} scale={0.95} days="scscssccscss" />
  </Picture>
);

/** What is tended comes into flower. */
export const BAIcon3 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Pot x={50} y={96} kind="flower" scale={1.1} />
  </Picture>
);

/** Small steps. */
export const BAL31 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Path d="M8 88V68H36V46H64V24H92V88z" fill={tint.main} />
    <Circle cx={22} cy={55} r={11} fill={cloth.marigold} />
  </Picture>
);

/** A fixed time. */
export const BAL32 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Clock x={50} y={50} scale={2.1} />
  </Picture>
);

/** Company. */
export const BAL33 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <At x={25} y={54} scale={1.2}>
      <Head {...manu} mood="smile" look={0.6} />
    </At>
    <At x={75} y={54} scale={1.2}>
      <Head hair="bun" bindi mood="smile" look={-0.6} />
    </At>
  </Picture>
);

/** Noted down. */
export const BAL34 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Note x={46} y={48} colour={cloth.cream} />
    <Tick x={70} y={72} scale={1.6} />
  </Picture>
);

/** Kindness. */
export const BAL35 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Heart x={50} y={56} scale={2.7} />
  </Picture>
);

/** A small treat. */
export const BAL36 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Circle cx={50} cy={50} r={46} fill={cloth.sand} />
    <Tea x={50} y={84} scale={1.3} />
  </Picture>
);

/** A call for help. */
export const BAL37 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Phone x={50} y={50} scale={1.1}>
      <Heart y={2} scale={0.85} />
    </Phone>
  </Picture>
);
