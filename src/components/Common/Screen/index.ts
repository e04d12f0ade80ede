export { useScreenFrame, type ScreenFrame } from './useScreenFrame';
