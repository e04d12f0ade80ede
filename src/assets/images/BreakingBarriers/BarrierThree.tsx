/*
 * Draws two pictures that are framed differently: one takes its backdrop from the shared scene and
 * its figure's defaults from the cast, the other sets up its own 300 by 260 canvas. In the second,
 * paint order matters: soil first, then roots over it, then the sand-coloured shapes covering the
 * root ends, and the face last.
 */
import { Ellipse, Path } from 'react-native-svg';
import { Blob, cloth, ink, Person, Picture, Plant, Sack, Sun, tints, type DrawingProps } from '../kit';
import { Counsellor } from '../kit/film/actors';
import { Pouring } from '../kit/film/Things';
import { Scene, standing } from './cast';

/**
 * Spread first on the figure, so the worried mood set there replaces the plain one that standing
 * fills in, while y 242, scale 0.88 and look 0.8 stay.
 */
const porter = standing({ outfit: 'shirt', hair: 'short', moustache: true, skin: 'deep', colour: cloth.terracotta });

/** He has carried his load alone; a hand is held out to him. */
export const BarrierThirdImage = (props: DrawingProps) => (
  <Scene {...props}>
    <Sack x={102} y={82} />
    <Person {...porter} x={108} pose="walk" mood="worried" lean={10} right="heart" />
    <Counsellor x={236} y={242} scale={0.84} pose="stand" faces="left" right="offer" />
  </Scene>
);

/** What feeds a household grows out of sight, and has to be watered. */
export const PotatoThink = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} />
    <Sun x={236} y={66} />
    <Path
      d="M12 146Q150 132 288 146C290 180 284 204 252 222C208 246 160 236 108 240C56 244 14 220 12 168z"
      fill="#A8745A"
    />
    <Plant x={156} y={142} kind="broad" scale={1.2} />
    <Pouring x={72} y={68} scale={1.6} />
    <Path
      d="M156 140V170M156 150Q110 152 78 180M156 150Q206 152 236 178"
      stroke={cloth.cream}
      strokeWidth={2.5}
      fill="none"
    />
    <Ellipse cx={70} cy={190} rx={22} ry={16} fill={cloth.sand} />
    <Ellipse cx={242} cy={186} rx={20} ry={15} fill={cloth.sand} />
    <Path d="M110 196Q110 166 150 166T202 192Q204 224 158 224T110 196z" fill={cloth.sand} />
    <Path
      d="M134 190q6 6 12 0M166 190q6 6 12 0M147 205q9 8 18 0"
      stroke={ink}
      strokeWidth={2.6}
      strokeLinecap="round"
      fill="none"
    />
  </Picture>
);
