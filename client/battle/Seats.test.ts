/*
 * Tests the moving of generals between seats by playing whole games: fingers drag across the
 * field, a test server holds the account, and the results are read back from the grid. Most tests
 * start from the same three seated generals and compare compact strings, where 1@75 means general
 * 1 at row 7, column 5.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { touch } from '#engine';
import { MsgType } from '#protocol/MsgType';
import { controller, type Game, startGame } from '#testing';
import { expect, it } from 'vitest';

/**
 * posx is the row and posy the column, so the game begins as 1@31, 2@33, 3@53.
 */
function threeSeated(): Game {
  return startGame({
    prepare({ account }) {
      account.guideNum = 40;
      account.generals.seats = [
        { id: 1, posx: 3, posy: 1 },
        { id: 2, posx: 3, posy: 3 },
        { id: 3, posx: 5, posy: 3 },
      ];
    },
  });
}

/**
 * Gives the world point that lies lift units above the cell's own point, for use as a finger
 * position.
 */
const above = (row: number, col: number, lift: number) =>
  controller().grid.cells[row][col].node.toWorld({ x: 0, y: lift });

/** Who stands where, as long as cell, general and node agree on it. */
const seating = () =>
  controller().grid.seats.flatMap((seat) => {
    const general = seat._wjObj;
    if (!general) return [];
    // Checked on every call, so each comparison of seats also proves that the general's node
    // stands exactly on his seat.
    expect([general._roadTarget, general.node.position]).toEqual([seat, seat.node.position]);
    return `${general._ID}@${seat._row}${seat._col}`;
  });

it('moves a dragged general to a free seat, and swaps it with another', () => {
  const game = threeSeated();
  game.drag(above(3, 1, 50), above(7, 5, 30));
  expect(seating()).toEqual(['2@33', '3@53', '1@75']);
  game.drag(above(7, 5, 50), above(5, 3, 90));
  expect(seating()).toEqual(['2@33', '1@53', '3@75']);
  expect(game.account.generals.seats).toEqual(g_DataMgr.pinfo.curSZArr);
  // A drop on row 1, column 3 changes nothing: general 2 returns to his seat.
  game.drag(above(3, 3, 50), above(1, 3, 0));
  expect(seating()).toEqual(['2@33', '1@53', '3@75']);
});

/**
 * Offsets from the cell's point. Half of DRAGGED_BOX is 50 by 110, so 48 and 105 lie just inside
 * its edges.
 */
const grips = { head: [0, 105], feet: [0, -12], 'left edge': [-48, 50], 'right edge': [48, 50] };

it.each(Object.entries(grips))(
  'drops a general that is held at the %s on seats and on others',
  (_, [x, up]) => {
    const game = threeSeated();
    const held = (row: number, col: number) => controller().grid.cells[row][col].node.toWorld({ x, y: up });
    game.drag(held(3, 1), held(7, 1));
    expect(seating()).toEqual(['2@33', '3@53', '1@71']);
    game.drag(held(7, 1), held(5, 1));
    expect(seating()).toEqual(['2@33', '1@51', '3@53']);
    game.drag(held(5, 1), held(5, 3));
    expect(seating()).toEqual(['2@33', '3@51', '1@53']);
    game.drag(held(5, 3), held(3, 3));
    expect(seating()).toEqual(['1@33', '3@51', '2@53']);
  },
);

it('holds the battle and says what a drop would do while the finger is down', () => {
  const game = threeSeated();
  const shown = () => ['title', 'jiant', 'jiant1'].filter((name) => game.find(`changeNode/${name}`));
  touch.down(above(3, 1, 50));
  // The three points meet no target, a free seat and general 3, in that order.
  const banners = [above(2, 1, 0), above(5, 1, -20), above(5, 3, 0)].map((
    point,
  ) => (touch.move(point), shown()));
  expect([banners, controller()._isGamePause]).toEqual([[['title'], ['jiant'], ['jiant1']], true]);
  touch.up(above(5, 3, 0));
  expect([shown(), controller().running]).toEqual([[], true]);
});

it("follows the server's seat list after a move whose answer the connection lost", () => {
  const game = threeSeated();
  game.network.swallow(MsgType.GeneralIntoBattle);
  game.drag(above(3, 1, 50), above(7, 5, -20)).network.cut();
  game.wait(3);
  // The server had made the move although its answer was lost.
  expect(seating()).toEqual(['2@33', '3@53', '1@75']);
});

it('brings and removes generals as the seat list changes, each once', () => {
  const game = threeSeated();
  g_DataMgr.pinfo.curSZArr = [
    { id: 3, posx: 5, posy: 3 },
    { id: 14, posx: 3, posy: 1 },
    { id: 14, posx: 3, posy: 1 },
  ];
  // The second entry for 14 finds the general made for the first, so only one is created.
  controller().setWjPos();
  expect([seating(), game.step().findAll('genneral').length]).toEqual([['14@31', '3@53'], 2]);
});

it('goes on when the general under the finger is taken off his seat', () => {
  const game = threeSeated();
  touch.down(above(3, 1, 50));
  touch.move(above(2, 1, 0));
  // Drops general 1, the one being dragged; lifting the finger must still close the layer and end
  // the pause.
  g_DataMgr.pinfo.curSZArr = g_DataMgr.pinfo.curSZArr.slice(1);
  controller().setWjPos();
  touch.up(above(2, 1, 0));
  expect([game.step().find('changeNode'), controller().running]).toEqual([undefined, true]);
});
