/*
 * Checks whom the area operations reach. lineUp places enemies at chosen distances from a general,
 * the tests call the field's operations directly, and hurt() then tells by lost health who was
 * struck, in the order of the distances given.
 */
import { veteranBuff } from '#content/tables/generals/skills';
import { battle } from '#testing';
import type { Fighter } from '#testing/battle';
import { expect, it } from 'vitest';
import { skillRow } from '../../units/rows.ts';

/** Tough chickens at these distances to the right of the general in the middle seat. */
function lineUp(general: number | Fighter, distances: number[]) {
  const fight = battle({ stage: 0, seats: { 4: general } });
  const attacker = fight.general(typeof general === 'number' ? general : general.id);
  const enemies = distances.map((distance) => {
    const enemy = fight.spawn(110);
    enemy.node.setPosition(attacker.node.x + distance, attacker.node.y - 30);
    return enemy;
  });
  return {
    field: fight.field,
    attacker,
    enemies,
    // An enemy once struck stays true, so a later expectation in the same test includes the
    // earlier hits.
    hurt: () => enemies.map((enemy) => enemy._curHP < enemy._maxHP),
  };
}

it('hits up to the very edge of the reach, measured from the centre where one is given', () => {
  battle();
  const reach = skillRow(505)?.distance ?? NaN;
  // The third stands 2 * reach - 1 away from the second, so a hit centred on it can't touch the
  // others.
  const { field, attacker, enemies, hurt } = lineUp(5, [reach, reach + 1, 3 * reach]);
  field.checkAttack(attacker, 505);
  expect(hurt()).toEqual([true, false, false]);
  field.checkAttack(attacker, 505, { centre: enemies[2].node });
  expect(hurt()).toEqual([true, false, true]);
});

it("widens a veteran's area hits by his radius bonus", () => {
  battle();
  const reach = (skillRow(505)?.distance ?? NaN) + veteranBuff.value;
  const { field, attacker, hurt } = lineUp({ id: 5, rank: 30 }, [reach, reach + 1]);
  field.checkAttack(attacker, 505);
  expect(hurt()).toEqual([true, false]);
});

it('stops at a cap, in the order of the list', () => {
  // The cap is three. 90, 70 and 50 use it up, 900 is out of reach and doesn't count towards it,
  // and 10 goes unhurt as the last in the list, although it is the nearest.
  const { field, attacker, hurt } = lineUp(31, [90, 900, 70, 50, 10]);
  field.checkAttack(attacker, 531);
  expect(hurt()).toEqual([true, false, true, true, false]);
});

it('splashes around the struck one only, hit after hit, and only for skills that splash', () => {
  // The gaps are 90 and 110, and the splash of skill 530 covers the first but not the second.
  const { field, enemies, hurt } = lineUp(30, [0, 90, 200]);
  field.checkJians(enemies[1], 520, 5);
  expect(hurt()).toEqual([false, false, false]);
  field.checkJians(enemies[0], 530, 5);
  expect(hurt()).toEqual([false, true, false]);
  field.checkJians(enemies[1], 530, 5);
  expect(hurt()).toEqual([true, true, false]);
});

it('finds the nearest that lives, the earlier of equals', () => {
  // With the one at 10 dead, 80 and -80 are equally far away.
  const { field, attacker, enemies } = lineUp(1, [10, 80, -80]);
  enemies[0].loseHealth(Infinity);
  expect(field.findMinlen(enemies, attacker.node)).toBe(enemies[1]);
});
