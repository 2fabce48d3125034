import { expect, test } from 'vitest';
import { credit } from '#core/awards/credit';
import { PDA } from '#core/PDA';
import { heldOf } from '#kit';
import type { HorseData } from '#protocol/messages/common';
import { lordPower } from '#rules/lord/sheet';
import { itemType } from '#server/core/index';
import { type Game, startGame, tapEntry } from '#testing';
import { zuoqi } from './record.ts';

const WOODEN_HORSE = 501101;
const DI_LU = 501501;
const DRAGON = 502601;

function inTheStable(horses: HorseData[], soul = 0): Game {
  const game = startGame({
    account: 'stage300',
    prepare({ account }) {
      Object.assign(account.lord, { horses, equipHorse: 0 });
      account.items[itemType.horseSoul] = soul;
    },
  });
  return tapEntry(game, 'btn_zg').wait(0.6).tap('btn_zuoqi').wait(0.6);
}

test('a new mount arrives without shards, and later copies are shards', () => {
  inTheStable([]);
  credit({ gain: [[DI_LU, 3], [DI_LU, 2]] });
  expect(zuoqi.horseData).toEqual([{ sID: DI_LU, sLv: 1, sNum: 2 }]);
});

test('a mount is ridden, raised to its cap, advanced and reset, and the sheet keeps to the server', () => {
  const game = inTheStable([{ sID: WOODEN_HORSE, sLv: 39, sNum: 5 }], 430);
  const onFoot = PDA.zhug.getSheet();
  expect(game.find('btn_zuoqiRed')).toBeDefined();
  game.tapText('木马').tap('btn_cd').tap('btn_qh').wait(3);
  expect(game.sees('等级:40/40')).toBe(true);
  expect(game.find('btn_zuoqiRed')).toBeUndefined();

  game.tap('btn_qh').tap('btn_jj').wait(3);
  expect(game.texts('zuoqiInfo')).toEqual(expect.arrayContaining(['等级:41/80', '阶数：1阶', 'x0']));
  const sheet = PDA.zhug.getSheet();
  expect({ hp: Math.round(sheet.hp - onFoot.hp), speed: sheet.aspd - onFoot.aspd }).toEqual({
    hp: 3256,
    speed: 12,
  });
  expect(Math.abs(game.account.zgPower - lordPower(sheet))).toBeLessThan(10);
  expect(game.tap('btn_qh').sees('坐骑精魄不足')).toBe(true);

  game.tap('zuoqiInfo/btn_cz').tap('btn_reset').acceptReward().tap('btn_xx');
  expect(zuoqi.horseData).toEqual([{ sID: WOODEN_HORSE, sLv: 1, sNum: 5 }]);
  expect(heldOf(itemType.horseSoul)).toBe(7488);
  expect(PDA.zhug.getSheet()).toEqual(onFoot);
});

test('each press picks the lowest quality that is left, never the finest, and a tap puts a shard back', () => {
  const game = inTheStable(
    [[DRAGON, 1], [DI_LU, 2], [WOODEN_HORSE, 3]].map(([sID, sNum]) => ({ sID, sLv: 1, sNum })),
  );
  const preview = () => game.texts('UIZQFenjie/preview')[0];
  const placeOfButton = () => game.get('btn_all').toWorld();
  game.tap('UIzuoqi/btn_add');
  const before = placeOfButton();
  game.tap('btn_all');
  expect(preview()).toBe('x150');
  // A quick second tap must not land on the button that has just appeared, which melts.
  expect(placeOfButton()).toEqual(before);
  expect(game.tap('btn_all').tap('btn_all').sees('没有可选择的坐骑')).toBe(true);
  expect(preview()).toBe('x310');

  game.tap(game.findAll('chosen/shard')[0]).tap('btn_fj').wait(1).acceptReward();
  expect(heldOf(itemType.horseSoul)).toBe(260);
  expect(zuoqi.horseData.map(({ sNum }) => sNum)).toEqual([1, 0, 1]);
  expect(game.find('btn_fj')).toBeUndefined();
});
