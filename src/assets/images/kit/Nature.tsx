/*
 * Draws landscape, weather and plants as functions without state. Shapes go through At, except in
 * Ground and Sky, which take plain sizes and lie directly on the picture's grid. The plants build
 * on each other: Leaf draws one outline, Plant arranges leaves and a Bloom, and Pot sets a Plant
 * into clay. Colours travel down that chain, and an undefined one, such as Pot without leaf, makes
 * Plant use its own default. Plants, pot and tree have their foot at y 0 and grow into negative y.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { At, type Place } from './At';
import { cloth, lighten, mix, paper, shade, tints, type Tint } from './palette';

/**
 * Used by position: the first is the default for Plant and Tree, the second for Leaf, and the
 * third is mixed into the middle leaf of a broad plant. Reordering them changes those drawings.
 */
const greens = ['#4E9A78', '#6DB38A', '#8CC79B'] as const;
const bark = '#8A5E48';

/**
 * Picked by Blob's kind, whose type allows 0, 1 and 2; a further outline also needs that type
 * widened. The coordinates start at the top left, unlike most shapes here, which are drawn around
 * or above 0,0.
 */
const blobs = [
  'M58 40C96 4 150 22 196 18C250 14 292 56 288 112C285 160 296 196 252 222C208 246 160 236 108 240C56 244 14 220 12 168C10 118 24 74 58 40z',
  'M40 62C74 22 116 36 158 20C206 2 262 30 280 78C298 128 286 176 254 208C214 246 160 232 112 238C60 244 18 216 12 162C8 122 14 92 40 62z',
  'M84 26C130 0 178 20 218 28C266 40 296 88 288 138C282 184 258 226 206 236C158 244 120 232 76 234C32 234 6 196 12 148C18 100 40 50 84 26z',
] as const;

/** The soft ground that a drawing stands on, made for a grid of 300 by 260. */
export const Blob = ({ tint = tints.home, kind = 0, ...place }: Place & { tint?: Tint; kind?: 0 | 1 | 2 }) => (
  <At {...place}>
    <Path d={blobs[kind]} fill={tint.pale} />
  </At>
);

/**
 * y is the middle of the ellipse, not its upper edge: 240 covers 231 to 249. With a width of 300
 * the middle is at x 150 and rx is 138, so the ground runs from 12 to 288 and leaves a margin on
 * both sides.
 */
export const Ground = ({
  y = 240,
  width = 300,
  colour = tints.home.soft,
}: {
  y?: number;
  width?: number;
  colour?: string;
}) => <Ellipse cx={width / 2} cy={y} rx={width * 0.46} ry={9} fill={colour} />;

