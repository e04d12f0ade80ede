import { Path } from 'react-native-svg';
import { Blob, Chair, cloth, Ground, Person, Picture, Tangle, tints, type DrawingProps } from '../../kit';
import { Counsellor } from '../../kit/film/actors';
import { Thread } from '../../kit/film/Things';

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
