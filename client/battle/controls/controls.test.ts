/*
 * Drives the battle's controls as a player would, by taps and waiting, and checks the speed
 * button, the lord's skill slots and the notice that holds the battle. Most fights use two sturdy
 * hens, one in each lane, so that a skill's target can be told from the enemy it should spare.
 * Player data is set directly where a test needs a card, a stage or a slot state.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { X } from '#core/X';
import { touch } from '#engine';
import { battle } from '#testing';
import { describe, expect, it } from 'vitest';
import { skillCD } from './skillCD.tsx';

/**
 * Each entry gives enemy, level, delay and lane, so both hens come at once, at a level that lets
 * them outlast the skills.
 */
const hens = [[5, 900, 0, 0], [5, 900, 0, 1]];

it.each([
  [10, {}, [1, 1, 1, 1]],
  [31, {}, [1.5, 1, 1.5, 1]],
  [10, { weekCardNum: 3 }, [1.5, 2, 1, 1.5]],
  [10, { perCardNum: -1 }, [1.5, 2, 2.5, 1]],
])('at stage %i with the cards %o the speed button gives %o', (stage, cards, speeds) => {
  const { player, field } = battle({ stage, wave: hens });
  Object.assign(g_DataMgr.buyData, cards);
  const tapped = speeds.map(() => {
    // The offer opened by the tap before would otherwise still be on screen for the next one.
    UIManager.hideAll();
    player.tap('btn_js');
    // Only a player whose speed is stuck at 1 is told how to unlock more.
    expect(player.sees('通关30关解锁')).toBe(speeds[0] === 1);
    return field.speedRate;
  });
  expect(tapped).toEqual(speeds);
});

describe("the lord's slots", () => {
  const withSkills = (szSkill: number[], speed = 1) =>
    battle({ stage: 10, wave: hens, speed, lord: { szSkill, skillLvMap: { 1: 1, 2: 1, 5: 1, 6: 1 } } }).run(
      1,
    );

  it('cast an aimed skill where the field is tapped, then cool down by battle time', () => {
    const fight = withSkills([2, 0, -1], 2);
    const { player, enemies } = fight;
    // Tells for each enemy whether it lost health within a second of an aimed tap on the first
    // one.
    const strike = () => {
      const before = enemies.map(({ _curHP }) => _curHP);
      player.tap('skill_0').tapAt(enemies[0].node.toWorld()).wait(1);
      return enemies.map(({ _curHP }, index) => _curHP < before[index]);
    };
    for (const enemy of enemies) enemy.hold('root', 99);
    // The second strike comes during the cooldown, so the tap on the slot arms nothing and nobody
    // is hurt.
    expect([strike(), strike()]).toEqual([[true, false], [false, false]]);
    // The waits since the cast add up to 4.5 seconds, which at speed 2 take 9 seconds off the
    // cooldown.
    player.wait(2.5);
    expect(strike()).toEqual([true, false]);
  });

  it('cast an aimed skill where the field is tapped, and not where another finger rests', () => {
    const { player, enemies } = withSkills([2, 0, -1]);
    const [enemy] = enemies;
    enemy.hold('root', 99);
    player.tap('skill_0');
    // This finger stays down where no enemy is, so the skill must follow the second finger's tap.
    touch.down({ x: 20, y: 500 });
    player.tapAt(enemy.node.toWorld()).wait(1);
    expect(enemy._curHP).toBeLessThan(enemy._maxHP);
  });

  it('have a finger at a skill that is ready again, until the fifth stage is cleared', () => {
    const { player } = withSkills([5, 0, -1]);
    // The finger appears only at the moment a cooldown runs out, so a short one is started and
    // waited for.
    player.get('skill_0').require(skillCD).setCD(0.1);
    player.wait(0.2);
    const stages = [3, 4, 5, 8].filter((gkNum) => {
      g_DataMgr.setPinfoTo({ gkNum });
      return player.step().find('skill_0/finger');
    });
    expect(stages).toEqual([3, 4]);
  });

  it('cast others at once, and say what opens a locked slot', () => {
    const { player, enemies } = withSkills([5, 0, -1]);
    player.tap('skill_0').wait(1);
    expect(enemies.map(({ isFrozen }) => isFrozen)).toEqual([true, true]);
    expect(player.tap('skill_2').sees('主公60级开启')).toBe(true);
  });

  it('end what they have cast when a button of the main screen is tapped', () => {
    const { player, enemies } = withSkills([6, 0, -1]);
    player.tap('skill_0').tapAt(enemies[0].node.toWorld());
    expect(enemies[0]._buffArr).toHaveLength(1);
    // The array is evaluated from left to right, so the tap comes before the buffs are read.
    expect([player.tap('btn_retraction').find('skillEffect'), enemies[0]._buffArr]).toEqual([undefined, []]);
  });

  it('take no aim between the last blow and the end screen, which would cover the next battle', () => {
    const { player, field } = withSkills([2, 0, -1]);
    // The slow network delays the end screen, so the tap falls into the gap in which the battle
    // already has an outcome.
    player.network.latency = 1;
    field.setGameOver(true);
    expect(player.tap('skill_0').find('aimLayer')).toBeUndefined();
  });

  it('open a new slot once', () => {
    // A slot at -2 plays its opening once, and the record then holds 0, an empty slot that shows
    // the plus sign.
    const { player } = withSkills([1, -2, -1]);
    player.wait(2);
    expect([g_DataMgr.zhugData.szSkill, !!player.find('skill_1/jia')]).toEqual([[1, 0, -1], true]);
  });

  it('cast by themselves for a card holder, one at a time', () => {
    const { player, field } = withSkills([1, 2, -1]);
    expect(player.tap('btn_autoSkill').sees('商城购买特权卡')).toBe(true);
    UIManager.hideAll();
    g_DataMgr.buyData.monthCardNum = 1;
    const cooling = () => player.findAll('skillNode/cdpro').length;
    // Automatic casts are at least 2 seconds apart, so 1.9 seconds after the first cooldown shows
    // there must still be only one.
    player.tap('btn_autoSkill').until(cooling).wait(1.9);
    expect([field.isAutoSkill, cooling()]).toEqual([true, 1]);
    player.until(() => cooling() === 2, 4);
  });
});

it('holds the battle behind a notice, which is read from then on', () => {
  const { player, field } = battle();
  g_DataMgr.noticeData = [{
    id: 4,
    title: '开服',
    content: '欢迎',
    createdAt: X.time() - 25 * 3600,
  }];
  UIManager.showPrefab('prefab/hall/gameGG');
  expect([player.wait(0.5).sees('1天前'), field.running, g_DataMgr.noticeDataRead]).toEqual([true, false, [
    4,
  ]]);
  player.tap('gameGG/btn_back');
  expect(field.running).toBe(true);
});
