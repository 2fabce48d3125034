/*
 * Sets up battle scenes to be pictured, each under its own name. Most entries build a battle with
 * a chosen stage and team and run it to a telling moment; others then send touches, switch the
 * mode or open a screen on top. What matters is the state in which an entry leaves the game.
 */
import { GameMode, modeFeatures } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { host, touch } from '#engine';
import { type Battle, battle, type Gallery } from '#testing';
import { diligentAt } from '#testing/balance';

const seats = { 0: 10, 1: 26, 2: 53, 3: 6, 4: 9, 5: 11, 6: 47, 7: 7, 8: 13 };
const trio = { 0: 1, 4: 3, 1: 2 };

const cell = ({ field }: Battle, row: number, col: number, y = 0) =>
  field.grid.cells[row][col].node.toWorld({ x: 0, y });

/**
 * Puts the skill in the first slot, aims it at a cell after eight seconds of battle, and waits so
 * long that its effect is in full play.
 */
function casting(skill: number, wait: number): void {
  const lord = {
    level: 900,
    skinID: 603,
    szSkill: [skill, 0, -1],
    skillLvMap: { [skill]: 9, 8: 1, 9: 1, 10: 1 },
  };
  const fight = battle({ stage: 43, seats: trio, level: 30, lord }).run(8);
  fight.player.tap('skill_0').tapAt(cell(fight, 4, 4)).wait(wait);
}

export const gallery: Gallery = {
  'battle-idle': () => battle({ stage: 0, seats: trio }).run(6),
  'battle-stage': () => battle(diligentAt(43)).run(10),
  'battle-crowd': () => battle({ stage: 122, seats, level: 40, rank: 3 }).run(13),
  'battle-boss-banner': () => battle({ stage: 5, seats: trio }),
  'battle-mid-boss': () => battle({ stage: 10, seats: trio }).run(9),
  'battle-big-boss': () => battle({ stage: 60, seats, level: 10, rank: 3 }).run(9),
  'battle-arrows': () => casting(1, 0),
  'battle-fire': () => casting(3, 0.4),
  'battle-tornado': () => casting(6, 0.5),
  'battle-swap'() {
    // The finger is never lifted, so the scene stays in the middle of the drag.
    const fight = battle({ stage: 12, seats: trio }).run(3);
    touch.down(cell(fight, 3, 1, 50));
    touch.move(cell(fight, 5, 4));
    touch.move(cell(fight, 5, 3, -40));
  },
  'battle-range-and-blades'() {
    const fight = battle({ stage: 11, seats: { 4: 51, 0: 2 } }).run(7);
    fight.field.setWjPos(2);
  },
  'battle-war'() {
    const { field } = battle({ seats });
    // The entry gives enemy 100, level 1, a delay of one second and lane 0. That number lies in
    // the range that counts as a boss.
    const level = { id: 7, lvArr1: [[100, 1, 1, 0]] };
    const idle = () => {};
    modeFeatures.war = {
      level: () => level,
      nation: () => 2,
      attack: () => 0,
      killMonster: idle,
      combatVictory: idle,
      combatStart: idle,
      combatEnd: idle,
    };
    field.data({ gameModel: GameMode.war, maptype: 3 }).startGameBy();
  },
  'battle-notice'() {
    battle({ stage: 0 });
    const content = '妖鸡来势汹汹，请各位主公守好自家院子。\n'.repeat(30);
    // The creation time is in seconds while host.now() gives milliseconds; 9000 seconds make the
    // notice two and a half hours old.
    g_DataMgr.noticeData = [{
      id: 1,
      title: '新服开启：桃园结义，共抗妖鸡',
      content,
      createdAt: host.now() / 1000 - 9000,
    }];
    UIManager.showPrefab('prefab/hall/gameGG');
  },
  'battle-speed-offer'() {
    battle({ stage: 0 });
    UIManager.showPrefab('prefab/hall/jiasu');
  },
};
