/*
 * Draws small emblems on a shared 110 by 100 canvas with a translucent disc behind them. Each
 * exported component hands its props to the common frame, which spreads them after its own box, so
 * a caller's values win. The artwork comes in as children and is painted over the disc.
 */
import type { ReactNode } from 'react';
import { Circle } from 'react-native-svg';
import { Bubble, Clock, cloth, paper, Person, Picture, Question, Tangle, Umbrella, type DrawingProps } from '../kit';
import { RainCloud } from '../kit/film/Sets';
import { Plus, Rupee, Tablets } from '../kit/film/Things';
import { Bus } from '../kit/film/Places';

/** A sign for each of the six groups of barriers, to stand on pale blue. */
const Sign = ({ children, ...size }: DrawingProps & { children: ReactNode }) => (
  <Picture box={[110, 100]} {...size}>
    <Circle cx={55} cy={52} r={47} fill={paper} opacity={0.7} />
    {children}
  </Picture>
);

/**
 * Shared placing for the half-length figures, with y 100 on the bottom edge of the box. Spread it
 * before a figure's own props, so that a scale of 0.38 given later replaces 0.5. The const
 * assertion keeps the pose as the literal 'half' instead of widening it to string.
 */
const bust = { y: 100, scale: 0.5, pose: 'half' } as const;

export const NeedGroup = (props: DrawingProps) => (
  <Sign {...props}>
    <Person {...bust} x={40} outfit="shirt" hair="short" mood="plain" look={0.6} right="cheek" />
    <Plus x={84} y={58} scale={0.85} />
    <Question x={84} y={24} scale={0.9} />
  </Sign>
);

/**
 * The middle figure is drawn after the two beside it, so it lies in front where they overlap;
 * looks of 1 and -1 turn the outer two inward.
 */
export const PeopleGroup = (props: DrawingProps) => (
  <Sign {...props}>
    <Person {...bust} x={18} scale={0.38} outfit="sari" hair="bun" mood="speaking" look={1} colour={cloth.slate} />
    <Person {...bust} x={92} scale={0.38} hair="bald" moustache mood="plain" look={-1} colour={cloth.slate} />
    <Person {...bust} x={55} outfit="salwar" hair="long" mood="worried" colour={cloth.rose} />
    <Bubble x={16} y={42} scale={0.36} colour={cloth.marigold}>
      <Question y={2} scale={1.1} />
    </Bubble>
  </Sign>
);

export const SupportGroup = (props: DrawingProps) => (
  <Sign {...props}>
    <Umbrella x={66} y={68} scale={0.52} />
    <Person {...bust} x={46} scale={0.42} outfit="tee" hair="curly" mood="sad" colour={cloth.marigold} />
    <RainCloud x={16} y={16} scale={0.4} />
  </Sign>
);

export const FeelingsGroup = (props: DrawingProps) => (
  <Sign {...props}>
    <Person {...bust} x={34} hair="side" skin="brown" mood="sad" look={0.5} colour={cloth.plum} right="heart" />
    <Bubble x={74} y={54} scale={0.62} colour={cloth.sand}>
      <Tangle scale={0.9} />
    </Bubble>
  </Sign>
);

export const TreatmentGroup = (props: DrawingProps) => (
  <Sign {...props}>
    <Tablets x={32} y={70} scale={0.9} />
    <Bubble x={76} y={86} scale={0.5} colour={cloth.lilac} />
    <Question x={55} y={28} scale={1.2} />
  </Sign>
);

export const PracticalGroup = (props: DrawingProps) => (
  <Sign {...props}>
    <Clock x={36} y={30} scale={0.85} />
    <Rupee x={75} y={30} scale={0.85} />
    <Bus x={55} y={92} scale={0.8} />
  </Sign>
);
