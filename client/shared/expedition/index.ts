export * from './entries.ts';
export * from './modeBattle.ts';
