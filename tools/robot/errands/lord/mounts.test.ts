/*
 * Runs `ranch` before `mounts` on one account, since the ranch's tasks pay for the raising.
 */
import { expect, test } from 'vitest';
import { startGame } from '#testing';
import { Robot } from '../../Robot.ts';
import { mounts } from './mounts.ts';
import { ranch } from './ranch.ts';

const RED_HARE = 501801;

test('the robot uses up its ropes at the ranch, and raises its finest mount with what the tasks paid', () => {
  // The granted mount has to come out as the finest one owned, or the robot would ride another.
  const game = startGame({ account: 'stage300', prepare: (context) => context.grant([[RED_HARE, 1]]) });
  const robot = new Robot(game, 1);
  for (const errand of [ranch, mounts]) {
    // Dots are looked for a second later, not at once.
    expect(errand.isDue(robot.wait(1))).toBeTruthy();
    errand.run(robot);
  }
  const { ranch: { tasks }, lord: { equipHorse, horses } } = game.account;
  expect(tasks[110011]?.hasTaken).toBe(true);
  expect(equipHorse).toBe(RED_HARE);
  expect(horses.find(({ sID }) => sID === equipHorse)?.sLv).toBeGreaterThan(1);
  expect(robot.seesField).toBe(true);
});
