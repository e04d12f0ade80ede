export { KeyboardRoom } from './KeyboardRoom';
export { ScrollPage } from './ScrollPage';
