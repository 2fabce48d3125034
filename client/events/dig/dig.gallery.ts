/*
 * Sets up named views of the dig, which are built by starting a game on a test account and tapping
 * through the manor to the dig. A view that needs a special floor passes `dug`, which changes the
 * account's items and tiles before the first tap. Further taps then open the window or start the
 * motion to be shown.
 */
import { TILES_A_FLOOR, tileStatus } from '#rules/dig';
import type { Context } from '#server/core/index';
import { type Gallery, startGame, tapEntry } from '#testing';
import { COMPASS, OLD_COIN, pickaxes, relic } from './record.ts';

const enter = (account: 'stage1000' | 'stage8600', prepare?: (context: Context) => void) =>
  tapEntry(startGame({ account, prepare }), 'btn_manor').tap('btn_yiji').wait(1);

/** A floor in every state, or with all boxes open. */
const dug = (isComplete: boolean) => (context: Context) => {
  context.grant([[OLD_COIN, 2e8], [COMPASS, 999], [pickaxes[0], 9999]]);
  context.bump('relicFloorLeft', 45);
  const { buried, standing, finished, marked } = tileStatus;
  const statusOf = (index: number, isBox: boolean) => {
    // On the mixed floor tiles 0 to 10 are dug, boxes 12, 15 and 18 stand open to view, tile 24 is
    // marked and the rest stay buried.
    if (isComplete || index < 11) return finished;
    if (isBox && index < 19) return standing;
    return index === 24 ? marked : buried;
  };
  const tiles = Array.from({ length: TILES_A_FLOOR }, (_, index) => {
    // Every third tile holds a box, with qualities running from 1 to 5 and round again: tile 12
    // gets 1 + 4 = 5, tile 15 gets 1 + 0 = 1.
    const quality = index % 3 ? 0 : 1 + index / 3 % 5;
    const status = statusOf(index, quality > 0);
    // Only a box that isn't finished has hit points, so tile 12 with quality 5 gets 360.
    return { status, quality, hp: quality && status !== finished ? [20, 40, 100, 240, 360][quality - 1] : 0 };
  });
  // An account without a dig record is left as it is, without an error.
  Object.assign(context.account.activities.dig?.own ?? {}, { tiles, floor: 1288 });
};

export const gallery: Gallery = {
  'dig-fresh': () => enter('stage1000'),
  'dig-midway': () => {
    const game = enter('stage8600', dug(false));
    relic.tasks()[0].claim();
    // The claimed award has to be put away before the tap. Tile 21 is still buried, with a box of
    // quality 3 in it.
    game.acceptReward().tap(game.findAll('tile')[21]).wait(1.75);
  },
  'dig-complete': () => enter('stage8600', dug(true)),
  'dig-compass': () => enter('stage1000').tap('btn_tanbao').tap('btnOK').wait(0.8),
  'dig-tasks': () => enter('stage8600', dug(false)).tap('UIrelic/btn_task').wait(1),
  'dig-packs': () => enter('stage1000').tap('UIrelic/btn_buy').wait(1),
  'dig-shop': () => enter('stage8600').tap('UIrelic/btn_shop').wait(1),
};
