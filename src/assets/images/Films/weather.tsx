/*
 * Shows one person under changing feelings, in seven scenes. Feelings are drawn by three means:
 * the mood prop, a tint on the backdrop, and things placed over or beside the figure. The second
 * scene pairs each Walker with a Circle at the same x, 56, 160 or 264, and lists the circles first
 * so that they stay behind. With r 48 the first ends at 104 and the next starts at 112, which
 * leaves a gap of 8.
 */
import {
  actor,
  Calendar,
  Circle,
  Clinic,
  cloth,
  Doctor,
  Head,
  Heart,
  Inset,
  Meal,
  Moon,
  Outdoors,
  Plain,
  Plant,
  Puff,
  RainCloud,
  Tangle,
  Thinks,
  Throb,
  tints,
  Tree,
  type Film,
} from '../kit/film';

/**
 * The fourth scene draws an angry Head inside Thinks and writes hair side and skin brown again by
 * hand, since Head is not made from this actor. Change either value here and it must be changed
 * there too, or the thought will show somebody else's face.
 */
const Walker = actor({ outfit: 'kurta', hair: 'side', colour: cloth.plum, trim: cloth.cream, skin: 'brown' });
/**
 * Walks beside Walker in the sixth scene only, 60 units to the right, at x 200 against 140.
 */
const Friend = actor({ outfit: 'salwar', hair: 'plait', colour: cloth.marigold, trim: cloth.teal });

/** Emotions are showers, and moods are seasons. */
export const film: Film = {
  Films_Weather_1: (
    <Outdoors>
      <RainCloud x={110} y={26} scale={1.5} />
      <Walker x={110} scale={1} mood="worried" faces="right" right="offer" />
      <Plant kind="flower" x={250} y={186} />
    </Outdoors>
  ),
  Films_Weather_2: (
    <Plain>
      <Circle cx={56} cy={96} r={48} fill={tints.worry.soft} />
      <Circle cx={160} cy={96} r={48} fill={tints.anger.soft} />
      <Circle cx={264} cy={96} r={48} fill={tints.anxiety.soft} />
      <Walker x={56} scale={1.05} mood="worried" right="chin" />
      <Walker x={160} scale={1.05} mood="angry" left="hip" right="hip" />
      <Walker x={264} scale={1.05} mood="tears" right="heart" />
    </Plain>
  ),
  Films_Weather_3: (
    <Plain tint={tints.anger}>
      <Walker scale={1.3} mood="angry">
        <Throb y={-28} />
        <Heart x={6} y={28} scale={0.8} colour="#F0675C" />
        <Tangle y={64} scale={0.6} colour={cloth.marigold} />
      </Walker>
    </Plain>
  ),
  Films_Weather_4: (
    <Plain tint={tints.calming}>
      <Walker x={150} faces="right" mood="calm" right="heart" />
      <Puff x={182} y={82} scale={1.3} colour={cloth.sky} />
      <Thinks x={88} y={92} flip>
        <Head mood="angry" hair="side" skin="brown" />
      </Thinks>
    </Plain>
  ),
  Films_Weather_5: (
    <Outdoors sky="grey">
      {[40, 120, 200].map((x) => (
        <RainCloud key={x} x={x} y={18} />
      ))}
      <Tree x={256} y={176} scale={0.65} colour="#8793A3" />
      <Plant kind="flower" x={50} y={186} colour="#8793A3" bloom="#8F96B0" />
      <Walker pose="walk" x={140} scale={0.58} faces="right" mood="sad" />
    </Outdoors>
  ),
  Films_Weather_6: (
    <Outdoors sky="dawn">
      <Inset x={44} y={44} scale={0.6}>
        <Moon scale={1.6} colour={cloth.indigo} />
      </Inset>
      <Inset x={44} y={120} scale={0.6}>
        <Meal y={8} scale={1.4} />
      </Inset>
      <Walker pose="walk" x={140} faces="right" mood="smile" />
      <Friend pose="walk" x={200} faces="right" mood="smile" />
    </Outdoors>
  ),
  Films_Weather_7: (
    <Clinic>
      <Calendar x={160} y={62} />
      <Walker pose="chair" x={70} faces="right" mood="speaking" right="offer" />
      <Doctor pose="chair" x={252} faces="left" />
    </Clinic>
  ),
};
