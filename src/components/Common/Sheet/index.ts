export { Sheet } from './Sheet';
export { SheetLink } from './SheetLink';
