/*
 * Runs short battles in a test harness and checks what the lord's skills, skins, reminders and
 * titles do. A test sets up a battle, casts a skill through `castLordSkill` or lets a worn skin
 * cast by itself, runs the clock, and then compares health, buffs or leftover nodes. Expected
 * damage is read from the level rows, while buff ids, distances and times are written out and
 * depend on the tables.
 */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { lordLook } from '#core/lordLook';
import { type Battle, battle, type BattleOptions } from '#testing';
import { describe, expect, it, vi } from 'vitest';
import { castLordSkill, cooldownOf } from './casts.ts';
import { lordSkillLevelRow, lordSkillRow } from '#shared/lord/lordSkills';

const row = (id: number) => lordSkillRow(id) ?? expect.fail(`no lord skill ${id}`);
/**
 * A level's row has the id `sx` plus the level. A missing row yields NaN, which no health loss
 * equals, so the expectation fails.
 */
const attackOf = (id: number, level = 1) => lordSkillLevelRow(row(id).sx + level)?.attack ?? NaN;
const quiet = (options: BattleOptions = {}) => battle({ wave: [[1, 1, 500, 0]], ...options });

/** An armoured hen that stands still, its middle at that place. */
function hen(fight: Battle, x: number, y: number) {
  const enemy = fight.spawn(5, 100_000);
  enemy.hold('root', 999);
  enemy.node.setPosition(x, y - 30);
  return Object.assign(enemy, { lost: () => enemy._maxHP - enemy._curHP });
}

describe('skills', () => {
  it('arrows strike in waves through armour, at their level, within their reach', () => {
    const fight = quiet({ lord: { skillLvMap: { 1: 20 } } });
    // The two stand on either side of the reach's edge: a distance of 130 is still hit, 131 is
    // not.
    const [near, far] = [hen(fight, 130, 0), hen(fight, 131, 0)];
    castLordSkill(fight.field, row(1), { x: 0, y: 0 });
    fight.run(5);
    // A remainder of 0 shows that armour took nothing off the strikes, and a loss above one attack
    // that there was more than one.
    expect([near.lost() % attackOf(1, 20), near.lost() > attackOf(1, 20), far.lost()]).toEqual([0, true, 0]);
    expect(fight.field.gameNode.children).toEqual([]);
  });

  it("a skin adds to a skill's damage and reach", () => {
    const fight = quiet({ lord: { skinID: 509 } });
    const target = hen(fight, 70, 0);
    castLordSkill(fight.field, row(2), { x: 0, y: 0 });
    fight.run(2);
    expect(target.lost()).toBe(Math.floor(attackOf(2) * 1.5));
  });

  it('lightning stuns', () => {
    const fight = quiet();
    const walker = fight.spawn(5, 1000);
    castLordSkill(fight.field, row(2), { x: walker.node.x, y: walker.node.y });
    const { y } = fight.until(() => walker._curHP < walker._maxHP).enemies[0].node;
    // The two runs add up: the walker still stands 1.8 seconds after the hit and has moved by 2.3,
    // so the stun ends in between.
    expect([fight.run(1.8).enemies[0].node.y === y, fight.run(0.5).enemies[0].node.y === y]).toEqual([
      true,
      false,
    ]);
  });

  it('a fire ball leaves ground that burns for a share of it, five times', () => {
    const fight = quiet();
    const target = hen(fight, 0, 600);
    castLordSkill(fight.field, row(3));
    fight.run(10);
    // Each burn is rounded down before the sum: an attack of 105 would give 105 + 5 * 31 = 260.
    expect(target.lost()).toBe(attackOf(3) + 5 * Math.floor(attackOf(3) * 0.3));
    expect([fight.field.groundNode.children, fight.field.gameNode.children]).toEqual([[], []]);
  });

  it('fire balls still in the sky do not fall into the next battle', () => {
    const fight = quiet();
    castLordSkill(fight.field, row(3));
    fight.run(0.1).field.startGame();
    const target = hen(fight, 0, -226);
    expect([fight.run(4).outcome, target.lost()]).toEqual([undefined, 0]);
  });

  it('the drum strengthens every general for a while; the cleanse comes back sooner with its level', () => {
    const fight = quiet({ seats: { 0: 1, 8: 2 }, lord: { skillLvMap: { 4: 3, 7: 400 } } });
    const carried = () => fight.field._szwjArr.map(({ _buffArr }) => [..._buffArr]);
    castLordSkill(fight.field, row(4));
    // The learnt level is added to the row's base id: 604_000 + 3.
    expect(carried()).toEqual([[604_003], [604_003]]);
    fight.run(9);
    expect([carried(), cooldownOf(row(7))]).toEqual([[[], []], 25]);
  });

  it('the tornado slows whoever is inside, and its slow ends with it', () => {
    const fight = quiet();
    const [stays, leaves] = [hen(fight, 0, 0), hen(fight, 0, 0)];
    castLordSkill(fight.field, row(6), { x: 0, y: 0 });
    fight.run(1);
    leaves.node.x = 300;
    fight.run(1);
    expect([stays._buffArr, leaves._buffArr, stays.lost() > 0]).toEqual([[606_001], [], true]);
    fight.run(6);
    expect(stays._buffArr).toEqual([]);
  });
});

it.each([[505, 1, 15], [505, 2, 8], [508, 1, 20], [601, 1, 6], [603, 1, 35]])(
  'the skin %i at speed %d first hurts in second %i',
  (skinID, speed, second) => {
    const fight = quiet({ speed, lord: { skinID } });
    const target = hen(fight, 0, 0);
    // `lost` returns 0, which counts as false, until the first damage. The added 0.1 lifts a time
    // just short of a whole second. At speed 2 the period of 15 battle seconds takes 7.5, and the
    // hit follows in second 8.
    expect(Math.floor(fight.until(target.lost).seconds + 0.1)).toBe(second);
  },
);

it('gives reminders once the tutorial is over', () => {
  const { player } = quiet();
  expect(player.wait(3.5).sees('我只有一条命')).toBe(true);
  g_DataMgr.pinfo.guideNum = 39;
  // 3.5 + 17 puts the check at 20.5 seconds, just after second 20, when the reminders of every 5,
  // 10 and 20 seconds fall due.
  expect(player.wait(17).find('speek')).toBeUndefined();
});

it('takes off a title that has run out', () => {
  const { player } = quiet();
  const takeOff = vi.fn();
  lordLook.titles = { worn: () => 1, expiry: () => 5, titleRed: () => false, takeOff };
  G.event.emit('updatehero');
  const timesTakenOffBy = (time: number) => {
    G.time = time;
    player.wait(1.5);
    return takeOff.mock.calls.length;
  };
  // The mock counts over both steps: no call at time 4, before the expiry of 5, and one in all
  // after time 6.
  expect([4, 6].map(timesTakenOffBy)).toEqual([0, 1]);
});
