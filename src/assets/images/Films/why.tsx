/*
 * Leads from lonely nights to an open door in seven scenes, with the sky passed as night, grey and
 * at last dawn. The light of the phone is a pale Circle at opacity 0.3. It is written before
 * whatever should stay clear: before the Student in the fifth scene, and before the Phone within
 * the Student in the sixth, where it moves with the figure.
 */
import {
  actor,
  Calendar,
  Circle,
  cloth,
  Cot,
  Counsellor,
  Door,
  Hospital,
  House,
  Inset,
  Outdoors,
  paper,
  Phone,
  Road,
  Room,
  Rupee,
  Sack,
  Says,
  Steps,
  Tangle,
  type Film,
} from '../kit/film';

/**
 * The second scene maps over Mother, this actor and Elder, one for each house, at x 54 + at * 106,
 * which gives 54, 160 and 266. The loop variable Awake needs its capital letter, since JSX takes a
 * lower-case tag for a built-in element. The index can serve as key because the list never
 * changes.
 */
const Student = actor({ outfit: 'tee', hair: 'curly', colour: cloth.marigold, skin: 'brown' });
const Mother = actor({ outfit: 'sari', hair: 'bun', colour: cloth.maroon, trim: cloth.rose, bindi: true });
const Elder = actor({ hair: 'turban', wrap: cloth.sky, hairColour: 'white', beard: true, colour: cloth.sand });
/**
 * Shared by the figures in the windows of scenes 1 and 2, and spread into each as props. Without
 * as const, mood and right would widen to plain string and lose the exact words that a typed prop
 * can check.
 */
const atWindow = { x: 0, y: 0, scale: 0.35, mood: 'sad', right: 'cheek' } as const;

/** Why the app was made: the first step should be small. */
export const film: Film = {
  Films_Why_1: (
    <Outdoors sky="night">
      <House x={34} y={176} scale={0.9} colour="#7479B0" />
      <House x={288} y={176} scale={0.9} colour="#7479B0" />
      <House x={160} y={196} scale={1.65} colour="#9A9CCB">
        <Student {...atWindow} />
      </House>
    </Outdoors>
  ),
  Films_Why_2: (
    <Outdoors sky="night">
      {[Mother, Student, Elder].map((Awake, at) => (
        <House key={at} x={54 + at * 106} y={186} scale={1.15} colour="#9A9CCB">
          <Awake {...atWindow} />
        </House>
      ))}
    </Outdoors>
  ),
  Films_Why_3: (
    <Outdoors sky="grey">
      <Road />
      <Hospital x={250} y={151} scale={0.3} />
      <Mother x={64} faces="right" mood="worried" right="chin" />
      <Inset x={150} y={50} scale={0.6}>
        <Rupee scale={1.6} />
      </Inset>
      <Says x={214} y={70} scale={0.8} />
      <Says x={186} y={118} scale={0.7} flip />
    </Outdoors>
  ),
  Films_Why_4: (
    <Outdoors sky="grey">
      <Road />
      <Sack x={112} y={74} scale={0.9}>
        <Tangle x={-42} y={6} colour={paper} />
      </Sack>
      <Elder pose="walk" x={116} faces="right" mood="sad" lean={10} right="heart" />
      <Calendar x={230} y={84} scale={0.8} turn={6} />
    </Outdoors>
  ),
  Films_Why_5: (
    <Room night window={262}>
      <Cot x={120} />
      <Circle cx={128} cy={92} r={52} fill="#FCE9B2" opacity={0.3} />
      <Student pose="floor" x={124} y={160} scale={0.8} right="heart" tilt={6}>
        <Phone x={2} y={28} scale={0.42} />
      </Student>
    </Room>
  ),
  Films_Why_6: (
    <Outdoors sky="night">
      <Steps x={120} />
      <Student pose="walk" x={100} faces="right" right="offer">
        <Circle cx={68} cy={24} r={34} fill="#FCE9B2" opacity={0.3} />
        <Phone x={68} y={22} scale={0.45} />
      </Student>
    </Outdoors>
  ),
  Films_Why_7: (
    <Outdoors sky="dawn">
      <Steps x={100} />
      <Door x={280} y={136} scale={0.85} />
      <Counsellor pose="stand" x={244} y={136} scale={0.52} faces="left" right="offer" />
      <Student pose="walk" x={140} y={172} scale={0.56} faces="right" mood="smile" />
    </Outdoors>
  ),
};
