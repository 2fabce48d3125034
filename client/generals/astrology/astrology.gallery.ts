/*
 * Sets up the astrology screens for pictures: the page itself, with a reward ready, its odds, a
 * draw in progress, and results of ten souls and of one.
 */
import { soulEntry } from '#rules/generals/starSouls';
import { type Gallery, startGame, tapEntry } from '#testing';
import { Film } from '#testing/shapes';
import { UI_GetXinghun } from './UI_GetXinghun.tsx';

function terrace(state = {}) {
  const game = startGame({
    account: 'stage2000',
    // Laid over the account's astrology record before the game starts; fields not named keep their
    // values.
    prepare: ({ account }) => Object.assign(account.astrology, state),
  });
  return tapEntry(game, 'btn_zm').tap('btn_xinghun').wait(1);
}

/**
 * Opens the result directly, without a draw, so the souls shown are fixed by their ids and not
 * left to chance.
 */
function result(ids: number[]) {
  const game = terrace();
  UI_GetXinghun.show({ award: ids.map((id) => soulEntry(id, 1)), isSkipAnima: false });
  return game;
}

const ten = [20001, 30012, 40023, 20016, 30005, 40031, 20042, 30039, 40001, 20028];

export const gallery: Gallery = {
  'astrology-page': () => terrace(),
  'astrology-reward': () => terrace({ count: 27, dailyFree: 0 }),
  'astrology-odds': () => terrace().tap('btn_glv'),
  'astrology-draw'() {
    const game = terrace({ maxPeak: 29 }).tap('btn_ten');
    return new Film(8, () => game.wait(0.3));
  },
  'astrology-ten': () => result(ten).wait(2.5),
  'astrology-one': () => result([20030]).wait(1.5),
};
