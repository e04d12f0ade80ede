/*
 * Draws two postage stamps, two heads with headphones and a row of bars for sound. Stamps and
 * heads each have a frame of their own, which takes out the props meant for itself and hands the
 * rest, such as a size, to Picture. In a stamp the motif is painted after the pale sheet and
 * before the postmark, so the waves run across it.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import {
  At,
  cloth,
  Head,
  ink,
  lighten,
  Lotus,
  paper,
  Picture,
  tints,
  type DrawingProps,
  type HeadProps,
  type Tint,
} from '../kit';

/** A postage stamp with its teeth and the wavy lines of the postmark. */
const Stamp = ({ tint, children, ...size }: DrawingProps & { tint: Tint; children: ReactNode }) => (
  <Picture box={[110, 80]} {...size}>
    <Rect
      x={42}
      y={5}
      width={62}
      height={70}
      fill={tint.main}
      stroke={tint.main}
      strokeWidth={6}
      strokeDasharray="0 8.25"
      strokeLinecap="round"
    />
    <Rect x={47} y={10} width={52} height={60} rx={2} fill={tint.pale} />
    {children}
    <Path
      d="M4 46q7 -6 14 0t14 0t14 0M4 55q7 -6 14 0t14 0t14 0M4 64q7 -6 14 0t14 0t14 0"
      stroke={lighten(ink, 0.5)}
      strokeWidth={1.6}
      strokeLinecap="round"
      fill="none"
    />
  </Picture>
);

/** A lotus on still water. */
export const MLReflectiveStamp = (props: DrawingProps) => (
  <Stamp tint={tints.selfCriticality} {...props}>
    <Circle cx={87} cy={21} r={5} fill={cloth.marigold} />
    <Lotus x={73} y={44} scale={0.52} />
  </Stamp>
);

/** A small hill with a flag on it. */
export const MLChallengeStamp = (props: DrawingProps) => (
  <Stamp tint={tints.negativeThoughts} {...props}>
    <Path d="M47 70V62Q62 56 74 38Q86 54 99 58V70z" fill={cloth.plum} />
    <Path
      d="M64 68Q82 62 72 55Q68 50 74 43"
      stroke={paper}
      strokeWidth={2}
      strokeDasharray="1 4"
      strokeLinecap="round"
      fill="none"
    />
    <Path d="M74 39V17" stroke={ink} strokeWidth={2} strokeLinecap="round" />
    <Path d="M75 17L90 22.5L75 28z" fill={cloth.marigold} />
  </Stamp>
);

/**
 * The head is painted first, so that band and ear pieces lie over the hair. The band ends at -20
 * and 20, inside the ear pieces, which reach from 15 to 24 on either side. Its curve peaks at -30,
 * which the scale of 1.1 and the shift to 45 bring to 12, still within the disc that begins at 3.
 */
const Listener = ({ who, ...size }: DrawingProps & { who: HeadProps }) => (
  <Picture box={[80, 80]} {...size}>
    <Circle cx={40} cy={40} r={37} fill={paper} />
    <At x={40} y={45} scale={1.1}>
      <Head {...who} />
      <Path d="M-20 0C-25 -40 25 -40 20 0" stroke={cloth.terracotta} strokeWidth={3.5} fill="none" />
      <Rect x={-24} y={-8} width={9} height={18} rx={4} fill={cloth.terracotta} />
      <Rect x={15} y={-8} width={9} height={18} rx={4} fill={cloth.terracotta} />
    </At>
  </Picture>
);

/**
 * No skin is named, so that choice is left to Head.
 */
export const MLReflectiveAudio = (props: DrawingProps) => (
  <Listener who={{ hair: 'bun', mood: 'calm', bindi: true }} {...props} />
);

export const MLChallengeAudio = (props: DrawingProps) => (
  <Listener who={{ hair: 'curly', mood: 'smile', skin: 'brown' }} {...props} />
);

/**
 * Half the height of each bar, measured from the middle line at 10. The first, 2, gives "M2 8v4".
 * With the round caps a half of 8 spans 0.3 to 19.7, so a larger one would leave the box of 20.
 * Twelve bars end at x 90; a thirteenth would land at 98, beyond the width of 96.
 */
const LOUDNESS = [2, 5, 8, 4, 6, 8, 3, 6, 4, 7, 3, 2];

/** The rise and fall of a voice. */
export const Volume = (props: DrawingProps) => (
  <Picture box={[96, 20]} {...props}>
    <Path
      d={LOUDNESS.map((half, at) => `M${2 + at * 8} ${10 - half}v${half * 2}`).join('')}
      stroke={paper}
      strokeWidth={3.4}
      strokeLinecap="round"
    />
  </Picture>
);
