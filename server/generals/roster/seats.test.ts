/*
 * Checks seating through requests: moving, swapping, replacing from the bench, the refusals, and
 * the power that follows from who is seated.
 */
import { expect, test } from 'vitest';
import { TestPlayer } from '../../testPlayer.ts';

function playerWith(seats: [id: number, row: number, column: number][]): TestPlayer {
  const player = new TestPlayer();
  player.game.edit((context) => {
    // Types 101, 102 and 110 are the cards of generals 1, 2 and 10. The seats below are written
    // directly, without the checks of `seat`.
    context.grant([[101, 1], [102, 1], [110, 1]]);
    context.account.generals.seats = seats.map(([id, posx, posy]) => ({ id, posx, posy }));
  });
  player.login();
  return player;
}

test.each([
  ['moves to a free seat', [1, 7, 5], [[1, 7, 5], [2, 5, 3]]],
  ['swaps with a seated general', [1, 5, 3], [[1, 5, 3], [2, 3, 3]]],
  ['from the bench replaces a seated general', [10, 5, 3], [[1, 3, 3], [10, 5, 3]]],
])('a general %s', (_, [id, posx, posy], expected) => {
  const { curSZArr } = playerWith([[1, 3, 3], [2, 5, 3]]).ask('GeneralIntoBattle', { id, posx, posy });
  // Entries keep their place in the list: a swap exchanges positions only, and a replacement puts
  // the new id into the old entry.
  expect(curSZArr.map(Object.values)).toEqual(expected);
});

test('only owned generals are seated, and only on seats', () => {
  const player = playerWith([]);
  expect(() => player.ask('GeneralIntoBattle', { id: 60, posx: 3, posy: 3 })).toThrow('尚未拥有');
  expect(() => player.ask('GeneralIntoBattle', { id: 1, posx: 4, posy: 3 })).toThrow('不能上阵');
  expect(() => player.ask('GeneralLeaveBattle', { id: 1 })).toThrow('未上阵');
});

test('the power is that of the seated generals', () => {
  const player = playerWith([[1, 3, 3], [2, 5, 3]]);
  const { power } = player.ask('GetGeneral', { id: 1 }).general;
  player.ask('GeneralLeaveBattle', { id: 2 });
  // With general 2 gone, the total equals general 1's own power.
  expect(player.heard('PowerChange')).toMatchObject([{ power }]);
});
