/*
 * Plays one visit to the arena, from the red dot back to the field.
 */
import { startGame } from '#testing';
import { expect, test } from 'vitest';
import { Robot } from '../../Robot.ts';
import { arena } from './arena.ts';

test('the robot uses its free fights, takes what they earned, and comes back to the field', () => {
  const game = startGame({ account: 'stage300' });
  const robot = new Robot(game, 1);
  expect(arena.isDue(robot)).toBeTruthy();
  arena.run(robot);
  const { today, season } = game.account.arena;
  // No free fight is left, and both the first tier and the pass have paid.
  expect([today.freeFights, season.tiersTaken.includes(1), season.pass.simpleReward.includes(1)]).toEqual([
    0,
    true,
    true,
  ]);
  // Names make a failure tell which window stayed open.
  expect(game.get('layerNode').children.map(({ name }) => name)).toEqual([]);
});
