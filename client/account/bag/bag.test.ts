import { expect, test } from 'vitest';
import { type ArenaScene, controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { getLayerNode } from '#core/screens/openWindows';
import { UIManager } from '#core/screens/UIManager';
import { stage } from '#engine';
import { itemType } from '#rules/items';
import { loseReply, startGame } from '#testing';
import { bagEntry } from './index.ts';

const {
  yxCoin: jade,
  zmCoin: recruitToken,
  relicCoin: iron,
  festivalPack1: giftPack,
  pkCoin,
  copperHorseBrand,
} = itemType;

const gameWith = (items: Record<number, number>) =>
  startGame({ prepare: ({ account }) => account.items = items });

test('the last gift pack is opened, credited, and leaves the bag with its description', () => {
  const game = gameWith({ [recruitToken]: 3, [giftPack]: 1 });
  bagEntry.open();
  game.tapText('招募令');
  expect(game.find('panel_info')).toBeDefined();
  expect(game.tap('btn_type4').find('panel_info')).toBeUndefined();

  game.tapText('元旦礼包').tap('btn_open').acceptReward();
  expect([game.find('panel_info'), game.find('btn_info')]).toEqual([undefined, undefined]);
  const { festivalPack1, zmCoin } = g_DataMgr.pinfo;
  expect([festivalPack1, zmCoin]).toEqual([0, game.account.items[recruitToken]]);
});

test('an item leads to where it is used, if that is part of the game', () => {
  const game = gameWith({ [recruitToken]: 3, [iron]: 1 });
  bagEntry.open();
  expect(game.tapText('紫金陨铁').find('btn_use')).toBeUndefined();
  game.tapText('招募令').tap('btn_use').until(() => game.find('UIzhaomu'));
  expect(game.find('UIWarehouse')).toBeUndefined();
});

test.each([
  ['the arena', '挑战令', pkCoin],
  ['the horse dealer', '铜马牌', copperHorseBrand],
])('an item leads to %s no more once the player has left the bag', (_, name, item) => {
  const game = startGame({ account: 'stage300', prepare: ({ account }) => account.items = { [item]: 1 } });
  bagEntry.open();
  game.network.latency = 1;
  game.tapText(name).tap('btn_use').tap('UIWarehouse/btn_back').wait(5);
  expect([stage.scene.name, getLayerNode()?.children.map(({ name }) => name)]).toEqual(['Game', []]);
});

test('only the server stops who wants more arena tokens than the day allows', () => {
  const game = gameWith({ [jade]: 9999 });
  controllers.g_pk = { _buyPlayNum: 5 } as ArenaScene;
  UIManager.showPrefab('prefab/global/buy', undefined, { ticket: 'arena', maxBuyNum: 5 });
  expect(game.type('Putnum', '80').tap('buy/btn_add').get('Putnum').getString()).toBe('81');
  expect(game.tap('buy/btn_true').sees('今日购买次数不足')).toBe(true);
  expect([game.get('Putnum').getString(), g_DataMgr.pinfo.yxCoin]).toEqual(['81', 9999]);
});

test('arena tokens are bought within the jade that is there, and counted', () => {
  const game = gameWith({ [jade]: 120 });
  controllers.g_pk = { _buyPlayNum: 1 } as ArenaScene;
  UIManager.showPrefab('prefab/global/buy', undefined, { ticket: 'arena', maxBuyNum: 5 });
  expect(game.tap('btn_sub').sees('购买数量不能为零！')).toBe(true);
  expect(game.tap('buy/btn_add').tap('buy/btn_add').sees('当前妖鸡玉不足！')).toBe(true);
  expect(game.texts('buy/price')).toEqual(['100']);

  game.tap('buy/btn_true').until(() => game.find('getAward'));
  expect(g_DataMgr.pinfo).toMatchObject({ yxCoin: 20, pkCoin: 2 });
  expect([game.sees('购买次数3/5'), game.get('Putnum').getString()]).toEqual([true, '1']);
});

test.each(['abc', '-2', '1.5'])('the typed quantity "%s" buys nothing', (typed) => {
  const game = gameWith({ [jade]: 120 });
  UIManager.showPrefab('prefab/global/buy', undefined, { ticket: 'trial' });
  expect(game.type('Putnum', typed).sees('请输入正确数字')).toBe(true);
  expect(game.tap('buy/btn_true').sees('购买数量不能为零！')).toBe(true);
  expect(game.account.items[jade]).toBe(120);
  expect(game.tap('Putnum').get('Putnum').getString()).toBe('1');
});

test('tickets whose reply was lost are not for sale once more', () => {
  const game = gameWith({ [jade]: 400 });
  UIManager.showPrefab('prefab/global/buy', undefined, { ticket: 'trial' });
  loseReply(game.type('Putnum', '2'), () => game.tap('buy/btn_true'));
  expect([g_DataMgr.pinfo.slCoin, game.find('buy')]).toEqual([2, undefined]);
});
