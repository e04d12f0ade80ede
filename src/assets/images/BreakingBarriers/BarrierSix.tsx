import { Circle, Ellipse, Rect } from 'react-native-svg';
import { At, cloth, Head, Heart, Note, paper, Pen, Question, Sofa, tints, type DrawingProps } from '../kit';
import { actor, Bench, Desk, Helpline, Hospital, Outdoors, Plain, Room, Says } from '../kit/film';
import { Card } from '../kit/film/Card';

const Meena = actor({ outfit: 'salwar', hair: 'long', colour: cloth.rose, trim: cloth.cream });
const Aunt = actor({ outfit: 'sari', hair: 'bun', bindi: true, glasses: true, colour: cloth.teal, mood: 'smile' });
const Brother = actor({ outfit: 'tee', hair: 'short', colour: cloth.marigold, mood: 'smile' });

/** She stands in the middle of two rings; one of them is lit. */
const Rings = ({ lit }: { lit: 'inner' | 'outer' }) => (
  <>
    <Rect width={320} height={200} fill={tints.barriers.pale} />
    <Ellipse cx={160} cy={100} rx={154} ry={96} fill={lit === 'outer' ? cloth.sky : tints.barriers.soft} />
    <Ellipse
      cx={160}
      cy={100}
      rx={96}
      ry={60}
      fill={lit === 'inner' ? cloth.sky : tints.barriers.soft}
      stroke={paper}
      strokeWidth={3}
    />
    <Circle cx={160} cy={100} r={32} fill={paper} />
    <At x={160} y={101}>
      <Head hair="bun" mood="smile" />
    </At>
  </>
);

/** The way to the hospital looks long to somebody alone. */
export const BB6First = (props: DrawingProps) => (
  <Card {...props}>
    <Outdoors>
      <Hospital x={262} y={146} scale={0.5} />
      <Bench x={104} width={170} />
      <Meena seated x={66} faces="right" mood="sad" />
      <Question x={142} y={78} />
    </Outdoors>
  </Card>
);

/** She tells one person. */
export const BB6Second = (props: DrawingProps) => (
  <Card {...props}>
    <Room window={272}>
      <Sofa x={136} y={190} scale={0.8} width={270} />
      <Meena seated x={82} faces="right" mood="speaking" right="offer" />
      <Aunt seated x={190} faces="left" />
      <Says x={130} y={60} scale={0.8} />
    </Room>
  </Card>
);

/** Those who are closest. */
export const BBInnerCircle = (props: DrawingProps) => (
  <Card {...props}>
    <Rings lit="inner" />
    <At x={96} y={102}>
      <Head hair="short" mood="smile" look={0.6} />
    </At>
    <At x={224} y={102}>
      <Head hair="bun" hairColour="grey" bindi glasses mood="smile" look={-0.6} />
    </At>
    <Heart x={160} y={148} scale={0.6} colour={paper} />
  </Card>
);

/** Those a little further off, and the helpline among them. */
export const BBOuterCircle = (props: DrawingProps) => (
  <Card {...props}>
    <Rings lit="outer" />
    <At x={38} y={100}>
      <Head hair="turban" wrap={cloth.marigold} beard mood="smile" />
    </At>
    <At x={282} y={100}>
      <Head hair="bob" skin="deep" glasses mood="smile" />
    </At>
    <At x={160} y={24} scale={0.7}>
      <Head hair="bald" moustache skin="brown" mood="smile" />
    </At>
    <Helpline number="14416" x={160} y={177} scale={0.62} />
  </Card>
);

/** She puts her words on paper first. */
export const BB6Twelve = (props: DrawingProps) => (
  <Card {...props}>
    <Room>
      <Meena x={96} faces="right" mood="calm" right="offer" />
      <Desk />
      <Note x={226} y={94} scale={1.5} turn={4} />
      <Pen x={166} y={132} turn={24} />
    </Room>
  </Card>
);

/** The words are ready, and somebody reads them. */
export const BB6Five = (props: DrawingProps) => (
  <Card {...props}>
    <Plain>
      <Meena x={66} faces="right" mood="smile" right="offer" />
      <Brother x={256} faces="left" right="heart" />
      <Note x={162} y={116} turn={-6} />
      <Heart x={162} y={44} scale={1.3} />
    </Plain>
  </Card>
);
