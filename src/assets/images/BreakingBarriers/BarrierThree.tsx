import { Ellipse, Path, Rect } from 'react-native-svg';
import { Colors } from '@/theme/Colors';
import { cloth, ink, Plant, Sack, Sun, tints, type DrawingProps } from '../kit';
import { actor, Counsellor, Outdoors, Pouring } from '../kit/film';
import { Card } from '../kit/film/Card';

const Porter = actor({
  outfit: 'shirt',
  hair: 'short',
  moustache: true,
  skin: 'deep',
  colour: cloth.terracotta,
  trim: cloth.slate,
});

/** He has carried his load alone; a hand is held out to him. */
export const BarrierThirdImage = (props: DrawingProps) => (
  <Card {...props}>
    <Outdoors>
      <Sack x={110} y={66} scale={0.8} />
      <Porter pose="walk" x={116} faces="right" mood="worried" lean={10} right="heart" />
      <Counsellor pose="stand" x={232} faces="left" right="offer" />
    </Outdoors>
  </Card>
);

/** What feeds a household grows out of sight, and has to be watered. */
export const PotatoThink = (props: DrawingProps) => (
  <Card on={Colors.WHITE_SMOKE} {...props}>
    <Rect width={320} height={200} fill={tints.barriers.soft} />
    <Sun x={268} y={40} />
    <Rect y={104} width={320} height={96} fill="#A8745A" />
    <Plant x={170} y={106} kind="broad" />
    <Pouring x={84} y={36} scale={1.6} />
    <Path
      d="M170 104V130M170 112Q120 116 88 144M170 112Q226 116 252 146"
      stroke={cloth.cream}
      strokeWidth={2.5}
      fill="none"
    />
    <Ellipse cx={80} cy={154} rx={22} ry={16} fill={cloth.sand} />
    <Ellipse cx={258} cy={156} rx={20} ry={15} fill={cloth.sand} />
    <Path d="M124 158Q124 128 164 128T216 154Q218 186 172 186T124 158z" fill={cloth.sand} />
    <Path
      d="M148 152q6 6 12 0M180 152q6 6 12 0M161 167q9 8 18 0"
      stroke={ink}
      strokeWidth={2.6}
      strokeLinecap="round"
      fill="none"
    />
  </Card>
);
