/*
 * Explains in seven panels why talking need not overwhelm, with a pressure cooker for the feelings
 * held in. Panel 2 shows the cooker shut and throbbing, and panel 3 puts the other cooker between
 * the speaker and the counsellor, so the two are to be read together. In both, the desk comes
 * before the cooker, which would otherwise be painted over.
 */
import {
  actor,
  BothNumbers,
  Clinic,
  cloth,
  Cooker,
  Counsellor,
  Desk,
  PauseSign,
  Plain,
  Room,
  Says,
  ShutCooker,
  Sofa,
  Table,
  Tangle,
  Tea,
  Thinks,
  Thread,
  Throb,
  type Film,
} from '../kit/film';

/**
 * Present in every panel, so these looks hold the sequence together. In panel 6 the tangle beside
 * her comes apart into three threads, which fan out evenly about its y of 104: at 50, 104 and 158,
 * turned by -24, 0 and 24. In panel 5 she sits on a sofa that has to be drawn first, and the tea's
 * y goes with the height of the table.
 */
const Teller = actor({
  outfit: 'sari',
  hair: 'bun',
  colour: cloth.leaf,
  trim: cloth.marigold,
  skin: 'brown',
  bindi: true,
});

/** Why talking need not make it worse: a little at a time, at one's own pace. */
export const film: Film = {
  Films_Steam_1: (
    <Plain>
      <Teller x={80} faces="right" mood="worried" right="heart" />
      <Thinks x={176} y={134} scale={1.5}>
        <Tangle scale={1.1} />
      </Thinks>
    </Plain>
  ),
  Films_Steam_2: (
    <Room>
      <Teller x={66} faces="right" mood="worried" right="heart" />
      <Desk x={220} width={200} />
      <ShutCooker x={210} y={120} scale={1.2} />
      <Throb x={210} y={66} scale={1.3} />
    </Room>
  ),
  Films_Steam_3: (
    <Clinic>
      <Teller x={58} faces="right" mood="speaking" />
      <Counsellor x={264} faces="left" />
      <Desk />
      <Cooker x={158} y={120} scale={1.05} />
    </Clinic>
  ),
  Films_Steam_4: (
    <Clinic>
      <Teller pose="chair" x={76} faces="right" right="wave" />
      <Counsellor pose="chair" x={246} faces="left" mood="calm" tilt={8} />
      <Says x={146} y={66}>
        <PauseSign />
      </Says>
    </Clinic>
  ),
  Films_Steam_5: (
    <Room window={266}>
      <Sofa x={120} y={190} scale={0.8} />
      <Teller seated x={108} faces="right" mood="tears" tilt={8} right="heart" />
      <Table x={234} y={190} width={60} height={40} />
      <Tea x={234} y={146} />
    </Room>
  ),
  Films_Steam_6: (
    <Plain>
      <Teller x={56} faces="right" mood="smile" right="offer" />
      <Tangle x={160} y={104} scale={1.4} />
      <Thread x={262} y={50} scale={1.3} turn={-24} colour={cloth.rose} />
      <Thread x={276} y={104} scale={1.3} />
      <Thread x={262} y={158} scale={1.3} turn={24} colour={cloth.marigold} />
    </Plain>
  ),
  Films_Steam_7: (
    <BothNumbers>
      <Teller x={76} faces="right" mood="speaking" calling />
    </BothNumbers>
  ),
};
