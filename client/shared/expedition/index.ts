export { askForFight, askForFloor } from './askForFight.ts';
export * from './entries.ts';
export * from './modeBattle.ts';
