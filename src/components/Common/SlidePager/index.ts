export { SlidePager, type Slide } from './SlidePager';
