/*
 * Draws a head in two stages, so that a body can be painted between them: HairBehind gives what
 * hangs behind the shoulders, Head the rest. Both need the same props, since they share hairTone
 * and turn by tilt around 0,20, near the chin; different values would pull hair and head apart.
 * Head then chooses between a view from behind and a front view. The front is layered as ears,
 * skull, Face and fringe, so that hair lies over the forehead.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { cloth, hairs, ink, lighten, mix, shade, skins } from './palette';

export type Mood = 'calm' | 'smile' | 'plain' | 'sad' | 'worried' | 'angry' | 'speaking' | 'tears';
type Hair = 'short' | 'side' | 'curly' | 'bald' | 'bun' | 'plait' | 'long' | 'bob' | 'scarf' | 'turban';

export interface HeadProps {
  skin?: keyof typeof skins;
  hair?: Hair;
  hairColour?: keyof typeof hairs;
  /** Colour of a headscarf or turban. */
  wrap?: string;
  mood?: Mood;
  /** Where the face turns to: -1 is the viewer's left, 1 the right. */
  look?: number;
  /** Degrees; positive leans towards the viewer's right. */
  tilt?: number;
  beard?: boolean;
  moustache?: boolean;
  glasses?: boolean;
  bindi?: boolean;
  back?: boolean;
}

/**
 * Brows are drawn for the eye on the viewer's right and mirrored for the other, so x -3.5 is the
 * inner end. As y grows downwards, sad lifts that end with -1.8 and angry lowers it with 1.6.
 * Mouths are drawn around their own origin, which Face moves to y 11.6. The Record type demands an
 * entry for a new mood.
 */
const browAndMouth: Record<Mood, { brow: string; mouth: string; eyes: 'open' | 'closed' | 'down' }> = {
  calm: { brow: 'M-3.5 0Q0 -1.6 3.5 .2', mouth: 'M-4 0Q0 2.6 4 0', eyes: 'closed' },
  smile: { brow: 'M-3.5 0Q0 -2 3.5 .2', mouth: 'M-5 -.6Q0 5 5 -.6', eyes: 'open' },
  plain: { brow: 'M-3.5 0Q0 -1.4 3.5 .2', mouth: 'M-3.4 0Q0 1 3.4 0', eyes: 'open' },
  sad: { brow: 'M-3.5 -1.8Q0 -.8 3.5 1.4', mouth: 'M-3.6 1Q0 -1.6 3.6 1', eyes: 'down' },
  worried: { brow: 'M-3.5 -2Q0 -1 3.5 1.2', mouth: 'M-3.6 .6Q-1.4 -1 0 .3T3.6 .2', eyes: 'open' },
  angry: { brow: 'M-3.5 1.6Q0 -.4 3.5 -1.4', mouth: 'M-3.6 1.2Q0 -1.2 3.6 1.2', eyes: 'open' },
  speaking: { brow: 'M-3.5 0Q0 -2.2 3.5 0', mouth: 'M-3.6 -.4Q0 -1.4 3.6 -.4Q2.6 4 0 4T-3.6 -.4z', eyes: 'open' },
  tears: { brow: 'M-3.5 -1.8Q0 -.8 3.5 1.4', mouth: 'M-3.6 1Q0 -1.6 3.6 1', eyes: 'closed' },
};

/**
 * The sides stand at x 15.5, where Head also puts the ears, and the chin at y 20.5 lies close to
 * the pivot of the tilt. A change of outline has to be followed in those places and in the
 * fringes.
 */
const skull =
  'M-15.5 -5C-16 -25 16 -25 15.5 -5C15.5 5 13.5 11 9.5 15.5C6 19.5 3 20.5 0 20.5C-3 20.5 -6 19.5 -9.5 15.5C-13.5 11 -15.5 5 -15.5 -5z';

/**
 * Shared by bun, plait and long, which differ in what hangs behind or beside the head; an edit
 * here changes the three together.
 */
