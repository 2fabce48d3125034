/*
 * Stages the skewer screen for pictures: `open` starts a game with plenty of coupons and enters
 * through the main button, and the scenes tap on from there.
 */
import { itemType } from '#rules/items';
import { type Gallery, startGame, tapEntry } from '#testing';

function open() {
  const game = startGame({
    account: 'stage2000',
    prepare: (context) => context.grant([[itemType.coupon, 9999]]),
  });
  return tapEntry(game, 'btn_boboji').wait(1);
}

export const gallery: Gallery = {
  'skewers-stall': open,
  'skewers-served': () => open().tap('btn_tenShot'),
  'skewers-too-hot': () => open().tap('btn_tenShot').wait(0.6),
  'skewers-packs': () => open().tap('btn_ceremony').wait(1),
  'skewers-ranking': () => open().tap('btn_tenShot').acceptReward().tap('UIboboChicken/btn_rank').wait(1),
  'skewers-rules': () => open().tap('btn_explain').wait(1),
};
