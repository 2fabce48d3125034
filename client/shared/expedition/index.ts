export { askForFight } from './askForFight.ts';
export * from './entries.ts';
export * from './modeBattle.ts';
