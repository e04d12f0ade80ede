export { ScrollPage } from './ScrollPage';
