/*
 * Grants each errand its draw item, runs it once, and checks that none is left and that the field
 * is back in view.
 */
import { expect, test } from 'vitest';
import { itemType } from '#rules/items';
import { startGame } from '#testing';
import { Robot } from '../../Robot.ts';
import { dice } from './dice.ts';
import { capsules, skewers } from './draws.ts';

test.each(
  [
    { account: 'stage1000', errand: dice, item: itemType.randomDice, count: 2 },
    { account: 'stage2000', errand: skewers, item: itemType.coupon, count: 11 },
    { account: 'stage600', errand: capsules, item: itemType.luckCion, count: 11 },
  ] as const,
)(
  'on $account the robot uses up the draw items, and returns to the field',
  ({ account, errand, item, count }) => {
    // Eleven items lead `useUp` through both its buttons: 11 held picks the tenfold draw, and the
    // 1 left over picks the single one.
    const game = startGame({ account, prepare: (context) => context.grant([[item, count]]) });
    const robot = new Robot(game, 1);
    errand.run(robot);
    expect({ left: game.account.items[item], seesField: robot.wait(1).seesField }).toEqual({
      left: 0,
      seesField: true,
    });
  },
);
