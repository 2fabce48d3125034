import { expect, test } from 'vitest';
import { startGame } from '#testing';
import { Robot } from '../../Robot.ts';
import { sit } from '../../sitting.ts';
import { finger } from '../finger.ts';
import { offer } from '../offer.ts';
import { dig } from './manor.ts';

test('the robot gets through the lesson of the dig, then wears out its pickaxes', () => {
  const game = startGame({ account: 'stage1000', prepare: ({ account }) => account.guideNum = 322 });
  const robot = new Robot(game, 1);
  sit(game, robot, [finger, offer], 0.6);
  expect(robot.diary.entries.filter(({ kind }) => kind === 'stuck')).toEqual([]);
  expect(game.account.guideNum).toBe(327);

  expect(dig.isDue(robot)).toBeTruthy();
  dig.run(robot);
  expect(game.account.actions.ironPickaxeUsed).toBeGreaterThanOrEqual(3);
  expect(game.account.actions.relicBoxOpened).toBeGreaterThan(0);
  expect(robot.seesField).toBe(true);
});
