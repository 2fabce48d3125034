/*
 * Checks that the substitute errand becomes due after three defeats in a row, and that its run
 * replaces exactly one seated general. The robot's memory is filled from the account first,
 * because the errand picks both the sitter and the newcomer from it.
 */
import { generalNpc } from '#content/tables/generals/cast';
import { startGame } from '#testing';
import { expect, test } from 'vitest';
import { Robot } from '../Robot.ts';
import { substitute } from './seat.ts';

test('a team that loses again and again gets another general', () => {
  const game = startGame({ account: 'stage2000' });
  const robot = new Robot(game, 1);
  const seated = () => game.account.generals.seats.map(({ id }) => id);
  const before = seated();
  for (const { id, name, quality } of generalNpc) {
    const place = game.account.generals.seats.find((seat) => seat.id === id);
    // Turns board coordinates into a seat index, so posx 5 and posy 3 give 3 + 1 = 4. A general
    // without a place keeps undefined, which marks the bench.
    const seat = place && (place.posx - 3) / 2 * 3 + (place.posy - 1) / 2;
    if (game.account.generals.owned[id]) robot.drawn.set(name, { name, quality, cards: 1, seat });
  }
  expect(substitute.isDue(robot)).toBeFalsy();
  for (let defeat = 0; defeat < 3; defeat++) robot.diary.note('lost', '');
  expect(substitute.isDue(robot)).toBeTruthy();
  substitute.run(robot);
  expect(seated()).toHaveLength(before.length);
  expect(seated().filter((id) => !before.includes(id)), 'newcomers').toHaveLength(1);
});
