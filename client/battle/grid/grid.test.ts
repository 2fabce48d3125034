/*
 * Checks the path search on small tables and on the real terrains, then the fences in a running
 * battle. Ways are compared as text, so a wrong turn shows up as a readable difference. The fence
 * tests strike a cell directly and then read its health, its code and the lanes that the grid has
 * found anew.
 */
import { fbTerrain } from '#content/tables/battle/terrains';
import { battle, nextBattle } from '#testing';
import { expect, it } from 'vitest';
import type { Cell } from '../../units/unit.ts';
import { changeRoad, crossFences, exit, findPath, type Spot } from './g_Astar.ts';

/**
 * Each cell becomes its row and column digit, so row 3, column 0 reads `30`; no way at all gives
 * an empty string.
 */
const written = (way: readonly Spot[] = []) => way.map(({ row, col }) => `${row}${col}`).join(' ');
const spotsOf = (cells: readonly Cell[]) =>
  written(cells.map(({ _row, _col }) => ({ row: _row, col: _col })));
const open = (rows: number, columns: number) =>
  Array.from({ length: rows }, () => Array<number>(columns).fill(0));

it('winds the first terrain through its three openings', () => {
  expect(written(findPath({ row: 0, col: 2 }, exit, fbTerrain[0].mapArr))).toBe(
    '02 12 22 21 20 30 40 41 42 43 44 45 46 56 66 65 64 63 62 61 60 70 80 81 82 83 93',
  );
});

// For a corner two first steps cost the same, and the earlier direction wins. The start counts as
// met from the outset, so a search for it finds nothing.
it.each([
  ['up before left', { row: 0, col: 0 }, '11 01 00'],
  ['left before down', { row: 2, col: 0 }, '11 10 20'],
  ['down before right', { row: 2, col: 2 }, '11 21 22'],
  ['never to its own start', { row: 1, col: 1 }, ''],
])('goes %s', (_, goal, way) => {
  expect(written(findPath({ row: 1, col: 1 }, goal, open(3, 3)))).toBe(way);
});

it('leads fence crossers step by step to the exit on every terrain, whatever is drawn', () => {
  for (const { mapArr } of fbTerrain) {
    for (let draw = 0; draw < 30; draw++) {
      const way = crossFences({ row: 0, col: draw % 2 ? 2 : 4 }, mapArr);
      expect(way.at(-1)).toEqual(exit);
      // The slice shifts the index by one, so `way[index]` is the cell before this one.
      for (const [index, { row, col }] of way.slice(1).entries()) {
        expect(Math.abs(row - way[index].row) + Math.abs(col - way[index].col)).toBe(1);
        expect([0, 6]).toContain(mapArr[row][col]);
      }
    }
  }
});

it('ends a leg in the fence right below, and without fences at the exit', () => {
  // The start already lies right above the fence, so `changeRoad` skips the search, which could
  // not lead to its own start.
  expect(written(changeRoad({ row: 0, col: 0 }, [[0], [6]]))).toBe('00 10');
  expect(written(changeRoad({ row: 8, col: 2 }, fbTerrain[0].mapArr))).toBe('82 83 93');
});

it('opens a short cut when a fence breaks, and closes it for the next battle', () => {
  const fight = battle({ wave: [[1, 1, 50, 0]] });
  const { grid } = fight.field;
  const fence = grid.cells[3][2];
  const breaker = fight.spawn(12);
  // Each blow takes 2 of the 10 health, so four leave 2 and the fifth opens the fence.
  for (let blow = 0; blow < 4; blow++) fence.byAttack(breaker);
  expect([fence._curHP, fence._roadType]).toEqual([2, 6]);
  fence.byAttack(breaker);
  expect(spotsOf(grid.lanes[0])).toContain('22 32 42');
  expect(fbTerrain[0].mapArr[3][2]).toBe(6);

  fight.field.startGame();
  expect([fence._curHP, fence._roadType]).toEqual([10, 6]);
  expect(spotsOf(grid.lanes[0])).toContain('20 30 40');
});

it('spares an armed fence, and shows its cell again on a later terrain', () => {
  const fight = battle({ seats: { 4: 51 }, wave: [[1, 1, 50, 0]] });
  const { field } = fight;
  const fence = field.grid.cells[5][4];
  const shown = () => ['zlicon', 'attackZl'].filter((name) => fence.node.find(name)?.activeInHierarchy);
  fence.byAttack(fight.spawn(25));
  expect([fence._curHP, shown()]).toEqual([10, ['attackZl']]);
  // Terrain 2 replaces the cells' codes, while the repeated terrain 1 only puts its fences up
  // again; the armed look must survive both.
  for (const [maptype, looks] of [[2, []], [1, ['attackZl']], [1, ['attackZl']]] as const) {
    field.data({ gameModel: 1, maptype }).startGameBy();
    expect(shown()).toEqual(looks);
  }
  expect(nextBattle(fight.player, { seats: { 4: 1 } }).field.grid.cells[5][4]._wjNode).toBeUndefined();
});
