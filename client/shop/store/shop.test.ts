import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { Tool } from '#core/Tool';
import { itemType } from '#server/core/index';
import { startGame, tapEntry } from '#testing';

test('in a browser, a player without vouchers is led to them, gets a pack for nothing, and buys jade with it', () => {
  const game = startGame({ account: 'stage60' }), jade = g_DataMgr.pinfo.yxCoin;
  tapEntry(game, 'btn_shops');
  expect(game.sees('赠120')).toBe(true);
  game.tapText('0.06元').tap('jump').tap('btnOK');
  expect(game.sees('请先购买代金券')).toBe(true);

  game.tap('btnOK').wait(0.3);
  expect(game.sees('不扣款')).toBe(true);
  game.tapText('18元').acceptReward().tap('tab_jade').tapText('0.06元');
  expect(game.sees('扣除代金券：6')).toBe(true);
  game.acceptReward();
  expect(game.texts('ViewDemonChicken')).toContain('赠20');

  const held = [1794, jade + 180], { items } = game.account;
  expect([g_DataMgr.pinfo.voucher, g_DataMgr.pinfo.yxCoin]).toEqual(held);
  expect([items[itemType.voucher], items[itemType.yxCoin]]).toEqual(held);
});

test('nothing is bought when the question is closed, and goods still arrive when the shop is', () => {
  const game = startGame({
    account: 'stage60',
    prepare: (context) => context.grant([[itemType.voucher, 6]]),
  });
  Tool.jumpTo(20001);
  game.tapText('0.06元').tap('UIAlert/btn_back');
  expect(game.account.items[itemType.voucher]).toBe(6);

  game.network.latency = 1;
  game.tapText('0.06元').tap('btnOK').tap('UIShop/btn_back').acceptReward();
  expect(g_DataMgr.pinfo.yxCoin).toBe(game.account.items[itemType.yxCoin]);
  expect(g_DataMgr.pinfo.voucher).toBe(0);
});
