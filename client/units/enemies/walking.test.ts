/*
 * Checks how enemies get their stats and how they travel from the gate to the lanes' end, with
 * fences, stuns, pauses and late figures on the way. Most tests build an arena, spawn enemies into
 * it, advance it by steps or seconds, and compare positions and flags before and after. Walking
 * down the field lowers `node.y`, so `start - node.y` is the distance covered. Seeds are fixed
 * where a test sets one, and the order of spawning, striking and running is part of each scenario.
 */
import { monstArr } from '#content/tables/enemies/index';
import { G } from '#core/G';
import { battle, takeErrors } from '#testing';
import { arena, bystanders, strike } from '#testing/arena';
import { describe, expect, test, vi } from 'vitest';
import { Figure } from './Figure.ts';
import { HitFlag } from '../records.ts';
import { CellCode } from '../unit.ts';
import { addOnsOf } from './difficulty.ts';
import { updataSxByLv } from './stats.ts';

describe('stats', () => {
  const row = (id: number) => monstArr.find((enemy) => enemy.id === id)!;

  // Growth counts from level 1, so level 0 gives the base 58 health and level 11 gives 58 + 30 *
  // 10 = 358. Armour tells the big bosses apart: enemy 100 at level 480 has 1 * 479, while 520
  // multiplies by the level itself, 2 * 480 = 960.
  test.each([
    { id: 1, level: 0, mode: 0, progress: 0, hp: 58, armor: 0, movespeed: 190, _subAttackGK: 0 },
    { id: 1, level: 11, mode: 1, progress: 9999, hp: 358, armor: 2, _subAttackGK: 0, _subCritGK: 0 },
    { id: 1, level: 1, mode: 1, progress: 40000, movespeed: 212.8, _subAttackGK: 40, _subCritGK: 70 },
    { id: 100, level: 480, mode: 3, progress: 0, armor: 479, _subAttackGK: 5, _subCritGK: 10 },
    { id: 520, level: 480, mode: 2, progress: 10, hp: 800 + 180 * 479, armor: 960, _subCritGK: 10 },
    { id: 537, level: 1, mode: 8, progress: 150, hp: 17800, movespeed: 200, _subAttackGK: 25 },
  ])('of enemy $id at level $level in mode $mode', ({ id, level, mode, progress, ...stats }) => {
    // Only the fields a table row names are compared, so each row lists just what it is about.
    expect(updataSxByLv(row(id), level, addOnsOf(mode, progress))).toMatchObject(stats);
  });
});

test.each(monstArr.filter(({ id }) => id < 498 || id >= 500))(
  '$id $name fights its way to the lord',
  ({ id, type }) => {
    // The id serves as seed and picks the terrain, 1 to 12, so a failing enemy fails the same way
    // when run again.
    const fight = arena({ seats: bystanders, seed: id, speed: 2.5, terrain: 1 + id % 12 });
    if (type === 1) fight.invade();
    const enemy = fight.spawn(id, 5000, id % 2);
    fight.until(() => !enemy.onField, 90);
    // Row 9 is the row of `laneEnd`. The health checks below make sure that the enemy left by
    // arriving and not by dying.
    expect([enemy.walker.cell._row, enemy.onField]).toEqual([9, false]);
    expect(enemy._curHP).toBeGreaterThan(0);
    expect(enemy._curHP).toBeLessThanOrEqual(enemy._maxHP);
  },
);

test.each([[1, 1.9], [2, 3.8]])('at speed %d a chick walks %d pixels a step', (speed, stride) => {
  const fight = arena({ speed });
  const { node } = fight.spawn(1);
  const start = node.y;
  // Speed lengthens the stride and not the number of steps: ten steps cover 19 pixels at speed 1
  // and 38 at speed 2.
  fight.player.step(10);
  expect(start - node.y).toBeCloseTo(10 * stride);
});

test('a pause stops the walk', () => {
  const fight = arena();
  const { node, figure } = fight.spawn(1);
  fight.run(1).field.setPause(true);
  // Read after the pause has begun, so that the second before it does not count.
  const { y } = node;
  fight.run(1);
  expect([node.y, figure._curAni]).toEqual([y, 'idle']);
});

test('chickens that walk in one place keep to their lane, while their pictures draw apart', () => {
  const fight = arena();
  const bunch = [1, 1, 1].map((id) => fight.spawn(id));
  const way = bunch[0].walker.cell.node.x;
  for (const { node } of bunch) node.x = way;
  fight.run(1.5);
  expect(bunch.map(({ node }) => node.x)).toEqual([way, way, way]);
  // Sideways offsets of the pictures from the lane, sorted so that neighbours can be compared.
  // Offsets of -25, 0 and 25 would pass: the gaps are 25, and none lies more than 30 from the
  // lane.
  const places = bunch.map(({ figure }) =>
    figure.body.toWorld().x - bunch[0].node.parent!.toWorld({ x: way, y: 0 }).x
  )
    .sort((one, other) => one - other);
  expect(Math.min(places[1] - places[0], places[2] - places[1])).toBeGreaterThan(20);
  expect(Math.max(-places[0], places[2])).toBeLessThanOrEqual(30);
});

test('a boss is drawn over the chickens that crowd it, but not over those who are well ahead', () => {
  const fight = arena();
  const [boss, near, ahead] = [100, 1, 1].map((id) => fight.place(id));
  near.node.y -= 40;
  ahead.node.y -= 120;
  fight.player.step();
  // Sorted from the bottom of the drawing order to the top. The chicken 40 pixels ahead comes
  // under the boss, the one 120 pixels ahead over it.
  expect([near, boss, ahead].toSorted((one, other) => one.node.zIndex - other.node.zIndex)).toEqual([
    near,
    boss,
    ahead,
  ]);
});

