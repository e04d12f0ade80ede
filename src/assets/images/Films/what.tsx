/*
 * Pictures what one reader can and cannot find in an app, in eight scenes. The phone comes in two
 * forms: a small one, scale 0.36, nested in the figure as a child, and in the first scene also a
 * large one at 1.9, a sibling whose screen is filled by its own children. In the sixth scene the
 * Desk follows the Counsellor and the Laptop follows the Desk, so each is painted over the one
 * before.
 */
import {
  actor,
  At,
  Book,
  BothNumbers,
  Bricks,
  cloth,
  Counsellor,
  Desk,
  Gauge,
  Heart,
  Hospital,
  Laptop,
  Lifebuoy,
  Lines,
  Mark,
  Note,
  Outdoors,
  paper,
  Phone,
  Plain,
  Question,
  Room,
  Says,
  Sofa,
  Split,
  tints,
  Toolbox,
  Waves,
  type Film,
} from '../kit/film';

/**
 * The one actor made here, and present in each scene. Where it holds the small Phone, the scene
 * also passes right as heart, and where it holds the Note, right as offer; the child's x and y
 * suit that arm, about (2, 28) for the first and (68, 24) for the second, so change pose and
 * offset together.
 */
const Reader = actor({ outfit: 'salwar', hair: 'plait', colour: cloth.teal, trim: cloth.marigold });

/** What the app holds, and what it cannot do. */
export const film: Film = {
  Films_What_1: (
    <Room window={50}>
      <Sofa x={130} y={190} scale={0.8} width={170} />
      <Reader seated x={120} faces="right" mood="calm" right="heart">
        <Phone x={2} y={28} scale={0.36} />
      </Reader>
      <Phone x={256} y={100} scale={1.9} screen={paper}>
        <At x={-11} y={-22} scale={0.42}>
          <Mark line={cloth.teal} dot={cloth.marigold} />
        </At>
      </Phone>
    </Room>
  ),
  Films_What_2: (
    <Plain tint={tints.selfDiscovery}>
      <Reader x={90} faces="right" right="chin" />
      <Question x={148} y={48} colour={cloth.terracotta} />
      <Note x={230} y={104} scale={1.7}>
        <Gauge y={-16} scale={0.5} />
        <Lines x={-21} y={10} widths={[42, 42, 28]} />
      </Note>
    </Plain>
  ),
  Films_What_3: (
    <Plain tint={tints.selfCriticality}>
      <Reader pose="floor" x={120} mood="calm" left="knee" right="knee" />
      <Toolbox x={250} y={150} />
      <Heart x={226} y={76} />
      <Book x={272} y={70} scale={0.6} turn={12} />
    </Plain>
  ),
  Films_What_4: (
    <Outdoors town>
      <Bricks x={204} gone={6} wide />
      <Reader pose="walk" x={52} faces="right" right="offer" />
    </Outdoors>
  ),
  Films_What_5: (
    <Room night window={50}>
      <Reader x={130} faces="right" mood="worried" right="heart">
        <Phone x={2} y={28} scale={0.36} />
      </Reader>
      <Lifebuoy x={232} y={62} />
      <Note x={262} y={140} turn={6} />
    </Room>
  ),
  Films_What_6: (
    <Split>
      <Reader x={66} faces="right" mood="speaking" right="heart">
        <Phone x={4} y={26} scale={0.36} />
      </Reader>
      <Counsellor x={254} faces="left" />
      <Desk x={250} width={140} />
      <Laptop x={250} y={170} scale={0.9} />
      <Says x={126} y={72}>
        <Waves scale={0.7} />
      </Says>
      <Says x={196} y={132} flip />
    </Split>
  ),
  Films_What_7: (
    <Outdoors town>
      <Hospital x={214} y={172} />
      <Reader pose="walk" x={74} faces="right" mood="smile" right="offer">
        <Note x={68} y={24} scale={0.5} />
      </Reader>
    </Outdoors>
  ),
  Films_What_8: (
    <BothNumbers>
      <Reader x={76} faces="right" calling />
    </BothNumbers>
  ),
};
