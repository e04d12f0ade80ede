import type { ReactNode } from 'react';
import { G, Path } from 'react-native-svg';
import { At, type Place } from './At';
import { Book, Chair, Lamp, Pen, Table, Tea, Window } from './Home';
import { Blob, Ground, Pot } from './Nature';
import { cloth, tints, type Tint } from './palette';
import { Person, type PersonProps } from './Person';

/** Compositions that come back through the app. All are made for a grid of 300 by 260. */
interface SceneProps {
  tint?: Tint;
  who?: PersonProps;
  children?: ReactNode;
}

/** Two people facing each other over a cup of tea. */
export const Talk = ({ tint = tints.home, who, other, children }: SceneProps & { other?: PersonProps }) => (
  <G>
    <Blob tint={tint} kind={1} />
    <Ground colour={tint.soft} />
    <Chair x={62} y={238} colour={tint.main} />
    <Chair x={238} y={238} colour={tint.main} flip />
    <Person
      x={62}
      y={240}
      pose="chair"
      look={0.9}
      outfit="tee"
      hair="curly"
      mood="plain"
      right="offer"
      left="lap"
      {...who}
    />
    <Person
      x={238}
      y={240}
      pose="chair"
      flip
      look={0.9}
      outfit="sari"
      hair="bun"
      bindi
      mood="smile"
      left="lap"
      right="lap"
      {...other}
    />
    <Table x={150} y={240} width={56} height={50} />
    <Tea x={150} y={186} scale={0.7} />
    {children}
  </G>
);

/** Somebody writing at a table, seen over the book. */
export const Writing = ({ tint = tints.home, who, night, children }: SceneProps & { night?: boolean }) => (
  <G>
    <Blob tint={tint} kind={2} />
    <Window x={80} y={92} night={night} colour={tint.main} />
    <Lamp x={232} y={14} drop={34} colour={tint.main} />
    <Person
      x={166}
      y={218}
      scale={1.25}
      pose="half"
      outfit="kurta"
      hair="side"
      mood="calm"
      look={-0.3}
      left="lap"
      right={[40, 50, 18, 74]}
      {...who}
    />
    <Table x={150} y={252} width={260} height={34} closed />
    <Book x={160} y={206} colour={tint.main} />
    <Pen x={182} y={200} turn={28} colour={cloth.terracotta} scale={0.8} />
    <Pot x={52} y={214} scale={0.8} />
    <Tea x={246} y={213} scale={0.9} />
    {children}
  </G>
);

/** A person in an arched niche, 220 wide: the frame for everybody whose face matters more than the place. */
export const Portrait = ({ tint = tints.home, who, children, ...place }: SceneProps & Place) => (
  <At {...place}>
    <Path d="M40 260V130C40 62 88 12 150 12C212 12 260 62 260 130V260z" fill={tint.soft} />
    <Path d="M54 260V132C54 72 96 28 150 28C204 28 246 72 246 132V260z" fill={tint.pale} />
    <Person x={150} y={260} scale={1.62} pose="half" {...who} />
    {children}
  </At>
);
