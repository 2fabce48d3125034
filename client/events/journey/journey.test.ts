import { expect, test } from 'vitest';
import { heldOf } from '#kit';
import { type Items, itemType, secondsADay } from '#server/core/index';
import { type Game, startGame, tapEntry } from '#testing';

const { yjPoint, yxCoin, voucher } = itemType;

/** Opens the journey on its fourth day. */
function onTheRoad(items: Items = []): Game {
  const game = startGame({ account: 'stage150', prepare: (context) => context.grant(items) });
  return tapEntry(game, 'btn_journey').wait(0.5);
}

test('a claimed task brings the points that open a milestone, which is claimed once', () => {
  const game = onTheRoad([[yjPoint, 95]]);
  expect(game.find('btn_get')).toBeUndefined();
  game.tap('btn_theme').tap(game.findAll('btn_lq')[0]).acceptReward();
  expect(game.texts('label_centerpiece')).toEqual(['×105']);
  game.tap('btn_get').acceptReward();
  expect(game.find('btn_get')).toBeUndefined();
});

test('the tab stays when the day changes, and the next day opens at midnight', () => {
  const game = onTheRoad().tap('btn_theme').tap('btn_day4');
  expect(game.texts('btn_theme')).toEqual(['妖鸡试炼']);
  expect(game.sees('通过妖鸡试炼第1层')).toBe(true);
  expect(game.find('btn_day5/lock')).toBeDefined();
  game.server.moveClock(secondsADay);
  game.network.cut();
  game.until(() => !game.find('btn_day5/lock'));
});

test('packs cost jade or money, and count down once each', () => {
  const game = onTheRoad([[yxCoin, 200], [voucher, 68]]).tap('btn_packs');
  const jade = heldOf(yxCoin);
  game.tapText('200').acceptReward();
  expect(heldOf(yxCoin)).toBe(jade - 200);
  expect(game.sees('限购次数:0/1')).toBe(true);
  game.tapText('0.68￥').tap('btnOK').acceptReward();
  expect(game.sees('限购次数:2/3')).toBe(true);
});

test('after the week the window closes and both buttons go', () => {
  const game = onTheRoad();
  game.server.moveClock(4 * secondsADay);
  game.network.cut();
  game.until(() => !game.find('UIJourney')).wait(1);
  expect(game.find('btn_journey') ?? game.find('btn_sevenRank')).toBeUndefined();
});
