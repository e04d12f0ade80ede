/*
 * Tells of a runner in seven panels, who is hurt, stops, and comes back with the help of a coach
 * and a counsellor. Two local pieces carry the sport: Track lays the ground and its lanes under
 * whatever it is given, and Running adds striding legs to a figure made by actor. The same Running
 * serves near and far, by scale alone: 0.72 for the heroine, 0.55 for a rival behind her, and 0.2
 * for the two seen through the window in panel 3.
 */
import type { ReactNode } from 'react';
import {
  actor,
  At,
  Circle,
  Clinic,
  cloth,
  Counsellor,
  Heart,
  limb,
  Note,
  Outdoors,
  paper,
  Path,
  Puff,
  Question,
  Rect,
  Room,
  Says,
  Shoe,
  Sun,
  Throb,
  Window,
  type Film,
  type Mood,
  type Place,
} from '../kit/film';

const Deepa = actor({ outfit: 'tee', hair: 'plait', colour: cloth.marigold, trim: cloth.indigo, skin: 'deep' });
const Coach = actor({
  outfit: 'tee',
  build: 'broad',
  hair: 'bald',
  hairColour: 'grey',
  moustache: true,
  colour: cloth.indigo,
});
/**
 * Seen running in panels 1 and 3, while the heroine leads or sits it out.
 */
const Rival = actor({ outfit: 'tee', hair: 'bob', colour: cloth.teal, trim: cloth.slate });
/**
 * Two outlines joined into one path string, so both legs are filled in a single stroke of work.
 * Each takes three points from hip to foot and a pair of widths, 15 narrowing to 7. The front leg
 * ends at 34, 78 and the back leg at -74, 42, lifted behind.
 */
const stride = limb([10, -8], [52, 20], [34, 78], [15, 7]) + limb([-10, -8], [-22, 44], [-74, 42], [15, 7]);
/**
 * Renames who to Who because JSX takes a lower-case tag for a plain element. The place is spread
 * after the defaults, so a caller's y or scale wins: y 120 replaces 124 in panel 1. The legs come
 * before the figure, whose body then covers their upper ends. The pale strokes at 32, 82 and -78,
 * 40 sit on the feet of stride and must move with its end points. The figure stays at 0, 0 and
 * scale 1, since the wrapper does the placing.
 */
const Running = ({ who: Who, mood, ...place }: Place & { who: typeof Deepa; mood?: Mood }) => (
  <At y={124} scale={0.72} {...place}>
    <Path d={stride} fill={cloth.indigo} />
    <Path d="M32 82H50M-78 40L-82 58" stroke={paper} strokeWidth={11} strokeLinecap="round" />
    <Who x={0} y={0} scale={1} faces="right" lean={12} mood={mood} left={[48, 30, 40, 62]} right={[40, 44, 62, 18]} />
  </At>
);
/**
 * The three lanes run the full width of 320, at y 162, 178 and 196. The children follow them and
 * are painted on top, so runners stand over the lines.
 */
const Track = ({ children, sky }: { children: ReactNode; sky?: 'grey' }) => (
  <Outdoors sky={sky} ground="#D98C6C">
    <Path d="M0 162H320M0 178H320M0 196H320" stroke={paper} strokeWidth={2} />
    {children}
  </Outdoors>
);

/** A story of somebody strong, who learns from a counsellor as she does from her coach. */
export const film: Film = {
  Films_Runner_1: (
    <Track>
      <Path d="M246 150L262 202" stroke={paper} strokeWidth={9} />
      <Running who={Rival} x={64} y={120} scale={0.55} />
      <Running who={Deepa} x={196} mood="smile" />
    </Track>
  ),
  Films_Runner_2: (
    <Track sky="grey">
      <Deepa mood="worried" right="temple" left="belly">
        <Heart y={30} colour="#B8433A" />
      </Deepa>
      <Throb x={160} y={110} scale={2.4} />
    </Track>
  ),
  Films_Runner_3: (
    <Room>
      <Window x={236} y={80} scale={1.1} />
      <Running who={Rival} x={216} y={118} scale={0.2} />
      <Running who={Rival} x={262} y={118} scale={0.2} />
      <Deepa pose="knees" x={96} faces="left" mood="sad" />
      <Shoe x={170} y={176} scale={0.5} />
    </Room>
  ),
  Films_Runner_4: (
    <Track>
      <Deepa x={78} faces="right" mood="worried" />
      <Coach x={250} faces="left" mood="speaking" right="offer" />
      <Says x={180} y={72} flip>
        <Shoe x={-8} scale={0.36} />
        <Question x={20} y={-1} scale={0.6} />
      </Says>
    </Track>
  ),
  Films_Runner_5: (
    <Clinic>
      <Rect x={168} y={20} width={84} height={146} rx={3} fill={cloth.teal} />
      <Circle cx={180} cy={104} r={4} fill={cloth.marigold} />
      <Heart x={216} y={46} colour={paper} />
      <Deepa x={112} faces="right" mood="worried" right="wave" left="heart" />
      <Puff x={190} y={78} scale={0.6} />
    </Clinic>
  ),
  Films_Runner_6: (
    <Clinic>
      <Note x={160} y={78} scale={1.4}>
        <Path d="M-22 26h14v-14h14v-14h16" stroke={cloth.teal} strokeWidth={4} fill="none" />
        <Sun x={12} y={-20} scale={0.4} />
      </Note>
      <Deepa pose="chair" x={70} faces="right" right="point" />
      <Counsellor pose="chair" x={252} faces="left" />
    </Clinic>
  ),
  Films_Runner_7: (
    <Track>
      <Coach pose="stand" x={48} y={166} scale={0.5} faces="right" mood="smile" right="high" />
      <Puff x={140} y={96} flip />
      <Running who={Deepa} x={196} mood="smile" />
    </Track>
  ),
};
