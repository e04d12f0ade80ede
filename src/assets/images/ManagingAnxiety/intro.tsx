/*
 * Draws three scenes on the kit's Stage, two of them with another kind of backdrop. Each scene
 * spreads the caller's props last, so a value given there wins over the tint or kind set here.
 * Cast members are spread first and then get their place, mood and gaze, which keeps their clothes
 * the same from scene to scene. Children paint in the order written, so the cot must stand before
 * the person who sits on it.
 */
import { cloth, Person, Pulse, Stage, Tangle, Thought, tints, Window, type DrawingProps } from '../kit';
import { Cot, House } from '../kit/film';
import { imran, latha } from './cast';

/**
 * Read once on loading; the window frame and the tangle take their shades from it too, so they
 * change along with the backdrop.
 */
const tint = tints.anxiety;

/** All eyes are on him. */
export const MAIntro1 = (props: DrawingProps) => (
  <Stage tint={tint} {...props}>
    <Person {...imran} x={86} y={240} scale={0.95} mood="worried" look={0.6} right="heart" />
    <Pulse x={148} y={44} scale={0.52} />
    <Person x={194} y={240} scale={0.74} outfit="sari" hair="bun" colour={cloth.rose} mood="plain" look={-0.9} />
    <Person
      x={252}
      y={240}
      scale={0.78}
      outfit="kurta"
      hair="turban"
      beard
      colour={cloth.indigo}
      mood="plain"
      look={-0.9}
    />
  </Stage>
);

/** Awake on the night before. */
export const MAIntro2 = (props: DrawingProps) => (
  <Stage tint={tint} kind={1} {...props}>
    <Window x={58} y={84} scale={0.8} night colour={tint.main} />
    <Cot x={150} y={240} scale={1.3} />
    <Person {...latha} x={146} y={198} pose="knees" mood="worried" left="lap" right="lap" />
    <Thought x={194} y={92}>
      <Tangle colour={tint.deep} />
    </Thought>
  </Stage>
);

/** The others go, and he stays behind the window. */
export const MAIntro3 = (props: DrawingProps) => (
  <Stage tint={tint} kind={2} {...props}>
    <House x={92} y={240} scale={1.6}>
      <Person {...imran} pose="half" scale={0.36} mood="sad" look={0.8} />
    </House>
    <Person
      x={210}
      y={240}
      scale={0.62}
      pose="walk"
      outfit="tee"
      hair="curly"
      colour={cloth.terracotta}
      mood="smile"
      look={0.8}
    />
    <Person {...latha} x={258} y={240} scale={0.6} pose="walk" mood="smile" look={-0.6} />
  </Stage>
);
