import { Path } from 'react-native-svg';
import {
  Blob, cloth, Ground, Lamp, Laptop, Person, Picture, Table, Tea, tints, Window, type DrawingProps,
} from '../kit';

/** Something small went wrong: tea all over the papers. */
export const RecentSituationThreeELements = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.selfCriticality} kind={1} />
    <Window x={72} y={84} scale={0.9} colour={cloth.plum} />
    <Lamp x={246} y={14} drop={30} />
    <Person
      x={150} y={190} scale={1.16} pose="half" outfit="salwar" hair="scarf" wrap={cloth.teal} skin="fair" mood="worried"
      look={0.5} tilt={6} colour={cloth.maroon} trim={cloth.rose} left="cheek" right="cheek"
    />
    <Ground colour={tints.selfCriticality.soft} />
    <Table x={150} y={240} width={264} height={52} />
    <Laptop x={82} y={184} />
    <Path d="M150 184L166 170H226L240 184z" fill="#FFFDF8" stroke={cloth.sand} strokeWidth={1.4} />
    <Path d="M168 184C160 178 176 172 190 174C204 170 226 174 222 184V200Q219 206 216 200V190H168z" fill={cloth.terracotta} />
    <Tea x={214} y={180} turn={-84} steam={false} scale={0.9} />
  </Picture>
);
