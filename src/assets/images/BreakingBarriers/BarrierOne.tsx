import { Rect } from 'react-native-svg';
import { Clock, cloth, Phone, Question, Sun, Table, type DrawingProps } from '../kit';
import {
  actor,
  Answered,
  Calendar,
  Cot,
  Desk,
  Hospital,
  Meal,
  Outdoors,
  Plain,
  RainCloud,
  Room,
  Throb,
} from '../kit/film';
import { Card } from '../kit/film/Card';

const Anu = actor({ outfit: 'salwar', hair: 'plait', colour: cloth.teal, trim: cloth.cream, skin: 'brown' });

/** She waits for the rain to pass, and wonders whether it will. */
export const bb1FirstComp = (props: DrawingProps) => (
  <Card {...props}>
    <Plain>
      <Sun x={262} y={50} scale={1.1} />
      <RainCloud x={222} y={62} scale={1.1} />
      <Anu x={96} faces="right" mood="worried" right="chin" />
      <Question x={232} y={156} scale={1.3} />
    </Plain>
  </Card>
);

/** One clouded day after the other. */
export const BB1_5 = (props: DrawingProps) => (
  <Card {...props}>
    <Plain>
      <Anu x={72} faces="right" mood="sad" />
      <Calendar x={216} y={102} scale={1.7} />
    </Plain>
  </Card>
);

/** Awake at night, the meal untouched. */
export const BB1_6 = (props: DrawingProps) => (
  <Card {...props}>
    <Room night window={272}>
      <Clock x={190} y={42} />
      <Cot x={112} />
      <Anu seated x={104} mood="sad" right="temple" />
      <Table x={254} y={192} width={76} height={40} />
      <Meal x={254} y={148} />
    </Room>
  </Card>
);

/** The work piles up and the phone rings unanswered. */
export const BB1_7 = (props: DrawingProps) => (
  <Card {...props}>
    <Room>
      <Anu x={150} mood="sad" right="cheek" tilt={8} />
      <Desk />
      {[0, 1, 2, 3, 4, 5].map((at) => (
        <Rect
          key={at}
          x={22 + (at % 3) * 5}
          y={155 - at * 16}
          width={62}
          height={15}
          rx={3}
          fill={[cloth.indigo, cloth.terracotta, cloth.moss][at % 3]}
        />
      ))}
      <Phone x={256} y={140} scale={0.7} turn={10} />
      <Throb x={256} y={138} scale={1.3} />
    </Room>
  </Card>
);

/** A call in the night is answered. */
export const BB1_8 = (props: DrawingProps) => (
  <Card {...props}>
    <Answered night>
      <Anu x={70} faces="right" mood="sad" calling />
    </Answered>
  </Card>
);

/** On the way to the health centre. */
export const BB1_9 = (props: DrawingProps) => (
  <Card {...props}>
    <Outdoors>
      <Hospital x={226} y={176} />
      <Anu pose="walk" x={76} faces="right" mood="smile" />
    </Outdoors>
  </Card>
);
