export { TileList } from './TileList';
