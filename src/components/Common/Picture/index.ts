export { Picture, type Drawing } from './Picture';
