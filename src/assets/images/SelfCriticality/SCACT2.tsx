/*
 * Lines up a row of people from a list, each drawn over the one before, with shared pose and hands
 * that an entry could override because it is spread last.
 */
import { cloth, Element, Person, Picture, Sky, tints, type DrawingProps, type PersonProps } from '../kit';

/**
 * Hair doubles as the React key, so no two entries may share it. Places run 43 apart from x 90 to
 * 262; a sixth would land at 305, past the box of 300.
 */
const people: PersonProps[] = [
  { hair: 'scarf', wrap: cloth.plum, skin: 'fair', look: 0.3, colour: cloth.lilac },
  { hair: 'short', moustache: true, skin: 'brown', outfit: 'shirt', colour: cloth.sky },
  { hair: 'bun', hairColour: 'white', bindi: true, glasses: true, outfit: 'sari', colour: cloth.maroon },
  { hair: 'turban', wrap: cloth.terracotta, beard: true, skin: 'wheat' },
  { hair: 'curly', skin: 'deep', look: -0.3, outfit: 'tee', colour: cloth.terracotta },
];

/** Common humanity, above its card: nobody is the only one. */
export const SCACT2 = (props: DrawingProps) => (
  <Picture box={[300, 100]} {...props}>
    <Sky width={300} height={100} colour={tints.worry.pale} />
    {people.map((who, at) => (
      <Person key={who.hair} x={90 + at * 43} y={100} scale={0.6} pose="half" left="belly" right="belly" {...who} />
    ))}
    <Element of="humanity" x={36} y={66} scale={0.86} />
  </Picture>
);
