/*
 * Plays the capsule event from its entry through a draw, a refusal and a task reward, checking the
 * record and the red dot on the way.
 */
import { expect, test } from 'vitest';
import { heldOf } from '#kit';
import { startGame, tapEntry } from '#testing';
import { LUCKY_COIN, twistEgg } from './record.ts';

test('the hundredth coin opens the first task, and too few coins lead to the packs', () => {
  const game = startGame({
    account: 'stage600',
    prepare(context) {
      // 19 coins pay for one draw of ten and leave 9, too few for a second. The 90 earlier turns
      // and these ten make the hundred that the first task wants, yet the score counts just the
      // ten.
      context.grant([[LUCKY_COIN, 19]]);
      context.bump('capsuleTurned', 90);
    },
  });
  tapEntry(game, 'btn_twistEgg').wait(0.5);
  expect(game.find('UItwistEgg/taskRed')).toBeUndefined();
  game.tap('btn_jump').tap('btn_ten').until(() => game.find('getAward'), 0.3).acceptReward();
  expect({ coins: heldOf(LUCKY_COIN), score: twistEgg.record.drawTimes }).toEqual({ coins: 9, score: 10 });
  expect(game.find('UItwistEgg/taskRed')).toBeDefined();

  expect(game.tap('btn_ten').sees('道具不足')).toBe(true);
  game.tap('UItwistEggBuy/btn_back').tap('UItwistEgg/btn_task').tap(game.findAll('btn_lq')[0]).acceptReward();
  expect(twistEgg.hasTaskReady()).toBe(false);
});
