/*
 * Plays the chest screen against a test server, with the number of keys given to `openBoxes`, and
 * compares what the screen shows with what the purses hold.
 */
import { expect, test } from 'vitest';
import { heldOf } from '#kit';
import { secondsADay } from '#server/core/index';
import { loseReply, openBoxes, purses } from '#testing';
import { GOLD_KEY, JADE } from './record.ts';

test('the first box is free, the next needs a key, and the sign-in gives one', () => {
  // Without keys the fourth chest opens free, and the tap on the first one leads to the packs
  // instead.
  const game = openBoxes(0).tapNth('btn_box', 3).acceptReward().tapNth('btn_open', 0);
  game.tap('UIPreciousUnpack/btn_back').tap('btn_daily').tapNth('signDay/btn_sign', 0).acceptReward();
  game.tap('UIPreciousDaily/btn_back').tapNth('btn_open', 0).acceptReward();
  expect(game.findAll('chest/prize')).toHaveLength(2);
  // The boxes before cost 0 and 1, so the third costs 2.
  expect(game.texts('UIPreciousDeposits/cost')).toEqual(['2']);
  expect(purses(game).client).toEqual(purses(game).server);
});

test('the preview gives a prize away only when its chest has opened', () => {
  // The chest is still rattling after 0.2 seconds, so no strip may be ticked yet.
  const game = openBoxes(0).tapNth('btn_box', 3).wait(0.2);
  expect(game.findAll('strip/state')).toHaveLength(0);
  expect(game.acceptReward().findAll('strip/state')).toHaveLength(1);
});

test('all boxes cost 127 keys, which count for the first task', () => {
  const game = openBoxes(127).tap('btn_all');
  expect(game.sees('是否花费127黄金钥匙一键全开?')).toBe(true);
  game.tap('btnOK').acceptReward();
  expect(heldOf(GOLD_KEY)).toBe(0);
  // With no box left, the cost stays at that of the last one, 64.
  expect(game.texts('UIPreciousDeposits/cost')).toEqual(['64']);
  expect(game.find('taskRed')).toBeDefined();
  expect(purses(game).client).toEqual(purses(game).server);
});

test('one refresh a day is free, and the button works again after a lost reply', () => {
  const game = openBoxes(0);
  const jade = heldOf(JADE);
  loseReply(game, () => game.tap('btn_refresh'));
  expect(heldOf(JADE)).toBe(jade);
  game.tap('btn_refresh').wait(2);
  // The refresh whose reply was lost has used up the free one, so this one costs 100.
  expect(heldOf(JADE)).toBe(jade - 100);
  game.server.moveClock(secondsADay);
  game.until(() => game.sees('免费刷新'));
});
