import type { ReactNode } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { At } from './At';
import { Blob, Ground } from './Nature';
import type { Tint } from './palette';
import { Picture, type DrawingProps } from './Picture';
import { Words, wrap } from './Signs';

interface StageProps extends DrawingProps {
  tint: Tint;
  kind?: 0 | 1 | 2;
  children: ReactNode;
}

/** The usual picture of 300 by 260: a soft ground behind, and a floor at 240 to stand on. */
export const Stage = ({ tint, kind, children, ...size }: StageProps) => (
  <Picture box={[300, 260]} {...size}>
    <Blob tint={tint} kind={kind} />
    <Ground colour={tint.soft} />
    {children}
  </Picture>
);

const corners = [
  { x: 72, y: 46 },
  { x: 228, y: 46 },
  { x: 228, y: 232 },
  { x: 72, y: 232 },
];

const arrows = [
  { x: 150, y: 46, turn: 0 },
  { x: 228, y: 166, turn: 90 },
  { x: 150, y: 232, turn: 180 },
  { x: 72, y: 166, turn: 270 },
];

interface RoundProps extends DrawingProps {
  tint: Tint;
  /** Four, clockwise from the upper left. A sign has some 70 by 70 around 0,0. */
  stations: readonly { sign: ReactNode; words: string }[];
}

/** One thing leads to the next, and the last to the first again. */
export const ViciousCircle = ({ tint, stations, ...size }: RoundProps) => (
  <Picture box={[300, 334]} {...size}>
    {stations.map(({ sign, words }, at) => {
      const lines = wrap(words, 14);
      return (
        <G key={words}>
          <At {...corners[at]}>
            <Circle r={44} fill={tint.pale} />
            {sign}
            <Words lines={lines} y={48 + lines.length * 11} size={16} />
          </At>
          <At {...arrows[at]}>
            <Path
              d="M-14 0H14M5 -9L14 0L5 9"
              stroke={tint.deep}
              strokeWidth={4}
              strokeLinecap="round"
              strokeLinejoin="round"
              fill="none"
            />
          </At>
        </G>
      );
    })}
  </Picture>
);
