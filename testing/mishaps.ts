import { connection } from '#net/connection';
import { type Call, codeOf } from '#protocol/calls';
import type { Game } from './game.ts';

/**
 * Does something whose reply is lost: the server hears of it, but then the connection breaks. Returns when that is
 * back.
 */
export function loseReply(game: Game, callback: () => unknown): Game {
  const { network } = game;
  const { toClient } = network;
  network.swallow();
  callback();
  network.toClient = toClient;
  network.cut();
  return game.wait(0.1).until(() => connection.loadOpen).wait(0.5);
}

const breakOnce = (way: 'toClient' | 'toServer') => (lost: Call) => ({ network }: Game): void => {
  const pass = network[way];
  network[way] = (frame, code) => {
    if (code !== codeOf(lost)) return pass(frame, code);
    network[way] = pass;
    network.cut();
    return [];
  };
};

/** Breaks the connection once, in place of this call's reply. */
export const breakAt = breakOnce('toClient');

/** Breaks the connection once, before this call arrives. */
export const breakBefore = breakOnce('toServer');
