/*
 * Runs each prize event once on a granted purse, then compares the number of items used and checks
 * that no window stays open.
 */
import { expect, test } from 'vitest';
import { itemType } from '#rules/items';
import { startGame } from '#testing';
import { Robot } from '../../Robot.ts';
import { lanterns, pavilion, secretArea, treasureBoxes } from './prizeEvents.ts';

// The tasks and the sign-in that the robot claims add to what the player is given.
test.each(
  [
    ['wishStoneUsed', 'stage8600', secretArea, itemType.wishStone, 9, 10],
    ['pavilionKeyUsed', 'stage1000', pavilion, itemType.xhKeys, 6, 6],
    ['firecrackerBurnt', 'stage600', lanterns, itemType.firecrackers, 19, 20],
    ['goldKeyUsed', 'stage600', treasureBoxes, itemType.treasureCoin, 0, 3],
  ] as const,
)('the robot claims and spends: %s', (action, account, errand, item, given, spent) => {
  const game = startGame({ account, prepare: (context) => context.grant([[item, given]]) });
  const robot = new Robot(game, 1);
  expect(errand.isDue(robot)).toBeTruthy();
  errand.run(robot);
  // The treasure boxes are given nothing, so all 3 coins spent come from claims. The pavilion
  // spends just the 6 keys it was given.
  expect(game.account.actions[action]).toBe(spent);
  expect(game.get('layerNode').children).toEqual([]);
});
