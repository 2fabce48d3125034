import type { Context } from '#server/core/index';
import { type Gallery, startGame, tapEntry } from '#testing';
import { GOLD_STAR, HAMMER, smasheggs } from './record.ts';

function midweek(context: Context): void {
  context.grant([[HAMMER, 128], [GOLD_STAR, 356]]);
  context.bump('recruit', 1);
  context.bump('marketPurchase', 3);
  Object.assign(context.account.activities.eggs ?? {}, {
    own: { smashes: 200, rewardsTaken: [1] },
    payBox: { 8: 2, 9: 1 },
    shop: { 14: 2, 16: 7 },
  });
}

function openFair(prepare?: (context: Context) => void) {
  const game = startGame({ account: 'stage8600', prepare });
  return tapEntry(game, 'btn_Smasheggs').wait(1);
}

export const gallery: Gallery = {
  'eggs-fresh': () => openFair(),
  'eggs-midweek': () => openFair(midweek),
  'eggs-one': () => openFair(midweek).tap('btn_one'),
  'eggs-ten': () => openFair(midweek).tap('btn_ten').wait(0.1),
  'eggs-tasks': () => {
    const game = openFair(midweek);
    smasheggs.tasks()[0].claim();
    game.acceptReward().tap('btn_dailyTask').wait(1);
  },
  'eggs-packs': () => openFair(midweek).tap('UIsmasheggs/btn_buy').wait(1),
  'eggs-shop': () => openFair(midweek).tap('btn_shop').wait(1),
  'eggs-ranking': () => openFair().tap('UIsmasheggs/btn_rank').wait(1),
  'eggs-rank-rewards': () =>
    openFair((context) => context.grant([[HAMMER, 10]])).tap('btn_ten').acceptReward().tap(
      'UIsmasheggs/btn_rank',
    ).tap('btn_rankAward').wait(1),
};