test('an enemy without a row or a path is dropped', () => {
  const { field } = arena();
  expect(field.make.enemy(field, 77, 1, field.grid.lanes[0], 0)).toBeUndefined();
  expect(field.make.enemy(field, 1, 1, [], 0)).toBeUndefined();
  expect([field.monsterNode.children, takeErrors()]).toEqual([[], []]);
});

test('a fence breaker stops at its fence, beats it down and walks on', () => {
  const fight = arena({ seed: 2 });
  const { walker, node } = fight.spawn(12);
  const fence = walker._targetObj!;
  const healths = new Set<number>();
  // `add` returns the set, which is truthy, so every check notes the fence's health before the
  // cell code is tested. The set keeps each value once, in order of appearance, and its last three
  // show blows of 2.
  fight.until(() => healths.add(fence._curHP) && fence._roadType === CellCode.path);
  expect([...healths].slice(-3)).toEqual([4, 2, 0]);
  expect(node.y).toBeGreaterThan(fence.node.y);
  fight.run(3);
  expect(node.y).toBeLessThan(fence.node.y);
});

test('a flyer crosses the fences unharmed and cannot be thrown up', () => {
  const fight = arena();
  const flyer = fight.spawn(6, 100);
  const walker = fight.spawn(1, 100);
  for (const enemy of [flyer, walker]) strike(enemy, 1, {}, HitFlag.knockUp);
  expect([flyer.controls._isJump, walker.controls._isJump]).toEqual([false, true]);
  fight.until(() => !flyer.onField);
  // The walker is the control: by the time the flyer has left, it has not even reached row 8.
  expect(walker.walker.cell._row).toBeLessThan(8);
  expect(fight.field._lzArr.every((fence) => fence._roadType === CellCode.fence)).toBe(true);
});

test('a boss shows itself at the gate for a second, and only then may cast', () => {
  const fight = arena();
  const { walker, caster } = fight.spawn(100);
  // The wait starts when the boss halts. At 0.9 seconds it must still stand, and at 1.1 it must be
  // moving.
  fight.until(() => !walker._isMove).run(0.9);
  expect([walker.cell._row, walker._isMove, caster._isCanSkill]).toEqual([1, false, false]);
  fight.run(0.2);
  expect([walker._isMove, caster._isCanSkill]).toEqual([true, true]);
});

test('one that marches back turns round at its start', () => {
  const fight = arena();
  const chick = fight.spawn(1);
  fight.until(() => chick.walker._roadIndex === 1);
  const { y } = chick.node;
  chick.marchBack(30);
  fight.run(0.5);
  expect(chick.node.y).toBeGreaterThan(y);
  // The chick ends below the height where it was sent back, so it has climbed, turned and come
  // down again within these 4.5 seconds.
  fight.run(4);
  expect(chick.node.y).toBeLessThan(y);
});

test.each([[1, 3], [2, 1.5]])('at speed %d nothing stops the dash of 十万火鸡 for %d s', (speed, seconds) => {
  const fight = arena({ speed });
  const turkey = fight.spawn(32);
  const start = turkey.node.y;
  // The dash must begin before the stun of the next line, which it has to withstand. The stun
  // after the dash does take hold.
  turkey.getZYBuffData();
  turkey.showXY(5);
  fight.player.step(10);
  expect(start - turkey.node.y).toBeCloseTo(10 * 6.3 * speed);
  fight.until(() => turkey.walker._speed === 2.1);
  // The ten single steps are added by hand, at 60 a second. Half the time at twice the stride
  // gives the same dash: 180 steps of 6.3 pixels or 90 of 12.6.
  expect(fight.seconds + 10 / 60).toBeCloseTo(seconds, 1);
  turkey.showXY(1);
  expect(turkey.controls.isStunned).toBe(true);
});

test('one whose figure is late waits for it, also to die', () => {
  const fight = battle({ wave: [[1, 1, 9999, 0]] });
  const [walker, victim] = [fight.spawn(27), fight.spawn(27)];
  // The blow kills before the figure is there, yet the victim must still leave the field and be
  // counted once.
  strike(victim, 1e6);
  const { y } = walker.node;
  fight.run(1.5);
  expect([walker.node.y < y, victim.onField, fight.field.g_skillNum]).toEqual([true, false, 1]);
});

test('a fence breaker whose figure is very late neither strikes nor walks unseen, and then sets out', () => {
  const fight = arena();
  // Swallows one load, the breaker's. Its arguments are kept, so that the real method can be
  // called with them later, as if the figure had only now arrived.
  const load = vi.spyOn(Figure.prototype, 'load').mockImplementationOnce(() => {});
  const breaker = fight.spawn(12);
  const { y } = breaker.node;
  const [[path, ready]] = load.mock.calls;
  load.mockRestore();
  fight.run(8);
  expect([breaker.node.y, breaker.caster._isAttack]).toEqual([y, false]);
  breaker.figure.load(path, ready);
  expect(fight.run(60).outcome).toBe('lost');
});

test.each([[2, true], [8, false]])(
  'in stage 3 with a general on seat %d the chase hint is %s',
  (seat, told) => {
    const fight = arena({ stage: 3, seats: { [seat]: 1 } });
    let heard = false;
    G.event.on('enemySlipsThrough', () => heard = true);
    const hen = fight.spawn(5, 1000);
    // The hint must have come by the time the hen enters row 7; for seat 8 the flag must still be
    // down at that point.
    fight.until(() => hen.walker.cell._row === 7);
    expect(heard).toBe(told);
  },
);
