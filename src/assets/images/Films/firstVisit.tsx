/*
 * Tells of a first hospital visit in eight panels, from the worried arrival to the walk home. A
 * panel is a backdrop with figures and objects laid on it, and SVG paints in source order, so what
 * comes later lies on top. That is why the bench in panel 2 precedes the two who sit on it, and
 * the desk in panel 6 follows the people but precedes the enlarged note. Panels 4 and 7 leave the
 * scene for a plain ground, where insets list topics beside one speaker.
 */
import {
  actor,
  Bench,
  Briefcase,
  Calendar,
  Clinic,
  Clock,
  cloth,
  Desk,
  Doctor,
  Door,
  Hospital,
  House,
  Inset,
  Meal,
  Moon,
  Note,
  Outdoors,
  Padlock,
  Plain,
  Question,
  Rupee,
  Says,
  Tablets,
  Tick,
  tints,
  type Film,
} from '../kit/film';

/**
 * What he carries is written as his child, with coordinates counted from him: the note at 66, 24
 * goes with right="offer" in panel 2 and moves along when his x changes. A new gesture would need
 * new numbers for the note. In panel 4, where the doctor speaks, the insets form a grid of two
 * columns, x 190 and 274, and two rows, y 56 and 144.
 */
const Visitor = actor({ outfit: 'shirt', hair: 'side', colour: cloth.sky, trim: cloth.slate, moustache: true });
/**
 * Keeps him company in panels 2 and 8, while he waits and on the way home. The talks with the
 * doctor show him without her.
 */
const Aunt = actor({ outfit: 'sari', hair: 'bun', hairColour: 'grey', colour: cloth.plum, trim: cloth.rose });

/** What happens at a first visit, from the gate to the way home. */
export const film: Film = {
  Films_FirstVisit_1: (
    <Outdoors town>
      <Hospital x={222} y={172} />
      <Visitor x={66} faces="right" mood="worried" right="chin" />
      <Question x={124} y={44} />
    </Outdoors>
  ),
  Films_FirstVisit_2: (
    <Clinic>
      <Door x={270} y={166} scale={0.8} />
      <Clock x={212} y={34} scale={0.8} />
      <Bench x={126} width={170} />
      <Aunt seated x={84} faces="right" mood="smile" />
      <Visitor seated x={154} faces="right" right="offer">
        <Note x={66} y={24} scale={0.42} />
      </Visitor>
    </Clinic>
  ),
  Films_FirstVisit_3: (
    <Clinic>
      <Visitor pose="chair" x={76} faces="right" mood="worried" right="temple" />
      <Doctor pose="chair" x={246} faces="left" right="offer" />
      <Says x={196} y={62} flip>
        <Question y={-1} scale={0.8} />
      </Says>
    </Clinic>
  ),
  Films_FirstVisit_4: (
    <Plain tint={tints.home}>
      <Doctor x={66} faces="right" mood="speaking" right="offer" />
      <Inset x={190} y={56}>
        <Moon scale={1.6} colour={cloth.indigo} />
      </Inset>
      <Inset x={274} y={56}>
        <Meal y={8} scale={1.4} />
      </Inset>
      <Inset x={190} y={144}>
        <Briefcase scale={1.4} />
      </Inset>
      <Inset x={274} y={144}>
        <House y={34} scale={0.7} />
      </Inset>
    </Plain>
  ),
  Films_FirstVisit_5: (
    <Clinic>
      <Visitor x={72} faces="right" mood="speaking" right="heart" />
      <Doctor x={250} faces="left" />
      <Says x={144} y={104} scale={1.2} />
      <Padlock x={176} y={104} scale={1.1} />
    </Clinic>
  ),
  Films_FirstVisit_6: (
    <Clinic>
      <Visitor x={62} faces="right" right="offer" />
      <Doctor x={258} faces="left" right="offer" />
      <Desk />
      <Note x={160} y={92} scale={1.5}>
        <Says x={-4} y={0} scale={0.6} colour={tints.barriers.soft} />
        <Tablets y={20} scale={0.7} />
      </Note>
    </Clinic>
  ),
  Films_FirstVisit_7: (
    <Plain tint={tints.home}>
      <Visitor x={76} faces="right" mood="speaking" right="wave" />
      <Inset x={196} y={48}>
        <Calendar days="ccccscssssss" scale={0.85} />
      </Inset>
      <Inset x={268} y={100}>
        <Rupee scale={1.6} />
      </Inset>
      <Inset x={196} y={152}>
        <Tablets scale={1.5} />
      </Inset>
      <Question x={198} y={99} scale={0.7} />
    </Plain>
  ),
  Films_FirstVisit_8: (
    <Outdoors town>
      <Hospital x={70} y={160} scale={0.75} />
      <Aunt pose="walk" x={176} faces="right" mood="smile" />
      <Visitor pose="walk" x={236} faces="right" mood="smile" right="offer">
        <Note x={68} y={24} scale={0.5}>
          <Tick scale={1.6} />
        </Note>
      </Visitor>
    </Outdoors>
  ),
};
