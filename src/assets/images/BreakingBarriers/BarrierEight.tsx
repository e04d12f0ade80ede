import { Path } from 'react-native-svg';
import {
  Blob,
  Bubble,
  Chair,
  cloth,
  Ground,
  Person,
  Picture,
  Table,
  Tangle,
  Tea,
  tints,
  type DrawingProps,
} from '../kit';
import { PauseSign, ShutCooker, Thread, Throb } from '../kit/film/Things';
import { Counsellor } from '../kit/film/actors';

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

/** A counsellor winds one loose end of the tangle into a ball. */
export const BBEightThird = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={1} />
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
      mood="tears"
      left="lap"
      right="heart"
    />
    <Counsellor x={238} y={240} scale={0.95} pose="chair" faces="left" right="offer" />
    <Tangle x={112} y={52} scale={1.3} colour={cloth.teal} />
    <Path
      d="M151 62C170 76 96 96 110 120Q114 128 124 122"
      stroke={cloth.teal}
      strokeWidth={2.8}
      strokeLinecap="round"
      fill="none"
    />
    <Thread x={180} y={114} />
  </Picture>
);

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
