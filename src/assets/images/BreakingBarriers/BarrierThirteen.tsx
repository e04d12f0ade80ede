import { Path } from 'react-native-svg';
import {
  Blob,
  Bubble,
  Chair,
  cloth,
  Ground,
  Lines,
  Note,
  Person,
  Picture,
  Question,
  Table,
  Tangle,
  Tea,
  Thought,
  tints,
  Window,
  type DrawingProps,
} from '../kit';
import { Says } from '../kit/film/Sets';
import { Padlock, Plus, Rupee, Tablets } from '../kit/film/Things';
import { Counsellor, Doctor } from '../kit/film/actors';

/** A chair is free, but she keeps her distance and her story locked. */
export const BB13IntroImage = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={1} />
    <Ground colour={tints.barriers.soft} />
    <Person
      x={48}
      y={242}
      scale={0.82}
      outfit="salwar"
      hair="long"
      colour={cloth.leaf}
      mood="worried"
      look={0.9}
      left="belly"
      right="heart"
    />
    <Thought colour={tints.barriers.soft} x={92} y={84} scale={0.85}>
      <Padlock scale={0.8} />
    </Thought>
    <Chair x={146} y={238} scale={0.85} colour={tints.barriers.main} />
    <Counsellor x={246} y={240} scale={0.85} pose="chair" faces="left" right="offer" />
  </Picture>
);

/** Talking therapy. */
export const BB13Nav1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={1} />
    <Ground colour={tints.barriers.soft} />
    <Chair x={62} y={238} colour={tints.barriers.main} />
    <Person
      x={62}
      y={240}
      scale={0.95}
      pose="chair"
      look={0.9}
      outfit="salwar"
      hair="long"
      colour={cloth.leaf}
      mood="speaking"
      left="lap"
      right="offer"
    />
    <Counsellor x={238} y={240} scale={0.95} pose="chair" faces="left" mood="smile" />
    <Says x={122} y={80} />
    <Table x={150} y={240} width={56} height={50} />
    <Tea x={150} y={186} scale={0.7} />
  </Picture>
);

/** Medicine, from a doctor and with a prescription. */
export const BB13Nav2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={2} />
    <Ground colour={tints.barriers.soft} />
    <Doctor x={92} y={240} scale={1.4} faces="right" right="offer" />
    <Note x={220} y={104} scale={1.1} turn={6}>
      <Plus y={-18} scale={0.7} />
      <Lines x={-21} y={6} widths={[42, 42, 26]} />
    </Note>
    <Tablets x={226} y={196} scale={1.5} />
  </Picture>
);

/** The law keeps her file under lock. */
export const BB13Rights = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={2} />
    <Ground colour={tints.barriers.soft} />
    <Person
      x={70}
      y={242}
      scale={0.88}
      outfit="salwar"
      hair="long"
      colour={cloth.leaf}
      mood="smile"
      look={0.9}
      left="hip"
      right="offer"
    />
    <Path d="M204 44L272 68V130C272 176 240 204 204 220C168 204 136 176 136 130V68z" fill={tints.barriers.main} />
    <Note x={204} y={124} />
    <Padlock x={226} y={156} />
  </Picture>
);

/** Awake at night, Imran thinks of the cost and of the gossip. */
export const BB13Vig1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} />
    <Ground colour={tints.barriers.soft} />
    <Window x={58} y={104} scale={0.85} night colour={tints.barriers.main} />
    <Person
      x={150}
      y={240}
      pose="floor"
      scale={1.1}
      outfit="shirt"
      hair="short"
      beard
      skin="brown"
      colour={cloth.indigo}
      mood="worried"
      left="lap"
      right="temple"
    />
    <Thought colour={tints.barriers.soft} x={206} y={96} scale={1.1}>
      <Rupee x={-18} scale={0.7} />
      <Says x={14} y={16} scale={0.45} colour={cloth.sand} />
    </Thought>
  </Picture>
);

/** He reads out his three questions. */
export const BB13Vig2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={1} />
    <Ground colour={tints.barriers.soft} />
    <Chair x={62} y={238} colour={tints.barriers.main} />
    <Person
      x={62}
      y={240}
      scale={0.95}
      pose="chair"
      look={0.9}
      outfit="shirt"
      hair="short"
      beard
      skin="brown"
      colour={cloth.indigo}
      mood="plain"
      left="lap"
      right="offer"
    />
    <Counsellor x={238} y={240} scale={0.95} pose="chair" faces="left" mood="speaking" right="offer" />
    <Note x={138} y={96} scale={0.95} turn={-6}>
      {[-17, 0, 17].map((x) => (
        <Question key={x} x={x} scale={0.65} />
      ))}
    </Note>
  </Picture>
);

/** At the fourth visit he speaks of what weighs most. */
export const BB13Vig3 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={2} />
    <Ground colour={tints.barriers.soft} />
    <Chair x={62} y={238} colour={tints.barriers.main} />
    <Person
      x={62}
      y={240}
      scale={0.95}
      pose="chair"
      look={0.9}
      outfit="shirt"
      hair="short"
      beard
      skin="brown"
      colour={cloth.indigo}
      mood="speaking"
      left="lap"
      right="heart"
    />
    <Counsellor x={238} y={240} scale={0.95} pose="chair" faces="left" mood="calm" />
    <Bubble x={120} y={84} width={70} height={54}>
      <Rupee x={-12} scale={0.7} />
      <Tangle x={14} scale={0.45} />
    </Bubble>
    <Table x={150} y={240} width={56} height={50} />
    <Tea x={150} y={186} scale={0.7} />
  </Picture>
);
