export { MomentBox } from './MomentBox';
