/*
 * Plays the dice board through its buttons and compares what the player sees with what the server
 * holds. The tests cover the order of walk, prize and lap, the event cells, the automatic mode,
 * closing the board during a throw, and the pass after a reload. Each starts its own game, with
 * the items and the position it needs.
 */
import { expect, test } from 'vitest';
import { UIController } from '#core/screens/UIController';
import { heldOf } from '#kit';
import { type Items, itemType } from '#server/core/index';
import { type Game, purses, startGame, tapEntry } from '#testing';
import { FIXED_DIE, MEDAL, RANDOM_DIE, zillionaire } from './record.ts';
import { standOf } from './road.ts';

function atTheBoard(items: Items, position = 1): Game {
  const game = startGame({
    account: 'stage1000',
    // Writes the position straight into the account, so that a test can begin just before the cell
    // it wants, with no laps run.
    prepare(context) {
      context.grant(items);
      Object.assign(context.account.activities.dice ?? {}, { own: { position, laps: 0 } });
    },
  });
  return tapEntry(game, 'btn_zillionaire').wait(0.5);
}

const throwFixed = (game: Game, point: number) =>
  game.tap('btn_fixedDice').tap(`point${point}`).tap('btn_confirm');

test('the figure walks past the start before the prize shows, and then the lap counts', () => {
  // From 23 a three leads over 24 and the start to cell 2. The back button is tapped while the
  // throw still plays, and must be refused.
  const game = throwFixed(atTheBoard([[FIXED_DIE, 1]], 23), 3).tap('UIZillionaire/btn_back');
  expect(game.sees('财神正在行动中')).toBe(true);
  expect(game.sees('当前圈数：0')).toBe(true);
  game.acceptReward();
  expect(game.find('myself')).toMatchObject(standOf(2));
  // Once the prize has been accepted, nothing may still be withheld or have been counted twice.
  expect(purses(game).client).toEqual(purses(game).server);

  expect(game.sees('当前圈数：1')).toBe(true);
  expect(game.find('lapRed')).toBeDefined();
});

test('an event cell rolls, pays once, and prints its odds', () => {
  // A one from cell 5 leads to the event on cell 6.
  const game = throwFixed(atTheBoard([[FIXED_DIE, 1]], 5), 1).acceptReward();
  expect(purses(game).client).toEqual(purses(game).server);
  expect(game.tap('btn_event').sees('事件1: 获得金币×60000, 概率为18.15%')).toBe(true);
});

test('the automatic mode throws until the random dice are gone, and leaves the fixed ones', () => {
  const game = atTheBoard([[RANDOM_DIE, 4], [FIXED_DIE, 1]]).tap('btn_jump');
  // This tip marks the end of the run: the next step finds no random die and switches the mode
  // off.
  game.until(() => game.sees('随机骰子不足'), 60);
  expect(game.find('auto_k')).toBeUndefined();
  expect(heldOf(FIXED_DIE)).toBeGreaterThan(0);
  expect(game.find('myself')).toMatchObject(standOf(zillionaire.record.position));
  expect(purses(game).client).toEqual(purses(game).server);
  // Without dice, another tap must not leave the box checked.
  expect(game.tap('btn_jump').find('auto_k')).toBeUndefined();
});

test('a prize shows after the walk, or in a tip when the board is closed before', () => {
  const game = throwFixed(atTheBoard([[FIXED_DIE, 2]]), 4);
  // Medals come last in the board's purse.
  const medals = () => game.texts('purses').at(-1);
  // The eight medals of cell 5 are held at once, yet the purse still shows none because the figure
  // is on his way.
  expect({ held: heldOf(MEDAL), shown: medals() }).toEqual({ held: 8, shown: '0' });
  game.acceptReward();
  expect(medals()).toBe('8');

  throwFixed(game, 6);
  // Closes the board straight after the throw, so that the prize has no landing at which to show.
  UIController.hideAll();
  game.until(() => game.sees('恭喜获得：'), 1);
  // The second prize holds no medals, so the eight from before remain.
  expect(heldOf(MEDAL)).toBe(8);
});

test("a task's points raise the pass, whose grade and claims outlast a reload", () => {
  const game = atTheBoard([[itemType.diceScore, 6]]);
  game.tap('btn_dailyTask').tap(game.findAll('btn_lq')[0]).acceptReward().tap('UIDailyTask/btn_back');
  expect(game.find('passRed')).toBeDefined();
  game.tap('btn_plutocracy').tap('btn_getAll').acceptReward().reload();
  // After the reload, the grade and the claim must come back from what the server kept.
  expect(zillionaire.pass()).toMatchObject({ grade: 1, claims: { simpleReward: [1] } });
});
