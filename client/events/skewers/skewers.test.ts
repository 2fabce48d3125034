/*
 * Plays the event from its entry to its end, following the count, the purse and the windows.
 */
import { expect, test } from 'vitest';
import { heldOf } from '#kit';
import { itemType, secondsADay } from '#server/core/index';
import { startGame, tapEntry } from '#testing';
import { boboChicken } from './record.ts';

test('ten skewers count for the ranking, too few coupons lead to the packs, and the end clears the count', () => {
  const game = startGame({
    account: 'stage2000',
    // Eleven coupons pay for one draw of ten and leave one, so the second draw of ten is refused.
    prepare: (context) => context.grant([[itemType.coupon, 11]]),
  });
  expect(game.find('btn_videoLb')).toBeUndefined();
  // The taps on the single draw and on back come before the reward is accepted; the 10 and the
  // coupon left show that no eleventh skewer was bought.
  tapEntry(game, 'btn_boboji').wait(0.5).tap('btn_tenShot').tap('btn_fiveShot').tap('UIboboChicken/btn_back')
    .acceptReward();
  expect(game.texts('label_longZhu')).toEqual(['10']);
  expect(heldOf(itemType.coupon)).toBe(1);

  expect(game.tap('btn_tenShot').sees('美食券不足')).toBe(true);
  game.tap('UIboboPack/btn_back').tap('UIboboChicken/btn_rank');
  expect(game.texts('ownRow')).toContain('10');
  expect(game.texts('ownRow')).not.toContain('未上榜');

  game.server.moveClock(3 * secondsADay);
  game.until(() => boboChicken.record.bunches === 0);
  expect(game.find('UIboboChicken')).toBeUndefined();
  expect(heldOf(itemType.coupon)).toBe(1);
});
