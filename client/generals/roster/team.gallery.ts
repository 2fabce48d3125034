/*
 * Stages the seating picker, the handbook and the bonds in chosen states, keyed by scene name.
 * Each scene is a function, so no game starts until it is called. It prepares the account first,
 * then taps its way to the window and returns the game at that point.
 */
import type { Context } from '#server/core/index';
import { type Gallery, type GameOptions, startGame, tapEntry } from '#testing';
import { gameWithTeam, tapSeat } from '#testing/generals';

function entry(name: 'btn_tj' | 'btn_jban', options?: GameOptions) {
  const game = startGame(options);
  tapEntry(game, name);
  return game;
}

/**
 * Generals 7 and 6 are changed in place. Where the account lacks one, the change lands on a
 * throwaway object and the scene still starts.
 */
const stars = (starNum: number, sAwardID: number): GameOptions => ({
  account: 'stage60',
  prepare({ account }: Context) {
    account.handbook = { starNum, sAwardID };
    Object.assign(account.generals.owned[7] ?? {}, { level: 8099, jjLevel: 79, chipNum: 999 });
    Object.assign(account.generals.owned[6] ?? {}, { starIsLq: 1 });
  },
});

export const gallery: Gallery = {
  'team-seating': () =>
    tapSeat(startGame({ account: 'stage60', prepare: ({ account }) => account.generals.seats = [] }), 3, 1),
  'team-seating-none': () => tapSeat(startGame(), 7, 5),
  'team-handbook': () => entry('btn_tj', stars(170, 3)),
  'team-handbook-new': () => entry('btn_tj'),
  'team-handbook-stars': () => entry('btn_tj', stars(70, 2)).tap('btn_star').wait(0.1),
  'team-handbook-complete': () => entry('btn_tj', stars(25_600, 302)).tap('btn_4'),
  'team-milestones': () => entry('btn_tj', stars(430, 5)).tap('btn_Awardjd'),
  'team-milestones-last': () => entry('btn_tj', stars(24_950, 300)).tap('btn_Awardjd'),
  'team-bonds-none': () => tapEntry(gameWithTeam([]), 'btn_jban'),
  'team-bonds-most': () => tapEntry(gameWithTeam([20, 21, 4, 6, 27, 26, 19, 14, 3]), 'btn_jban'),
  'team-bonds-top': () => tapEntry(gameWithTeam([20, 22, 23, 25, 50, 27, 30, 36, 53]), 'btn_jban'),
};
