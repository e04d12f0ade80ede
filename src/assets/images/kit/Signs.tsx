import type { ReactNode } from 'react';
import { Circle, G, Path, Rect, Text } from 'react-native-svg';
import { At, type Place } from './At';
import { cloth, ink, lighten, paper, shade } from './palette';

interface Coloured extends Place {
  colour?: string;
}

/** Said aloud: the tail points down to 0,0; what is in it is placed around its middle. */
export const Bubble = ({
  colour = paper,
  width = 84,
  height = 50,
  children,
  ...place
}: Coloured & { width?: number; height?: number; children?: ReactNode }) => (
  <At {...place}>
    <Path d="M-4 -16H14L0 0z" fill={colour} />
    <Rect
      x={-width / 2 + 6}
      y={-height - 12}
      width={width}
      height={height}
      rx={Math.min(18, height / 2)}
      fill={colour}
    />
    <G transform={`translate(6 ${-height / 2 - 12}) scale(${place.flip ? -1 : 1} 1)`}>{children}</G>
  </At>
);

/** Only thought: a cloud with its trail of dots down to 0,0. */
export const Thought = ({ colour = paper, children, ...place }: Coloured & { children?: ReactNode }) => (
  <At {...place}>
    <Circle r={3} fill={colour} />
    <Circle cx={7} cy={-11} r={5} fill={colour} />
    <Path
      d="M-14 -30C-34 -32 -34 -58 -16 -60C-14 -80 16 -86 26 -72C42 -84 66 -72 60 -56C76 -50 70 -28 52 -30C42 -18 24 -18 16 -26C6 -18 -8 -20 -14 -30z"
      fill={colour}
    />
    <G transform={`translate(20 -50) scale(${place.flip ? -1 : 1} 1)`}>{children}</G>
  </At>
);

export const Heart = ({ colour = cloth.rose, ...place }: Coloured) => (
  <At {...place}>
    <Path d="M0 12C-14 2 -17 -5 -14 -11C-10 -18 -2 -16 0 -9C2 -16 10 -18 14 -11C17 -5 14 2 0 12z" fill={colour} />
  </At>
);

/** Written lines, for notes and bubbles without words of their own. */
export const Lines = ({
  colour = lighten(ink, 0.6),
  widths = [40, 32, 24],
  ...place
}: Coloured & { widths?: number[] }) => (
  <At {...place}>
    {widths.map((width, at) => (
      <Path key={at} d={`M0 ${at * 9}h${width}`} stroke={colour} strokeWidth={3.2} strokeLinecap="round" />
    ))}
  </At>
);

/** A sheet of paper, 64 by 80 around its middle. */
export const Note = ({ colour = paper, children, ...place }: Coloured & { children?: ReactNode }) => (
  <At {...place}>
    <Rect x={-32} y={-40} width={64} height={80} rx={5} fill={colour} stroke={shade(colour, 0.14)} strokeWidth={1} />
    {children ?? <Lines x={-21} y={-22} widths={[42, 42, 34, 42, 26]} />}
  </At>
);

export const Envelope = ({ colour = cloth.cream, seal = cloth.maroon, ...place }: Coloured & { seal?: string }) => (
  <At {...place}>
    <Rect x={-38} y={-26} width={76} height={52} rx={5} fill={colour} stroke={shade(colour, 0.2)} strokeWidth={1.4} />
    <Path d="M-36 -23L0 6L36 -23" stroke={shade(colour, 0.28)} strokeWidth={2} fill="none" strokeLinejoin="round" />
    <Heart y={5} scale={0.6} colour={seal} />
  </At>
);

export const Tick = ({ colour = cloth.leaf, ...place }: Coloured) => (
  <At {...place}>
    <Circle r={13} fill={colour} />
    <Path
      d="M-6 0L-1.5 5L6.5 -4"
      stroke={paper}
      strokeWidth={3.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </At>
);

/** Three lines that are ticked off, for a `Note`. */
export const Checklist = () =>
  [-22, 0, 22].map((y) => (
    <At key={y} y={y}>
      <Tick x={-17} scale={0.5} />
      <Lines x={-3} widths={[24]} colour={cloth.slate} />
    </At>
  ));

/** A folder that something looks out of; the thing stands at 0,0. */
export const Folder = ({ colour = cloth.marigold, children, ...place }: Coloured & { children: ReactNode }) => (
  <At {...place}>
    <Path d="M-34 -18Q-34 -24 -28 -24H-10L-4 -16H28Q34 -16 34 -10V26H-34z" fill={shade(colour)} />
    {children}
    <Path d="M-38 0Q-38 -5 -33 -5H33Q38 -5 38 0L34 28Q33 33 28 33H-28Q-33 33 -34 28z" fill={colour} />
  </At>
);

/** A worry that goes round and round. */
export const Tangle = ({ colour = ink, ...place }: Coloured) => (
  <At {...place}>
    <Path
      d="M-26 6C-20 -18 12 -22 14 -4C16 14 -18 16 -14 -2C-10 -20 26 -14 20 6C14 22 -24 16 -18 -8C-10 -26 20 -18 8 2C0 14 -12 8 -6 -2C0 -10 26 -4 30 8"
      stroke={colour}
      strokeWidth={2.6}
      strokeLinecap="round"
      fill="none"
    />
  </At>
);

export const Question = ({ colour = ink, ...place }: Coloured) => (
  <At {...place}>
    <Path
      d="M-8 -8C-8 -20 9 -20 9 -8C9 0 0 0 0 8"
      stroke={colour}
      strokeWidth={4.6}
      strokeLinecap="round"
      fill="none"
    />
    <Circle cy={17} r={3} fill={colour} />
  </At>
);

/** Words in a picture: one line each, so that a translator's longer text wraps instead of running out. */
export const Words = ({
  lines,
  size = 15,
  colour = ink,
  ...place
}: Coloured & { lines: readonly string[]; size?: number }) => (
  <At {...place}>
    {lines.map((line, at) => (
      <Text
        key={line}
        y={(at - (lines.length - 1) / 2) * size * 1.45 + size * 0.35}
        fontSize={size}
        fontWeight="600"
        fontFamily="Poppins-Regular"
        fill={colour}
        textAnchor="middle"
      >
        {line}
      </Text>
    ))}
  </At>
);

/** Breaks a text at its spaces into lines of one length, none much over `longest` letters. */
export const wrap = (text: string, longest = 22) => {
  const aim = text.length / Math.ceil(text.length / longest);
  return text.split(' ').reduce<string[]>((lines, word) => {
    const last = lines.at(-1);
    if (last && last.length + word.length / 2 <= aim) lines[lines.length - 1] = `${last} ${word}`;
    else lines.push(word);
    return lines;
  }, []);
};
