/*
 * Runs the bag's requests through a `TestPlayer` and checks both what they give and the reason
 * they are refused for. Each case starts from a freshly logged-in player with a known bag.
 */
import { expect, test } from 'vitest';
import { itemType, secondsADay } from '../../core/index.ts';
import { TestPlayer } from '../../testPlayer.ts';

function playerWith(items: Record<number, number>): TestPlayer {
  const player = new TestPlayer();
  player.login();
  // Replaces the whole bag, so nothing the login gave can sway the counts.
  player.game.edit(({ account }) => void (account.items = items));
  return player;
}

test('only a gift pack that is held can be opened', () => {
  const player = playerWith({ 1001: 1, [itemType.coin]: 5 });
  expect(() => player.ask('OpenGiftPack', { id: itemType.coin })).toThrow('无法打开');
  expect(player.ask('OpenGiftPack', { id: 1001 }).award.yxCoin).toBeGreaterThan(0);
  expect(() => player.ask('OpenGiftPack', { id: 1001 })).toThrow('元旦礼包不足');
});

// Six tokens at 20 jade cost 120, more than the 100 held.
test.each([[0, '不能为零'], [-3, '不能为零'], [6, '妖鸡玉不足']])(
  '%i trial tokens for 100 jade are refused',
  (num, why) => {
    expect(() => playerWith({ [itemType.yxCoin]: 100 }).ask('BuySlCoin', { num })).toThrow(why);
  },
);

test('arena tokens are limited by the day', () => {
  const player = playerWith({ [itemType.yxCoin]: 1000 });
  expect(player.ask('BuyPkCoin', { num: 4 })).toEqual({ pkCoin: 4, yxCoin: 200 });
  // Jade isn't the obstacle here: 800 is left, but 4 + 2 passes the day's limit.
  expect(() => player.ask('BuyPkCoin', { num: 2 })).toThrow('次数不足');
  player.game.moveClock(secondsADay);
  expect(player.ask('BuyPkCoin', { num: 2 }).pkCoin).toBe(2);
});
