/*
 * Runs `lordGear` once, without asking whether it is due, and checks a result behind several of
 * its dots.
 */
import { expect, test } from 'vitest';
import { itemType } from '#rules/items';
import { startGame } from '#testing';
import { Robot } from '../../Robot.ts';
import { lordGear } from './gear.ts';

test("the robot does what the dots of the lord's gear ask for", () => {
  const game = startGame({
    account: 'stage2000',
    prepare(context) {
      // Emptied so that the five keys counted below can come only from this run.
      context.account.elements.reached = {};
      context.grant([[itemType.coin, 5e6]]);
    },
  });
  // The comparison of wings needs this object to stay unchanged while the robot plays.
  const before = game.account;
  const robot = new Robot(game, 1);
  lordGear.run(robot);
  const { titles, lord, elements, wings } = game.account;
  expect(titles.claimed.length, 'titles claimed').toBe(Object.keys(titles.owned).length);
  expect(lord.knapsack.map(({ gID }) => gID), 'skins').toContain(502);
  // A 0 stands for an empty slot.
  expect(lord.generalCheer, 'assist slots').not.toContain(0);
  expect(Object.keys(elements.reached), 'elements begun').toHaveLength(5);
  expect(wings.owned, 'wings').not.toEqual(before.wings.owned);
  expect(robot.seesField, 'windows closed').toBe(true);
});
