/*
 * Shows eight panels for a person in crisis, the first and last of which set the figure beside the
 * phone numbers that BothNumbers supplies. Between them the weather and the light carry the mood:
 * storm, then rooms at night, then dawn. In panel 4 the order inside the inset matters, since the
 * stroke must come after the bottle to cross it out.
 */
import {
  actor,
  BothNumbers,
  Bottle,
  Clock,
  cloth,
  Cot,
  Door,
  Heart,
  Inset,
  Lamp,
  Outdoors,
  Path,
  Plain,
  Puff,
  RainCloud,
  Room,
  Struck,
  Tangle,
  Trunk,
  type Film,
} from '../kit/film';

/**
 * In panel 3 a curve stands beside her: it climbs from y 156 to a crest at 206, 48 and falls back
 * to 156. The S command mirrors the control point 172, 48 to 240, 48, which keeps the crest
 * smooth. The relative steps at the end draw the arrowhead, from 284, 146 to the tip at 296, 156
 * and back to 284, 166. The tangle over the crest and the heart over the end are placed by the
 * same numbers, so move them with the path.
 */
const Awake = actor({ outfit: 'kurta', hair: 'bob', colour: cloth.marigold, trim: cloth.cream, skin: 'brown' });
/**
 * The companion of panels 5 and 7. Her arm is given as four numbers, because it has to reach
 * towards the other figure; change the distance between the two and the arm needs adjusting.
 */
const Near = actor({
  outfit: 'shawl',
  hair: 'bun',
  hairColour: 'grey',
  colour: cloth.rose,
  trim: cloth.maroon,
  skin: 'brown',
});

/** For somebody who thinks of ending their life. It begins and ends with where to call, and shows no means. */
export const film: Film = {
  Films_HoldOn_1: (
    <BothNumbers>
      <Awake x={76} faces="right" mood="sad" right="heart" />
    </BothNumbers>
  ),
  Films_HoldOn_2: (
    <Outdoors sky="storm">
      <Path
        d="M90 150Q130 70 170 104T240 80T322 130V150z"
        fill="#747CA0"
        stroke="#B5BAD2"
        strokeWidth={1.5}
        strokeDasharray="5 5"
      />
      <RainCloud x={200} y={78} scale={1.4} colour="#6A7196" />
      <Awake pose="knees" x={70} faces="right" mood="sad" />
    </Outdoors>
  ),
  Films_HoldOn_3: (
    <Plain>
      <Awake x={64} faces="right" right="heart" />
      <Path
        d="M126 156C166 156 172 48 206 48S246 156 296 156m-12 -10l12 10l-12 10"
        stroke={cloth.indigo}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Tangle x={206} y={24} scale={0.7} />
      <Heart x={286} y={122} />
    </Plain>
  ),
  Films_HoldOn_4: (
    <Room night>
      <Trunk x={55} y={150} />
      <Inset x={55} y={50} scale={0.6}>
        <Bottle scale={1.4} />
        <Struck scale={2} />
      </Inset>
      <Door x={270} y={166} />
      <Awake pose="walk" x={190} faces="right" />
    </Room>
  ),
  Films_HoldOn_5: (
    <Room night window={44}>
      <Lamp x={260} y={0} drop={24} />
      <Cot x={180} />
      <Near seated x={204} faces="left" tilt={8} right={[44, 30, 66, 34]} />
      <Awake seated x={150} faces="right" mood="tears" tilt={12} />
    </Room>
  ),
  Films_HoldOn_6: (
    <Room night>
      <Awake pose="floor" x={120} faces="right" mood="calm" left="knee" right="belly" />
      <Puff x={146} y={80} />
      <Clock x={252} y={70} scale={1.8} />
    </Room>
  ),
  Films_HoldOn_7: (
    <Outdoors sky="dawn">
      <Near x={76} faces="right" mood="smile" tilt={8} right={[44, 30, 66, 34]} />
      <Awake x={150} faces="right" mood="calm" />
    </Outdoors>
  ),
  Films_HoldOn_8: (
    <BothNumbers>
      <Awake x={76} faces="right" mood="speaking" calling />
    </BothNumbers>
  ),
};
