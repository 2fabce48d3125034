/** The ways through the expedition hub into its modes, as a player taps them. */
import { Clickable } from '#engine';
import { controller } from './battle.ts';
import { type Game, type GameOptions, startGame } from './game.ts';
import { tapEntry } from './mainScreen.ts';

/** Each mode's card, its window, and the button that starts its first battle on offer. */
const ways = {
  bossChallenge: { card: 'btn_tzboss', window: 'UIboss', start: 'btn_taof' },
  trial: { card: 'btn_sl', window: 'UIyjsl', start: 'btn_tiaoz' },
  cavern: { card: 'btn_kd', window: 'UIfbtz', start: 'btn_tzfb' },
  campGate: { card: 'btn_ctg', window: 'UIctg', start: 'btn_starTZ' },
  invasion: { card: 'btn_yjrq', window: 'UIyjrq', start: 'btn_fight' },
  war: { card: 'btn_three', window: 'UIThreeCountry', start: 'btn_start' },
};

export type Challenge = keyof typeof ways;

export function openChallenge(game: Game, mode: Challenge): Game {
  const { card, window } = ways[mode];
  return tapEntry(game, 'btn_zt').tap(card).until(() => game.find(window)).wait(0.5);
}

/** Starts a battle from the mode's window, which it opens unless it is there. */
export function fightChallenge(game: Game, mode: Challenge): Game {
  const { window, start } = ways[mode];
  if (!game.find(window)) openChallenge(game, mode);
  const buttons = game.findAll(`${window}/${start}`).filter((button) =>
    button.require(Clickable).interactable
  );
  const [topmost] = buttons.sort((one, other) => other.getWorldBox().y - one.getWorldBox().y);
  return game.tap(topmost).until(() => !game.find(window));
}

/** Decides the running battle, and waits for its end screen. */
export function endBattle(game: Game, win = true): Game {
  controller().setGameOver(win);
  return game.until(() => game.find('gameOver/buttons')).wait(0.6);
}

/** Friday, 5 January 2024, 20:10 in UTC+8: the war runs, and the world boss can be fought. */
export const fridayEvening = Date.UTC(2024, 0, 5, 12, 10);

/** A game whose player has joined Shu in a running war, with the war's window open. */
export const joinWar = (options: GameOptions = {}): Game =>
  openChallenge(startGame({ account: 'stage60', now: fridayEvening, ...options }), 'war')
    .tap('camp2').tap('btn_start').tap('btnOK').wait(0.5);
