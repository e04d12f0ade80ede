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
} from '../../kit';
import { Counsellor } from '../../kit/film/actors';
import { Rupee } from '../../kit/film/Things';

/** At the fourth visit he speaks of what weighs most. */
export const BB13Vig3 = (props: DrawingProps) => (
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
      outfit="shirt"
      hair="short"
      beard
      skin="brown"
      colour={cloth.indigo}
      mood="speaking"
      left="lap"
      right="heart"
    />
    <Counsellor x={238} y={240} scale={0.95} pose="chair" faces="left" mood="calm" />
    <Bubble x={120} y={84} width={70} height={54}>
      <Rupee x={-12} scale={0.7} />
      <Tangle x={14} scale={0.45} />
    </Bubble>
    <Table x={150} y={240} width={56} height={50} />
    <Tea x={150} y={186} scale={0.7} />
  </Picture>
);
