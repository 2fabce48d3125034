import { expect, test } from 'vitest';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { heldOf } from '#kit';
import { type Items, itemType, secondsADay } from '#server/core/index';
import { type Game, purses, startGame, tapEntry } from '#testing';
import { GOLD_STAR, HAMMER } from './record.ts';

function atTheFair(items: Items = []): Game {
  const game = startGame({ account: 'stage8600', prepare: (context) => context.grant(items) });
  return tapEntry(game, 'btn_Smasheggs').wait(0.7);
}

test('a smash plays before its prize shows, and meanwhile the screen neither smashes nor closes', () => {
  const game = atTheFair([[HAMMER, 9]]);
  expect(game.tap('btn_ten').sees('道具不足')).toBe(true);

  game.tap('btn_one').tap('btn_one').tap('UIsmasheggs/btn_back');
  expect(game.find('getAward')).toBeUndefined();
  game.acceptReward();
  expect(heldOf(HAMMER)).toBe(8);
  expect(game.texts('label_centerpiece')).toEqual(['x1']);
  expect(purses(game).client).toEqual(purses(game).server);
});

test('a prize is shown in a tip when the screen is closed during the smash', () => {
  const game = atTheFair([[HAMMER, 1]]).tap('btn_one');
  UIController.hideAll();
  game.until(() => game.sees('恭喜获得：'), 1);
});

test('with the animation skipped, eighty smashes open the first points reward, once', () => {
  const game = atTheFair([[HAMMER, 80]]).tap('btn_jump');
  for (let round = 0; round < 8; round++) {
    expect(game.find('btn_get')).toBeUndefined();
    game.tap('btn_ten').until(() => game.find('getAward'), 0.3).acceptReward();
  }
  game.tap('btn_get').acceptReward();
  expect(game.find('btn_get')).toBeUndefined();
  expect(purses(game).client).toEqual(purses(game).server);

  game.tap('UIsmasheggs/btn_rank');
  expect(game.texts('ownRow')).toContain('80');
  expect(game.texts('ownRow')).not.toContain('未上榜');
});

test('a claimed task goes to the end of the list, and is back after midnight', () => {
  const game = atTheFair().tap('btn_dailyTask');
  const topTask = () => game.texts(game.findAll('task').toSorted((one, other) => other.y - one.y)[0]);
  game.tap(game.findAll('btn_lq')[0]).acceptReward();
  expect(heldOf(HAMMER)).toBe(1);
  expect(topTask()).toEqual(expect.arrayContaining(['黑市购买3次', '0/3']));
  expect(game.find('taskRed')).toBeUndefined();

  game.server.moveClock(secondsADay);
  game.until(() => topTask().includes('每日登录1次'));
  expect(game.find('taskRed')).toBeDefined();
});

test('a pack and an offer count down to their limits, and a sold-out offer asks for no quantity', () => {
  const game = atTheFair([[GOLD_STAR, 3000], [itemType.voucher, 100]]);
  game.tap('UIsmasheggs/btn_buy').tapText('0.4元').tap('btnOK').acceptReward();
  expect(game.sees('限购次数1/2')).toBe(true);

  game.tap('UIIsmasheggsBuy/btn_back').tap('btn_shop').tapText('1200').tap('btn_add').tap('btn_true');
  game.until(() => game.sees('限购（0/2）'));
  expect(heldOf(GOLD_STAR)).toBe(600);
  expect(purses(game).client).toEqual(purses(game).server);

  tapEntry(game.reload(), 'btn_Smasheggs').tap('btn_shop').tapText('1200');
  expect(game.find('btn_sub')).toBeUndefined();
});

test('when the window ends, the screen closes, its music stops, the button goes and the stars are gone', () => {
  const game = atTheFair([[HAMMER, 3], [GOLD_STAR, 50]]);
  expect(vv.gameMgr._curMusicPath).toBe('sound/newyear');
  game.server.moveClock(7 * secondsADay);
  game.until(() => !game.find('UIsmasheggs')).wait(1);
  expect(vv.gameMgr._curMusicPath).not.toBe('sound/newyear');
  expect(game.find('btn_Smasheggs')).toBeUndefined();
  expect({ hammers: heldOf(HAMMER), stars: heldOf(GOLD_STAR) }).toEqual({ hammers: 3, stars: 0 });
});
