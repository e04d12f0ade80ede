export { ShownContext, useScreenFrame, type ScreenFrame } from './useScreenFrame';
