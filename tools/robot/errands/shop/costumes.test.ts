/*
 * Gives the account 3300 of the currency, lets the costumes errand buy a skin and put it on, and
 * checks the general's skin and that no window is left.
 */
import { expect, test } from 'vitest';
import { itemType } from '#rules/items';
import { startGame } from '#testing';
import { Robot } from '../../Robot.ts';
import { costumes } from './costumes.ts';

test('the robot buys a skin for a seated general, who then wears it', () => {
  const game = startGame({
    account: 'stage2000',
    prepare: ({ account }) => Object.assign(account.items, { [itemType.yxCoin]: 3300 }),
  });
  const robot = new Robot(game, 1);
  // Replaces the diary's count, so that the errand's minimum of 200 wins is met.
  robot.diary.count = () => 2000;
  robot.drawn.set('吕布', { name: '吕布', quality: 6, cards: 1, seat: 0 });
  expect(costumes.isDue(robot)).toBeTruthy();
  costumes.run(robot);
  expect(game.account.generals.owned[7]?.curSkinId).toBe(107002);
  expect(game.wait(1).get('layerNode').children).toEqual([]);
});
