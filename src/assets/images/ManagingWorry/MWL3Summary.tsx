import { Chair, cloth, Person, Pot, Stage, Sun, Table, Tea, tints, Wool, type DrawingProps } from '../kit';
import { winder } from './cast';

/** The worry is wound up and put down, and there is time for tea. */
export const MWL3Summary = (props: DrawingProps) => (
  <Stage tint={tints.worry} kind={2} {...props}>
    <Sun x={236} y={66} />
    <Pot x={40} y={240} kind="flower" scale={0.9} />
    <Chair x={124} y={238} colour={cloth.teal} />
    <Person
      {...winder}
      x={124}
      y={240}
      pose="chair"

      mood="calm"

      left="lap"
      right="lap"
    />
    <Table x={218} y={240} width={84} height={58} />
    <Tea x={198} y={178} scale={0.8} />
    <Wool x={238} y={162} scale={0.8} />
  </Stage>
);
