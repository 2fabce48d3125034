export * from './arena.ts';
export * from './kingRoad.ts';
export * from './ladder.ts';
export * from './leaderboards.ts';
