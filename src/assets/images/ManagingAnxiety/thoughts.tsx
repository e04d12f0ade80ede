/*
 * Draws the pictures that show how an anxious thought arises, feeds itself and can be read in
 * another way. The scenes are plain functions of their props and keep no state. Three of them
 * share one classroom and pass in only what differs: how the boy on the left looks, and what
 * floats above the desks. The round diagram is the one picture with words, which it asks for by
 * number while it renders.
 */
import type { ReactNode } from 'react';
import { Circle, Path } from 'react-native-svg';
import { numberedTexts } from '@/locales/numberedTexts';
import {
  At,
  Bubble,
  cloth,
  Head,
  Lines,
  Person,
  Phone,
  Picture,
  Pulse,
  Question,
  Stage,
  Table,
  Tangle,
  Thought,
  tints,
  ViciousCircle,
  Writing,
  type DrawingProps,
  type PersonProps,
} from '../kit';
import { House } from '../kit/film/Places';
import { Meal } from '../kit/film/Things';
import { imran, latha } from './cast';

const tint = tints.anxiety;

/** The alarm rings, and it is only a phone call. */
export const MAL1Screen0 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <At x={214} y={82} scale={1.3} turn={12}>
      <Path d="M-30 22Q-20 10 -20 -8A20 20 0 0 1 20 -8Q20 10 30 22z" fill={cloth.marigold} />
      <Circle cy={27} r={7} fill={cloth.terracotta} />
      <Circle cy={-31} r={5} fill={cloth.terracotta} />
      <Path
        d="M-34 -20q-8 12 -5 24M34 -20q8 12 5 24"
        stroke={cloth.terracotta}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </At>
    <Person {...latha} x={104} y={240} scale={0.94} mood="worried" look={0.7} left="heart" />
    <Table x={214} y={240} width={76} height={46} />
    <Phone x={214} y={170} scale={0.6} />
  </Stage>
);

/**
 * Made once on loading with the prefix that the diagram's texts share; the calls with 1 to 4 run
 * anew at each render.
 */
const inCircle = numberedTexts('picture_MAL1Screen1_');

/**
 * Here the caller's props come first, so the tint and stations below win over any of the same
 * name. Each station holds its number and its sign together: moving a whole entry keeps the pair,
 * while changing only the number puts the words beside another sign.
 */
export const MAL1Screen1 = (props: DrawingProps) => (
  <ViciousCircle
    {...props}
    tint={tint}
    stations={[
      {
        words: inCircle(1),
        sign: (
          <Thought x={-14} y={32} scale={0.7}>
            <Tangle colour={tint.deep} />
          </Thought>
        ),
      },
      { words: inCircle(2), sign: <Pulse scale={0.74} /> },
      { words: inCircle(3), sign: <House y={28} scale={0.58} /> },
      {
        words: inCircle(4),
        sign: (
          <At y={3} scale={1.35}>
            <Head {...imran} mood="worried" />
          </At>
        ),
      },
    ]}
  />
);

/** A thought. */
export const MAL1Screen3 = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Thought x={32} y={90} scale={0.92} colour={tint.soft}>
      <Tangle colour={tint.deep} />
    </Thought>
  </Picture>
);

/** The thought goes from her head onto the paper. */
export const MAL1Screen4 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Writing tint={tint} who={latha}>
      <Thought x={216} y={140} scale={0.8}>
        <Tangle colour={tint.deep} />
      </Thought>
    </Writing>
  </Picture>
);

/** Two classmates whisper. What Imran makes of it is up to the picture. */
const Classroom = ({ who, children, ...size }: DrawingProps & { who: PersonProps; children?: ReactNode }) => (
  <Stage tint={tint} kind={1} {...size}>
    <Person {...imran} x={80} y={200} scale={0.86} pose="half" look={0.7} left="lap" right="lap" {...who} />
    <Person
      x={200}
      y={200}
      scale={0.74}
      pose="half"
      outfit="tee"
      hair="curly"
      skin="deep"
      colour={cloth.terracotta}
      mood="speaking"
      look={0.9}
      tilt={8}
      right="chin"
      left="lap"
    />
    <Person
      x={252}
      y={200}
      scale={0.74}
      pose="half"
      outfit="salwar"
      hair="bob"
      colour={cloth.plum}
      mood="smile"
      look={-0.9}
      left="lap"
      right="lap"
    />
    <Table x={80} y={240} width={110} height={42} closed />
    <Table x={226} y={240} width={116} height={42} closed />
    {children}
  </Stage>
);

/**
 * Classroom spreads who after its own defaults, so the raised left hand replaces the one in the
 * lap while the right stays there. The bubble at 218 hangs between the classmates at 200 and 252.
 */
export const MAL1Screen8 = (props: DrawingProps) => (
  <Classroom {...props} who={{ mood: 'speaking', left: 'high' }}>
    <Bubble x={218} y={94} width={50} height={30}>
      <Lines x={-13} y={-4} widths={[26, 16]} />
    </Bubble>
  </Classroom>
);

/**
 * The cloud comes in as a child, which Classroom paints last, over people and desks. Only the
 * right hand leaves the lap.
 */
export const MAL1Screen9 = (props: DrawingProps) => (
  <Classroom {...props} who={{ mood: 'worried', right: 'heart' }}>
    <Thought x={114} y={92}>
      <Tangle colour={tint.deep} />
    </Thought>
  </Classroom>
);

/**
 * The cloud keeps the place it has in the worried scene, 114 by 92, so that only its content and
 * his face seem to change.
 */
export const MAL1Screen10 = (props: DrawingProps) => (
  <Classroom {...props} who={{ mood: 'smile', right: 'chin' }}>
    <Thought x={114} y={92}>
      <Meal x={-12} y={2} scale={0.8} />
      <Question x={28} y={-2} colour={tint.deep} />
    </Thought>
  </Classroom>
);