const parted = 'M0 -23C-14 -27 -20 -13 -16.5 3C-14 -3 -13 -9 -1 -17.5C10 -12 14 -5 16.5 3C20 -13 14 -27 0 -23z';

/** Hair in front of the face. */
const fringe: Record<Hair, string> = {
  short:
    'M-16.5 1C-20 -17 -12 -27 3 -27C15 -27 19 -15 16.5 1C14.5 -3 14 -8 12 -12C3 -9 -7 -10 -11.5 -14C-13.5 -9 -14.5 -4 -16.5 1z',
  side: 'M-16.5 2C-21 -15 -13 -26 -1 -27.5C13 -30 20 -16 16.5 1C15 -5 14 -10 9 -14C0 -8 -10 -8.5 -13 -10C-14 -5 -15 -2 -16.5 2z',
  curly:
    'M-16 2C-21 1 -22 -5 -19 -8C-22 -13 -18 -18 -14.5 -18C-14 -24 -7 -27 -3 -24.5C1 -29 9 -27.5 10.5 -23C16 -23 19.5 -17 17.5 -13C21.5 -10 21 -2 16 2C15 -3 14.5 -7 11 -10C8 -8 4 -9 2 -12C-2 -8.5 -7 -9 -9.5 -11C-13 -9 -14.5 -3 -16 2z',
  bald: 'M-16 3C-20 -4 -18 -12 -14.5 -14C-13.5 -8 -14.5 -2 -16 3zM16 3C20 -4 18 -12 14.5 -14C13.5 -8 14.5 -2 16 3z',
  bun: parted,
  plait: parted,
  long: parted,
  bob: 'M-17 6C-21 -16 -12 -27 1 -26.5C14 -26.5 20 -15 17 6C15 0 14 -6 12.5 -10C4 -8.5 -6 -9 -12 -11C-13.5 -6 -15 0 -17 6z',
  scarf:
    'M0 -26C-18 -26 -22 -8 -19 6C-17 16 -9 22 0 26C9 22 17 16 19 6C22 -8 18 -26 0 -26zM0 -16.5C9 -16.5 14 -10 14 -1C14 9 7 19 0 19C-7 19 -14 9 -14 -1C-14 -10 -9 -16.5 0 -16.5z',
  turban: 'M-18 -4C-24 -18 -14 -32 0 -32C14 -32 24 -18 18 -4C12 -11 5 -14 0 -17C-5 -14 -12 -11 -18 -4z',
};

/** Hair behind neck and shoulders. */
const fall: Partial<Record<Hair, string>> = {
  long: 'M-17 -6C-21 10 -23 26 -18 42C-8 46 8 46 18 42C23 26 21 10 17 -6z',
  bob: 'M-17 -6C-21 6 -21 16 -15 20L15 20C21 16 21 6 17 -6z',
  scarf: 'M-19 0C-22 16 -24 26 -30 38L30 38C24 26 22 16 19 0z',
  plait: 'M-16 -4C-18 6 -14 12 -8 14L8 14C14 12 18 6 16 -4z',
};

/**
 * The view from behind draws no skull, so one of these outlines forms the whole head there,
 * between the two ears.
 */
const nape = {
  full: 'M0 -26C-22 -26 -20 4 -13 14C-6 18 6 18 13 14C20 4 22 -26 0 -26z',
  short: 'M0 -27C-20 -27 -20 -8 -15.5 5C-13 13 -6 14 0 14C6 14 13 13 15.5 5C20 -8 20 -27 0 -27z',
};

const covered = (hair: Hair) => hair === 'scarf' || hair === 'turban';

/**
 * A scarf or turban takes wrap and ignores hairColour; for other styles wrap has no effect. The
 * defaults 'short' and 'black' are repeated in HairBehind, Head and Face and must be kept in step.
 */
const hairTone = ({ hair = 'short', hairColour = 'black', wrap = cloth.teal }: HeadProps) =>
  covered(hair) ? wrap : hairs[hairColour];

