import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { heldOf } from '#kit';
import { itemType } from '#rules/items';
import { type Game, startGame } from '#testing';
import { generalWindow, seated, veteranWindow } from '#testing/generals';
import { Mingwen } from './record.ts';
import { UI_DuihuanMW } from './UI_DuihuanMW.tsx';
import { UI_FenjieMW } from './UI_FenjieMW.ts';
import { UI_TujianMW } from './UI_TujianMW.tsx';

const FRAGMENT = itemType.starSoulCoin;

function expectBagAsOnServer(game: Game): void {
  const { starSouls, items } = game.account;
  expect(Object.fromEntries(Mingwen.getListByTypeAndLv().map(({ sID, sNum }) => [sID, sNum]))).toEqual(
    starSouls,
  );
  expect(heldOf(FRAGMENT)).toBe(items[FRAGMENT]);
}

const wearFirst = (game: Game) => game.wait(0.3).tap(game.findAll('btn_wear')[0]).wait(0.3);

test('a star soul counts at once on the field and in the power, and can be replaced and taken off', () => {
  const { game, id } = veteranWindow();
  const bare = seated(game, id);
  const power = () => g_DataMgr.generalRecord(id)?.power ?? 0;
  const barePower = power();
  wearFirst(game.tap('btn_mingwen').tap('slot1/jia'));
  wearFirst(game.tap('slot11/jia'));
  expect(seated(game, id).attack).toBeGreaterThan(bare.attack);
  expect(seated(game, id).range).toBe(bare.range + 4);
  expect(power() - barePower).toBe(12_000 + 8000);
  expect(game.texts('totalLevel')).toEqual(['总等级：9']);
  expect(game.tap('btn_zongAttr').texts('attr_atkpro')).toEqual(['攻击:', '+3%']);

  expect(game.tap('btnms').tap('slot1/icon').texts('soulName')).toEqual(['破军LV:5']);
  wearFirst(game.tap('btn_replace').tap('btn_shaxuan').tap('btn_lv3'));
  expect(game.texts('soulName')).toEqual(['血煞LV:3']);
  game.tap('btn_takeOff').tap('btn_takeOffAll');
  expect([seated(game, id), power()]).toEqual([bare, barePower]);
  expectBagAsOnServer(game);
});

test('a reset returns the worn star souls to the bag', () => {
  const { game, id } = veteranWindow();
  wearFirst(game.tap('btn_mingwen').tap('slot1/jia'));
  game.tap('UIMingwen/btn_back').tap('btn_xz').tap('btn_true').wait(0.5);
  expect([Mingwen.starSoulData[20005]?.sNum, game.account.generals.owned[id]?.souls]).toEqual([1, undefined]);
  expectBagAsOnServer(game);
});

test('before their stages, both buttons say when they open', () => {
  const game = generalWindow(10);
  expect(game.tap('btn_mingwen').sees('通关主线2000关开启')).toBe(true);
  game.tap('btn_token').until(() => game.sees('通关主线1700关开启'), 2);
});

test('the codex opens on the red star souls of level 1, and lists the highest level first', () => {
  const game = startGame();
  const titles = () => game.findAll('soulRow/title').map((title) => title.getString());
  UI_TujianMW.show();
  game.wait(0.3);
  expect(titles().slice(0, 2)).toEqual(['破军Lv:1', '七杀Lv:1']);
  game.tap('btn_type2').tap('btn_shaxuan').tap('btn_lv0');
  expect(titles()).toContain('天相Lv:5');
});

test('decomposition previews its tray, and pays once', () => {
  const game = startGame({
    account: 'stage2000',
    prepare: ({ account }) => account.starSouls = { 20001: 3, 30003: 1 },
  });
  UI_FenjieMW.show();
  game.wait(0.3).tap('btn_all').tap('fjcontent/tile');
  game.tap(game.findAll('listContent/tile')[0]);
  expect(game.texts('fjLabel')).toEqual(['x550']);
  game.tap('btn_fj').acceptReward();
  expect(heldOf(FRAGMENT)).toBe(3000 + 550);
  expectBagAsOnServer(game);
  expect(game.tap('btn_all').tap('btn_all').sees('没有可选择的神兵')).toBe(true);
});

test('the shop sells each offer once, and its refreshes run out', () => {
  const game = startGame({ account: 'stage2000', prepare: (context) => context.grant([[FRAGMENT, 9000]]) });
  UI_DuihuanMW.show();
  game.wait(0.5).tap(game.findAll('btn_buy')[2]).acceptReward();
  expect(game.account.starSoulShop.offers.map(({ num }) => num)).toEqual([1, 1, 0, 1, 1, 1]);
  expect(game.findAll('soldOut')).toHaveLength(1);
  expect(game.tap(game.findAll('btn_buy')[2]).sees('该商品已售罄')).toBe(true);
  expectBagAsOnServer(game);
  for (let left = 3; left > 0; left--) game.tap('btn_refresh');
  expect([game.texts('num_refresh'), game.findAll('soldOut')]).toEqual([['今日刷新次数:0/3'], []]);
  expect(game.tap('btn_refresh').sees('刷新次数已用完')).toBe(true);
});
