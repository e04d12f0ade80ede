export { SavePoster } from './SavePoster';
