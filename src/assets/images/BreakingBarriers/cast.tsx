import type { ComponentProps } from 'react';
import { Chair, cloth, Person, Stage, Table, Tea, tints, type PersonProps } from '../kit';
import { Counsellor } from '../kit/film/actors';

type SceneProps = Omit<ComponentProps<typeof Stage>, 'tint'>;

export const Scene = (props: SceneProps) => <Stage tint={tints.barriers} {...props} />;

/** She opens the feature, and walks through the wall after each barrier. */
export const wallBreaker: PersonProps = { outfit: 'salwar', hair: 'plait', colour: cloth.indigo };

/** Somebody's looks, on the floor of a `Scene` and turned to the right, where their story is. */
export const standing = (looks: PersonProps): PersonProps => ({
  y: 242,
  scale: 0.88,
  look: 0.8,
  mood: 'plain',
  ...looks,
});

interface SessionProps extends SceneProps {
  who: PersonProps;
  /** What the one across does. */
  helper?: PersonProps;
  Helper?: typeof Counsellor;
  tea?: boolean;
}

/** Somebody sits across from a counsellor; what passes between them goes in the middle. */
export const Session = ({ who, helper, Helper = Counsellor, tea, children, ...scene }: SessionProps) => (
  <Scene {...scene}>
    <Chair x={62} y={238} colour={tints.barriers.main} />
    <Person left="lap" {...who} x={62} y={240} scale={0.95} pose="chair" look={0.9} />
    <Helper x={238} y={240} scale={0.95} pose="chair" faces="left" {...helper} />
    {tea && (
      <>
        <Table x={150} y={240} width={56} height={50} />
        <Tea x={150} y={186} scale={0.7} />
      </>
    )}
    {children}
  </Scene>
);
