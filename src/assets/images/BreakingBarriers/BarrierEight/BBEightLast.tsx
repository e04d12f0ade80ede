import { Blob, Bubble, Chair, cloth, Ground, Person, Picture, Table, Tea, tints, type DrawingProps } from '../../kit';
import { Counsellor } from '../../kit/film/actors';
import { PauseSign } from '../../kit/film/Things';

/** She asks for a pause, and gets it. */
export const BBEightLast = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={2} />
    <Ground colour={tints.barriers.soft} />
    <Chair x={62} y={238} colour={tints.barriers.main} />
    <Person
      x={62}
      y={240}
      scale={0.95}
      pose="chair"
      look={0.9}
      outfit="sari"
      hair="bun"
      skin="brown"
      bindi
      colour={cloth.maroon}
      mood="calm"
      left="lap"
      right="wave"
    />
    <Counsellor x={238} y={240} scale={0.95} pose="chair" faces="left" />
    <Bubble x={126} y={78} width={58} height={46}>
      <PauseSign />
    </Bubble>
    <Table x={150} y={240} width={56} height={50} />
    <Tea x={150} y={186} scale={0.7} />
  </Picture>
);
