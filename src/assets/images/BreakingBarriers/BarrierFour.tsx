import { cloth, Cloud, Heart, Question, Signpost, Sun, tints, type DrawingProps } from '../kit';
import { actor, Briefcase, House, Inset, Outdoors, Plain, RainCloud, Room, Says } from '../kit/film';
import { Card } from '../kit/film/Card';

const Clerk = actor({ outfit: 'sari', hair: 'bun', bindi: true, colour: cloth.indigo, trim: cloth.marigold });
const Neighbour = actor({ outfit: 'kurta', hair: 'bald', moustache: true, colour: cloth.slate });
const Child = actor({ outfit: 'tee', build: 'child', hair: 'bob', colour: cloth.rose, scale: 0.7 });

/** Between her work and her home. */
export const BB4Intro = (props: DrawingProps) => (
  <Card {...props}>
    <Plain>
      <Clerk mood="worried" right="chin" />
      <Inset x={58} y={78} scale={0.85}>
        <Briefcase y={2} scale={1.3} />
      </Inset>
      <Inset x={262} y={78} scale={0.85}>
        <House y={36} scale={0.72} />
      </Inset>
      <Question x={66} y={156} />
      <Question x={254} y={156} />
    </Plain>
  </Card>
);

/** She imagines the talk behind her back. */
export const BB4_5 = (props: DrawingProps) => (
  <Card {...props}>
    <Plain tint={tints.anxiety}>
      <Clerk x={84} faces="right" mood="worried" right="cheek" />
      <Inset x={226} y={96} scale={1.35}>
        <Neighbour x={-18} y={40} scale={0.5} mood="angry" />
        <Says x={14} y={-2} scale={0.55} colour={cloth.sand} />
      </Inset>
    </Plain>
  </Card>
);

/** One road leads into the rain, the other into the sun. */
export const BB4_6 = (props: DrawingProps) => (
  <Card {...props}>
    <Outdoors>
      <RainCloud x={58} y={52} />
      <Signpost
        x={186}
        y={190}
        scale={1.15}
        colour={cloth.cream}
        left={<Cloud scale={0.4} colour={cloth.slate} />}
        right={<Sun scale={0.55} />}
      />
      <Clerk pose="stand" x={84} scale={0.5} faces="right" right="chin" />
    </Outdoors>
  </Card>
);

/** At ease again with her child. */
export const BB4_7 = (props: DrawingProps) => (
  <Card {...props}>
    <Room window={268}>
      <Clerk x={96} faces="right" mood="smile" right="offer" />
      <Child x={200} faces="left" mood="smile" />
      <Heart x={166} y={52} scale={1.3} />
    </Room>
  </Card>
);
