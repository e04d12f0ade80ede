/*
 * Sets three obstacles beside one figure in the first scene, a Bus, a Rupee and a Clock, each in
 * its own Inset, and then gives six scenes of answers. Things that belong together are nested, not
 * placed side by side: the Chemist and Tablets sit inside the Stall, and the Doctor inside the
 * Phone, with x and y that are small offsets and not places in the whole scene.
 */
import {
  actor,
  Answered,
  Bench,
  Bus,
  Clinic,
  Clock,
  cloth,
  Doctor,
  Hospital,
  House,
  Inset,
  Lines,
  Note,
  Outdoors,
  Pen,
  Phone,
  Plain,
  Plus,
  Room,
  Rupee,
  Stall,
  Tablets,
  Words,
  type Film,
} from '../kit/film';

/**
 * Appears in all seven scenes. In the fifth, the numbers and rules of the Note are two separate
 * children: Words writes 1, 2 and 3, while a map draws one Lines at y -20, 0 and 20. A fourth
 * question would need a new entry in both lists, and each y must stay unique because it is also
 * the React key.
 */
const Seeker = actor({
  outfit: 'sari',
  hair: 'bun',
  colour: cloth.marigold,
  trim: cloth.teal,
  skin: 'deep',
  bindi: true,
});
/**
 * The smile is given here because the one scene with this figure, the second, passes no mood; the
 * Chemist is set up the same way.
 */
const Asha = actor({ outfit: 'sari', hair: 'plait', colour: cloth.rose, trim: cloth.maroon, mood: 'smile' });
const Chemist = actor({ outfit: 'shirt', hair: 'side', glasses: true, colour: cloth.sky, mood: 'smile' });

/** Ways round distance, cost and want of time. */
export const film: Film = {
  Films_WaysRound_1: (
    <Plain>
      <Seeker x={70} faces="right" mood="worried" right="chin" />
      <Inset x={190} y={48}>
        <Bus y={26} />
      </Inset>
      <Inset x={266} y={100}>
        <Rupee scale={1.6} />
      </Inset>
      <Inset x={190} y={152}>
        <Clock scale={1.7} />
      </Inset>
    </Plain>
  ),
  Films_WaysRound_2: (
    <Outdoors>
      <House x={256} y={170} colour={cloth.cream} />
      <Plus x={256} y={82} />
      <Seeker pose="stand" x={56} faces="right" />
      <Asha pose="stand" x={132} faces="right" right="point" left="belly">
        <Note y={56} scale={0.45} />
      </Asha>
    </Outdoors>
  ),
  Films_WaysRound_3: (
    <Outdoors town>
      <Hospital x={220} y={176} scale={1.1} />
      <Seeker x={56} faces="right" mood="smile" right="offer">
        <Rupee x={64} y={20} scale={0.45} />
      </Seeker>
    </Outdoors>
  ),
  Films_WaysRound_4: (
    <Outdoors town>
      <Stall x={210} y={196} scale={1.25} colour={cloth.leaf}>
        <Chemist x={8} y={2} scale={0.48} faces="left" />
        <Tablets x={-34} y={-10} scale={0.55} />
      </Stall>
      <Plus x={210} y={166} />
      <Seeker pose="stand" x={86} faces="right" mood="smile" right="offer">
        <Note x={68} y={24} scale={0.5} />
      </Seeker>
    </Outdoors>
  ),
  Films_WaysRound_5: (
    <Clinic>
      <Bench x={110} width={170} />
      <Seeker seated x={90} faces="right" tilt={8}>
        <Pen x={16} y={76} turn={24} scale={0.7} />
      </Seeker>
      <Note x={240} y={100} scale={1.6}>
        <Words x={-20} lines={['1', '2', '3']} size={14} />
        {[-20, 0, 20].map((y) => (
          <Lines key={y} x={-8} y={y} widths={[30]} />
        ))}
      </Note>
    </Clinic>
  ),
  Films_WaysRound_6: (
    <Room window={40}>
      <Seeker x={120} faces="right" mood="speaking" />
      <Phone x={246} y={100} scale={2} screen="#D3EBE6">
        <Doctor x={0} y={30} scale={0.38} />
      </Phone>
    </Room>
  ),
  Films_WaysRound_7: (
    <Answered>
      <Seeker x={72} faces="right" mood="smile" calling />
    </Answered>
  ),
};
