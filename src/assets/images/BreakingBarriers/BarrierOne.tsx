/*
 * Follows one woman through six scenes, from waiting for the rain to pass, through sleepless
 * nights and piled-up work, to a call for help and the way to the health centre. Each scene passes
 * its props to Scene after its own kind, so a value from the caller under that name wins. Drawing
 * order gives depth: at the desk and on the call, the closed table comes after the people and
 * covers what lies behind it.
 */
import { Rect } from 'react-native-svg';
import {
  Clock,
  cloth,
  Heart,
  Person,
  Phone,
  Pot,
  Question,
  Sun,
  Table,
  tints,
  Window,
  type DrawingProps,
} from '../kit';
import { Counsellor } from '../kit/film/actors';
import { Cot, Hospital } from '../kit/film/Places';
import { Helpline, RainCloud } from '../kit/film/Sets';
import { Calendar, Meal, Throb } from '../kit/film/Things';
import { Scene, standing } from './cast';

/**
 * All six scenes spread this constant first and then add x, mood and pose, so clothes and hair
 * change here while posture changes in the scene. The desk scene also replaces y and scale. Its
 * pile beside her is built from six bars: bar at sits on y = 169 - at * 16, one unit clear of the
 * 15 high bar below, and at % 3 picks both its shift and its colour. Bar 4, for example, gets x
 * 35, y 105 and terracotta.
 */
const anu = standing({ outfit: 'salwar', hair: 'plait', colour: cloth.teal, trim: cloth.cream, skin: 'brown' });

/** She waits for the rain to pass, and wonders whether it will. */
export const bb1FirstComp = (props: DrawingProps) => (
  <Scene {...props}>
    <Sun x={238} y={72} scale={1.2} />
    <RainCloud x={198} y={88} scale={1.3} />
    <Person {...anu} x={84} mood="worried" right="chin" />
    <Question x={136} y={44} />
    <Pot x={200} y={240} kind="sprout" />
  </Scene>
);

/** One clouded day after the other. */
export const BB1_5 = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Person {...anu} x={66} mood="sad" tilt={6} />
    <Calendar x={198} y={126} scale={1.6} />
  </Scene>
);

/** Awake at night, the meal untouched. */
export const BB1_6 = (props: DrawingProps) => (
  <Scene kind={2} {...props}>
    <Window x={222} y={92} scale={0.85} night colour={tints.barriers.main} />
    <Clock x={44} y={84} scale={0.9} />
    <Cot x={112} y={242} scale={1.1} />
    <Person {...anu} x={110} pose="chair" mood="sad" left="lap" right="temple" />
    <Table x={250} y={240} width={70} height={46} />
    <Meal x={250} y={186} scale={0.9} />
  </Scene>
);

/** The work piles up and the phone rings unanswered. */
export const BB1_7 = (props: DrawingProps) => (
  <Scene {...props}>
    <Person {...anu} x={146} y={190} scale={1.16} pose="half" look={0} mood="sad" left="lap" right="cheek" tilt={8} />
    <Table x={150} y={240} width={256} height={52} closed />
    {[0, 1, 2, 3, 4, 5].map((at) => (
      <Rect
        key={at}
        x={30 + (at % 3) * 5}
        y={169 - at * 16}
        width={58}
        height={15}
        rx={3}
        fill={[cloth.indigo, cloth.terracotta, cloth.moss][at % 3]}
      />
    ))}
    <Phone x={240} y={158} scale={0.7} turn={10} />
    <Throb x={240} y={154} scale={1.1} />
  </Scene>
);

/** She calls, and is answered. */
export const BB1_8 = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Person {...anu} x={80} y={240} scale={1} pose="floor" mood="sad" left="lap" right="phone" />
    <Phone x={102} y={103} scale={0.32} turn={14} />
    <Counsellor x={232} y={190} scale={1} faces="left" left="lap" calling />
    <Table x={224} y={240} width={112} height={52} closed />
    <Heart x={152} y={104} scale={1.2} />
    <Helpline number="14416" x={146} y={36} scale={0.9} />
  </Scene>
);

/** On the way to the health centre. */
export const BB1_9 = (props: DrawingProps) => (
  <Scene kind={2} {...props}>
    <Sun x={244} y={62} scale={0.9} />
    <Hospital x={200} y={238} />
    <Person {...anu} x={66} pose="walk" mood="smile" />
  </Scene>
);
