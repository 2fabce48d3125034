/*
 * Pictures the blessing halfway, at level 2, and at level 5, with nothing left to buy.
 */
import { type Gallery, startGame } from '#testing';
import { UI_taJiaZ } from './UI_taJiaZ.tsx';

function atLevel(level: number) {
  const game = startGame({
    account: 'stage600',
    // Set before the game starts, so the login already brings the level.
    prepare: ({ account }) => account.production.yieldIndex = level,
  });
  UI_taJiaZ.show();
  return game.wait(0.5);
}

export const gallery: Gallery = {
  'welfare-blessing': () => atLevel(2),
  'welfare-blessing-top': () => atLevel(5),
};