/** What hangs behind the shoulders has to be drawn before the body. */
export const HairBehind = (props: HeadProps) => {
  const { hair = 'short', look = 0, tilt = 0, back } = props;
  const tone = hairTone(props);
  // From behind, long hair, bun and plait lie on top of the head, and Head paints them itself;
  // drawing them here as well would show them twice.
  if (back) return null;
  return (
    <G transform={`rotate(${tilt} 0 20)`}>
      {fall[hair] && <Path d={fall[hair]} fill={shade(tone, 0.2)} />}
      {hair === 'bun' && <Circle cx={look > 0 ? -13 : 13} cy={6} r={8.5} fill={tone} />}
    </G>
  );
};

/**
 * Open eyes move with look, while closed and lowered ones keep their place within the face.
 */
const Eyes = ({ kind, look }: { kind: 'open' | 'closed' | 'down'; look: number }) => (
  <>
    {[-6.4, 6.4].map((x) =>
      kind === 'open' ? (
        <Ellipse key={x} cx={x + look} cy={0} rx={1.7} ry={2.1} fill={ink} />
      ) : (
        <Path
          key={x}
          d={kind === 'closed' ? `M${x - 3} -.5q3 3 6 0` : `M${x - 3} .2q3 1.8 6 0`}
          stroke={ink}
          strokeWidth={1.4}
          strokeLinecap="round"
          fill="none"
        />
      ),
    )}
  </>
);

const Face = ({ mood = 'smile', look = 0, glasses, bindi, beard, moustache, ...rest }: HeadProps) => {
  const { brow, mouth, eyes } = browAndMouth[mood];
  const skin = skins[rest.skin ?? 'wheat'];
  // Beard, moustache and brows take the hair's own colour and not hairTone, so they don't turn
  // into the colour of a turban.
  const hair = hairs[rest.hairColour ?? 'black'];
  // Slides the features over a skull that stays put. The beard's ends subtract the shift again to
  // stay at the ears: with look 1, aside is 4, the left end is written at -19 and lands at -15.
  const aside = look * 4;
  // Spread before the other attributes where a path needs its own value, since the later one wins:
  // the nose narrows strokeWidth to 1.2 and the mouth sets its fill after it.
  const line = { fill: 'none', strokeLinecap: 'round', strokeWidth: 1.4 } as const;
  return (
    <G x={aside}>
      <Circle cx={-9 + aside * 0.2} cy={6} r={3.6} fill={mix(skin, cloth.terracotta, 0.45)} opacity={0.5} />
      <Circle cx={9 + aside * 0.2} cy={6} r={3.6} fill={mix(skin, cloth.terracotta, 0.45)} opacity={0.5} />
      {beard && (
        <Path
          d={`M${-15 - aside} 0C-14 8 -7 6 0 6C7 6 14 8 ${15 - aside} 0C16 12 9 22.5 0 23C-9 22.5 -16 12 ${-15 - aside} 0z`}
          fill={hair}
        />
      )}
      <Eyes kind={eyes} look={look * 0.6} />
      <Path d={brow} transform="translate(-6.8 -5.8) scale(-1 1)" stroke={hair} {...line} />
      <Path d={brow} transform="translate(6.8 -5.8)" stroke={hair} {...line} />
      <Path
        d={`M${look < 0 ? 1 : -1} 1.5q${look < 0 ? -3 : 3} 4 ${look < 0 ? -0.5 : 0.5} 4.5`}
        stroke={shade(skin, 0.35)}
        {...line}
        strokeWidth={1.2}
      />
      {moustache && <Path d="M-6.5 9.8Q-3 6.8 0 8.3Q3 6.8 6.5 9.8Q3 9.8 0 9.8T-6.5 9.8z" fill={hair} />}
      <Path
        d={mouth}
        transform="translate(0 11.6)"
        stroke={beard ? lighten(skin, 0.2) : mix(skin, cloth.maroon, 0.7)}
        {...line}
        fill={mood === 'speaking' ? cloth.maroon : 'none'}
      />
      {bindi && <Circle cx={0} cy={-8} r={1.3} fill={cloth.maroon} />}
      {glasses && (
        <Path
          d="M-11 0a4.6 4.6 0 1 0 9.2 0a4.6 4.6 0 1 0-9.2 0M1.8 0a4.6 4.6 0 1 0 9.2 0a4.6 4.6 0 1 0-9.2 0M-1.8 -.5Q0 -1.6 1.8 -.5"
          stroke={ink}
          {...line}
          strokeWidth={1.1}
        />
      )}
      {mood === 'tears' && <Path d="M8 3q-2.4 3.6 0 4.6q2.4 -1 0 -4.6z" fill={cloth.sky} />}
    </G>
  );
};

