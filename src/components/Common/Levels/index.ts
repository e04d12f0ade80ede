export { completeLevel, resetLevels, tellCompleted, type LevelCreators, type LevelTitle } from './completeLevel';
export { LevelMenu, type LevelCard } from './LevelMenu';
