import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import { At, type Place } from '../At';
import { Tea } from '../Home';
import { cloth, ink, lighten, mix, paper, shade } from '../palette';
import { Plus } from './Things';

/** Buildings, furniture and vehicles. Each has its foot at 0,0. */
type Holding = Place & { children?: ReactNode };

const wood = '#A8745A';
const lamplight = '#FCE9B2';

/** 150 wide and 120 high. */
export const Hospital = (place: Place) => (
  <At {...place}>
    <Path d="M-75 0V-84H-28V-116H28V-84H75V0z" fill={cloth.cream} stroke={cloth.sand} strokeWidth={2} />
    <Path d="M-80 -84H-28M28 -84H80M-33 -116H33M-26 -48H26" stroke={cloth.terracotta} strokeWidth={6} />
    <Path d="M-64 -62h30M34 -62h30M-64 -28h30M34 -28h30" stroke={cloth.sky} strokeWidth={17} strokeDasharray="12 6" />
    <Rect x={-16} y={-42} width={32} height={42} fill={cloth.teal} />
    <Plus y={-86} />
  </At>
);

/** 90 wide; whoever is in it is seen through a lit window. */
export const House = ({ colour = cloth.sand, children, ...place }: Holding & { colour?: string }) => (
  <At {...place}>
    <Rect x={-42} y={-78} width={84} height={78} fill={colour} />
    <Path d="M-52 -76L-34 -102H34L52 -76z" fill={shade(cloth.terracotta, 0.25)} />
    {children ? (
      <>
        <Rect x={-28} y={-68} width={56} height={52} rx={3} fill={lamplight} />
        <At y={-16}>{children}</At>
        <Path d="M-32 -15H32" stroke={wood} strokeWidth={4} />
      </>
    ) : (
      <Path d="M-30 0V-46a13 13 0 0 1 26 0V0zM8 -56H32V-32H8z" fill={mix(colour, cloth.indigo, 0.6)} />
    )}
  </At>
);

/** A stall with an awning, 120 wide; its wares stand at 0,0 of the counter. */
export const Stall = ({ colour = cloth.terracotta, children, ...place }: Holding & { colour?: string }) => (
  <At {...place}>
    <Path d="M-52 -50V-128M52 -50V-128" stroke={wood} strokeWidth={5} />
    <Rect x={-62} y={-144} width={124} height={24} rx={4} fill={paper} />
    <Path d="M-62 -132H62" stroke={colour} strokeWidth={24} strokeDasharray="17.7" />
    <Rect x={-56} y={-54} width={112} height={54} rx={3} fill={wood} />
    <At y={-56}>{children}</At>
  </At>
);

export const TeaStall = (place: Place) => (
  <Stall {...place}>
    <Path d="M-36 0Q-42 -30 -20 -30T-4 0zM-6 -12L8 -26L4 -8L-5 -3z" fill="#9AA3B2" />
    <Path d="M-31 -27Q-20 -48 -9 -27" stroke={ink} strokeWidth={2.5} fill="none" />
    <Tea x={30} scale={0.7} />
  </Stall>
);

/** For people in the "chair" pose of a film. */
export const Bench = ({ width = 190, ...place }: Place & { width?: number }) => (
  <At y={190} {...place}>
    <Path d={`M${14 - width / 2} 0V-84M${width / 2 - 14} 0V-84`} stroke={shade(wood)} strokeWidth={5} />
    <Path
      d={`M${-width / 2} -38h${width}M${-width / 2} -60h${width}M${-width / 2} -78h${width}`}
      stroke={wood}
      strokeWidth={10}
    />
  </At>
);

/** Stands before a half-figure; what lies on it has its foot at y 172. */
export const Desk = ({ x = 160, width = 324 }: { x?: number; width?: number }) => (
  <>
    <Rect x={x - width / 2 + 6} y={176} width={width - 12} height={26} fill={shade(wood)} />
    <Rect x={x - width / 2} y={170} width={width} height={11} rx={3} fill={wood} />
  </>
);

/** 170 long, for somebody to sit on in the "floor" or "knees" pose at y 160. */
export const Cot = (place: Place) => (
  <At y={192} {...place}>
    <Path d="M-84 0V-62M84 0V-40M-84 -18H84" stroke={wood} strokeWidth={8} strokeLinecap="round" />
    <Rect x={-80} y={-36} width={160} height={15} rx={6} fill={lighten(cloth.sky, 0.4)} />
    <Rect x={-78} y={-50} width={40} height={16} rx={8} fill={paper} />
  </At>
);

export const Bus = (place: Place) => (
  <At {...place}>
    <Rect x={-44} y={-48} width={88} height={40} rx={7} fill={cloth.terracotta} />
    <Path d="M-37 -34H40" stroke="#CDE9F3" strokeWidth={14} strokeDasharray="15 5" />
    <Path d="M-44 -19H44" stroke={cloth.cream} strokeWidth={4} />
    <Circle cx={-25} cy={-8} r={8} fill={ink} />
    <Circle cx={25} cy={-8} r={8} fill={ink} />
  </At>
);

/** Whoever is in it is a half-figure at 0,0. */
export const Boat = ({
  colour = wood,
  oar = true,
  children,
  ...place
}: Holding & { colour?: string; oar?: boolean }) => (
  <At y={186} {...place}>
    <At y={-20}>{children}</At>
    <Path d="M-74 -42Q0 -20 74 -42Q60 4 30 4H-30Q-60 4 -74 -42z" fill={colour} />
    <Path d="M-69 -32Q0 -12 69 -32" stroke={lighten(colour, 0.4)} strokeWidth={3} fill="none" />
    {oar && <Path d="M14 -56L-34 2" stroke={cloth.sand} strokeWidth={4} strokeLinecap="round" />}
    {oar && <Path d="M-26 -8L-38 7" stroke={cloth.sand} strokeWidth={10} strokeLinecap="round" />}
  </At>
);

/** A wall of six rows, 150 by 144, or 226 when `wide`. `gone` rows have a gap in the middle, counted from the top. */
export const Bricks = ({ gone = 0, wide, ...place }: Place & { gone?: number; wide?: boolean }) => (
  <At y={186} {...place}>
    {[0, 1, 2, 3, 4, 5].flatMap((row) => {
      const end = wide ? 113 : 75;
      const inner = row % 2 ? [-75, -38, 0, 38, 75] : [-94, -56, -19, 19, 56, 94];
      const joints = [-end, ...inner.filter((joint) => Math.abs(joint) < end), end];
      return joints.slice(1).map((right, at) => {
        const left = joints[at]!;
        if (row < gone && Math.abs(left + right) < 80) return null;
        return (
          <Rect
            key={`${row} ${at}`}
            x={left}
            y={row * 24 - 144}
            width={right - left}
            height={24}
            fill={shade(cloth.terracotta, ((row + at) % 3) * 0.07)}
            stroke="#F3CDB8"
            strokeWidth={2}
          />
        );
      });
    })}
  </At>
);

/** Three low steps that rise to the right, each 60 wide and 18 high. */
export const Steps = (place: Place) => (
  <At y={190} {...place}>
    <Path d="M0 0V-18H60V-36H120V-54H200V0z" fill={cloth.sand} />
    <Path d="M0 -18H60M60 -36H120M120 -54H200" stroke={paper} strokeWidth={4} />
  </At>
);

/** A path from the viewer's feet to the horizon. */
export const Road = ({ colour = cloth.sand }: { colour?: string }) => (
  <Path d="M20 202C90 176 210 176 232 150H256C260 180 220 186 200 202z" fill={colour} />
);
