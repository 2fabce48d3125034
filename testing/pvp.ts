import { stage } from '#engine';
import { type Game, type GameOptions, startGame } from './game.ts';
import { tapEntry } from './mainScreen.ts';

/** Goes through the hub and its gates into the arena's scene. */
export function enterArena(options: GameOptions = {}): Game {
  const game = tapEntry(startGame({ account: 'stage300', ...options }), 'btn_zt');
  return game.tap('btn_pk').until(() => stage.scene.name === 'pk').wait(1);
}

/** Starts a fight, skips its replay and closes the result. */
export const fightOnce = (game: Game): Game =>
  game.tap('btn_tz').tap('zgpk/btnback').until(() => game.find('pkGameOver/cut')).tapOutside()
    .wait(0.5);
