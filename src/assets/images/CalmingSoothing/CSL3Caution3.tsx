import { Path } from 'react-native-svg';
import { Blob, cloth, Hills, Person, Picture, shade, Sun, tints, type DrawingProps } from '../kit';

/** After a rest on the bench, the way goes on. */
export const CSL3Caution3 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.calming} kind={1} />
    <Sun x={236} y={70} />
    <Hills x={20} y={196} scale={0.88} colour={tints.calming.main} />
    <Path d="M96 244Q220 226 206 200Q200 186 226 172Q216 188 232 200Q262 226 232 244z" fill={cloth.sand} />
    <Path d="M38 238V170M110 238V170" stroke={shade('#A8745A')} strokeWidth={4} />
    <Path d="M26 208h96M26 190h96M26 176h96" stroke="#A8745A" strokeWidth={8} />
    <Person
      x={176}
      y={240}
      scale={0.8}
      pose="walk"
      outfit="kurta"
      hair="side"
      mood="smile"
      look={0.9}
      colour={cloth.terracotta}
    />
  </Picture>
);
