/*
 * Tells a story in seven scenes through a wall that loses its bricks. The wall's state is not
 * shared: each scene passes its own count as gone, which runs from none to 1, 4, 6 and 6 in scenes
 * 1, 2, 5, 6 and 7, so these numbers must not fall if the order is to make sense. Scenes 3 and 4
 * leave the wall out.
 */
import {
  actor,
  Bench,
  Book,
  Bricks,
  Calendar,
  Clinic,
  cloth,
  Diya,
  Doctor,
  Note,
  Outdoors,
  Plus,
  Question,
  Says,
  Split,
  type Film,
} from '../kit/film';

/**
 * In the sixth scene this figure stands at x 112, the same as the Bricks, and is written after
 * them, so it is painted walking through the gap. Shift one and the other has to follow. The last
 * scene has it at 276, close to where the Doctor stood at 272 before.
 */
const Seeker = actor({ outfit: 'salwar', hair: 'plait', colour: cloth.indigo, trim: cloth.marigold, skin: 'brown' });
/**
 * Takes over x 112 at the wall in the last scene, after waiting on the bench in the third and
 * doubting in the fifth.
 */
const Neighbour = actor({ outfit: 'kurta', hair: 'bald', hairColour: 'grey', glasses: true, colour: cloth.moss });
const Pupil = actor({ outfit: 'tee', hair: 'curly', colour: cloth.marigold, trim: cloth.slate, skin: 'deep' });
const Granny = actor({ outfit: 'sari', hair: 'bun', hairColour: 'white', colour: cloth.sand, trim: cloth.maroon });

/** The things people say against seeking help, taken down brick by brick. */
export const film: Film = {
  Films_Wall_1: (
    <Outdoors town>
      <Seeker pose="stand" x={42} faces="right" mood="worried" />
      <Bricks x={160} />
      <Says x={130} y={104} scale={0.8} />
      <Says x={190} y={164} scale={0.8} flip />
      <Doctor pose="stand" x={280} faces="left" />
    </Outdoors>
  ),
  Films_Wall_2: (
    <Outdoors town>
      <Bricks x={250} gone={1} />
      <Seeker x={56} faces="right" right="chin" />
      <Calendar x={140} y={66} scale={0.8} turn={-5} />
    </Outdoors>
  ),
  Films_Wall_3: (
    <Clinic>
      <Bench x={166} width={250} />
      <Pupil seated x={84} faces="right">
        <Book y={62} scale={0.7} />
      </Pupil>
      <Granny seated x={160} faces="right" />
      <Neighbour seated x={234} faces="right" mood="smile" />
    </Clinic>
  ),
  Films_Wall_4: (
    <Split>
      <Seeker x={62} faces="right" mood="calm" left="palms" right="palms" />
      <Diya x={122} y={180} />
      <Seeker x={204} scale={0.95} faces="right" mood="speaking" />
      <Doctor x={282} scale={0.95} faces="left" />
    </Split>
  ),
  Films_Wall_5: (
    <Outdoors town>
      <Bricks x={160} gone={4} wide />
      <Seeker x={60} faces="right" mood="smile" right="offer">
        <Note x={70} y={24} scale={0.5}>
          <Plus scale={1.2} />
        </Note>
      </Seeker>
      <Neighbour x={258} faces="left" mood="worried" right="chin" />
      <Says x={204} y={60} scale={0.7} flip>
        <Question y={-1} scale={0.8} />
      </Says>
    </Outdoors>
  ),
  Films_Wall_6: (
    <Outdoors town>
      <Bricks x={112} gone={6} wide />
      <Seeker pose="walk" x={112} faces="right" mood="smile" />
      <Doctor pose="stand" x={272} faces="left" right="offer" />
    </Outdoors>
  ),
  Films_Wall_7: (
    <Outdoors sky="dawn" town>
      <Bricks x={112} gone={6} wide />
      <Pupil pose="walk" x={36} y={196} faces="right" />
      <Neighbour pose="walk" x={112} faces="right" mood="smile" />
      <Seeker pose="stand" x={276} faces="left" mood="smile" right="offer" />
    </Outdoors>
  ),
};
