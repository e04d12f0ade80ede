export { completeLevel, tellAndLeave, tellCompleted, type LevelCreators, type Tidings } from './completeLevel';
export { LevelMenu, type LevelCard } from './LevelMenu';
