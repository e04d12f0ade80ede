/*
 * Sets out facts about treatment in eight panels, with a walk in the dark as the frame around
 * them. Panels 1 and 2 work as a pair: the branch lies at 196, 178 in both, first dark and taken
 * for a snake in the thought bubble, then plain to see by the lantern. Move one branch and the
 * other must follow, or the point is lost. The middle panels turn to clinic, home and work, and
 * the last returns to the night road.
 */
import {
  actor,
  Branch,
  Briefcase,
  Bus,
  Calendar,
  Clinic,
  cloth,
  Counsellor,
  Desk,
  Doctor,
  House,
  Inset,
  Lantern,
  Note,
  Outdoors,
  Plain,
  Pulse,
  RainCloud,
  Road,
  Room,
  Says,
  Snake,
  Tablets,
  Tangle,
  Thinks,
  Toolbox,
  type Film,
} from '../kit/film';

/**
 * He is in seven of the eight panels; panel 4 shows the doctor alone with the tablets. In panel 2
 * the lantern is his child and moves with him. The three insets of panel 3 lie evenly about the
 * middle height of 100, at y 48, 100 and 152.
 */
const Walker = actor({ outfit: 'kurta', hair: 'side', colour: cloth.terracotta, trim: cloth.cream, beard: true });
/**
 * Met in the last panel, where the light is passed on. The lantern there belongs to neither figure
 * but to the scene, at x 140, halfway between 90 and 190, so moving either person means working
 * out that middle again.
 */
const Next = actor({ outfit: 'salwar', hair: 'plait', colour: cloth.leaf, trim: cloth.cream, skin: 'deep' });

/** Plain facts about treatment, which take the fear out of it. */
export const film: Film = {
  Films_Lamp_1: (
    <Outdoors sky="night">
      <Road colour="#7F86B3" />
      <Branch x={196} y={178} dark />
      <Walker pose="stand" x={76} faces="right" mood="worried" lean={-8} right="wave" left="heart" />
      <Thinks x={156} y={90}>
        <Snake scale={0.9} />
      </Thinks>
    </Outdoors>
  ),
  Films_Lamp_2: (
    <Outdoors sky="night">
      <Road />
      <Branch x={196} y={178} />
      <Walker pose="stand" x={110} faces="right" mood="smile" lean={8} right="offer">
        <Lantern x={76} y={40} scale={1.4} glow={40} />
      </Walker>
    </Outdoors>
  ),
  Films_Lamp_3: (
    <Plain>
      <Walker x={70} faces="right" right="heart" />
      <Inset x={190} y={48}>
        <Pulse scale={0.9} />
      </Inset>
      <Inset x={266} y={100}>
        <Tangle scale={1.4} />
      </Inset>
      <Inset x={190} y={152}>
        <House y={40} scale={0.5} />
        <RainCloud y={-32} scale={0.7} />
      </Inset>
    </Plain>
  ),
  Films_Lamp_4: (
    <Clinic>
      <Doctor x={110} faces="right" right="lap" />
      <Desk />
      <Note x={212} y={122} scale={1.1} />
      <Tablets x={272} y={152} />
    </Clinic>
  ),
  Films_Lamp_5: (
    <Clinic>
      <Walker pose="chair" x={70} faces="right" mood="speaking" />
      <Counsellor pose="chair" x={252} faces="left" right="offer" />
      <Says x={120} y={58} scale={0.9} />
      <Says x={200} y={66} flip>
        <Toolbox y={2} scale={0.4} />
      </Says>
    </Clinic>
  ),
  Films_Lamp_6: (
    <Room>
      <Walker x={62} faces="right" right="offer">
        <Tablets x={66} y={22} scale={0.7} />
      </Walker>
      <Calendar x={238} y={90} scale={1.5} days="cccccccscsss" />
    </Room>
  ),
  Films_Lamp_7: (
    <Outdoors town>
      <House x={62} y={176} scale={1.1} />
      <Walker pose="walk" x={170} faces="right" mood="smile">
        <Briefcase x={32} y={106} />
      </Walker>
      <Bus x={266} y={166} />
    </Outdoors>
  ),
  Films_Lamp_8: (
    <Outdoors sky="night">
      <Road />
      <Walker pose="stand" x={90} faces="right" mood="smile" right="offer" />
      <Next pose="stand" x={190} faces="left" mood="smile" right="offer" />
      <Lantern x={140} y={80} glow={36} />
    </Outdoors>
  ),
};
