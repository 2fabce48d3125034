export { contactSheets, pictureSheets, type Specimen, still } from './contactSheets.tsx';
export { logIn, startCore } from './core.ts';
export { takeErrors } from './Device.ts';
export { show, startEngine } from './engine.ts';
export { Game, type GameOptions, openGame, startGame } from './game.ts';
export { Player, type Target } from './Player.ts';
export type { Benchmarks, Gallery } from './shapes.ts';
export { tapEntry } from './mainScreen.ts';
export { Battle, battle, type BattleOptions, controller, nextBattle } from './battle.ts';
