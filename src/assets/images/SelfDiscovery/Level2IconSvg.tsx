import { At, Book, cloth, Head, Picture, type DrawingProps } from '../kit';

/** Somebody looks out of a book: a story that could be one's own. */
export const Level2IconSvg = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <At x={50} y={38} scale={1.15}>
      <Head hair="curly" skin="brown" />
    </At>
    <Book x={50} y={74} scale={1.16} colour={cloth.terracotta} />
  </Picture>
);
