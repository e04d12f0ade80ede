import { Rect } from 'react-native-svg';
import { Blob, cloth, Ground, Lamp, Person, Picture, Pot, tints, type DrawingProps } from '../kit';

/** Getting to know oneself: a long look into the mirror. */
export const IntroDiscoverySvg = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.selfDiscovery} kind={2} />
    <Ground colour={tints.selfDiscovery.soft} />
    <Lamp x={60} y={14} drop={30} colour={cloth.terracotta} />
    <Rect x={174} y={46} width={92} height={186} rx={46} fill={cloth.marigold} />
    <Rect x={182} y={54} width={76} height={170} rx={38} fill="#D9EFF6" />
    <Person
      x={220}
      y={222}
      scale={0.66}
      outfit="salwar"
      hair="plait"
      mood="smile"
      colour={cloth.teal}
      trim={cloth.cream}
      left="down"
      right="heart"
      look={-0.3}
    />
    <Person
      x={112}
      y={242}
      scale={0.92}
      outfit="salwar"
      hair="plait"
      mood="plain"
      look={0.9}
      colour={cloth.teal}
      trim={cloth.cream}
      right="heart"
    />
    <Pot x={38} y={240} />
  </Picture>
);
