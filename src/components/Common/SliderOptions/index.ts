export { SliderOptions } from './SliderOptions';
