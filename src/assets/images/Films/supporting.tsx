/*
 * Shows in eight panels how to stand by somebody, from noticing and asking to calling for help
 * when it is urgent. One pair of figures runs through it, and the helper's gestures change from a
 * hand on the heart to an offered phone and a call. What not to do is shown by an inset with a
 * stroke painted over it, as with the megaphone in panel 4. The last panel turns to the helper's
 * own rest.
 */
import {
  actor,
  Bench,
  cloth,
  Desk,
  Heart,
  Helpline,
  Hospital,
  Inset,
  Meal,
  Megaphone,
  Outdoors,
  Phone,
  Plain,
  Question,
  Room,
  Says,
  Struck,
  Table,
  Tree,
  Trunk,
  Words,
  type Film,
} from '../kit/film';

/**
 * The helper, present throughout. In panel 6 the phone is her child, placed for the "offer"
 * gesture, while in panel 3 a phone lies on the table as part of the scene, turned by 90. Panels 6
 * and 7 name different numbers, 14416 and 112, each written out in its own panel, so they are
 * changed one by one.
 */
const Sister = actor({ outfit: 'salwar', hair: 'long', colour: cloth.terracotta, trim: cloth.cream });
/**
 * He is in the first seven panels. His bubble in panel 3 holds nothing but an ellipsis, so the
 * picture has no words that would need translating.
 */
const Brother = actor({ outfit: 'tee', hair: 'short', colour: cloth.slate, trim: cloth.indigo });
/**
 * Comes in for the brother in panel 8, where the helper is herself listened to. The bench is drawn
 * before the two, as they sit on it.
 */
const Friend = actor({ outfit: 'kurta', hair: 'bob', colour: cloth.teal, skin: 'deep' });

/** How to stand by somebody, also when their life may be in danger. */
export const film: Film = {
  Films_Supporting_1: (
    <Room window={160}>
      <Sister pose="stand" x={56} faces="right" mood="worried" right="heart" />
      <Brother pose="knees" x={244} faces="right" mood="sad" />
    </Room>
  ),
  Films_Supporting_2: (
    <Room>
      <Sister x={70} faces="right" mood="speaking" right="offer" />
      <Brother x={246} faces="left" mood="sad" />
      <Desk />
      <Meal x={200} y={166} scale={1.1} />
      <Says x={136} y={72}>
        <Question y={-1} scale={0.8} />
      </Says>
    </Room>
  ),
  Films_Supporting_3: (
    <Room>
      <Table x={34} y={186} width={56} height={36} />
      <Phone x={34} y={141} scale={0.4} turn={90} />
      <Sister pose="floor" x={130} faces="right" tilt={8} />
      <Brother pose="knees" x={254} faces="left" mood="speaking" />
      <Says x={204} y={66} flip>
        <Words lines={['…']} size={30} y={-8} />
      </Says>
    </Room>
  ),
  Films_Supporting_4: (
    <Plain>
      <Sister x={150} scale={1.1} faces="right" mood="smile" right="heart" />
      <Brother x={270} scale={1.1} faces="left" />
      <Inset x={52} y={64}>
        <Megaphone scale={0.8} />
        <Struck scale={2} />
      </Inset>
      <Says x={204} y={60} scale={0.9}>
        <Heart y={2} />
      </Says>
    </Plain>
  ),
  Films_Supporting_5: (
    <Outdoors town>
      <Hospital x={254} y={162} scale={0.7} />
      <Inset x={40} y={42} scale={0.55}>
        <Meal y={8} scale={1.4} />
      </Inset>
      <Brother pose="walk" x={108} faces="right" />
      <Sister pose="walk" x={164} faces="right" mood="smile" />
    </Outdoors>
  ),
  Films_Supporting_6: (
    <Room>
      <Brother x={90} faces="right" mood="tears" />
      <Sister x={226} faces="left" mood="speaking" right="offer">
        <Phone x={62} y={22} scale={0.42} />
      </Sister>
      <Helpline number="14416" x={160} y={22} scale={0.75} />
    </Room>
  ),
  Films_Supporting_7: (
    <Room night>
      <Sister x={128} faces="right" mood="speaking" calling left={[44, 30, 66, 34]} />
      <Brother x={56} scale={1.1} mood="sad" tilt={8} />
      <Helpline number="112" x={252} y={56} scale={0.9} />
      <Trunk x={256} y={156} />
    </Room>
  ),
  Films_Supporting_8: (
    <Outdoors>
      <Tree x={40} y={176} scale={0.85} />
      <Bench x={186} />
      <Sister seated x={154} faces="right" mood="calm" tilt={16} lean={7} />
      <Friend seated x={216} faces="left" mood="smile" />
    </Outdoors>
  ),
};
