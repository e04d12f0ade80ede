import { cloth, Picture, Word, type DrawingProps } from '../kit';

/** The name in one line, for the bars. */
export const LogoScreen = (props: DrawingProps) => (
  <Picture box={[292, 106]} {...props}>
    <Word line={cloth.indigo} dot={cloth.marigold} />
  </Picture>
);

/** The same in one colour, for the therapists' side. */
export const NewLogoScreen = (props: DrawingProps) => (
  <Picture box={[292, 106]} {...props}>
    <Word line={cloth.indigo} dot={cloth.indigo} />
  </Picture>
);
