import { cloth, Heart, type DrawingProps } from '../kit';
import { actor, Counsellor, Plain, Plus } from '../kit/film';
import { Card } from '../kit/film/Card';

const Son = actor({ outfit: 'tee', hair: 'side', colour: cloth.marigold });
const Mother = actor({ outfit: 'sari', hair: 'bun', hairColour: 'grey', bindi: true, colour: cloth.maroon });

/** Family on one side, a counsellor on the other: there is room for both. */
export const BB2_1 = (props: DrawingProps) => (
  <Card {...props}>
    <Plain>
      <Mother x={58} scale={1.05} faces="right" mood="smile" />
      <Counsellor x={262} scale={1.05} faces="left" />
      <Son x={160} />
      <Heart x={104} y={40} scale={1.2} />
      <Plus x={216} y={38} />
    </Plain>
  </Card>
);
