export * from './Head';
export * from './Mark';
export * from './palette';
export * from './Person';
export * from './Picture';
export * from './shapes';
