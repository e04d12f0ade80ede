/*
 * Follows a man's fear through eight scenes, from a sleepless night to a family meal. Paint order
 * carries much of the meaning: in the third scene Struck comes after the Note at the same point,
 * (122, 138), so that it crosses the Note out, and in the fifth the Padlock comes after the Note
 * to lie upon it. Tables work alike, with people first, then the Desk, then what stands on it.
 */
import {
  actor,
  Briefcase,
  Clinic,
  Clock,
  cloth,
  Cot,
  Desk,
  Doctor,
  Heart,
  Inset,
  Laptop,
  Meal,
  Note,
  Padlock,
  Plain,
  Plus,
  Question,
  Room,
  Says,
  Sofa,
  Split,
  Struck,
  tints,
  type Film,
} from '../kit/film';

/**
 * Appears in all eight scenes, and twice in the third, once in each part of the Split. In the last
 * scene the three Meals are mapped from x 60, 156 and 256, which are set by hand near Wife at 56,
 * this figure at 152 and Daughter at 264. Move a person and the matching number must move as well;
 * the numbers are also the keys, so no two may be equal.
 */
const Prakash = actor({
  outfit: 'shirt',
  hair: 'side',
  glasses: true,
  moustache: true,
  colour: cloth.sky,
  trim: cloth.slate,
});
/**
 * In the seventh scene the right arm is given as a list of four numbers and not as a word such as
 * offer. Those numbers are tuned to the two seats at x 96 and 184, so check the arm again if
 * either seat moves.
 */
const Wife = actor({ outfit: 'sari', hair: 'bun', bindi: true, colour: cloth.maroon, trim: cloth.marigold });
const Daughter = actor({ outfit: 'salwar', hair: 'long', colour: cloth.leaf, trim: cloth.cream });
/**
 * Seen angry in an Inset in the second scene, as he is feared, and smiling at full size in the
 * sixth.
 */
const Manager = actor({ outfit: 'shirt', build: 'broad', hair: 'bald', skin: 'deep', colour: cloth.slate });

/** A story of the fear for a job and a family, and of who really comes to know. */
export const film: Film = {
  Films_WhoWillKnow_1: (
    <Room night window={268}>
      <Clock x={190} y={40} />
      <Cot x={116} />
      <Prakash seated x={104} mood="worried" right="temple" />
      <Briefcase x={250} y={172} />
    </Room>
  ),
  Films_WhoWillKnow_2: (
    <Plain>
      <Prakash mood="worried" right="chin" />
      <Inset x={58} y={70} scale={0.9}>
        <Manager x={0} y={42} scale={0.6} mood="angry" />
      </Inset>
      <Inset x={262} y={70} scale={0.9}>
        <Daughter x={0} y={42} scale={0.6} mood="sad" />
      </Inset>
      <Question x={90} y={146} />
      <Question x={232} y={146} />
    </Plain>
  ),
  Films_WhoWillKnow_3: (
    <Split>
      <Prakash x={54} scale={1.05} faces="right" mood="worried" right="temple" />
      <Prakash x={212} scale={0.95} faces="left" mood="sad" />
      <Wife x={286} scale={0.9} faces="left" mood="worried" />
      <Desk x={74} width={150} />
      <Desk x={246} width={156} />
      <Note x={122} y={138} scale={0.7} turn={8} />
      <Struck x={122} y={138} scale={0.6} />
      <Meal x={214} y={168} />
    </Split>
  ),
  Films_WhoWillKnow_4: (
    <Clinic>
      <Prakash pose="chair" x={76} faces="right" mood="worried" right="offer" />
      <Doctor pose="chair" x={246} faces="left" />
      <Says x={132} y={62}>
        <Question y={-1} scale={0.8} />
      </Says>
    </Clinic>
  ),
  Films_WhoWillKnow_5: (
    <Clinic>
      <Prakash x={60} faces="right" />
      <Doctor x={260} faces="left" mood="speaking" right="offer" />
      <Desk />
      <Note x={152} y={104} scale={1.3} />
      <Padlock x={152} y={124} scale={1.1} />
    </Clinic>
  ),
  Films_WhoWillKnow_6: (
    <Plain tint={tints.professional}>
      <Prakash x={70} faces="right" mood="speaking" />
      <Manager x={250} faces="left" mood="smile" />
      <Desk />
      <Laptop x={236} y={170} scale={0.9} />
      <Says x={136} y={74}>
        <Plus />
      </Says>
    </Plain>
  ),
  Films_WhoWillKnow_7: (
    <Room window={270}>
      <Sofa x={140} y={190} scale={0.8} width={260} />
      <Prakash seated x={96} faces="right" mood="sad" />
      <Wife seated x={184} faces="left" mood="speaking" right={[38, 46, 66, 56]} />
      <Heart x={140} y={34} />
    </Room>
  ),
  Films_WhoWillKnow_8: (
    <Room>
      <Wife x={56} scale={1.1} faces="right" mood="smile" />
      <Daughter x={264} scale={1.1} faces="left" mood="speaking" right="offer" />
      <Prakash x={152} mood="speaking" tilt={-8} right="belly" />
      <Desk />
      {[60, 156, 256].map((x) => (
        <Meal key={x} x={x} y={170} />
      ))}
    </Room>
  ),
};
