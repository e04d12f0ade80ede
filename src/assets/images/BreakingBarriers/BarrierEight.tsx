import { Path } from 'react-native-svg';
import { Bubble, cloth, Person, Table, Tangle, type DrawingProps } from '../kit';
import { PauseSign, ShutCooker, Thread, Throb } from '../kit/film/Things';
import { Scene, Session, standing } from './cast';

const woman = standing({ outfit: 'sari', hair: 'bun', skin: 'brown', bindi: true, colour: cloth.maroon });

/** She keeps the lid on, and the pressure grows. */
export const BB8FirstImg = (props: DrawingProps) => (
  <Scene {...props}>
    <Person {...woman} x={84} mood="worried" right="cheek" left="belly" />
    <Table x={208} y={240} width={120} height={62} />
    <ShutCooker x={204} y={132} />
    <Throb x={204} y={128} scale={1.5} />
  </Scene>
);

/** A counsellor winds one loose end of the tangle into a ball. */
export const BBEightThird = (props: DrawingProps) => (
  <Session kind={1} who={{ ...woman, mood: 'tears', right: 'heart' }} helper={{ right: 'offer' }} {...props}>
    <Tangle x={112} y={52} scale={1.3} colour={cloth.teal} />
    <Path
      d="M151 62C170 76 96 96 110 120Q114 128 124 122"
      stroke={cloth.teal}
      strokeWidth={2.8}
      strokeLinecap="round"
      fill="none"
    />
    <Thread x={180} y={114} />
  </Session>
);

/** She asks for a pause, and gets it. */
export const BBEightLast = (props: DrawingProps) => (
  <Session kind={2} who={{ ...woman, mood: 'calm', right: 'wave' }} tea {...props}>
    <Bubble x={126} y={78} width={58} height={46}>
      <PauseSign />
    </Bubble>
  </Session>
);
