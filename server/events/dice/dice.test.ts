/*
 * Plays the dice event through a test server: refused throws, the prize of an event cell, and the
 * lap count across days. Each test starts from its own server with the clock moved into the event,
 * and throws fixed dice so that the number of steps is known.
 */
import { expect, test } from 'vitest';
import { yjMonopoly } from '#content/tables/events/dice';
import { dieKinds, LAP_COUNTER } from '#rules/dice';
import { itemType, secondsADay } from '../../core/index.ts';
import { preparedServers } from '../../game.ts';
import { TestPlayer, testServer } from '../../testPlayer.ts';

const who = { serverIndex: preparedServers.stage1000 };

/** A player on the first day of the event, who holds twenty fixed dice. */
function playerWithFixedDice(): TestPlayer {
  const player = new TestPlayer(testServer(), who);
  player.game.moveClock(18 * secondsADay);
  player.game.edit((context) => context.grant([[itemType.dice, 20]]), who);
  player.login();
  return player;
}

const step = (player: TestPlayer, point: number) => player.ask('ThrowDie', { type: dieKinds.fixed, point });

// 0 and 7 lie just outside a die's faces. For 1.5 any message will do. The last row throws a kind
// of which the player was granted none.
test.each([
  [2, 0, '骰子点数有误'],
  [2, 7, '骰子点数有误'],
  [2, 1.5, /./],
  [3, 1, '骰子点数有误'],
  [1, 0, '随机骰子不足'],
])(
  'a throw of kind %i with the point %d is refused',
  (type, point, text) => expect(() => playerWithFixedDice().ask('ThrowDie', { type, point })).toThrow(text),
);

test('an event cell grants the pair that the reply names', () => {
  const player = playerWithFixedDice();
  // Copies the items, so that the later throw cannot change what before holds.
  const held = () => player.game.edit(({ account }) => ({ ...account.items }), who);
  const before = held();
  const { position, randomEvent } = step(player, 5);
  // Both position and randomEvent count from 1, hence the subtraction.
  const [type, count] = yjMonopoly[position - 1].goodsGroup[randomEvent - 1];
  const expected = { ...before, [itemType.dice]: before[itemType.dice] - 1 };
  // Added after the die is taken off, so the sum also holds if the prize is itself a die; an item
  // not held before starts from 0.
  expected[type] = (expected[type] ?? 0) + count;
  expect(held()).toEqual(expected);
});

test('laps count beyond their first task and outlast midnight; a login pushes them, and the next window is clean', () => {
  const player = playerWithFixedDice();
  // Nine sixes are 54 steps. From cell 1 that leads to 55, which is two laps of 24 cells and then
  // cell 7.
  for (let throws = 0; throws < 9; throws++) step(player, 6);
  // Moves the shared clock further with each call, so the second check happens eight days after
  // the throws. A new TestPlayer on the same game logs in to the same account.
  const pushedAfter = (days: number) => {
    player.game.moveClock(days * secondsADay);
    const again = new TestPlayer(player.game, who);
    again.login();
    return { board: again.pushed('DiceBoard'), medals: again.ask('GetCoin', {}).yaojiMedal };
  };
  expect(pushedAfter(1)).toMatchObject({
    board: [{ position: 7, taskProcesses: { [LAP_COUNTER]: { num: 2 }, 33: { num: 2 } } }],
  });
  expect(pushedAfter(7)).toMatchObject({
    board: [{ position: 1, taskProcesses: { [LAP_COUNTER]: { num: 0 } } }],
    medals: 0,
  });
});
