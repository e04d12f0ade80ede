import { At, cloth, Element, Head, Picture, Sky, tints, type DrawingProps, type HeadProps } from '../kit';

const faces: HeadProps[] = [
  { hair: 'scarf', wrap: cloth.plum, skin: 'fair', look: 0.3 },
  { hair: 'short', moustache: true, skin: 'brown' },
  { hair: 'bun', hairColour: 'white', bindi: true, glasses: true },
  { hair: 'turban', wrap: cloth.terracotta, beard: true, skin: 'wheat' },
  { hair: 'curly', skin: 'deep', look: -0.3 },
];

/** Common humanity, above its card: nobody is the only one. */
export const SCACT2 = (props: DrawingProps) => (
  <Picture box={[300, 100]} {...props}>
    <Sky width={300} height={100} colour={tints.worry.pale} />
    {faces.map((face, at) => (
      <At key={face.hair} x={92 + at * 44} y={at % 2 ? 62 : 54} scale={0.98}>
        <Head {...face} />
      </At>
    ))}
    <Element of="humanity" x={36} y={66} scale={0.86} />
  </Picture>
);
