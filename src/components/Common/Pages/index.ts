export { Art } from './blocks/Art';
export { Chips } from './blocks/Chips';
export { Field } from './blocks/Field';
export { Lesson } from './blocks/Lesson';
export { Items, OwnItems } from './blocks/OwnItems';
export { PickOne } from './blocks/PickOne';
export { PickOrType } from './blocks/PickOrType';
export { Band, Bold, Bubble, Bullets, Italic, Panel, Paragraph, Title } from './blocks/texts';
export { Pages } from './Pages';
export {
  inOrder,
  within,
  type Answers,
  type Move,
  type Page,
  type PageWith,
  type Step,
  type Steps,
  type Values,
  type Way,
} from './page';
export type { Kept } from './useValues';
export { Beside } from './blocks/Beside';
export { Select } from './blocks/Select';
export { Slider } from './blocks/Slider';
