import { At, cloth, Head, Picture, Tangle, type DrawingProps } from '../kit';

/** A worry goes round and round over somebody's head. */
export const ManagingWorryBodyIcon = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Tangle x={48} y={22} scale={0.95} colour={cloth.indigo} />
    <At x={50} y={71} scale={1.12}>
      <Head hair="short" mood="worried" skin="brown" />
    </At>
  </Picture>
);
