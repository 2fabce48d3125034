export * from './bossChallenge.ts';
export * from './caverns.ts';
export * from './dragon.ts';
export * from './floors.ts';
export * from './gates.ts';
export * from './invasion.ts';
export * from './road.ts';
export * from './trial.ts';
