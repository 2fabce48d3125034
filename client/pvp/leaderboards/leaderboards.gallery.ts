/*
 * Stages the leaderboard window in its different states, each in a freshly started game.
 */
import { type Gallery, startGame, tapEntry } from '#testing';
import { UIrank } from './UIrank.tsx';

const open = (account: 'stage30' | 'stage8600') => tapEntry(startGame({ account }), 'btn_rank').wait(1);

export const gallery: Gallery = {
  'leaderboards-power': () => open('stage8600'),
  'leaderboards-stage': () => open('stage30').tap('UIRank/btn_gk').wait(1),
  'leaderboards-lords': () => open('stage8600').tap('btn_zgzl').wait(1),
  'leaderboards-empty': () => {
    const game = startGame({ account: 'stage30' });
    // Shows the window directly with an empty list, bypassing the request in `UIrank.open`.
    UIrank.show([]);
    game.wait(1);
  },
  'leaderboards-help': () => open('stage30').tap('btn_wen').wait(1),
};
