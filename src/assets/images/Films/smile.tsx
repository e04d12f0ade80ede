/*
 * Tells in eight panels of a woman who wears a smile as a mask, and of the friend who notices. The
 * mask carries the story: while she holds it, in panels 2 and 4, it is her child and moves with
 * her; once dropped or laid aside, in panels 3, 5 and 8, it belongs to the scene and has its own
 * place and turn. In panel 8 it must come after the desk to lie on it.
 */
import {
  actor,
  Clinic,
  cloth,
  Cot,
  Counsellor,
  Desk,
  Door,
  Heart,
  Mask,
  Outdoors,
  Photo,
  Plain,
  Question,
  Room,
  Says,
  Tree,
  type Film,
} from '../kit/film';

/**
 * In panel 1 she is drawn small inside the photos, with x and y counted from the photo's middle,
 * so she tilts with the frame. The same figure shows the mood beneath the mask from panel 2 on,
 * sad or worried at first and smiling by panel 7.
 */
const Anu = actor({ outfit: 'salwar', hair: 'long', colour: cloth.rose, trim: cloth.cream, skin: 'fair' });
/**
 * Her two bubbles in panel 4 hold the same question, the first at scale 0.7 and the second at full
 * size, so the second asking weighs more. Both are flipped because she stands to their right.
 */
const Sana = actor({
  outfit: 'tee',
  hair: 'plait',
  colour: cloth.teal,
  trim: cloth.indigo,
  skin: 'deep',
  glasses: true,
});

/** A story of a smile that is worn, and of a friend who asks twice. */
export const film: Film = {
  Films_Smile_1: (
    <Room>
      <Photo x={82} y={84} turn={-8} scale={1.3}>
        <Sana x={-22} y={0} scale={0.45} mood="smile" />
        <Anu x={20} y={0} scale={0.48} mood="smile" />
      </Photo>
      <Photo x={232} y={112} turn={7} scale={1.4}>
        <Anu x={0} y={0} scale={0.5} mood="smile" right="wave" />
      </Photo>
    </Room>
  ),
  Films_Smile_2: (
    <Room>
      <Door x={262} y={166} />
      <Anu x={120} faces="right" mood="sad" right={[40, 46, 28, 18]}>
        <Mask x={24} y={-28} />
      </Anu>
    </Room>
  ),
  Films_Smile_3: (
    <Room night window={266}>
      <Cot x={116} />
      <Anu pose="knees" x={104} y={160} mood="sad" />
      <Mask x={236} y={174} turn={-70} />
    </Room>
  ),
  Films_Smile_4: (
    <Room>
      <Anu x={70} faces="right" mood="worried" right="offer">
        <Mask x={60} y={-8} turn={8} scale={0.9} />
      </Anu>
      <Sana x={266} faces="left" mood="speaking" />
      <Says x={214} y={52} scale={0.7} flip>
        <Question y={-1} scale={0.8} />
      </Says>
      <Says x={208} y={112} flip>
        <Question y={-1} scale={0.8} />
      </Says>
    </Room>
  ),
  Films_Smile_5: (
    <Room>
      <Cot x={160} />
      <Sana seated x={188} faces="left" tilt={8} right={[44, 30, 66, 34]} />
      <Anu seated x={134} faces="right" mood="tears" tilt={12} />
      <Mask x={36} y={180} turn={-80} scale={0.8} />
    </Room>
  ),
  Films_Smile_6: (
    <Clinic>
      <Door x={280} y={166} scale={0.85} />
      <Counsellor pose="stand" x={232} faces="left" right="offer" />
      <Sana pose="walk" x={72} faces="right" mood="smile" />
      <Anu pose="walk" x={128} faces="right" />
    </Clinic>
  ),
  Films_Smile_7: (
    <Outdoors town>
      <Tree x={250} y={172} scale={0.75} />
      <Anu x={120} mood="smile" tilt={-6} right="heart" />
    </Outdoors>
  ),
  Films_Smile_8: (
    <Plain>
      <Anu x={70} faces="right" mood="calm" />
      <Sana x={250} faces="left" mood="smile" />
      <Desk />
      <Mask x={148} y={154} turn={-74} scale={0.9} />
      <Heart x={160} y={66} scale={1.4} />
    </Plain>
  ),
};
