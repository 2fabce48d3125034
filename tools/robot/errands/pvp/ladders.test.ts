/*
 * Plays the ladders errand once in a game started from the stage2000 account, then reads the
 * outcome from the account itself: fights counted, shop purchases made and a pass reward claimed.
 */
import { startGame } from '#testing';
import { expect, test } from 'vitest';
import { Robot } from '../../Robot.ts';
import { ladders } from './ladders.ts';

test('the robot uses the ladder’s tickets, raids the dragon and walks the king’s road', () => {
  const game = startGame({ account: 'stage2000' });
  const robot = new Robot(game, 1);
  expect(ladders.isDue(robot)).toBeTruthy();
  ladders.run(robot);
  const { actions, activities } = game.account;
  expect(actions).toMatchObject({ ladderFight: 10, kingRoadFight: 5 });
  expect(actions.treasureRaided).toBeGreaterThan(1);
  expect(activities.dragonTreasure?.shop).not.toEqual({});
  expect(activities.kingRoad?.pass.simpleReward).toContain(1);
  // An empty layer shows that the errand closed every window it opened.
  expect(game.get('layerNode').children.map(({ name }) => name)).toEqual([]);
});