export const Sun = ({ colour = cloth.marigold, ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Circle r={30} fill={colour} opacity={0.18} />
    <Circle r={20} fill={colour} />
  </At>
);

/**
 * A large arc of radius 20 goes round the left, and a shorter one of radius 17 comes back with the
 * opposite sweep, which bites the crescent out on the right.
 */
export const Moon = ({ colour = '#FCE9B2', ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Path d="M6 -20A20 20 0 1 0 19 7A17 17 0 0 1 6 -20z" fill={colour} />
  </At>
);

/**
 * Rows are x, y and radius. The field starts at 0,0 and runs right to 152, so it isn't centred. x
 * serves as the key, so a new star needs an x of its own.
 */
export const Stars = ({ colour = '#FCE9B2', ...place }: Place & { colour?: string }) => (
  <At {...place}>
    {[
      [0, 0, 1.8],
      [34, -14, 1.2],
      [62, 6, 2],
      [96, -10, 1.3],
      [128, 8, 1.6],
      [20, 26, 1.2],
      [80, 30, 1.4],
      [152, -14, 1.9],
    ].map(([x, y, r]) => (
      <Circle key={x} cx={x} cy={y} r={r} fill={colour} />
    ))}
  </At>
);

export const Cloud = ({ colour = paper, ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Path d="M-30 10C-42 10 -42 -6 -29 -6C-28 -20 -8 -23 -3 -12C4 -20 20 -16 19 -4C34 -6 36 10 24 10z" fill={colour} />
  </At>
);

/** Three ranges, the farthest palest; 300 wide, the lowest line at 0. */
export const Hills = ({ colour = tints.home.main, ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Path d="M4 0Q44 -92 88 -60T150 -86T218 -62T296 0z" fill={lighten(colour, 0.72)} />
    <Path d="M0 0Q46 -66 104 -36T196 -46T300 0z" fill={lighten(colour, 0.52)} />
    <Path d="M8 0Q66 -40 142 -16T292 0z" fill={lighten(colour, 0.3)} />
  </At>
);

/**
 * The T commands mirror the previous control point, so one given curve makes crests and troughs
 * take turns along 300 units. The body reaches down to y 44, and the glints stay between 12 and
 * 32.
 */
export const Water = ({ colour = cloth.sky, ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Path d="M0 0Q18 -6 38 0T76 0T114 0T152 0T190 0T228 0T266 0T300 0V44H0z" fill={lighten(colour, 0.4)} />
    <Path
      d="M22 14h40M96 22h54M190 12h46M236 28h34M52 32h28"
      stroke={paper}
      strokeWidth={2}
      strokeLinecap="round"
      opacity={0.8}
    />
  </At>
);

/**
 * The stalk is at 0,0 and the tip at y -42, so leaves set at one spot with different turns fan out
 * from a common point. Plant relies on this.
 */
const leafAt = 'M0 0C-9 -12 -9 -28 0 -42C9 -28 9 -12 0 0z';

/** One leaf, its stalk at 0,0, pointing up. */
export const Leaf = ({ colour = greens[1], ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Path d={leafAt} fill={colour} />
    <Path d="M0 0V-34" stroke={shade(colour, 0.25)} strokeWidth={1.2} />
  </At>
);

/**
 * Plant has one branch for each of these and no fallback, so a new kind without a branch would
 * draw nothing.
 */
type PlantKind = 'grass' | 'fern' | 'broad' | 'sprout' | 'flower';

/**
 * Broad leaves are listed from the outer to the upright one, which ends on top. Fern pairs shrink
 * by 0.08 from 0.72 to 0.4, the size of the leaf at the tip, while x moves from -1 to 3 to follow
 * the bent stalk. bloom matters for 'flower' alone.
 */
export const Plant = ({
  kind = 'broad',
  colour = greens[0],
  bloom = cloth.rose,
  ...place
}: Place & { kind?: PlantKind; colour?: string; bloom?: string }) => {
  // Curved stalks need fill 'none', or the area under the bend would be filled. as const keeps
  // 'round' a literal type, as the strokeLinecap prop expects.
  const stalk = { stroke: shade(colour, 0.2), strokeWidth: 2, fill: 'none', strokeLinecap: 'round' } as const;
  return (
    <At {...place}>
      {kind === 'grass' && (
        <Path
          d="M-14 0Q-15 -14 -22 -20Q-10 -16 -8 0Q-8 -20 -12 -32Q-2 -22 -1 0Q2 -20 9 -28Q6 -14 6 0Q10 -12 19 -16Q13 -8 12 0z"
          fill={colour}
        />
      )}
      {kind === 'sprout' && (
        <>
          <Path d="M0 0Q-1 -14 0 -26" {...stalk} />
          <Leaf y={-24} turn={-52} scale={0.6} colour={colour} />
          <Leaf y={-24} turn={48} scale={0.7} colour={lighten(colour, 0.25)} />
        </>
      )}
      {kind === 'broad' && (
        <>
          <Leaf turn={-52} scale={1.1} colour={lighten(colour, 0.2)} />
          <Leaf turn={50} scale={1.15} colour={lighten(colour, 0.3)} />
          <Leaf turn={-24} scale={1.5} colour={colour} />
          <Leaf turn={22} scale={1.4} colour={colour} />
          <Leaf scale={1.75} colour={mix(colour, greens[2], 0.4)} />
        </>
      )}
      {kind === 'fern' && (
        <>
          <Path d="M0 0Q-4 -40 6 -78" {...stalk} />
          {[-12, -26, -40, -54, -67].map((y, at) => (
            <G key={y}>
              <Leaf x={-1 + at} y={y} turn={-64} scale={0.72 - at * 0.08} colour={colour} />
              <Leaf x={-1 + at} y={y - 4} turn={62} scale={0.72 - at * 0.08} colour={lighten(colour, 0.2)} />
            </G>
          ))}
          <Leaf x={6} y={-76} turn={8} scale={0.4} colour={colour} />
        </>
      )}
      {kind === 'flower' && (
        <>
          <Path d="M0 0Q-2 -20 0 -42" {...stalk} />
          <Leaf y={-8} turn={-48} scale={0.6} colour={colour} />
          <Leaf y={-14} turn={48} scale={0.55} colour={colour} />
          <Bloom y={-46} colour={bloom} />
        </>
      )}
    </At>
  );
};

/**
 * Six petals stand 60 degrees apart. Each reaches from 0.5 to 13.5 away from the middle, and the
 * disc of radius 4 comes last to cover the place where they meet. That disc keeps its tone
 * whatever colour is given.
 */
export const Bloom = ({ colour = cloth.marigold, ...place }: Place & { colour?: string }) => (
  <At {...place}>
    {[0, 60, 120, 180, 240, 300].map((turn) => (
      <Ellipse key={turn} cx={0} cy={-7} rx={4.6} ry={6.5} fill={colour} transform={`rotate(${turn})`} />
    ))}
    <Circle r={4} fill={lighten(cloth.marigold, 0.45)} />
  </At>
);

/** A plant in a clay pot, as on every window sill. */
export const Pot = ({
  kind = 'broad',
  colour = cloth.terracotta,
  leaf,
  ...place
}: Place & { kind?: PlantKind; colour?: string; leaf?: string }) => (
  <At {...place}>
    <Plant kind={kind} y={-26} scale={0.8} colour={leaf} />
    <Path d="M-15 -26H15L11 0H-11z" fill={colour} />
    <Path d="M-18 -32H18V-24H-18z" fill={shade(colour, 0.12)} />
  </At>
);

/** A broad old tree, some 200 high. */
export const Tree = ({ colour = greens[0], ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Path
      d="M-15 0C-7 -22 -8 -52 -12 -92L-44 -118L-38 -124L-8 -104L-4 -136H6L8 -106L36 -130L42 -124L14 -92C10 -52 10 -22 20 0Q2 -6 -15 0z"
      fill={bark}
    />
    <Path
      d="M-62 -92C-92 -92 -98 -130 -72 -138C-76 -168 -40 -180 -24 -166C-16 -194 32 -194 38 -168C62 -180 90 -158 80 -136C104 -126 94 -90 66 -92C54 -78 32 -82 26 -92C10 -80 -10 -82 -18 -94C-28 -80 -52 -80 -62 -92z"
      fill={colour}
    />
    <Path
      d="M-56 -110C-50 -104 -42 -104 -36 -110M-24 -142C-16 -134 -6 -134 0 -142M34 -120C42 -112 52 -112 58 -120M28 -152C34 -146 42 -146 48 -152M-58 -142C-54 -138 -48 -138 -44 -142"
      stroke={lighten(colour, 0.3)}
      strokeWidth={3}
      strokeLinecap="round"
      fill="none"
    />
  </At>
);

/**
 * Four drops, each falling 12 and drifting 4 to the left, start in turn at y 0 and 4 so that they
 * don't form a row.
 */
export const Rain = ({ colour = cloth.sky, ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Path d="M-22 0l-4 12M-6 4l-4 12M10 0l-4 12M26 4l-4 12" stroke={colour} strokeWidth={2.6} strokeLinecap="round" />
  </At>
);

/**
 * Fills from 0,0 without At, by default the 300 by 260 grid that Blob is made for. It is opaque if
 * its colour is, so it belongs before the rest of a scene.
 */
export const Sky = ({ colour, height = 260, width = 300 }: { colour: string; height?: number; width?: number }) => (
  <Rect width={width} height={height} rx={24} fill={colour} />
);