const Ear = ({ x, skin }: { x: number; skin: string }) => (
  <Ellipse cx={x} cy={2} rx={2.8} ry={4.2} fill={shade(skin, 0.08)} />
);

/** The middle of the face is at 0,0; the head is some 44 high. */
export const Head = (props: HeadProps) => {
  const { hair = 'short', look = 0, tilt = 0, back } = props;
  const skin = skins[props.skin ?? 'wheat'];
  const tone = hairTone(props);
  if (back) {
    return (
      <G transform={`rotate(${tilt} 0 20)`}>
        <Ear x={-15.5} skin={skin} />
        <Ear x={15.5} skin={skin} />
        <Path d={hair === 'short' || hair === 'side' || hair === 'curly' ? nape.short : nape.full} fill={tone} />
        {hair === 'long' && <Path d={fall.long} fill={tone} />}
        {hair === 'bun' && <Circle cx={0} cy={4} r={9.5} fill={lighten(tone, 0.08)} />}
        {hair === 'plait' && <Plait tone={tone} x={0} y={14} />}
      </G>
    );
  }
  // From look 0.7 on, the ear on the side the face turns to is left out; at 0.5 both show, at -16
  // and 15. The fringe uses evenodd so that the scarf's inner outline stays a hole for the face,
  // whichever way the path runs.
  return (
    <G transform={`rotate(${tilt} 0 20)`}>
      {hair !== 'scarf' && look > -0.7 && <Ear x={-15.5 - look} skin={skin} />}
      {hair !== 'scarf' && look < 0.7 && <Ear x={15.5 - look} skin={skin} />}
      <Path d={skull} fill={skin} />
      <Face {...props} />
      <Path d={fringe[hair]} fill={tone} fillRule="evenodd" />
      {hair === 'turban' && (
        <Path
          d="M-17 -10Q-4 -26 14 -26M-19 -16Q-8 -30 6 -31M17 -9Q8 -22 0 -25"
          stroke={shade(tone, 0.22)}
          strokeWidth={1.3}
          fill="none"
        />
      )}
      {hair === 'plait' && <Plait tone={tone} x={look > 0 ? -15 : 15} y={15} />}
    </G>
  );
};

/**
 * Six knots 7 apart swing between x -1.6 and 1.6 while their rx shrinks from 5.6 to 3.6; the band
 * at y 41 follows the last knot at 35. In the front view Head hangs it on the side away from look.
 * Head may use this const although it stands further down, because it is read at render time.
 */
const Plait = ({ tone, x, y }: { tone: string; x: number; y: number }) => (
  <G x={x} y={y}>
    {[0, 1, 2, 3, 4, 5].map((knot) => (
      <Ellipse
        key={knot}
        cx={knot % 2 ? 1.6 : -1.6}
        cy={knot * 7}
        rx={5.6 - knot * 0.4}
        ry={5}
        fill={knot % 2 ? tone : lighten(tone, 0.1)}
      />
    ))}
    <Circle cx={0} cy={41} r={3} fill={cloth.marigold} />
    <Path d="M-2.5 43Q-4 50 0 52Q4 50 2.5 43z" fill={tone} />
  </G>
);
