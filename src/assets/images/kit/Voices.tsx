import type { ReactNode } from 'react';
import { Blob, Ground } from './Nature';
import { cloth, type Tint } from './palette';
import { Picture, type DrawingProps } from './Picture';
import { Bubble, Words, wrap } from './Signs';

const bubbles = [
  { colour: cloth.plum, x: 144, y: 72 },
  { colour: cloth.slate, x: 68, y: 140 },
  { colour: cloth.maroon, x: 232, y: 140, flip: true },
] as const;

interface VoicesProps extends DrawingProps {
  tint: Tint;
  /** 1 to 3 are said, 4 stands beneath. */
  words: (number: 1 | 2 | 3 | 4) => string;
  /** Who hears them; the ground is at 296. */
  children: ReactNode;
}

/** The first page of a module: three things that go through somebody's head, and a sentence about them. */
export const Voices = ({ tint, words, children, ...size }: VoicesProps) => (
  <Picture box={[300, 372]} {...size}>
    <Blob y={56} tint={tint} />
    <Ground y={296} colour={tint.soft} />
    {([1, 2, 3] as const).map((number) => (
      <Bubble key={number} width={140} height={54} {...bubbles[number - 1]}>
        <Words lines={wrap(words(number), 15)} size={15} colour="#FFFFFF" />
      </Bubble>
    ))}
    {children}
    <Words lines={wrap(words(4), 26)} x={150} y={342} size={18} />
  </Picture>
);
