/*
 * Draws a figure in front of a standing mirror. The frame is painted first, the glass lies 8
 * inside it on all sides, and the smaller reflection comes after both so that it shows on the
 * glass.
 */
import { Rect } from 'react-native-svg';
import { cloth, Lamp, Person, Pot, Stage, tints, type DrawingProps, type PersonProps } from '../kit';

/**
 * Spread into both figures, so a change here keeps the reflection dressed like the person; props
 * written after the spread would win.
 */
const woman: PersonProps = { outfit: 'salwar', hair: 'plait', colour: cloth.teal, trim: cloth.cream };

/** Getting to know oneself: a long look into the mirror. */
export const IntroDiscoverySvg = (props: DrawingProps) => (
  <Stage tint={tints.selfDiscovery} kind={2} {...props}>
    <Lamp x={60} y={14} drop={30} colour={cloth.terracotta} />
    <Rect x={174} y={46} width={92} height={186} rx={46} fill={cloth.marigold} />
    <Rect x={182} y={54} width={76} height={170} rx={38} fill="#D9EFF6" />
    <Person
      {...woman}
      x={220}
      y={222}
      scale={0.66}

      mood="smile"

      left="down"
      right="heart"
      look={-0.3}
    />
    <Person
      {...woman}
      x={112}
      y={242}
      scale={0.92}

      mood="plain"
      look={0.9}

      right="heart"
    />
    <Pot x={38} y={240} />
  </Stage>
);
