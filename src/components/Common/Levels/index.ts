export { completeLevel, resetLevels, tellCompleted, type LevelCreators } from './completeLevel';
export { LevelMenu, type LevelCard } from './LevelMenu';
