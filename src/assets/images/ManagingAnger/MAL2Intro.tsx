import { Circle, Path, Rect } from 'react-native-svg';
import { cloth, Flame, Pan, paper, Person, shade, Stage, Steam, Table, tints, type DrawingProps } from '../kit';

/** The milk boils up, and somebody turns down the flame. */
export const MAL2Intro = (props: DrawingProps) => (
  <Stage tint={tints.anger} {...props}>
    <Person
      x={82}
      y={240}
      scale={0.96}
      outfit="kurta"
      hair="side"
      mood="plain"
      look={0.9}
      colour={cloth.indigo}
      left="down"
      right={[44, 60, 70, 104]}
    />
    <Table x={208} y={240} width={140} height={64} />
    <Rect x={152} y={152} width={112} height={20} rx={5} fill={cloth.slate} />
    <Circle cx={166} cy={162} r={6} fill={paper} />
    {[196, 212, 228].map((x) => (
      <Flame key={x} x={x} y={152} scale={0.36} />
    ))}
    <Pan x={212} y={137} />
    <Path
      d="M174 98C166 84 182 76 190 80C194 66 214 66 220 76C232 68 246 76 244 86C256 88 252 102 246 102V114Q241 120 237 113V102H194V120Q188 127 184 119V102z"
      fill="#FFFFFF"
      stroke={shade(cloth.cream, 0.2)}
      strokeWidth={1.4}
    />
    <Steam x={212} y={62} scale={0.9} />
  </Stage>
);
