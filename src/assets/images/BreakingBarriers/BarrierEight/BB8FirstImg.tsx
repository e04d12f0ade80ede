import { Blob, cloth, Ground, Person, Picture, Table, tints, type DrawingProps } from '../../kit';
import { ShutCooker, Throb } from '../../kit/film/Things';

/** She keeps the lid on, and the pressure grows. */
export const BB8FirstImg = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} />
    <Ground colour={tints.barriers.soft} />
    <Person
      x={84}
      y={242}
      scale={0.9}
      outfit="sari"
      hair="bun"
      skin="brown"
      bindi
      colour={cloth.maroon}
      mood="worried"
      look={0.8}
      right="cheek"
      left="belly"
    />
    <Table x={208} y={240} width={120} height={62} />
    <ShutCooker x={204} y={132} />
    <Throb x={204} y={128} scale={1.5} />
  </Picture>
);
