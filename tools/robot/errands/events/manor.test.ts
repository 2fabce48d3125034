/*
 * Tests the two manor errands, the dig together with the tutorial that comes before it, and the
 * pond with a fish that lies far down the map.
 */
import { expect, test } from 'vitest';
import { startGame } from '#testing';
import { Robot } from '../../Robot.ts';
import { sit } from '../../sitting.ts';
import { finger } from '../finger.ts';
import { offer } from '../offer.ts';
import { dig, pond } from './manor.ts';

/** The last fish of its class, for which the map must be scrolled. */
const LATE_FISH = 4020;

test('the robot gets through the lesson of the dig, then wears out its pickaxes', () => {
  // The lesson runs from step 322 to 327, and the dig can only be tried once it is over.
  const game = startGame({ account: 'stage1000', prepare: ({ account }) => account.guideNum = 322 });
  const robot = new Robot(game, 1);
  // Only `finger` and `offer` take part, so the tutorial alone moves the robot.
  sit(game, robot, [finger, offer], 0.6);
  expect(robot.diary.entries.filter(({ kind }) => kind === 'stuck')).toEqual([]);
  expect(game.account.guideNum).toBe(327);

  expect(dig.isDue(robot)).toBeTruthy();
  dig.run(robot);
  expect(game.account.actions.ironPickaxeUsed).toBeGreaterThanOrEqual(3);
  expect(game.account.actions.relicBoxOpened).toBeGreaterThan(0);
  expect(robot.seesField).toBe(true);
});

test('the robot uses up its baits, and collects every catch', () => {
  const game = startGame({ account: 'stage2000', prepare: (context) => context.grant([[LATE_FISH, 1]]) });
  const robot = new Robot(game, 1);
  expect(pond.isDue(robot.wait(1))).toBeTruthy();
  pond.run(robot);
  expect(game.account.actions.lineCast).toBeGreaterThan(14);
  // A fresh visit to the manor shows whether any dot outlived the run.
  expect(robot.visit('btn_manor').find('btn_yutang/red')).toBeUndefined();
});
