/*
 * Draws four things about speaking and listening as flat SVG shapes around a local 0,0, which `At`
 * puts into the picture. One base colour gives a drawing its lighter and darker parts through
 * `lighten` and `shade`. Later shapes cover earlier ones, so the megaphone's grip goes in before
 * the horn that hides its top. `Waves` centres its bars whatever their number: ten of them, 7
 * apart, run from x -31.5 to 31.5, and an empty list draws nothing.
 */
import { Path, Rect } from 'react-native-svg';
import { At, type Place } from './At';
import { cloth, ink, lighten, paper, shade } from './palette';

/**
 * Each drawing takes out the props it uses itself and spreads the rest into `At`, so a field added
 * here ends up there unless it is taken out too.
 */
interface Coloured extends Place {
  /**
   * Left out, each drawing falls back on its own default; parts in `ink` or `paper` keep their
   * colour either way.
   */
  colour?: string;
}

/** The voice that is louder than it should be; it speaks to the right. About 90 by 90. */
export const Megaphone = ({ colour = cloth.terracotta, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M-22 8L-14 38Q-12 42 -8 41L0 39Q4 37 3 33L-4 6z" fill={shade(colour, 0.3)} />
    <Path d="M-40 -12Q-44 -12 -44 -8V8Q-44 12 -40 12H-18V-12z" fill={ink} />
    <Path d="M-20 -13L18 -32V32L-20 13z" fill={colour} />
    <Path d="M18 -36Q25 -36 25 -29V29Q25 36 18 36z" fill={lighten(colour, 0.4)} />
    <Path d="M34 -18L45 -26M36 0H49M34 18L45 26" stroke={colour} strokeWidth={5.5} strokeLinecap="round" />
  </At>
);

/** A microphone on its foot, 60 high. */
export const Microphone = ({ colour = cloth.indigo, ...place }: Coloured) => (
  <At {...place}>
    <Path
      d="M-16 -36V-30A16 16 0 0 0 16 -30V-36M0 -14V0M-12 0H12"
      stroke={ink}
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
    <Rect x={-10} y={-62} width={20} height={40} rx={10} fill={colour} />
    <Path d="M-5 -50H5M-5 -42H5" stroke={lighten(colour, 0.6)} strokeWidth={2.6} strokeLinecap="round" />
  </At>
);

/** A voice message: its bars stand around 0,0. */
export const Waves = ({
  colour = cloth.indigo,
  heights = [8, 18, 30, 14, 24, 36, 20, 10, 22, 12],
  ...place
}: Coloured & { heights?: readonly number[] }) => (
  <At {...place}>
    {heights.map((height, at) => (
      <Path
        key={at}
        d={`M${(at - (heights.length - 1) / 2) * 7} ${-height / 2}v${height}`}
        stroke={colour}
        strokeWidth={3.6}
        strokeLinecap="round"
      />
    ))}
  </At>
);

/** A laptop from behind, open on whatever is at 0. */
export const Laptop = ({ colour = cloth.slate, ...place }: Coloured) => (
  <At {...place}>
    <Rect x={-36} y={-46} width={72} height={46} rx={5} fill={colour} />
    <Path d="M-30 -41H30" stroke={lighten(colour, 0.3)} strokeWidth={2} strokeLinecap="round" />
    <Path d="M0 -20C-8 -26 -6 -32 -2 -31Q0 -30.5 0 -28Q0 -30.5 2 -31C6 -32 8 -26 0 -20z" fill={paper} />
    <Rect x={-44} y={-3} width={88} height={6} rx={3} fill={shade(colour, 0.3)} />
  </At>
);
