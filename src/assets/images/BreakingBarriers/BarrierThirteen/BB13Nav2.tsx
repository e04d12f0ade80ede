import { Blob, Ground, Lines, Note, Picture, tints, type DrawingProps } from '../../kit';
import { Doctor } from '../../kit/film/actors';
import { Plus, Tablets } from '../../kit/film/Things';

/** Medicine, from a doctor and with a prescription. */
export const BB13Nav2 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.barriers} kind={2} />
    <Ground colour={tints.barriers.soft} />
    <Doctor x={92} y={240} scale={1.4} faces="right" right="offer" />
    <Note x={220} y={104} scale={1.1} turn={6}>
      <Plus y={-18} scale={0.7} />
      <Lines x={-21} y={6} widths={[42, 42, 26]} />
    </Note>
    <Tablets x={226} y={196} scale={1.5} />
  </Picture>
);
