/*
 * Tells a short story in six pictures, from a fear seen by lamplight to setting out with a plan.
 * The first and last are full stages; the four between are small frames of different widths, but
 * all are 100 high with half figures at scale 0.62 standing on the lower edge, so people keep
 * their size from one to the next. The looks of the two characters come from the cast and are
 * spread first, so the place, mood and gesture written after them win. A change to the cast
 * therefore reaches each scene they appear in.
 */
import {
  Bubble,
  Door,
  Head,
  Note,
  Person,
  Picture,
  Pot,
  Question,
  Stage,
  Sun,
  Tangle,
  Thought,
  tints,
  type DrawingProps,
} from '../kit';
import { Bus } from '../kit/film/Places';
import { Branch, Lantern, Snake } from '../kit/film/Things';
import { latha, stranger } from './cast';

/**
 * One tint for the whole story: the soft shade fills the small thoughts and the speech bubble, and
 * the deep one draws the tangle and the question mark so that they show up against it.
 */
const tint = tints.anxiety;

/** By the lamp, the snake is a branch. */
export const MAL2Screen0 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <Lantern x={147} y={103} scale={1.5} glow={44} />
    <Person {...latha} x={84} y={240} scale={0.9} mood="plain" look={0.8} lean={6} right="offer" />
    <Branch x={208} y={228} scale={1.3} />
    <Thought x={142} y={76} scale={0.9}>
      <Snake scale={0.9} />
    </Thought>
  </Stage>
);

/** What she believes. */
export const MAL2Screen2 = (props: DrawingProps) => (
  <Picture box={[120, 100]} {...props}>
    <Thought x={66} y={52} scale={0.6} colour={tint.soft}>
      <Tangle colour={tint.deep} />
    </Thought>
    <Person {...latha} x={42} y={100} scale={0.62} pose="half" mood="worried" look={0.5} right="chin" />
  </Picture>
);

/** The frown that she expects. */
export const MAL2Screen3 = (props: DrawingProps) => (
  <Picture box={[120, 100]} {...props}>
    <Thought x={66} y={52} scale={0.6} colour={tint.soft}>
      <Head hair="short" moustache mood="angry" />
    </Thought>
    <Person {...latha} x={42} y={100} scale={0.62} pose="half" mood="worried" look={0.5} right="heart" />
  </Picture>
);

/** She asks the way. */
export const MAL2Screen4 = (props: DrawingProps) => (
  <Picture box={[160, 100]} {...props}>
    <Person {...latha} x={36} y={100} scale={0.62} pose="half" mood="speaking" look={0.8} right="offer" />
    <Bubble x={78} y={44} width={34} height={28} colour={tint.soft}>
      <Question scale={0.6} colour={tint.deep} />
    </Bubble>
    <Person
      {...stranger}
      x={128}
      y={100}
      scale={0.62}
      pose="half"

      mood="plain"
      look={-0.8}
    />
  </Picture>
);

/** And is shown the bus. */
export const MAL2Screen5 = (props: DrawingProps) => (
  <Picture box={[212, 100]} {...props}>
    <Person {...latha} x={30} y={100} scale={0.62} pose="half" mood="smile" look={0.8} />
    <Person
      {...stranger}
      x={86}
      y={100}
      scale={0.62}
      pose="half"

      mood="smile"
      look={-0.5}
      right="point"
    />
    <Bus x={176} y={98} scale={0.75} />
  </Picture>
);

/** Off to try it, with the plan in her hand. */
export const MAL2Screen6 = (props: DrawingProps) => (
  <Stage tint={tint} kind={2} {...props}>
    <Door x={64} y={240} scale={1.3} colour={tint.main} />
    <Pot x={250} y={240} />
    <Sun x={248} y={60} scale={0.8} />
    <Person {...latha} x={146} y={240} scale={0.9} pose="walk" mood="smile" look={0.8} right="offer" />
    <Note x={208} y={88} scale={0.45} turn={10} />
  </Stage>
);
