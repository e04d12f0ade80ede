/*
 * Follows one man through eight panels, from a crying boy beside the grown man to the same two
 * talking in a field. Hardship comes first, as a load, a sleepless night and a bottle; then a
 * friend, a hospital and a call for help. The sack of panel 2 is painted before the farmer, so
 * that he stands in front of it. The grass is mapped from a list of x values that double as React
 * keys, so no value may occur twice in a list.
 */
import {
  actor,
  Bench,
  BothNumbers,
  Bottle,
  Clock,
  cloth,
  Cloud,
  Desk,
  Heart,
  Helpline,
  Hospital,
  Outdoors,
  Plant,
  Room,
  Rupee,
  Sack,
  Says,
  Split,
  Throb,
  type Film,
} from '../kit/film';

/**
 * Panel 4 writes its helpline number out here, whereas panel 7 leaves the numbers to BothNumbers,
 * so a change of number may have to be made in two places. The throb in panel 3 is his child and
 * stays at his head, at y -30, wherever he is put.
 */
const Farmer = actor({
  outfit: 'shirt',
  hair: 'short',
  moustache: true,
  skin: 'deep',
  colour: cloth.cream,
  trim: cloth.slate,
});
/**
 * Shares the farmer's skin and short hair, which ties the two together in panel 1, where they
 * stand in the two halves of the picture, at x 80 and 244.
 */
const Boy = actor({
  build: 'child',
  scale: 0.66,
  outfit: 'tee',
  hair: 'short',
  skin: 'deep',
  colour: cloth.terracotta,
});
/**
 * The one who listens in panel 5 and walks along in panel 6. The turban takes its colour from
 * wrap, apart from the shirt's colour.
 */
const Friend = actor({ build: 'broad', hair: 'turban', wrap: cloth.marigold, beard: true, colour: cloth.teal });

/** What men are taught about pain, and what they can do instead. */
export const film: Film = {
  Films_Men_1: (
    <Split>
      <Boy x={80} scale={1.4} mood="tears" />
      <Says x={34} y={60} scale={0.8} />
      <Farmer x={244} mood="sad" />
    </Split>
  ),
  Films_Men_2: (
    <Outdoors ground={cloth.sand}>
      {[30, 210, 250, 292].map((x) => (
        <Plant key={x} kind="grass" x={x} y={184} colour="#B99A5B" />
      ))}
      <Sack x={146} y={72} scale={1.1}>
        <Rupee x={-42} y={6} />
      </Sack>
      <Farmer pose="walk" x={146} faces="right" mood="sad" lean={12} right="heart" />
    </Outdoors>
  ),
  Films_Men_3: (
    <Room night window={56}>
      <Farmer x={170} mood="angry" right="temple">
        <Throb y={-30} scale={1.3} colour="#FFCFC9" />
      </Farmer>
      <Clock x={280} y={44} />
    </Room>
  ),
  Films_Men_4: (
    <Room night>
      <Farmer x={80} faces="right" mood="sad" right="cheek" />
      <Desk />
      <Bottle x={160} y={146} />
      <Helpline number="14446" x={236} y={60} />
    </Room>
  ),
  Films_Men_5: (
    <Outdoors sky="dawn">
      <Bench x={140} />
      <Friend seated x={100} faces="right" />
      <Farmer seated x={172} faces="right" mood="speaking" />
      <Says x={222} y={60} scale={0.9}>
        <Cloud y={3} scale={0.6} colour={cloth.slate} />
      </Says>
    </Outdoors>
  ),
  Films_Men_6: (
    <Outdoors town>
      <Hospital x={240} y={166} scale={0.85} />
      <Friend pose="walk" x={70} faces="right" mood="smile" right={[44, 30, 66, 34]} />
      <Farmer pose="walk" x={122} faces="right" />
    </Outdoors>
  ),
  Films_Men_7: (
    <BothNumbers>
      <Farmer x={76} faces="right" mood="speaking" calling />
    </BothNumbers>
  ),
  Films_Men_8: (
    <Outdoors>
      {[24, 262, 298].map((x) => (
        <Plant key={x} kind="grass" x={x} y={184} />
      ))}
      <Farmer x={112} faces="right" mood="smile" tilt={8} right={[40, 44, 60, 44]} />
      <Boy x={204} faces="left" mood="speaking" />
      <Says x={240} y={92} scale={0.8}>
        <Heart y={2} />
      </Says>
    </Outdoors>
  ),
};
