/*
 * Covers the doubts, choices and rights around getting help, then follows Imran from a sleepless
 * night to his fourth visit. Scenes that are composed freely use Scene and place each figure
 * themselves, while the talks use Session, which takes the visitor as who and draws the children
 * with it. For a talk, who is a fresh object that spreads the constant and then sets mood or arm,
 * so the shared constant stays unchanged. The caller's props come last on both wrappers and win
 * over a value of the same name.
 */
import { Path } from 'react-native-svg';
import {
  Bubble,
  Chair,
  cloth,
  Lines,
  Note,
  Person,
  Question,
  Table,
  Tangle,
  Thought,
  tints,
  Window,
  type DrawingProps,
} from '../kit';
import { Counsellor, Doctor } from '../kit/film/actors';
import { Says } from '../kit/film/Sets';
import { Padlock, Plus, Rupee, Tablets } from '../kit/film/Things';
import { Scene, Session, standing } from './cast';

/**
 * In the scenes where she stands, x, mood and arms are added on Person; in the talk they travel
 * through who instead, without an x. In the scene about rights the order of the parts matters: the
 * shield comes first, then the note, then the padlock, so that the lock lies over the file and the
 * file over the shield.
 */
const woman = standing({ outfit: 'salwar', hair: 'long', colour: cloth.leaf });
/**
 * Shared by the three Imran scenes, so he stays recognisable from one to the next. The night scene
 * replaces position, scale and pose to seat him on the floor. In the second, his three questions
 * stand at x -17, 0 and 17 on the note, and those offsets serve as React keys too, so they must
 * differ from each other.
 */
const imran = standing({ outfit: 'shirt', hair: 'short', beard: true, skin: 'brown', colour: cloth.indigo });

/** A chair is free, but she keeps her distance and her story locked. */
export const BB13IntroImage = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Person {...woman} x={48} scale={0.82} mood="worried" left="belly" right="heart" />
    <Thought colour={tints.barriers.soft} x={92} y={84} scale={0.85}>
      <Padlock scale={0.8} />
    </Thought>
    <Chair x={146} y={238} scale={0.85} colour={tints.barriers.main} />
    <Counsellor x={246} y={240} scale={0.85} pose="chair" faces="left" right="offer" />
  </Scene>
);

/** Talking therapy. */
export const BB13Nav1 = (props: DrawingProps) => (
  <Session kind={1} who={{ ...woman, mood: 'speaking', right: 'offer' }} tea {...props}>
    <Says x={122} y={80} />
  </Session>
);

/** Medicine, from a doctor and with a prescription. */
export const BB13Nav2 = (props: DrawingProps) => (
  <Scene kind={2} {...props}>
    <Doctor x={92} y={190} scale={1.16} faces="right" left="lap" right="offer" />
    <Table x={150} y={240} width={256} height={52} closed />
    <Note x={194} y={92} turn={6}>
      <Plus y={-18} scale={0.7} />
      <Lines x={-21} y={6} widths={[42, 42, 26]} />
    </Note>
    <Tablets x={232} y={164} scale={1.2} turn={0} />
  </Scene>
);

/** The law keeps her file under lock. */
export const BB13Rights = (props: DrawingProps) => (
  <Scene kind={2} {...props}>
    <Person {...woman} x={70} mood="smile" left="hip" right="offer" />
    <Path d="M204 44L272 68V130C272 176 240 204 204 220C168 204 136 176 136 130V68z" fill={tints.barriers.main} />
    <Note x={204} y={124} />
    <Padlock x={226} y={156} />
  </Scene>
);

/** Awake at night, Imran thinks of the cost and of the gossip. */
export const BB13Vig1 = (props: DrawingProps) => (
  <Scene {...props}>
    <Window x={58} y={104} scale={0.85} night colour={tints.barriers.main} />
    <Person {...imran} x={150} y={240} pose="floor" scale={1.1} look={0} mood="worried" left="lap" right="temple" />
    <Thought colour={tints.barriers.soft} x={206} y={96} scale={1.1}>
      <Rupee x={-18} scale={0.7} />
      <Says x={14} y={16} scale={0.45} colour={cloth.sand} />
    </Thought>
  </Scene>
);

/** He reads out his three questions. */
export const BB13Vig2 = (props: DrawingProps) => (
  <Session kind={1} who={{ ...imran, right: 'offer' }} helper={{ mood: 'speaking', right: 'offer' }} {...props}>
    <Note x={138} y={96} scale={0.95} turn={-6}>
      {[-17, 0, 17].map((x) => (
        <Question key={x} x={x} scale={0.65} />
      ))}
    </Note>
  </Session>
);

/** At the fourth visit he speaks of what weighs most. */
export const BB13Vig3 = (props: DrawingProps) => (
  <Session kind={2} who={{ ...imran, mood: 'speaking', right: 'heart' }} helper={{ mood: 'calm' }} tea {...props}>
    <Bubble x={120} y={84} width={70} height={54}>
      <Rupee x={-12} scale={0.7} />
      <Tangle x={14} scale={0.45} />
    </Bubble>
  </Session>
);
