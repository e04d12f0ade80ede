import { Circle, Path } from 'react-native-svg';
import { At, cloth, lighten, paper, Picture } from '../kit';

const PETALS = 10;

/** From the outside in; each ring stands in the gaps of the last. */
const rings = [
  { scale: 1, colour: lighten(cloth.rose, 0.68) },
  { scale: 0.8, colour: lighten(cloth.rose, 0.42) },
  { scale: 0.6, colour: lighten(cloth.rose, 0.14) },
];

/** A lotus from above, wide open. */
export const BreathFlower = () => (
  <Picture box={[200, 200]}>
    {rings.map(({ scale, colour }, ring) =>
      Array.from({ length: PETALS }, (_, at) => (
        <At key={`${ring} ${at}`} x={100} y={100} scale={scale} turn={((at + ring / 2) * 360) / PETALS}>
          <Path d="M0 0C-28 -30 -24 -62 0 -84C24 -62 28 -30 0 0z" fill={colour} stroke={paper} strokeWidth={0.8} />
        </At>
      )),
    )}
  </Picture>
);

/** A ring of beads in these colours, clockwise from the top, lit as far as `now`. */
export const BreathBeads = ({ beads = [], now = 0 }: { beads?: readonly string[]; now?: number }) => (
  <Picture box={[200, 200]}>
    {beads.map((colour, at) => (
      <At key={at} x={100} y={100} turn={(at * 360) / beads.length}>
        <Circle cy={-93} r={at === now ? 6 : 3.6} fill={at <= now ? colour : lighten(colour, 0.7)} />
      </At>
    ))}
  </Picture>
);
