/** The ways into the ladder, the king's road and the dragon treasure, as a player taps them. */
import { secondsADay, weekly } from '#server/core/index';
import { type Game, type GameOptions, startGame } from './game.ts';
import { tapEntry } from './mainScreen.ts';

function openCard(game: Game, card: string, window: string): Game {
  return tapEntry(game, 'btn_zt').tap(card).until(() => game.find(window)).wait(1.5);
}

const veteran = (options: GameOptions) => startGame({ account: 'stage2000', ...options });

export const openKingRoad = (options: GameOptions = {}) =>
  openCard(veteran(options), 'btn_wzzl', 'UIkingRoad');
export const openDragon = (options: GameOptions = {}) =>
  openCard(veteran(options), 'btn_zlbz', 'UIdragonBox');

/** Opens the ladder at noon of the next such `weekday`, which counts from 1 for Monday. */
export function openLadder(weekday: number, options: GameOptions = {}): Game {
  const game = veteran(options);
  const now = game.edit((context) => context.now);
  const week = 7 * secondsADay;
  game.server.moveClock((weekly(now, 0).start + (weekday - 0.5) * secondsADay - now + week) % week);
  return openCard(game.reload(), 'btn_crosssuit', 'UICrosssuit');
}

/** Skips the replay that is about to open, up to its last panel. */
export const skipTeamFight = (game: Game): Game =>
  game.until(() => game.find('UILianmengPk/btnback')).tap('UILianmengPk/btnback').until(() =>
    game.find('Overblock')
  ).wait(1);

/** Closes a fight's result. */
export const tapAway = (game: Game): Game => game.tapOutside().wait(0.5);

/** Challenges the last opponent of the list, and skips the replay up to its result. */
export const challengeLast = (game: Game): Game => {
  const [lowest] = game.findAll('opponent/btn_fight').sort((one, other) =>
    one.getWorldBox().y - other.getWorldBox().y
  );
  return game.tap(lowest).tap('zgpk/btnback').until(() => game.find('pkGameOver/cut')).wait(1);
};
