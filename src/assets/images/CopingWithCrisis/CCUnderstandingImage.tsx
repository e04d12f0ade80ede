/*
 * Paints a small scene from back to front: backdrop, sun and storm cloud, then two copies of a
 * locally defined boat, then the water, and last the foam lines and an arrow from crest to calm
 * side. SVG paints in document order, so the boats must stay before the water path, which hides
 * the bottoms of their hulls.
 */
import { Path } from 'react-native-svg';
import {
  At,
  Blob,
  cloth,
  Cloud,
  lighten,
  paper,
  Person,
  Picture,
  Rain,
  Sun,
  tints,
  type DrawingProps,
  type HeadProps,
  type Place,
} from '../kit';

/**
 * The hull is drawn after the person to cover their lower edge, and reaches 12 units below the
 * origin, so y should sit close to the waterline: 174 for water at 178.
 */
const Boat = ({ mood, ...place }: Place & Pick<HeadProps, 'mood'>) => (
  <At {...place}>
    <Person
      y={-4}
      scale={0.42}
      pose="half"
      outfit="kurta"
      hair="bob"
      mood={mood}
      colour={cloth.marigold}
      left="lap"
      right="lap"
    />
    <Path d="M-38 -14H38Q30 12 0 12T-38 -14z" fill={cloth.terracotta} />
  </At>
);

/** A crisis as a wave: the same boat on its crest under the storm, and beyond it in the sun. */
export const CCUnderstandingImage = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.crisis} />
    <Sun x={240} y={72} />
    <Cloud x={62} y={62} scale={0.85} colour={cloth.slate} />
    <Rain x={56} y={82} scale={0.9} />
    <Boat x={122} y={114} scale={1.15} turn={10} mood="worried" />
    <Boat x={236} y={174} scale={1.15} mood="calm" />
    <Path
      d="M12 168C60 172 74 118 118 118C160 118 160 178 208 178H284Q278 204 252 222C208 246 160 236 108 240C56 244 14 220 12 168z"
      fill={lighten(cloth.sky, 0.25)}
    />
    <Path
      d="M86 172Q114 132 146 172M48 204h44M120 216h36M196 204h48"
      stroke={paper}
      strokeWidth={2.4}
      strokeLinecap="round"
      fill="none"
    />
    <Path
      d="M168 90Q192 98 206 126M206 126l-12 -5M206 126l2 -13"
      stroke={tints.crisis.deep}
      strokeWidth={2.6}
      strokeLinecap="round"
      fill="none"
    />
  </Picture>
);
