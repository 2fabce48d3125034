/*
 * Plays the lantern event in a whole simulated game and compares what the screen shows with what
 * the purse and the server hold. Beyond plain shots it covers a lost reply, a way in from the bag,
 * and the end of the event.
 */
import { expect, test } from 'vitest';
import { Tool } from '#core/Tool';
import { heldOf } from '#kit';
import { secondsADay, zeros } from '#server/core/index';
import { ROUND_DAYS } from '#server/shared/activity/rotation';
import { type Game, loseReply, openLanterns, purses } from '#testing';
import { FIRECRACKER, golden, PEARL } from './record.ts';

const lit = (game: Game) => game.findAll('lantern/prize').length;

test('shots fill the board, nothing else is heard meanwhile, and a full board is cleared', () => {
  // The last two taps fall into the show of the first shot and must do nothing: 19 less 10 leaves
  // 9, not 4.
  const game = openLanterns(19).tap('btn_ten').tap('btn_five').tap('UIGoldenDragon/btn_back').acceptReward();
  expect({ lit: lit(game), left: heldOf(FIRECRACKER) }).toEqual({ lit: 10, left: 9 });

  // These five fill the board and leave 4 firecrackers, too few for the shot tried after the
  // clearing.
  game.tap('btn_jump').tap('btn_five');
  expect(lit(game)).toBe(15);
  game.acceptReward().until(() => lit(game) === 0).wait(0.5);
  expect(game.tap('btn_five').sees('爆竹不足')).toBe(true);
  expect(purses(game).client).toEqual(purses(game).server);
  expect(game.tap('UIGoldenDragon/btn_rank').texts('ownRow')).toContain('15');
});

test('the firecrackers in the bag lead to the board', () => {
  const game = openLanterns(1).tap('UIGoldenDragon/btn_back');
  Tool.jumpTo(20009);
  expect(game.wait(0.3).find('UIGoldenDragon')).toBeDefined();
});

test('a shot whose reply is lost is on the board after the reconnect', () => {
  const game = openLanterns(5);
  loseReply(game, () => game.tap('btn_five'));
  expect({ lit: lit(game), pearls: heldOf(PEARL) }).toEqual({ lit: 5, pearls: 5 });
});

test('the end of the window closes the board and takes the pearls, and the next is known', () => {
  const game = openLanterns(7).tap('btn_five').acceptReward();
  const { startTime } = golden.record;
  game.server.moveClock(2 * secondsADay);
  // The cut forces a new login, and only a login brings the start time of the next round.
  game.network.cut();
  game.until(() => !game.find('UIGoldenDragon')).wait(1);
  expect({ firecrackers: heldOf(FIRECRACKER), pearls: heldOf(PEARL) }).toEqual({
    firecrackers: 2,
    pearls: 0,
  });
  Tool.jumpTo(20009);
  expect(game.wait(0.3).sees('活动暂未开启')).toBe(true);
  expect(golden.record).toMatchObject({ startTime: startTime + ROUND_DAYS * secondsADay, opened: zeros(15) });
});
