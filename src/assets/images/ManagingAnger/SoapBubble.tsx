/*
 * Draws a soap bubble and the ring of drops that replaces it. Both pick their colours by the same
 * `kind`, so giving both the same number keeps the splash in the colour of its bubble. In the
 * splash, twelve turns of 30 degrees close the circle, and every other drop is smaller, farther
 * out and in the next colour.
 */
import { Circle, Path } from 'react-native-svg';
import { At, cloth, lighten, Picture } from '../kit';

const films = [cloth.sky, cloth.lilac, cloth.rose, cloth.teal, cloth.marigold];
/**
 * Kinds wrap around: 4 is marigold and its shimmer, 5, is sky again. A negative or broken number
 * would find no colour, and the `!` hides that from the type check.
 */
const filmOf = (kind: number) => films[kind % films.length]!;
const arc = { strokeLinecap: 'round', fill: 'none' } as const;

/** A bubble to pop. Each `kind` has a colour of its own, with a shimmer of the next. */
export const SoapBubble = ({ kind = 0 }: { kind?: number }) => (
  <Picture box={[100, 100]}>
    <Circle cx={50} cy={50} r={42} fill={lighten(filmOf(kind), 0.62)} stroke={filmOf(kind)} strokeWidth={1.6} />
    <Circle cx={48} cy={47} r={36} fill={lighten(filmOf(kind), 0.76)} />
    <Circle cx={46} cy={44} r={27} fill={lighten(filmOf(kind), 0.86)} />
    <Path d="M85 54A35 35 0 0 1 54 85" stroke={lighten(filmOf(kind + 1), 0.3)} strokeWidth={4} {...arc} />
    <Path d="M18 44A33 33 0 0 1 36 20" stroke="#FFFFFF" strokeWidth={5.5} {...arc} />
    <Circle cx={46} cy={17} r={3} fill="#FFFFFF" />
  </Picture>
);

/** The drops that it bursts into. */
export const Splash = ({ kind = 0 }: { kind?: number }) => (
  <Picture box={[100, 100]}>
    {Array.from({ length: 12 }, (_, at) => (
      <At key={at} x={50} y={50} turn={at * 30}>
        <Circle cy={at % 2 ? -45 : -41} r={at % 2 ? 1.8 : 3.2} fill={filmOf(kind + (at % 2))} />
        <Path d="M-4 -34Q0 -35 4 -34" stroke={filmOf(kind)} strokeWidth={1.6} {...arc} />
      </At>
    ))}
  </Picture>
);
