/*
 * Builds seven scenes as ready JSX elements, keyed Films_TwoTeas_1 to Films_TwoTeas_7, once when
 * the module loads. Each scene is a backdrop such as Outdoors, Split or Clinic, with figures and
 * things placed in it by x and y. Siblings are painted in the order written, so in the third scene
 * the Desk has to follow Kiran and Mother to stand in front of them, and the Meal has to follow
 * the Desk to lie on top of it.
 */
import {
  actor,
  Clinic,
  cloth,
  Counsellor,
  Desk,
  Heart,
  Hospital,
  Inset,
  Meal,
  Moon,
  Outdoors,
  Path,
  Plain,
  Plus,
  Question,
  Room,
  Says,
  Split,
  Tangle,
  Tea,
  TeaStall,
  Thinks,
  tints,
  type Film,
} from '../kit/film';

/**
 * Fixes the looks once, so that scenes pass only place, pose and mood. The fourth scene draws this
 * figure twice, at full size and again at 0.6 within an Inset, and a change here reaches both.
 */
const Kiran = actor({ outfit: 'tee', hair: 'curly', colour: cloth.terracotta, trim: cloth.slate, skin: 'brown' });
const Imran = actor({ outfit: 'shirt', hair: 'side', beard: true, colour: cloth.leaf, trim: cloth.indigo });
const Mother = actor({
  outfit: 'sari',
  hair: 'bun',
  hairColour: 'grey',
  skin: 'brown',
  colour: cloth.indigo,
  bindi: true,
});
/**
 * One element serves both figures of the first scene; React elements are immutable, so it can
 * stand in two places. A new x, y or scale moves the cup for both at once.
 */
const tea = <Tea x={66} y={30} scale={0.8} />;

/** A story of a friend and a counsellor, and of not having to choose. */
export const film: Film = {
  Films_TwoTeas_1: (
    <Outdoors town>
      <TeaStall x={66} y={180} />
      <Kiran pose="stand" x={160} faces="right" mood="smile" right="offer">
        {tea}
      </Kiran>
      <Imran pose="stand" x={268} faces="left" mood="speaking" right="offer">
        {tea}
      </Imran>
    </Outdoors>
  ),
  Films_TwoTeas_2: (
    <Split night>
      <Moon x={26} y={26} scale={0.7} />
      <Kiran x={84} faces="right" mood="sad" calling />
      <Imran x={252} faces="left" mood="worried" calling />
      <Question x={196} y={44} />
    </Split>
  ),
  Films_TwoTeas_3: (
    <Room>
      <Kiran x={110} faces="right" mood="smile" />
      <Thinks x={60} y={76} scale={0.75} flip>
        <Tangle />
      </Thinks>
      <Mother x={254} faces="left" mood="smile" right="offer" />
      <Desk />
      <Meal x={164} y={164} scale={1.2} />
    </Room>
  ),
  Films_TwoTeas_4: (
    <Outdoors town>
      <Kiran x={52} faces="right" mood="sad" />
      <Imran x={270} faces="left" mood="speaking" />
      <Inset x={160} y={84} scale={1.1}>
        <Kiran x={-12} y={42} scale={0.6} mood="worried" right="belly">
          <Path d="M-12 0L-8 68H38V44z" fill={tints.barriers.soft} stroke={cloth.sky} />
        </Kiran>
        <Plus x={30} y={-14} scale={0.8} />
      </Inset>
    </Outdoors>
  ),
  Films_TwoTeas_5: (
    <Clinic>
      <Kiran pose="chair" x={76} faces="right" mood="speaking" right="offer" />
      <Counsellor pose="chair" x={246} faces="left" tilt={6} />
      <Says x={140} y={70} scale={1.15}>
        <Tangle scale={0.8} />
      </Says>
    </Clinic>
  ),
  Films_TwoTeas_6: (
    <Outdoors sky="dawn" town>
      <Hospital x={50} y={152} scale={0.5} />
      <TeaStall x={262} y={182} />
      <Kiran pose="walk" x={108} faces="right" mood="smile" />
      <Imran pose="walk" x={166} faces="right" mood="smile" right="point" />
    </Outdoors>
  ),
  Films_TwoTeas_7: (
    <Plain>
      <Mother x={46} scale={1} mood="smile" faces="right" />
      <Counsellor x={274} scale={1} faces="left" />
      <Imran x={198} scale={1.05} mood="smile" faces="left" />
      <Kiran x={122} scale={1.1} mood="smile" />
      <Heart x={160} y={28} />
    </Plain>
  ),
};
