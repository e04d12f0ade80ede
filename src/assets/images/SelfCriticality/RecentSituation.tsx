import { Path } from 'react-native-svg';
import { cloth, ink, Lamp, Person, shade, Stage, Table, tints, type DrawingProps } from '../kit';

/** Something small went wrong: the rice is burnt. */
export const RecentSituation = (props: DrawingProps) => (
  <Stage tint={tints.selfCriticality} kind={2} {...props}>
    <Lamp x={196} y={14} drop={26} colour={cloth.terracotta} />
    <Person
      x={108}
      y={240}
      scale={0.96}
      outfit="tee"
      hair="short"
      beard
      skin="brown"
      mood="sad"
      look={0.7}
      tilt={8}
      colour={cloth.marigold}
      left="hip"
      right="temple"
    />
    <Table x={212} y={240} width={126} height={78} />
    <Path
      d="M196 118q-12 -12 0 -24t-2 -24M216 114q-12 -14 2 -26t-4 -26M234 120q-10 -10 0 -20t0 -20"
      stroke={cloth.slate}
      strokeWidth={6}
      strokeLinecap="round"
      fill="none"
      opacity={0.55}
    />
    <Path d="M176 130H252L246 152Q244 158 236 158H192Q184 158 182 152z" fill="#B9C1CC" />
    <Path d="M166 134H178M250 134H262" stroke={ink} strokeWidth={6} strokeLinecap="round" />
    <Path d="M178 130Q186 120 198 124Q208 116 220 123Q236 117 250 130z" fill={shade('#8A5E48', 0.5)} />
  </Stage>
);
