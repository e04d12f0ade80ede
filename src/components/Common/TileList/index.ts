export { TileList, type Tile } from './TileList';
