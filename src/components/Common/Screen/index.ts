export { ScrollPage } from './ScrollPage';
export { ShownContext, useScreenFrame, type ScreenFrame } from './useScreenFrame';
