export { Art } from './blocks/Art';
export { Chips } from './blocks/Chips';
export { Field } from './blocks/Field';
export { PickOrType } from './blocks/PickOrType';
export { Band, Bold, Bubble, Bullets, Italic, Panel, Paragraph, Title } from './blocks/texts';
export { Pages } from './Pages';
export { inOrder, usePage, type Move, type Page, type Step, type Steps, type Values } from './page';
