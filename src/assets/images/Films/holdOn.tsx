import {
  actor,
  BothNumbers,
  Bottle,
  Clock,
  cloth,
  Cot,
  Door,
  Hills,
  Inset,
  Lamp,
  Outdoors,
  Padlock,
  Path,
  Plain,
  Puff,
  RainCloud,
  Rect,
  Room,
  Struck,
  type Film,
} from '../kit/film';

const Awake = actor({ outfit: 'kurta', hair: 'bob', colour: cloth.marigold, trim: cloth.cream, skin: 'brown' });
const Near = actor({
  outfit: 'shawl',
  hair: 'bun',
  hairColour: 'grey',
  colour: cloth.rose,
  trim: cloth.maroon,
  skin: 'brown',
});

/** For somebody who thinks of ending their life. It begins and ends with where to call, and shows no means. */
export const film: Film = {
  Films_HoldOn_1: (
    <BothNumbers>
      <Awake x={76} faces="right" mood="sad" right="heart" />
    </BothNumbers>
  ),
  Films_HoldOn_2: (
    <Outdoors sky="storm">
      <Hills x={60} y={151} scale={0.9} colour={cloth.slate} />
      <Rect width={320} height={150} y={0} fill="#7B83A6" opacity={0.6} />
      <RainCloud x={220} y={70} scale={1.7} colour="#6A7196" />
      <Awake pose="knees" x={70} faces="right" mood="sad" />
    </Outdoors>
  ),
  Films_HoldOn_3: (
    <Plain>
      <Path d="M-2 170C50 170 60 50 120 50S190 160 322 166V202H-2z" fill={cloth.sky} />
      <Path
        d="M150 42C190 62 206 118 262 134m-10 -12l10 12l-16 4"
        stroke={cloth.indigo}
        strokeWidth={3}
        strokeLinecap="round"
        fill="none"
      />
      <Awake pose="knees" x={116} y={190} scale={0.8} faces="right" />
      <Path d="M60 202Q62 182 116 184T176 202z" fill={cloth.slate} />
    </Plain>
  ),
  Films_HoldOn_4: (
    <Room night>
      <Rect x={20} y={112} width={70} height={60} rx={4} fill={cloth.slate} />
      <Padlock x={55} y={140} scale={0.9} />
      <Inset x={55} y={50} scale={0.6}>
        <Bottle scale={1.4} />
        <Struck scale={2} />
      </Inset>
      <Door x={270} y={166} />
      <Awake pose="walk" x={190} faces="right" />
    </Room>
  ),
  Films_HoldOn_5: (
    <Room night window={44}>
      <Lamp x={260} y={0} drop={24} />
      <Cot x={180} />
      <Awake seated x={146} faces="right" mood="tears" tilt={10} />
      <Near seated x={212} faces="left" right={[44, 30, 70, 14]} />
    </Room>
  ),
  Films_HoldOn_6: (
    <Room night>
      <Awake pose="floor" x={120} faces="right" mood="calm" left="knee" right="belly" />
      <Puff x={146} y={80} />
      <Clock x={252} y={70} scale={1.8} />
    </Room>
  ),
  Films_HoldOn_7: (
    <Outdoors sky="dawn">
      <Awake x={150} faces="right" mood="calm" />
      <Near x={66} faces="right" mood="smile" right={[44, 26, 58, 12]} />
    </Outdoors>
  ),
  Films_HoldOn_8: (
    <BothNumbers>
      <Awake x={76} faces="right" mood="speaking" calling />
    </BothNumbers>
  ),
};
