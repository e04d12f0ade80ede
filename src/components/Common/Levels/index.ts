export { endLevel, sayLevelEnded, tellAndLeave, type LevelCreators, type Tidings } from './ending';
export { LevelMenu, type LevelCard } from './LevelMenu';
