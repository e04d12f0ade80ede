/*
 * Sets a son between his mother and a counsellor, balanced around x 150: the two stand 88 to
 * either side, the heart and the plus 46.
 */
import { cloth, Heart, Person, type DrawingProps } from '../kit';
import { Counsellor } from '../kit/film/actors';
import { Plus } from '../kit/film/Things';
import { Scene, standing } from './cast';

const son = standing({ outfit: 'tee', hair: 'side', colour: cloth.marigold });
/**
 * Her scale of 0.8 is set in the scene to match the counsellor's.
 */
const mother = standing({ outfit: 'sari', hair: 'bun', hairColour: 'grey', bindi: true, colour: cloth.maroon });

/** Family on one side, a counsellor on the other: there is room for both. */
export const BB2_1 = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Person {...mother} x={62} scale={0.8} mood="smile" right="offer" />
    <Counsellor x={238} y={242} scale={0.8} pose="stand" faces="left" right="offer" />
    <Person {...son} x={150} look={0} />
    <Heart x={104} y={56} scale={1.1} />
    <Plus x={196} y={54} scale={0.9} />
  </Scene>
);
