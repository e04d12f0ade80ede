/*
 * Draws eight panels of a story on a river, which runs from fair weather through storm and night
 * to two boats waving to each other. The parts are nested: the river holds the boats, a boat holds
 * its passenger, and a passenger may hold a lantern, so moving an outer part carries the inner
 * ones along. Two figures and one set of seating props serve the whole sequence.
 */
import { actor, Boat, cloth, Lantern, RainCloud, River, Says, type Film } from '../kit/film';

/**
 * The looks are settled once, outside the panels, so a change of hair or colour carries through
 * the story and React sees one and the same component throughout.
 */
const Rower = actor({ outfit: 'kurta', hair: 'curly', colour: cloth.marigold, trim: cloth.cream });
/**
 * She comes in panels 5, 6 and 8, where the teal boat marks hers; the rower's boat keeps the
 * default colour.
 */
const Ferrywoman = actor({
  outfit: 'sari',
  hair: 'bun',
  hairColour: 'grey',
  colour: cloth.maroon,
  trim: cloth.rose,
  skin: 'deep',
});
/**
 * Spread before the other props, so a later one wins: in panel 3 right="down" replaces "belly"
 * while left stays "lap". x and y are 0 because the boat sets the place. Without "as const" the
 * gestures would widen to plain strings and lose their literal types. Panel 4 gives the arm as
 * numbers, [48, 6, 62, -34]; its last pair ends close to the lantern at 68, -42, so shift the two
 * together.
 */
const aboard = { x: 0, y: 0, scale: 0.8, faces: 'right', left: 'lap', right: 'belly' } as const;

/** A poem about calling for help. */
export const film: Film = {
  Films_Boat_1: (
    <River>
      <Boat x={140}>
        <Rower {...aboard} mood="smile" />
      </Boat>
    </River>
  ),
  Films_Boat_2: (
    <River sky="storm" rough>
      <Boat x={150} turn={-6}>
        <Rower {...aboard} mood="worried" tilt={-10} />
      </Boat>
    </River>
  ),
  Films_Boat_3: (
    <River sky="storm" rough>
      <Boat x={160} scale={0.75} turn={7}>
        <Rower {...aboard} mood="sad" lean={16} tilt={14} right="down" />
      </Boat>
    </River>
  ),
  Films_Boat_4: (
    <River sky="night" rough>
      <Boat x={130} oar={false}>
        <Rower {...aboard} mood="speaking" right={[48, 6, 62, -34]}>
          <Lantern x={68} y={-42} glow={54} />
        </Rower>
      </Boat>
    </River>
  ),
  Films_Boat_5: (
    <River sky="night" rough>
      <Boat x={76} scale={0.85} oar={false}>
        <Rower {...aboard} right="point">
          <Lantern x={80} y={6} />
        </Rower>
      </Boat>
      <Boat x={254} y={168} scale={0.6} colour={cloth.teal} flip>
        <Ferrywoman {...aboard} mood="speaking" right="point">
          <Lantern x={80} y={6} />
        </Ferrywoman>
      </Boat>
      <Says x={222} y={82} scale={0.8} flip />
    </River>
  ),
  Films_Boat_6: (
    <River sky="dawn">
      <RainCloud x={60} y={22} scale={1.2} />
      <RainCloud x={160} y={18} />
      <Boat x={190} y={176} scale={0.8} colour={cloth.teal}>
        <Ferrywoman {...aboard} mood="smile" />
      </Boat>
      <Boat x={96} scale={0.9}>
        <Rower {...aboard} mood="calm" />
      </Boat>
    </River>
  ),
  Films_Boat_7: (
    <River sky="grey" rough>
      <Boat x={150} turn={-7}>
        <Rower {...aboard} />
        <Lantern x={56} y={-52} scale={0.8} />
      </Boat>
    </River>
  ),
  Films_Boat_8: (
    <River>
      <Boat x={250} y={160} scale={0.45} colour={cloth.teal} flip>
        <Ferrywoman {...aboard} mood="smile" right="wave" />
      </Boat>
      <Boat x={110}>
        <Rower {...aboard} mood="smile" right="wave" />
        <Lantern x={-54} y={-52} scale={0.8} glow={0} />
      </Boat>
    </River>
  ),
};
