import { Circle, Path } from 'react-native-svg';
import { Colors } from '@/theme/Colors';
import { At, cloth, ink, paper, Picture, Plant, Sun, type DrawingProps, type Place } from '../kit';
import { actor, Hospital, Outdoors, Plain, Plus, RainCloud, Steps, TeaStall, Thinks } from '../kit/film';
import { Card } from '../kit/film/Card';

const Young = actor({ outfit: 'kurta', hair: 'curly', colour: cloth.plum, trim: cloth.cream });
const Uncle = actor({ outfit: 'shirt', build: 'broad', hair: 'bald', moustache: true, colour: cloth.moss });
const Aunt = actor({ outfit: 'sari', hair: 'bun', bindi: true, colour: cloth.terracotta });
const Salim = actor({ outfit: 'shirt', hair: 'short', beard: true, skin: 'brown', colour: '#B59A6A', trim: '#8C764E' });

/** An autorickshaw that faces right, 140 long, with its driver pushing from behind. */
const Pushing = (place: Place) => (
  <At {...place}>
    <Salim
      pose="walk"
      x={-104}
      y={0}
      scale={0.52}
      faces="right"
      lean={20}
      right={[46, 24, 70, 6]}
      left={[-14, 34, -58, 26]}
    />
    <Path d="M-62 -50V-84Q-62 -104 -40 -104H30Q44 -104 47 -92H-30V-50z" fill={cloth.marigold} />
    <Path d="M44 -92L58 -52H40V-92z" fill="#CDE9F3" stroke={ink} strokeWidth={2.5} strokeLinejoin="round" />
    <Path d="M4 -92V-22M40 -56L28 -62" stroke={ink} strokeWidth={3} strokeLinecap="round" />
    <Path d="M-30 -48H-10V-26H-30zM6 -42H24V-26H6z" fill={ink} />
    <Path d="M-64 -54H-28V-28H36V-54H60Q72 -40 68 -16H-64z" fill={cloth.leaf} />
    <Circle cx={66} cy={-42} r={5} fill={paper} />
    {[-38, 54].map((x) => (
      <Circle key={x} cx={x} cy={-13} r={9} fill={cloth.sand} stroke={ink} strokeWidth={8} />
    ))}
  </At>
);

const street = (
  <Outdoors ground={cloth.sand}>
    <TeaStall x={270} y={160} scale={0.6} />
  </Outdoors>
);

/** They wave it off, and do not see the cloud above him. */
export const BB7first = (props: DrawingProps) => (
  <Card {...props}>
    <Plain>
      <Uncle x={54} scale={1} faces="right" mood="speaking" right="wave" />
      <Aunt x={268} scale={1} faces="left" mood="smile" right="offer" />
      <Young x={160} scale={1} mood="sad" />
      <RainCloud x={160} y={24} scale={0.6} />
    </Plain>
  </Card>
);

/** He knows how he is inside, and sets out. */
export const BB7second = (props: DrawingProps) => (
  <Card {...props}>
    <Outdoors>
      <Hospital x={246} y={164} scale={0.7} />
      <Young x={84} faces="right" right="heart" />
      <Thinks x={132} y={84}>
        <Plus />
      </Thinks>
    </Outdoors>
  </Card>
);

/** One step after the other, towards the sun. */
export const BB7Motivating = (props: DrawingProps) => (
  <Card {...props}>
    <Plain>
      <Sun x={258} y={52} scale={1.4} />
      <Steps x={120} y={200} scale={1.15} />
      <Young pose="walk" x={150} y={180} scale={0.64} faces="right" mood="smile" />
      <Plant x={40} y={200} kind="flower" />
    </Plain>
  </Card>
);

/** Salim pushes his auto past the tea stall. */
export const PushVehicle = (props: DrawingProps) => (
  <Card on={Colors.WHITE_SMOKE} {...props}>
    {street}
    <Pushing x={146} y={188} />
  </Card>
);

/** The two layers of the same as a moving picture: the street, */
export const PushStartRoad = (props: DrawingProps) => <Card {...props}>{street}</Card>;

/** and what comes along it. */
export const PushedAuto = (props: DrawingProps) => (
  <Picture box={[320, 200]} {...props}>
    <Pushing x={146} y={188} />
  </Picture>
);
