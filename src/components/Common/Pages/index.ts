export { Art } from './blocks/Art';
export { Chips } from './blocks/Chips';
export { Field } from './blocks/Field';
export { PickOrType } from './blocks/PickOrType';
export { Band, Bold, Bubble, Bullets, Italic, Panel, Paragraph, Title } from './blocks/texts';
export { Pages } from './Pages';
export {
  bound,
  inOrder,
  type Bound,
  type Move,
  type NameOf,
  type Page,
  type PageWith,
  type Step,
  type Steps,
  type Values,
} from './page';
