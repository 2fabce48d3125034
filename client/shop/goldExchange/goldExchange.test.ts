import { expect, test } from 'vitest';
import { credit } from '#core/awards/credit';
import { g_DataMgr } from '#core/g_DataMgr';
import { itemType } from '#server/core/index';
import { loseReply, startGame } from '#testing';
import { standInReply } from '#testing/standIns';

function open(today: number, jade: number) {
  const game = startGame({
    account: 'stage60',
    prepare({ account }) {
      account.goldExchange.today = today;
      account.items[itemType.yxCoin] = jade;
    },
  });
  return game.tap('UIcontrol/btn_add').wait(1);
}

test('after the last free exchange the paid buttons come, and the red dot goes', () => {
  const game = open(2, 299);
  const gold = g_DataMgr.pinfo.coin;
  const { goldExchange = 0 } = game.account.actions;
  game.tap('btn_free').wait(1.2).tap('itemBg');
  expect(g_DataMgr.pinfo.coin).toBeGreaterThanOrEqual(gold + 10_000);
  expect(g_DataMgr.pinfo).toMatchObject({ coin: game.account.items[itemType.coin], yxCoin: 299 });
  expect(game.tap('btn_ten').sees('妖鸡玉不足')).toBe(true);
  expect(game.tap('UIgetCion/bg').find('getcion')).toBeUndefined();
  expect(game.account.actions.goldExchange).toBe(goldExchange + 1);
});

test('ten exchanges cost 300 however few are left, and what they make is up to the server', () => {
  const game = open(9, 299);
  expect([game.texts('btn_ten'), game.tap('btn_ten').sees('妖鸡玉不足')]).toEqual([
    ['点金10次', '300'],
    true,
  ]);
  credit({ gain: [[itemType.yxCoin, 1]] });
  const coin = Array<number>(10).fill(500);
  standInReply(game, 'BuyCoin', { coin, double: coin.map(() => 1), allCoin: 5000, yxCoin: 300 });
  game.tap('btn_ten').wait(2.5);
  expect(game.get('items').children).toHaveLength(10);
  expect(g_DataMgr.pinfo.yxCoin).toBe(0);
  expect(game.tap('itemBg').tap('btn_once').sees('点金次数不足')).toBe(true);
});

test('after a refusal and after a lost reply the window still answers', () => {
  const game = open(3, 30);
  g_DataMgr.pinfo.yxCoin = 300;
  game.tap('btn_ten').wait(1.2);
  loseReply(game, () => game.tap('btn_once').wait(1));
  expect(game.sees('点金次数:9/13')).toBe(true);
  expect(game.tap('UIgetCion/bg').find('UIgetCion')).toBeUndefined();
});
