import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import { At, type Place } from '../At';
import { Window } from '../Home';
import { Cloud, Hills, Moon, Pot, Rain, Stars, Sun } from '../Nature';
import { cloth, ink, lighten, mix, paper, shade, tints, type Tint } from '../palette';
import { Bubble, Heart, Lines, Thought, Words } from '../Signs';
import { Counsellor } from './actors';
import { Plus } from './Things';

interface SetProps {
  children?: ReactNode;
}

const Fill = ({ colour, from = 0 }: { colour: string; from?: number }) => (
  <Rect x={-2} y={from - 2} width={324} height={204 - from} fill={colour} />
);

/** No place at all: for an idea, or a face. */
export const Plain = ({ tint = tints.barriers, children }: SetProps & { tint?: Tint }) => (
  <>
    <Fill colour={tint.soft} />
    <Circle cx={160} cy={120} r={135} fill={tint.pale} opacity={0.7} />
    {children}
  </>
);

/** `window` is where one is in the wall. */
export const Room = ({ night, window, children }: SetProps & { night?: boolean; window?: number }) => (
  <>
    <Fill colour={night ? '#7479B0' : '#FBE6C8'} />
    <Fill colour={night ? '#5B5F96' : '#E5C29A'} from={166} />
    {window !== undefined && <Window x={window} y={70} scale={0.72} night={night} colour={cloth.rose} />}
    {children}
  </>
);

export const Clinic = ({ children }: SetProps) => (
  <>
    <Fill colour="#D3EBE6" />
    <Fill colour="#A9D2CB" from={166} />
    <Plus x={298} y={22} scale={0.8} />
    <Pot x={18} y={172} scale={0.7} />
    {children}
  </>
);

const skies = {
  day: { sky: '#CDE9F3', land: '#BFDDA4', hills: tints.home.main },
  dawn: { sky: '#FCDDB8', land: '#CFDCA0', hills: cloth.terracotta },
  grey: { sky: '#BFC5D4', land: '#A9B7AE', hills: cloth.slate },
  storm: { sky: '#7B83A6', land: '#66788A', hills: undefined },
  night: { sky: '#4A5290', land: '#66709F', hills: undefined },
} as const;

/** Flat roofs with their water tanks, a temple tower and a dome. */
const roofs =
  'M-2 152V104H12V94H24V104H38V120H52L56 96H60L63 78H67L70 62H82L85 78H89L92 96H96L100 120H116V98H150V88H162V98H170V116H196V104Q194 84 214 76Q234 84 232 104V116H250V92H264V82H276V92H290V110H322V152z';

type OutdoorsProps = SetProps & { sky?: keyof typeof skies; ground?: string; town?: boolean };

export const Outdoors = ({ sky = 'day', ground = skies[sky].land, town, children }: OutdoorsProps) => (
  <>
    <Fill colour={skies[sky].sky} />
    {sky === 'day' && !town && <Sun x={290} y={28} scale={0.7} />}
    {sky === 'dawn' && <Sun x={262} y={96} scale={1.3} />}
    {sky === 'grey' && <Cloud x={270} y={30} colour="#9AA1B8" />}
    {sky === 'night' && <Stars x={24} y={24} scale={1.5} />}
    {sky === 'night' && <Moon x={290} y={28} scale={0.7} />}
    {sky === 'storm' && [40, 160, 280].map((x) => <RainCloud key={x} x={x} y={14} scale={1.6} colour="#565C80" />)}
    {town && <Path d={roofs} fill={shade(skies[sky].sky, 0.13)} />}
    {!town && skies[sky].hills && <Hills x={-20} y={152} scale={1.2} colour={skies[sky].hills} />}
    <Fill colour={ground} from={152} />
    {children}
  </>
);

export const RainCloud = ({ colour = '#8F96B0', ...place }: Place & { colour?: string }) => (
  <At {...place}>
    <Cloud colour={colour} />
    <Rain x={-2} y={16} scale={0.8} colour={lighten(cloth.sky, 0.15)} />
  </At>
);

/** The water lies over whatever is on it, so that boats sit in it. */
export const River = ({ sky = 'day', rough, children }: OutdoorsProps & { rough?: boolean }) => {
  const water = mix(cloth.sky, sky === 'storm' || sky === 'night' ? ink : paper, 0.35);
  const wave = rough ? 'q20 -22 40 0' : 'q20 -6 40 0';
  return (
    <Outdoors sky={sky} ground={water}>
      {children}
      <Path d={`M-12 184${wave.repeat(9)}V202H-12z`} fill={mix(water, cloth.indigo, 0.25)} />
    </Outdoors>
  );
};

/** Two places at once, as in a phone call. */
export const Split = ({ night, children }: SetProps & { night?: boolean }) => (
  <>
    <Fill colour={night ? '#7479B0' : '#FBE6C8'} />
    <Path d="M170 -2H322V202H150z" fill="#D3EBE6" />
    <Path d="M170 -2L150 202" stroke={paper} strokeWidth={5} />
    {children}
  </>
);

/** A round window onto something else: a memory, a detail, one of several. What it shows has 90 by 90. */
export const Inset = ({ colour = paper, children, ...place }: SetProps & Place & { colour?: string }) => (
  <At scale={0.7} {...place}>
    <Circle r={56} fill={colour} />
    {children}
  </At>
);

/** Speech; without anything in it, some lines. Its tail is at 0,0, on the left unless it is flipped. */
export const Says = ({ children, ...place }: SetProps & Place & { colour?: string }) => (
  <Bubble width={62} height={42} {...place}>
    {children ?? <Lines x={-19} y={-9} widths={[38, 38, 24]} />}
  </Bubble>
);

export const Thinks = ({ children, ...place }: SetProps & Place) => (
  <Thought scale={0.95} {...place}>
    {children}
  </Thought>
);

/** A helpline's number, as large as on a signboard; 112 is red wherever it stands. */
export const Helpline = ({ number, ...place }: Place & { number: '112' | '14416' | '14446' }) => (
  <At {...place}>
    <Rect x={-66} y={-22} width={132} height={44} rx={22} fill={number === '112' ? '#B8433A' : '#23756F'} />
    <Path
      d="M-52 -11h6l2.5 7l-3.3 2.5a18 18 0 0 0 8 8l2.5 -3.3l7 2.5v6q0 2.5 -3 2.3a24 24 0 0 1 -22 -22q0 -3 2.3 -3z"
      fill={paper}
    />
    <Words x={16} lines={[number]} size={24} colour={paper} />
  </At>
);

/** Somebody on the left has called Tele-MANAS, and is answered. */
export const Answered = ({ night, children }: SetProps & { night?: boolean }) => (
  <Split night={night}>
    {children}
    <Counsellor x={248} faces="left" calling />
    <Heart x={162} y={96} />
    <Helpline number="14416" x={164} y={24} scale={0.8} />
  </Split>
);

/** Both numbers, with room for somebody on the left. */
export const BothNumbers = ({ children }: SetProps) => (
  <Plain tint={tints.crisis}>
    {children}
    <Helpline number="112" x={226} y={68} scale={1.1} />
    <Helpline number="14416" x={226} y={132} scale={1.1} />
  </Plain>
);
