/*
 * Tells of a tailor's therapy in nine panels, with ups and downs on the way. Two threads run
 * beside each other: the scenes with the counsellor and at home, and a pair of pots that grow from
 * sprouts in panel 5 to a flower in panel 9. The pots keep their places at x 194 and 246 in both
 * panels, so that they are known again. The sewing machine of panel 1 returns in panel 8, where a
 * finished shirt hangs beside it.
 */
import {
  actor,
  Calendar,
  Clinic,
  cloth,
  Cloud,
  Cot,
  Counsellor,
  Desk,
  Heart,
  Hospital,
  Note,
  Outdoors,
  Pen,
  Pot,
  Pouring,
  Question,
  RainCloud,
  Room,
  Says,
  SewingMachine,
  Shirt,
  Tangle,
  Thinks,
  Thread,
  type Film,
} from '../kit/film';

/**
 * In panels 5 and 9 the pouring is her child at 76, 38, matched to the "offer" gesture, and with
 * her at x 110 it falls near the first pot; moving her alone would part the water from the plant.
 * The scarf takes its colour from wrap, apart from the dress. In panel 6 the desk follows the two
 * people, and the note and pen follow the desk, so that they lie on top of it.
 */
const Shabana = actor({ outfit: 'salwar', hair: 'scarf', wrap: cloth.teal, colour: cloth.rose, trim: cloth.cream });
/**
 * Leads the way to the hospital in panel 3. Both women have one arm given in numbers there, hers
 * back and the other's forward, so their distance, x 50 to 136, and the two arms have to be
 * changed together.
 */
const Sister = actor({
  outfit: 'salwar',
  hair: 'scarf',
  wrap: cloth.maroon,
  colour: cloth.marigold,
  trim: cloth.cream,
});
/**
 * Appears in panel 8, arm raised beside the shirt. The child's build comes with a scale of 0.66,
 * which makes him smaller than the grown figures around him.
 */
const Son = actor({ build: 'child', scale: 0.66, outfit: 'tee', hair: 'short', colour: cloth.sky });

/** A story of therapy that helps, slowly and not in a straight line. */
export const film: Film = {
  Films_Tailor_1: (
    <Room window={270}>
      <Shabana x={84} faces="right" mood="sad" right="cheek" tilt={8} />
      <Desk />
      <SewingMachine x={190} y={170} />
      <Thread x={292} y={158} scale={0.8} colour={cloth.rose} />
    </Room>
  ),
  Films_Tailor_2: (
    <Room night window={276}>
      <Cot x={116} />
      <Shabana pose="knees" x={110} y={160} mood="sad" />
      <Thinks x={168} y={84} scale={0.8}>
        <Tangle />
      </Thinks>
    </Room>
  ),
  Films_Tailor_3: (
    <Outdoors town>
      <Hospital x={246} y={166} scale={0.85} />
      <Shabana pose="walk" x={50} faces="right" mood="sad" right={[36, 46, 52, 70]} />
      <Sister pose="walk" x={136} faces="right" mood="smile" left={[38, 46, 60, 68]} />
      <Thinks x={80} y={48} scale={0.5}>
        <Question scale={1.2} />
      </Thinks>
    </Outdoors>
  ),
  Films_Tailor_4: (
    <Clinic>
      <Shabana x={80} faces="right" mood="tears" right="heart" />
      <Counsellor x={242} faces="left" mood="speaking" right="offer" />
      <Says x={180} y={74} flip>
        <Heart y={2} />
      </Says>
    </Clinic>
  ),
  Films_Tailor_5: (
    <Outdoors sky="dawn">
      <Shabana pose="stand" x={110} faces="right" right="offer">
        <Pouring x={76} y={38} scale={1.4} />
      </Shabana>
      <Pot x={194} y={190} kind="sprout" scale={1.1} />
      <Pot x={246} y={190} kind="sprout" />
    </Outdoors>
  ),
  Films_Tailor_6: (
    <Clinic>
      <Shabana x={62} faces="right" mood="worried" right="offer" />
      <Counsellor x={258} faces="left" mood="plain" right="lap" />
      <Says x={124} y={66}>
        <Cloud y={3} scale={0.6} colour={cloth.slate} />
      </Says>
      <Desk />
      <Note x={178} y={138} scale={0.8} />
      <Pen x={192} y={150} turn={30} />
    </Clinic>
  ),
  Films_Tailor_7: (
    <Room>
      <Calendar x={214} y={92} scale={1.7} days="ccscscssscss" />
      <Shabana x={70} faces="right" mood="smile" />
    </Room>
  ),
  Films_Tailor_8: (
    <Room>
      <Desk x={40} width={110} />
      <SewingMachine x={40} y={170} scale={0.8} />
      <Shabana x={132} faces="right" mood="smile" right="offer" />
      <Shirt x={212} y={132} scale={1.1} />
      <Son x={274} faces="left" mood="smile" left="high" />
    </Room>
  ),
  Films_Tailor_9: (
    <Outdoors>
      <RainCloud x={50} y={30} scale={0.9} />
      <Shabana pose="stand" x={110} faces="right" mood="smile" right="offer">
        <Pouring x={76} y={38} scale={1.4} />
      </Shabana>
      <Pot x={194} y={190} kind="flower" scale={1.2} />
      <Pot x={246} y={190} scale={1.1} />
    </Outdoors>
  ),
};
